using Lanternfall.Engine;

namespace Lanternfall.Tests.Game;

/// <summary>
/// Stands between the game and its server: holds answers back for seconds of the game's time, or for ever, and can
/// answer in the server's place.
/// </summary>
public sealed class HeldLine(IServerLine line) : IServerLine
{
    /// <summary>Seconds for a request; infinity never lets its answer through.</summary>
    public Func<ServerRequest, double> Delay { get; set; } = _ => 0;

    /// <summary>Null lets the request go to the server.</summary>
    public Func<ServerRequest, ServerAnswer?> Instead { get; set; } = _ => null;

    /// <summary>The server hears such a request and does what it asks for, but its answer never arrives.</summary>
    public Func<ServerRequest, bool> Lost { get; set; } = _ => false;

    public List<ServerRequest> Sent { get; } = [];

    /// <summary>Puts one in front of the running game's server.</summary>
    public static HeldLine Insert()
    {
        var client = G_DuvoBackendMGR.a_instance;
        var held = new HeldLine(client.m_vLine);
        client.m_vLine = held;
        return held;
    }

    public void Send(ServerRequest request, Action<ServerAnswer> answered)
    {
        Sent.Add(request);
        if (Instead(request) is { } answer)
            Hold(request, answer, answered);
        else
            line.Send(request, a => Hold(request, Lost(request) ? new ServerAnswer(0, "") : a, answered));
    }

    void Hold(ServerRequest request, ServerAnswer answer, Action<ServerAnswer> answered)
    {
        double delay = Delay(request);
        if (delay <= 0)
            answered(answer);
        else if (double.IsFinite(delay))
            G_DuvoBackendMGR.a_instance.StartRoutine(Later());

        System.Collections.IEnumerator Later()
        {
            yield return Wait.RealSeconds((float)delay);
            answered(answer);
        }
    }
}
