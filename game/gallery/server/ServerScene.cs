namespace Lanternfall.Gallery;

/// <summary>
/// A scene for a player who is signed in among eleven others, with letters, news, a chat and full rankings. The running
/// game gets the same from <see cref="LivelyServer.Join"/> in its Prepare.
/// </summary>
public abstract class ServerScene : PlayerScene
{
    protected sealed override void Fill()
    {
        LivelyServer.Join();
        Play();
    }

    /// <summary>Opens what is to be seen.</summary>
    protected abstract void Play();
}
