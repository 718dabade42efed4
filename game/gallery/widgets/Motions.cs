namespace Lanternfall.Gallery;

/// <summary>Tweens side by side with every ease, a typewriter, and a clip that leads several things.</summary>
sealed class Motions : GalleryScene
{
    protected override void Build()
    {
        var eases = Enum.GetNames<Ease>().Select(ease => $"""
            <Group size="640 52">
              <Label style="note" text="{ease}" left="0"/>
              <Sprite picture="currency_gold" size="42 42"><Tween position="-180 0, 290 0" ease="{ease}" repeat="backAndForth" duration="1.2" playOnEnable="true"/></Sprite>
            </Group>
            """);
        var screen = Show($"""
            <Group>
              <Sprite picture="popup_sky" squeeze="true" margin="0"/>
              <Group layout="column" spacing="4" left="60" top="40">{string.Concat(eases)}</Group>
              <Button style="primary" right="120" top="80"><Label text="Ready"/><Tween scale="1, 1.05" ease="InOut" repeat="backAndForth" duration="0.6" playOnEnable="true"/></Button>
              <Sprite picture="bubble" right="80" top="200" size="320 130"><Label id="words" style="paper" wrap="true" margin="24 16 24 16"><Typewriter/></Label></Sprite>
              <Group id="banner" bottom="80" size="700 120">
                <Sprite id="ribbon" style="ribbon" size="520 90"><Label style="onRibbon" text="Boss ahead"/></Sprite>
                <Clip name="show">
                  <Tween of="#ribbon" scale="0.2, 1" ease="Back" time="0.3"/>
                  <Tween of="#ribbon" alpha="0 1" time="0.2"/>
                  <Tween of="#ribbon" alpha="1 0" at="1.6" time="0.3"/>
                </Clip>
              </Group>
            </Group>
            """);
        var typewriter = screen.GetComponentBelow<Typewriter>()!;
        var animator = screen.GetComponentBelow<Animator>()!;
        Step("speak", () => typewriter.Show("Carry the lantern, and the night will follow you home."));
        Step("announce", () => animator.Play("show"));
        Check("the banner moves", () => animator.Current == "show");
        Pause(0.5f);
    }
}
