/*
 * Drives a text field through the host's input as a player would and reads back its value. The
 * constructor builds a screen with one field whose change event is written to the shared Listener;
 * tests then put letters and keys into Host.Input and run frames, in which the field takes them.
 * Several tests turn on what happens when a key or a touch and letters fall into the same frame.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public class TextInputTests : EngineTest
{
    readonly TextInput field;

    public TextInputTests()
    {
        var screen = new SceneObject("Screen");
        screen.AddComponent<ScreenRoot>();
        screen.AddComponent<Panel>();
        field = new SceneObject("field", screen).AddComponent<TextInput>();
        // Listener.Heard is shared by the tests, so it is emptied here; otherwise an earlier
        // test's words would be found in Take.
        field.OnChange.Add(new EventCall(field.Object.AddComponent<Listener>(), "Hear", "change"));
        Listener.Heard.Clear();
    }

    /// <summary>Letters are typed, names in brackets are keys.</summary>
    void Type(string what)
    {
        // One frame passes for each part, also for the empty ones between two keys:
        // "a<Left><Left>" gives "a", "Left", "", "Left", "". An empty part types nothing.
        foreach (var part in what.Split('<', '>'))
        {
            // Enum.TryParse also takes plain numbers, so without the digit check "5" would become
            // a key and not be typed.
            if (!char.IsDigit(part.FirstOrDefault()) && Enum.TryParse<EditKey>(part, out var key))
                Host.Input.Keys.Add(key);
            else
                Host.Input.Typed = part;
            Host.Frame();
        }
    }

    [Theory]
    [InlineData("Mira", "Mira")]
    [InlineData("Mira<Left><Left>x", "Mixra")]
    [InlineData("Mira<Home><Delete><End><Backspace>", "ir")]
    [InlineData("Mira<SelectLeft><SelectLeft>o", "Mio")]
    [InlineData("Mira<SelectAll><Cut><Paste><Paste>", "MiraMira")]
    [InlineData("Mira<SelectHome><Copy><Right><Paste>", "MiraMira")]
    [InlineData("등불ランプ<Backspace>", "등불ラン")]
    [InlineData("a\U0001F525b<Left><Backspace>", "ab")]
    [InlineData("1234567890", "12345678")]
    public void Keys_and_letters_edit_the_text(string typed, string value)
    {
        // Ten digits typed against this limit leave the first eight.
        field.MaxLength = 8;
        field.SetFocus(true);
        Type(typed);
        Assert.Equal(value, field.Value);
    }

    [Fact]
    public void A_touch_brings_the_keys_and_a_touch_elsewhere_takes_them()
    {
        Type("lost");
        Touch(0);
        Type("kept");
        // What the touch itself ends was written before it.
        Host.Input.Typed = " too";
        // The letters set above are still waiting, so the touch's first frame brings both; they
        // must reach the field before it loses the focus.
        Touch(400);
        Type("lost");
        Assert.Equal(("kept too", false), (field.Value, field.HasFocus));

        void Touch(float x)
        {
            (Host.Input.Pointer, Host.Input.Pressed) = (new Vector2(x, 0), true);
            Host.Frame();
            Host.Input.Pressed = false;
            Host.Frame();
        }
    }

    [Fact]
    public void Letters_of_the_same_frame_are_there_when_the_enter_key_is_heard()
    {
        string sent = "";
        field.OnSubmit.Add(new EventCall(new Action(() => sent = field.Value), "Invoke"));
        field.SetFocus(true);
        // No frame runs until Type, which makes Enter and the letters arrive together; the handler
        // must already read the full text.
        Host.Input.Keys.Add(EditKey.Enter);
        Type("등불");
        Assert.Equal("등불", sent);
    }

    [Fact]
    public void A_syllable_that_a_key_ends_stands_before_the_key_works()
    {
        field.SetFocus(true);
        Type("등");
        // Were Home to work first, the second syllable would land in front and give "불등".
        Host.Input.Keys.Add(EditKey.Home);
        Type("불");
        Assert.Equal("등불", field.Value);
    }

    [Fact]
    public void Only_another_text_tells_of_a_change()
    {
        field.Value = "7";
        field.Value = "7";
        Assert.Equal("change", Listener.Take());
        field.Digits = true;
        field.SetFocus(true);
        // The x is refused and tells of nothing, so the one change heard comes from the 5.
        Type("x");
        Type("5<Home>");
        Assert.Equal(("75", "change"), (field.Value, Listener.Take()));
    }
}
