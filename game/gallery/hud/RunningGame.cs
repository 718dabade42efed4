namespace Lanternfall.Gallery;

/// <summary>The game itself, on its first stage, brought into a state that takes hours or luck to meet in play.</summary>
abstract class RunningGame : PlayerScene
{
    protected static G_UIGameSceneCtrl Scene => G_GameMGR.a_vGameSceneCtrl!;
    protected static G_UIFieldNormalModeCtrl Hud => Scene.m_vNormalModeUI;
    protected static G_FieldNormalModeCtrl Mode => G_GameFieldMGR.a_instance.m_vFieldNormalCtrl!;

    protected sealed override void Fill()
    {
        Player.ClearAllData(true);
        GameWithoutTitle.Begin(Prepare);
        Pause(3);
        Play();
    }

    /// <summary>Changes the player before the game starts.</summary>
    protected virtual void Prepare() { }

    protected abstract void Play();
}
