/*
 * Fills the scroll views of one screen from small XML templates: a long list, strips inside a
 * list, a grid of cells and pages with dots. The steps then scroll the list and add a row, and the
 * checks measure that the view stays in place. BuildPages ties the dots to the page that is
 * centred.
 */
namespace Lanternfall.Gallery;

/// <summary>Scroll views: long, nested, page by page, of cells, and one that fits.</summary>
sealed class Lists : GalleryScene
{
    static readonly string[] grades = ["C", "B", "A", "A+", "S", "S+", "R", "R+", "HR", "HR+", "SR", "SR+", "UR", "UR+", "LR", "LR+"];
    static readonly string[] icons = ["weapon_1", "helmet_2", "armor_3", "ring_1", "necklace_2", "artifact_lantern"];

    protected override void Build()
    {
        var screen = Open<Group>("Gallery/lists").Object;
        SceneObject Part(string name) => screen.GetComponentsBelow<Widget>().First(w => w.Object.Name == name).Object;

        var rows = Part("rowTable");
        // The number comes from the rows already there, so after thirty the next is Row 31.
        void AddRow() => Add(rows, $"""<Sprite style="row" size="340 90"><Label style="name" text="Row {rows.ChildCount + 1}" left="24"/></Sprite>""");
        for (int i = 0; i < 30; i++)
            AddRow();
        // Strip i leaves out the first i grades, so the strips shrink from 16 cells to 9. Adding i
        // to the index lets a grade keep its icon in each strip.
        for (int i = 0; i < 8; i++)
            Add(Part("strips"), $"""<Scroll horizontal="true" vertical="false" size="460 100"><Table padding="4 0">{string.Concat(grades.Skip(i).Select((g, n) => Cell(g, n + i)))}</Table></Scroll>""");
        foreach (var (grade, index) in grades.Select((g, n) => (g, n)))
            Add(Part("cells"), Cell(grade, index));
        BuildPages(Part("pageGrid"), Part("dots"));

        var list = Part("rows").GetComponent<ScrollView>()!;
        // How far the rows' top lies above the view's upper edge: about 0 at the start and 294
        // after moving by three rows of 98.
        float Top() => Widget.BoxOf(rows).Top - list.Panel.ViewHeight / 2;
        Check("the list starts at its first row", () => MathF.Abs(Top()) < 1);
        Step("down by three rows", () => list.MoveBy(new Vector2(0, 3 * 98)));
        Step("a row more", AddRow);
        // Adding a row at the end must not shift the view, so the distance is still 294, give or
        // take 1.
        Check("it stays where it was", () => MathF.Abs(Top() - 3 * 98) < 1);
    }

    void BuildPages(SceneObject pages, SceneObject dots)
    {
        for (int i = 0; i < 4; i++)
        {
            Add(pages, $"""<Group size="464 240"><Sprite style="paper" margin="8 8 8 8"><Label style="paper" text="Page {i + 1}"/></Sprite></Group>""");
            Add(dots, """<Sprite picture="page_dot_off"/>""");
        }
        var centering = pages.GetComponent<Centering>()!;
        // Hooked up before the step below, so that its centring already switches the dots.
        centering.Chosen += page =>
        {
            // The page's sibling index picks the dot, so pages and dots must match in number and
            // order.
            for (int i = 0; i < dots.ChildCount; i++)
                dots.Child(i).GetComponent<Sprite>()!.Picture = i == page.SiblingIndex ? "page_dot_on" : "page_dot_off";
        };
        Step("second page", () => centering.CenterOn(pages.Child(1)));
        Pause(1);
    }

    /// <summary>
    /// The index wraps round the six icons, so 7 gives helmet_2. The grade also makes up the
    /// colour's name.
    /// </summary>
    static string Cell(string grade, int index) =>
        $"""<Sprite style="slot" color="grade{grade}"><Sprite picture="{icons[index % icons.Length]}" size="57 57"/><Label face="numbers" text="{grade}" left="7" top="3"/></Sprite>""";

    static void Add(SceneObject parent, string xml) => Templates.CreateFrom(xml, nameof(Lists), parent);
}
