/*
 * Fills a scene with walkers that share one screen object for their bars and numbers, then lets
 * OneCore time it. Each Walker builds its collider, figure, bar and label in OnStarted. After that
 * OnFixedStep moves it, while the Strike routine changes its animation and counts the colliders
 * near it once a second.
 */
using System.Collections;
using Lanternfall.Engine;

namespace Lanternfall.Bench;

/// <summary>How much faster than play a scene runs without a window: 30 figures that walk, fight and say so. 240 times is the least.</summary>
static class HeadlessScene
{
    const int Figures = 30;

    public static void Run(string[] _)
    {
        OneCore.Use();
        using var host = new HeadlessHost(GameFolders.Resources);
        var screen = new SceneObject("Screen");
        screen.AddComponent<ScreenRoot>();
        screen.AddComponent<Panel>();
        // Screen is assigned after AddComponent and read in OnStarted, so OnStarted must not run
        // before AddComponent has returned.
        for (int i = 0; i < Figures; i++)
            new SceneObject($"walker {i}") { LocalPosition = new Vector3(i, 0, 0) }.AddComponent<Walker>().Screen = screen;
        // Measure first lets 150 seconds of the game pass uncounted, so the building of the
        // walkers is not in the figures.
        OneCore.Measure(host, $"{Figures} moving, animated objects");
    }

    /// <summary>Walks to and fro, asks who is near, strikes every second and shows its life above its head.</summary>
    sealed class Walker : Component
    {
        readonly List<BoxCollider> near = [];
        Figure figure = null!;
        ProgressBar life = null!;
        Label number = null!;
        float speed = 0.05f;

        public SceneObject Screen { get; set; } = null!;

        protected override void OnStarted()
        {
            Object.AddComponent<BoxCollider>();
            Object.Layer = Layers.Number("MainObject");
            figure = new SceneObject("figure", Object).AddComponent<Figure>();
            figure.Data = "slime";
            figure.Play(0, "run", loop: true);
            life = Templates.CreateFrom("""<Bar size="60 12"/>""", "life", Screen).GetComponent<ProgressBar>()!;
            number = Templates.CreateFrom("""<Label style="small"/>""", "number", Screen).GetComponent<Label>()!;
            // Strike uses the figure, the bar and the label, so it starts only when they exist.
            StartRoutine(Strike());
        }

        protected override void OnFixedStep()
        {
            Object.LocalPosition += new Vector3(speed, 0, 0);
            if (MathF.Abs(Object.LocalPosition.X) > 20)
                speed = -speed;
            life.Object.Position = Object.Position / 10;
        }

        IEnumerator Strike()
        {
            for (int count = 0; ; count++)
            {
                figure.Play(0, count % 2 == 0 ? "atk" : "run", loop: true);
                // The mask names the layer that OnStarted gives each walker; 3 colliders found set
                // the bar to 0.3.
                Physics.OverlapBox(Object.Position, Vector3.One, Object.Rotation, Layers.Mask("MainObject"), near);
                life.Value = near.Count / 10f;
                number.Text = near.Count.ToString();
                yield return Wait.Seconds(1);
            }
        }
    }
}
