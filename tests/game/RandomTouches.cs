using System.Numerics;
using Lanternfall.Bench;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>
/// A finger that tries whatever a screen and the windows above it offer, at random: taps, double clicks, holds,
/// drags. It touches the glass as players do, so what is covered or disabled stays untouched. The same seed touches the
/// same things.
/// </summary>
/// <example><code>
/// using var vFinger = new RandomTouches(Host);
/// vFinger.Play(10, () => Hud.a_vMirtPopupPet, () => Hud.ShowSupportUnitPopup(null), CheckRecords);
/// </code></example>
public sealed class RandomTouches : IDisposable
{
    readonly HeadlessHost m_vHost;
    readonly Finger m_vFinger;
    readonly Random m_vRandom;
    readonly List<string> m_vErrors = [];
    readonly Queue<string> m_vLast = [];

    /// <summary>How often each thing was touched, by its class or name.</summary>
    public Dictionary<string, int> Touched { get; } = [];

    public RandomTouches(HeadlessHost vHost, int iSeed = 1)
    {
        (m_vHost, m_vFinger, m_vRandom) = (vHost, new Finger(vHost), new Random(iSeed));
        Log.Written += Listen;
    }

    public void Dispose() => Log.Written -= Listen;

    void Listen(LogLevel eLevel, string strLine)
    {
        if (eLevel >= LogLevel.Error)
            lock (m_vErrors)
                m_vErrors.Add(strLine);
    }

    /// <param name="dMinutes">Of the game.</param>
    /// <param name="vOpen">Called at first, and again whenever a touch has closed the screen.</param>
    /// <param name="vCheck">What must hold after every touch; no error and no debts must hold anyway.</param>
    public void Play(double dMinutes, Func<Component?> vScreen, Action vOpen, Action? vCheck = null)
    {
        for (double dEnd = m_vHost.Clock.RealNow + 60 * dMinutes; m_vHost.Clock.RealNow < dEnd;)
        {
            if (vScreen() is not { } vShown || vShown == null || !vShown.Object.ActiveInHierarchy)
            {
                vOpen();
                m_vHost.Run(0.3);
            }
            Touch();
            Assert.True(m_vErrors.Count == 0, $"{string.Join('\n', m_vErrors)}\nafter {string.Join(", ", m_vLast)}");
            Assert.DoesNotContain(G_UserDataMGR.a_instance.a_vUserCurrencyData.m_dicCurrencys, v => BigInteger.Parse(v.Value) < 0);
            try
            {
                vCheck?.Invoke();
            }
            catch (Exception vFault)
            {
                throw new InvalidOperationException($"{vFault.Message}\nafter {string.Join(", ", m_vLast)}", vFault);
            }
        }
    }

    void Touch()
    {
        var vAreas = Scenes.Loaded.SelectMany(s => s.Roots).SelectMany(r => r.GetComponentsBelow<G_UIBase>()).Where(v => v is G_PopupBase or G_UIMessageBoxCtrl)
            .SelectMany(p => p.Object.GetComponentsBelow<TouchArea>()).Distinct().ToList();
        for (int i = 0; i < 30 && vAreas.Count > 0; i++)
        {
            var vArea = vAreas[m_vRandom.Next(vAreas.Count)];
            if (!m_vFinger.Reaches(vArea))
                continue;
            Remember(vArea);
            Press(vArea);
            return;
        }
        m_vHost.Run(0.2);
    }

    void Remember(TouchArea vArea)
    {
        string strName = vArea.Object.GetComponent<G_UIBase>()?.GetType().Name is { } strClass ? $"{strClass} {vArea.Name}"
            : vArea.OnClick.FirstOrDefault()?.ToString() ?? vArea.Name;
        Touched[strName] = Touched.GetValueOrDefault(strName) + 1;
        m_vLast.Enqueue(strName);
        if (m_vLast.Count > 12)
            m_vLast.Dequeue();
    }

    void Press(TouchArea vArea)
    {
        switch (m_vRandom.Next(10))
        {
            case 0:
                m_vFinger.Press(vArea, 0.1, new Vector2(m_vRandom.Next(-200, 200), m_vRandom.Next(-200, 200)));
                break;
            case 1:
                m_vFinger.Press(vArea);
                m_vFinger.PressAgain();
                break;
            case < 4:
                m_vFinger.Press(vArea, 2 * m_vRandom.NextDouble());
                break;
            default:
                m_vFinger.Press(vArea);
                break;
        }
        m_vHost.Run(0.1 + 0.3 * m_vRandom.NextDouble());
    }
}
