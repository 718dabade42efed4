/*
 * Tests templates: XML that is turned into objects whose component fields are filled from
 * attributes and named elements. The constructor writes a theme and three templates, and the tests
 * then create, copy or check objects, or load a scene. ShopView and ItemView are the components
 * that get filled. ShopView.Fields opens its private fields to the assertions, and ShopView.Calls
 * keeps in order what its hook and handlers were called with. Faults are read both from the checks
 * and from the log in Said.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public enum Metal { Copper, Gold }

public class ItemView : Component
{
    /// <summary>
    /// The -1 stays only if no template sets the slot. UI/item sets 5, and an m_iSlot on the Use
    /// element overrides that.
    /// </summary>
    protected int m_iSlot = -1;
    /// <summary>
    /// Not nullable, so CheckAll reports an ItemView whose template gives it no such label. The
    /// nullable m_vShop below may stay empty without a fault.
    /// </summary>
    public Label m_vNameLabel;
    public ShopView? m_vShop;

    public int Slot => m_iSlot;
}

/// <summary>Its fields have the visibilities that templates must reach.</summary>
public class ShopView : Component
{
    /// <summary>
    /// Filled from an &lt;m_arrayOffer&gt; element: its attributes go to the plain fields, and
    /// named elements inside it go to the array and the list. It is a class, so two shops sharing
    /// one record would see each other's changes.
    /// </summary>
    public class Offer
    {
        public float m_fDelay;
        public Metal m_eMetal;
        public SceneObject[] m_arrayMark;
        public List<BoxCollider> m_listArea;
    }

    Label m_vTitle;
    protected SceneObject m_vChoice;
    ItemView[] m_arrayItem;
    readonly List<int> m_listPrice = [];
    Metal? m_eMetal;
    public Vector3 m_vOffset;
    public Color m_vColor;
    public List<Offer> m_arrayOffer = [];
    /// <summary>
    /// No template here fills this. The copy test points it at an object outside the copied tree.
    /// </summary>
    public SceneObject? m_vForgotten;
    /// <summary>
    /// A copy starts with its own list: what the source has recorded is not carried over.
    /// </summary>
    public List<string> Calls { get; } = [];

    /// <summary>
    /// Hands out the references themselves, so clearing Prices through it changes the shop.
    /// </summary>
    public (Label Title, SceneObject Choice, ItemView[] Items, List<int> Prices, Metal? Metal) Fields => (m_vTitle, m_vChoice, m_arrayItem, m_listPrice, m_eMetal);

    /// <summary>
    /// Reads m_vTitle, which would still be null if the hook ran before the template had filled the
    /// fields.
    /// </summary>
    protected override void OnCreated() => Calls.Add($"created with {m_vTitle.Text}");

    /// <summary>
    /// The two overloads differ in argument count, and that count decides which one a call in a
    /// template reaches.
    /// </summary>
    void OnTouched() => Calls.Add("touched");
    void OnTouched(Metal eMetal, float fShare) => Calls.Add($"{eMetal} {fShare}");
    /// <summary>
    /// In the item template "#" stands for the argument, and it arrives here as the ItemView on the
    /// clicked button.
    /// </summary>
    protected void OnTouchedItem(ItemView vItem) => Calls.Add($"item {vItem.Slot}");
}

public class TemplateTests : EngineTest
{
    /// <summary>
    /// ItemView has no OnTouchedItem, so the call has to be looked for further up, where ShopView
    /// has it.
    /// </summary>
    const string Item = """
        <Button component="ItemView" m_iSlot="5" size="80 80" onClick="OnTouchedItem(#)">
          <Label name="m_vNameLabel" text="Lamp"/>
        </Button>
        """;

    /// <summary>
    /// The item for place 1 is written before the one for place 0, so a test can tell the index
    /// from the order in the file. Only the item at place 0 keeps slot 5 from its template and gets
    /// m_vShop. The second, empty m_arrayOffer shows what a record without attributes holds.
    /// </summary>
    const string Shop = """
        <Popup component="ShopView" size="500 336" m_listPrice="1 2 3" m_eMetal="Gold" m_vOffset="1 2" m_vColor="ink 0.5">
          <Label name="m_vTitle" style="title" text="Wares" top="28"/>
          <Group name="m_vChoice" layout="row" spacing="24">
            <Use template="UI/item" name="m_arrayItem[1]" m_iSlot="1"/>
            <Use template="UI/item" name="m_arrayItem[0]" m_vShop="#shop"/>
          </Group>
          <Input value="7" onChange="OnTouched"/>
          <Button id="buy" onClick="OnTouched; OnTouched(Gold, 0.5)"/>
          <m_arrayOffer m_fDelay="0.2" m_eMetal="Gold">
            <Object name="m_arrayMark[]"><Collider name="m_listArea[]" size="2 1 1"/></Object>
            <Object name="m_arrayMark[]"/>
          </m_arrayOffer>
          <m_arrayOffer/>
        </Popup>
        """;

    /// <summary>
    /// xUnit makes a new instance for each test, so the files are written afresh every time.
    /// </summary>
    public TemplateTests()
    {
        Write("theme.xml", """
            <Theme>
              <Color name="ink" value="2a1b3d"/>
              <Label fontSize="20" wrap="true"/>
              <Label style="name" fontSize="22" color="ink"/>
              <Label style="title" like="name" fontSize="32"><Sprite picture="line"/></Label>
            </Theme>
            """);
        Write("UI/item.xml", Item);
        // Passes through to another template, so attributes set on its Use must be checked two
        // levels down.
        Write("UI/same_item.xml", """<Use template="UI/item"/>""");
        // The id is what "#shop" in the template refers to, and it also becomes the object's name.
        // The space after "<Popup" keeps the pattern to the opening tag.
        Write("UI/shop.xml", Shop.Replace("<Popup ", "<Popup id=\"shop\" "));
    }

    [Fact]
    public void A_template_fills_fields_of_any_visibility_before_the_first_hook()
    {
        var thing = Templates.Create("UI/shop")!;
        var shop = thing.GetComponent<ShopView>()!;
        var (title, choice, items, prices, metal) = shop.Fields;
        Assert.Empty(Said);
        Assert.Equal("shop", thing.Name);
        Assert.Equal(["created with Wares"], shop.Calls);
        Assert.Equal("m_vChoice", choice.Name);
        // Place 0 holds the item with the template's own slot 5, place 1 the one overridden with
        // 1.
        Assert.Equal([5, 1], items.Select(i => i.Slot));
        Assert.Equal("Lamp", items[0].m_vNameLabel.Text);
        Assert.True(items[0].m_vShop == shop && items[1].m_vShop == null);
        Assert.Equal([1, 2, 3], prices);
        // Two numbers are enough for a Vector3; Z is then 0.
        Assert.Equal((Metal.Gold, new Vector3(1, 2, 0)), (metal!.Value, shop.m_vOffset));
        Assert.Equal(Color.Parse("2a1b3d") with { A = 0.5f }, shop.m_vColor);

        // The size 32 is the title style's own, the colour comes from "name" through like, and
        // wrap comes from the Label entry without a style.
        Assert.Equal((32f, Color.Parse("2a1b3d"), true), (title.FontSize, title.Color, title.Wrap));
        Assert.Equal("line", title.Object.Child(0).GetComponent<Sprite>()!.Picture);
        Assert.Equal(28f, title.GetComponent<Anchor>()!.Top);
        Assert.Equal(24f, choice.GetComponent<Stack>()!.Spacing);

        // The empty second record keeps the float default 0.
        Assert.Equal([0.2f, 0], shop.m_arrayOffer.Select(o => o.m_fDelay));
        Assert.Equal((2, 2f), (shop.m_arrayOffer[0].m_arrayMark.Length, shop.m_arrayOffer[0].m_listArea[0].Size.X));
    }

    /// <summary>
    /// The expected order is that of the elements in the file: the item for place 1 first, then
    /// place 0, then the two calls of the buy button, which a semicolon separates. The Input adds
    /// nothing, since its call hangs on onChange.
    /// </summary>
    [Fact]
    public void Calls_reach_the_nearest_component_that_has_the_method()
    {
        var shop = Templates.Create("UI/shop")!.GetComponent<ShopView>()!;
        // Drops the "created with Wares" entry, so that only clicks are compared.
        shop.Calls.Clear();
        foreach (var area in shop.Object.GetComponentsBelow<TouchArea>())
            foreach (var call in area.OnClick)
                call.Run();
        Assert.Equal(["item 1", "item 5", "touched", "Gold 0.5"], shop.Calls);
    }

    [Fact]
    public void Instances_share_nothing_that_can_change()
    {
        var (one, other) = (Templates.Create("UI/shop")!.GetComponent<ShopView>()!, Templates.Create("UI/shop")!.GetComponent<ShopView>()!);
        one.Fields.Prices.Clear();
        // Offer is a reference type, so a record shared between instances would show 9 in the
        // other shop.
        one.m_arrayOffer[0].m_fDelay = 9;
        Assert.Equal((3, 0.2f), (other.Fields.Prices.Count, other.m_arrayOffer[0].m_fDelay));
    }

    /// <summary>
    /// The source is changed after its creation, so the copy must be taken from its present state
    /// and not from the template.
    /// </summary>
    [Fact]
    public void A_copy_of_a_live_object_points_into_itself_and_forgets_what_it_has_learnt()
    {
        var source = Templates.Create("UI/shop")!.GetComponent<ShopView>()!;
        var outside = new SceneObject("outside");
        source.m_vForgotten = outside;
        source.Fields.Title.Text = "Sold out";
        source.m_arrayOffer[0].m_fDelay = 7;
        source.Fields.Items[1].Object.SetActive(false);
        source.Calls.Add("visited");
        var copy = Templates.Copy(source.Object, outside).GetComponent<ShopView>()!;

        // One entry proves two things: the hook ran on the copy with the changed title already in
        // place, and "visited" stayed behind.
        Assert.Equal(["created with Sold out"], copy.Calls);
        // A reference to something outside the copied tree keeps pointing there; the next
        // assertion shows that references inside the tree move to the copy.
        Assert.True(copy.Object.Parent == outside && copy.m_vForgotten == outside);
        Assert.True(copy.Fields.Title.Object.Parent == copy.Object && copy.Fields.Items[0].m_vShop == copy);
        Assert.Equal((7f, false), (copy.m_arrayOffer[0].m_fDelay, copy.Fields.Items[1].Object.ActiveSelf));
        Assert.True(copy.m_arrayOffer[0] != source.m_arrayOffer[0] && copy.m_arrayOffer[0].m_arrayMark[0].Parent == copy.Object);
        // The wired call is moved over too: it lands in the copy's list, while the source still
        // has its two entries, "created with Wares" and "visited".
        copy.Fields.Items[0].GetComponent<TouchArea>()!.OnClick.Single().Run();
        Assert.Equal(("item 5", 2), (copy.Calls[^1], source.Calls.Count));
    }

    /// <summary>
    /// The copy becomes a child of "b" while "b" itself is being copied. The copied "b" must have
    /// no children, or the copy would contain itself.
    /// </summary>
    [Fact]
    public void A_copy_may_be_made_into_its_source()
    {
        var source = new SceneObject("a");
        var inside = new SceneObject("b", source);
        var copy = Lanternfall.Engine.Templates.Copy(source, inside);
        Assert.Equal(("a", "b", 0), (copy.Name, copy.Children.Single().Name, copy.Child(0).ChildCount));
    }

    /// <summary>
    /// The cell alone has nothing above it with m_vTitle or OnTouched, yet it is no fault, because
    /// good.xml places it below a ShopView. The expected list is complete, so a complaint about any
    /// other template fails the test.
    /// </summary>
    [Fact]
    public void The_check_asks_for_needed_fields_and_judges_parts_where_they_are_placed()
    {
        Write("Prefebs/cell.xml", """<Button onClick="OnTouched"><Label name="m_vTitle"/></Button>""");
        Write("Prefebs/good.xml", """<Group component="ShopView"><Use template="Prefebs/cell"/><Group name="m_vChoice"/><Button component="ItemView" name="m_arrayItem[]"><Label name="m_vNameLabel"/></Button></Group>""");
        Write("Prefebs/poor.xml", """<Group component="ItemView"/>""");
        Assert.Equal(["Prefebs/poor.xml(1) <Group> ItemView needs m_vNameLabel (Label)"], Templates.CheckAll().Select(f => f.ToString()));
    }

    /// <summary>
    /// The label and the button stand beside the ShopView, not below it, so only wires="#scene" can
    /// lead them to it.
    /// </summary>
    [Fact]
    public void Names_that_find_no_field_above_are_looked_up_where_wires_points()
    {
        Write("Scenes/Shop.xml", """
            <Scene>
              <Object name="SceneManager" id="scene" component="ShopView"/>
              <Group name="Root" wires="#scene"><Label name="m_vTitle"/><Button onClick="OnTouched"/></Group>
            </Scene>
            """);
        Scenes.Load("Shop");
        Host.Frame();
        var shop = SceneObject.Find("SceneManager")!.GetComponent<ShopView>()!;
        Assert.Equal("m_vTitle", shop.Fields.Title.Name);
        Assert.True(SceneObject.FindComponent<TouchArea>()!.OnClick.Single().Target == (object)shop);
    }

    /// <summary>
    /// Each row gives the faulty markup and the start of the message it must cause.
    /// </summary>
    [Theory]
    [InlineData("""<Label name="m_vTitel"/>""", "no component above has the field m_vTitel")]
    [InlineData("""<Sprite name="m_vTitle"/>""", "m_vTitle takes Label, the element has Sprite")]
    [InlineData("""<Label name="m_vTitle"/><Label name="m_vTitle"/>""", "two elements for the field m_vTitle")]
    [InlineData("""<Button component="ItemView" name="m_arrayItem[last]"/>""", "m_arrayItem[last] should end with a place like [3]")]
    [InlineData("""<m_listPrice/>""", "no component above has a list of records of that name")]
    [InlineData("""<Label name="m_vTitle" fontSize="big"/>""", "fontSize: \"big\" is no number")]
    [InlineData("""<Label name="m_vTitle" glow="1"/>""", "glow: Label has no such field or property")]
    [InlineData("""<Label name="m_vTitle" style="loud"/>""", "the theme has no style \"loud\" for Label")]
    [InlineData("""<Button onClick="OnTuched"/>""", "onClick: no component here or above has a method OnTuched with 0 arguments")]
    [InlineData("""<Button onClick="OnTouched(Tin, 1)"/>""", "onClick: ShopView.OnTouched: Metal has no \"Tin\"")]
    [InlineData("""<Button onClick="OnTouched(Gold, 1"/>""", "onClick: \"OnTouched(Gold, 1\" has no closing bracket")]
    [InlineData("""<Label>Wares</Label>""", "\"Wares\" stands loose")]
    [InlineData("""<Use template="UI/none"/>""", "there is no template \"UI/none\"")]
    [InlineData("""<Use template="UI/broken"/>""", "UI/broken uses itself")]
    [InlineData("""<Use template="UI/item" _icno="lamp"/>""", "UI/item has no place for _icno")]
    [InlineData("""<Use template="UI/item" m_iSlot="first"/>""", "m_iSlot: \"first\" is no Int32")]
    [InlineData("""<Use template="UI/same_item" m_iSlot="first"/>""", "m_iSlot: \"first\" is no Int32")]
    [InlineData("""<Object component="Nothing"/>""", "there is no component \"Nothing\"")]
    [InlineData("""<Sound clip="Sound/buton"/>""", "clip: there is no SoundClip \"Sound/buton\"")]
    [InlineData("""<Lable/>""", "is no element of templates")]
    [InlineData("""<Label>""", "The 'Label' start tag on line 2")]
    public void A_fault_is_told_with_its_place_and_spoils_nothing_else(string inside, string message)
    {
        Write("UI/broken.xml", $"<Panel component=\"ShopView\">\n{inside}</Panel>");
        var faults = Templates.Check("UI/broken");
        Assert.Contains(faults, f => f.Message.StartsWith(message, StringComparison.Ordinal) && f.Line == 2);
        // Only markup that is not well-formed XML yields no object. With the other faults the
        // panel is still created.
        Assert.Equal(inside == "<Label>", Templates.Create("UI/broken") == null);
        Assert.Contains(Said, l => l.Contains(message) && l.Contains("UI/broken.xml(2)"));
    }
}
