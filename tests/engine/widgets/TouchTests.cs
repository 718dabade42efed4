/*
 * Plays a finger, a wheel and the back key against a small screen and checks who hears what. The
 * helpers build touch areas, lists and windows below one screen; Point and Tap set Host.Input and
 * run a frame, in which the touches are handed out. Areas write "name+" for a press, "name-" for a
 * release and "name!" for a click into the shared Listener, and Take gives these words in order
 * and empties it. Places are measured from the screen's middle with y upwards, so the list that is
 * 200 high reaches from 100 down to -100.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public class TouchTests : EngineTest
{
    readonly SceneObject screen;

    public TouchTests()
    {
        // The list of heard words outlives a test, so it starts empty here.
        Listener.Heard.Clear();
        screen = new SceneObject("Screen");
        screen.AddComponent<ScreenRoot>();
        screen.AddComponent<Panel>();
    }

    /// <summary>
    /// The place counts from the parent's middle, or from the screen's if no parent is given.
    /// </summary>
    SceneObject Add(string name, SceneObject? parent = null, float x = 0, float y = 0, float width = 100, float height = 100)
    {
        var thing = new SceneObject(name, parent == null ? screen : parent) { LocalPosition = new Vector3(x, y, 0) };
        thing.AddComponent<Group>().Size = new Vector2(width, height);
        return thing;
    }

    /// <summary>
    /// The three events carry the area's name, so a test can read from one string which area was
    /// meant and in what order.
    /// </summary>
    TouchArea AddArea(string name, SceneObject? parent = null, float x = 0, float y = 0, float size = 100)
    {
        var area = Add(name, parent, x, y, size, size).AddComponent<TouchArea>();
        var listener = area.Object.AddComponent<Listener>();
        area.OnPress.Add(new EventCall(listener, "Hear", $"{name}+"));
        area.OnRelease.Add(new EventCall(listener, "Hear", $"{name}-"));
        area.OnClick.Add(new EventCall(listener, "Hear", $"{name}!"));
        return area;
    }

    /// <summary>
    /// Each call is one frame: a press and its release need two, and a drag is a row of calls with
    /// pressed left true.
    /// </summary>
    void Point(float x, float y, bool pressed)
    {
        (Host.Input.Pointer, Host.Input.Pressed) = (new Vector2(x, y), pressed);
        Host.Frame();
    }

    void Tap(float x = 0, float y = 0)
    {
        Point(x, y, true);
        Point(x, y, false);
    }

    [Fact]
    public void Press_release_and_click_arrive_in_this_order_and_release_always()
    {
        var area = AddArea("a");
        Tap();
        Assert.Equal("a+ a- a!", Listener.Take());

        // Presses, lets something happen while the finger is down, lifts it and compares. A
        // release is due in each case, a click only if nothing came between.
        void Held(Action meanwhile, string heard)
        {
            Point(0, 0, true);
            meanwhile();
            // The pointer stays where the meanwhile left it. Point(0, 0, false) would bring a
            // finger that had slid off back onto the area.
            Host.Input.Pressed = false;
            Host.Frame();
            Assert.Equal(heard, Listener.Take());
        }
        // The area reaches 50 to each side, so 200 is well off it: a release, but no click.
        Held(() => Point(200, 0, true), "a+ a-");
        Held(() => area.Enabled = false, "a+ a-");
        area.Enabled = true;
        Held(() => area.Object.SetActive(false), "a+ a-");
        area.Object.SetActive(true);
        area.Tap = 0.7f;
        // With a Tap of 0.7 a touch of 0.6 seconds is still a click, and one of 0.8 is not.
        Held(() => Host.Run(0.6), "a+ a- a!");
        Held(() => Host.Run(0.8), "a+ a-");
        // Another program comes over the game.
        Held(() => Host.Focus(false), "a+ a-");
        // A window comes over it: nobody acts behind a question.
        Held(() => Add("question", x: 300).AddComponent<Panel>().Modal = true, "a+ a-");
        // The question is the last child. It has to go, or the next press would not reach the
        // area.
        screen.Child(screen.ChildCount - 1).Remove();
        // The popup around it goes: whoever listens hears it while it is still there.
        Held(() => { screen.Destroy(); Host.Frame(); }, "a+ a-");
    }

    [Fact]
    public void A_listener_that_fails_stops_no_other()
    {
        var area = AddArea("a");
        bool heard = false;
        // The one that throws is added first, so the second is heard only if the error is caught
        // between them.
        area.Clicked += () => throw new InvalidOperationException("boom");
        area.Clicked += () => heard = true;
        Tap();
        Assert.True(heard);
        Assert.Equal(["a+", "a-", "a!"], Listener.Heard);
        // The error isn't swallowed either: it must be found in what was said.
        Assert.Contains(Said, line => line.Contains("boom", StringComparison.Ordinal));
    }

    [Fact]
    public void A_touch_goes_to_what_lies_topmost()
    {
        var low = AddArea("low");
        var high = AddArea("high");
        // Both have the same depth and place; the later one wins.
        Assert.Equal("high", Hit());
        low.Object.GetComponent<Widget>()!.Depth = 1;
        Assert.Equal("low", Hit());

        // A panel of its own lifts high above the screen's panel, and low's depth of 1 no longer
        // counts against it. With -1 the panel sinks below.
        var panel = high.Object.AddComponent<Panel>();
        Assert.Equal("high", Hit());
        panel.Depth = -1;
        Assert.Equal("low", Hit());

        // A window keeps everything below from being touched, also beside itself.
        var window = Add("window", x: 300);
        // The window covers x from 250 to 350 and the tap falls at 0, so it is the modality and
        // not the box that stops it.
        window.AddComponent<Panel>().Modal = true;
        Assert.Equal("", Hit());
        // Minus 300 from the window's middle is the screen's middle, where Hit taps.
        var inside = AddArea("inside", window, x: -300);
        Assert.Equal("inside", Hit());
        inside.Enabled = false;
        window.SetActive(false);
        Assert.Equal("low", Hit());

        string Hit()
        {
            // The waiting outlasts the time in which a second tap at the same spot is dropped
            // because something else now lies there.
            Host.Run(0.3);
            Tap();
            return Listener.Take().Split('+')[0];
        }
    }

    [Fact]
    public void A_double_click_is_not_meant_for_what_the_first_has_opened()
    {
        var door = AddArea("door");
        var room = AddArea("room");
        room.Enabled = false;
        // The click on the door uncovers the room at the same spot, as a button does that opens a
        // window.
        door.Clicked += () => room.Enabled = true;
        Tap();
        Tap();
        Assert.Equal("door+ door- door!", Listener.Take());
        // Twenty units away is a touch of its own and counts at once; at the old spot it takes 0.3
        // seconds of waiting.
        Tap(20);
        Host.Run(0.3);
        Tap();
        Assert.Equal("room+ room- room! room+ room- room!", Listener.Take());
    }

    [Fact]
    public void Small_things_have_a_margin_and_a_neighbour_hit_squarely_wins()
    {
        // Left covers -25 to -5 and right 5 to 25. Taps at -8 and 8 are inside one and near the
        // other; 30 is 5 outside and still counts, 40 is 15 outside and doesn't.
        AddArea("left", x: -15, size: 20);
        AddArea("right", x: 15, size: 20);
        Tap(-8);
        Tap(8);
        Tap(30);
        Tap(40);
        Assert.Equal("left+ left- left! right+ right- right! right+ right- right!", Listener.Take());
    }

    [Fact]
    public void Clipping_reaches_nested_panels()
    {
        var view = Add("view", width: 200, height: 200);
        var panel = view.AddComponent<Panel>();
        (panel.ViewWidth, panel.ViewHeight) = (200, 200);
        // The row reaches from -50 to -150, the view ends at -100. Both taps are inside the row,
        // but only the one at -90 is inside the view, and the row's own panel must not lift that
        // limit.
        var row = AddArea("row", view, y: -100);
        row.Object.AddComponent<Panel>();
        Tap(0, -90);
        Tap(0, -110);
        Assert.Equal("row+ row- row!", Listener.Take());
    }

    /// <summary>
    /// A view 200 high with rows of 50, named by their number. Row i lies from 100 - 50i down to 50
    /// - 50i until something moves the list.
    /// </summary>
    ScrollView AddScroll(int rows, out SceneObject content)
    {
        var view = Add("scroll", width: 200, height: 200);
        view.AddComponent<Panel>();
        var scroll = view.AddComponent<ScrollView>();
        content = new SceneObject("content", view);
        var grid = content.AddComponent<Grid>();
        (grid.PerLine, grid.CellWidth, grid.CellHeight) = (1, 200, 50);
        for (int i = 0; i < rows; i++)
            AddArea($"{i}", content, size: 50);
        // The grid needs this frame to lay out its rows before a test measures or touches them.
        Host.Frame();
        return scroll;
    }

    float TopOf(SceneObject content) => Widget.BoxOf(content).Top;

    [Fact]
    public void A_dragged_list_follows_the_finger_glides_on_and_returns_inside()
    {
        var scroll = AddScroll(20, out var content);
        scroll.DragStarted += () => Listener.Heard.Add("start");
        scroll.DragFinished += () => Listener.Heard.Add("end");
        Assert.Equal(100, TopOf(content));
        Point(0, 0, true);
        Point(0, 20, true);
        // The finger begins at 0, the border between rows 1 and 2, and either may have got the
        // press. Once the drag starts the row is released without a click.
        Assert.Equal("2+ 2- start", Listener.Take().Replace('1', '2'));
        Point(0, 50, true);
        Point(0, 80, true);
        // The way up to the start of the drag isn't made up for: from 20 to 80 the list follows by
        // 60, from 100 to 160.
        Assert.Equal(160, TopOf(content), 0.5f);
        Point(0, 80, false);
        Assert.Equal("end", Listener.Take());
        Host.Run(1);
        // Let go at 160, it must glide on by more than 40 by itself.
        Assert.True(TopOf(content) > 200);

        // Pulled beyond its start it follows less, and comes back.
        scroll.ResetPosition();
        // The list is at its start and is dragged down, from 30 to -70. Of these 100 units it may
        // follow by 30 to 80.
        Point(0, 50, true);
        Point(0, 30, true);
        for (int y = 20; y > -80; y -= 10)
            Point(0, y, true);
        Assert.InRange(TopOf(content), 20, 70);
        Point(0, -80, false);
        Host.Run(1);
        Assert.Equal(100, TopOf(content), 0.5f);
    }

    [Fact]
    public void A_button_that_is_held_keeps_the_finger_from_the_list()
    {
        AddScroll(20, out var content);
        // Row 2 lies between 0 and -50. Held for longer than its 0.7 seconds at -25, it keeps the
        // finger, and moving by 65 afterwards doesn't drag the list.
        content.Child(2).GetComponent<TouchArea>()!.Tap = 0.7f;
        Point(0, -25, true);
        Host.Run(0.8);
        Point(0, 20, true);
        Point(0, 40, true);
        Assert.Equal(("2+", 100), (Listener.Take(), TopOf(content)));
        Point(0, 40, false);
        Assert.Equal("2-", Listener.Take());
    }

    [Fact]
    public void A_list_moves_exactly_as_told_and_keeps_its_place_while_rows_come()
    {
        var scroll = AddScroll(20, out var content);
        scroll.MoveBy(new Vector2(0, 130));
        Assert.Equal(230, TopOf(content), 0.01f);
        // A row more at the end changes the list's height, but what is in view must not jump.
        AddArea("new", content);
        Host.Frame();
        Assert.Equal(230, TopOf(content), 0.01f);
        scroll.MoveBy(new Vector2(0, 5000));
        // MoveBy may go past the end; KeepInside then brings the lower edge back to that of the
        // view, at -100.
        scroll.KeepInside();
        Assert.Equal(-100, Widget.BoxOf(content).Y, 0.01f);
        scroll.ResetPosition();
        Assert.Equal(100, TopOf(content), 0.01f);

        Host.Input.Wheel = -1;
        Host.Frame();
        Assert.Equal(190, TopOf(content), 0.01f);
        // Two rows are 100 high and fit the view, so the list has to return to its start although
        // nobody touches it.
        while (content.ChildCount > 2)
            content.Child(0).Remove();
        Host.Frame();
        Assert.Equal(100, TopOf(content), 0.01f);
    }

    [Fact]
    public void A_list_that_fits_or_is_switched_off_stays()
    {
        // Three rows take 150 of the view's 200, which leaves nothing to scroll.
        AddScroll(3, out var content);
        Point(0, 0, true);
        Point(0, 50, true);
        Point(0, 50, false);
        Assert.Equal(100, TopOf(content));
        for (int i = 0; i < 20; i++)
            AddArea("more", content, size: 50);
        // With the new rows the list is far longer than the view, so now it is the disabled
        // DragScroll alone that holds it.
        content.AddComponent<DragScroll>().Enabled = false;
        Host.Frame();
        Point(0, 0, true);
        Point(0, 50, true);
        Point(0, 50, false);
        Assert.Equal(100, TopOf(content));
    }

    [Fact]
    public void A_hidden_list_goes_back_to_its_start_and_moves_nothing_beside_it()
    {
        var scroll = AddScroll(20, out var content);
        // The arrow is a neighbour of the content inside the view. Were the reset to move the
        // view's children, it would leave -80.
        var arrow = Add("arrow", scroll.Object, y: -80, height: 20);
        scroll.MoveBy(new Vector2(0, 130));
        content.SetActive(false);
        AddArea("new", content);
        Host.Frame();
        // The reset comes while the content is hidden and has just got a row; it has to hold once
        // the list is seen again.
        scroll.ResetPosition();
        content.SetActive(true);
        Host.Frame();
        Assert.Equal((100, -80), (TopOf(content), arrow.LocalPosition.Y));
    }

    [Fact]
    public void Centering_tells_its_choice_and_its_end_also_when_nothing_has_to_move()
    {
        AddScroll(9, out var content);
        var centering = content.AddComponent<Centering>();
        centering.Chosen += item => Listener.Heard.Add($"to {item.Name}");
        centering.Finished += () => Listener.Heard.Add("there");
        centering.CenterOn(content.Child(4));
        Host.Run(1);
        // Row 4 is already in the middle. Whoever waits for the end would wait for ever if a call
        // without any way to go told nothing.
        centering.CenterOn(content.Child(4));
        Assert.Equal("to 4 there to 4 there", Listener.Take());
        // Hidden on the way, it arrives once it is seen again.
        centering.CenterOn(content.Child(5));
        screen.SetActive(false);
        Host.Run(1);
        screen.SetActive(true);
        Host.Run(1);
        centering.CenterOn(content.Child(4));
        Host.Run(1);
        Assert.Equal("to 5 there to 4 there", Listener.Take());
        // One step of the wheel moves a plain list by 90, nearly two rows, but a centering one
        // goes on to the next row and rests there.
        Host.Input.Wheel = -1;
        Host.Run(1);
        Assert.Equal("to 5 there", Listener.Take());
        Assert.Equal(0, content.Child(5).Position.Y, 0.001f);
    }

    [Fact]
    public void The_back_key_goes_to_the_topmost_handler_or_to_the_game()
    {
        BackKey Handler(string name, int depth)
        {
            var thing = Add(name);
            thing.AddComponent<Panel>().Depth = depth;
            var key = thing.AddComponent<BackKey>();
            key.OnBack.Add(new EventCall(thing.AddComponent<Listener>(), "Hear", name));
            return key;
        }
        var box = Handler("box", 10);
        Handler("popup", 5);
        var wait = Add("wait");
        // This panel has no handler but is modal and on top: it keeps the key from the two below,
        // and the game gets it.
        var above = wait.AddComponent<Panel>();
        (above.Depth, above.Modal) = (20, true);
        bool left = false;
        void Press()
        {
            Host.Input.BackNow = true;
            // The touches are run directly and not through a frame, so that the flag can be read
            // right after: still set means that no handler took the key.
            Host.Input.Touches.Run(Host.Input, Host.Tree);
            left = Host.Input.BackNow;
            Host.Input.BackNow = false;
        }
        Press();
        Assert.Equal(("", true), (Listener.Take(), left));
        wait.Destroy();
        Press();
        // With box hidden the next lower handler gets its turn, hence "box popup" from two
        // presses.
        box.Object.SetActive(false);
        Press();
        Assert.Equal(("box popup", false), (Listener.Take(), left));
        screen.SetActive(false);
        Press();
        Assert.True(left);
    }
}
