using System.Globalization;

namespace Lanternfall.Tests.Game;

/// <summary>A player's records on tables whose rows the test makes up; what the test doesn't write has no rows.</summary>
public abstract class PlayerTest : GameTest
{
    protected static G_UserDataMGR Player => G_UserDataMGR.a_instance;
    protected static G_DuvoBackendMGR Server => G_DuvoBackendMGR.a_instance;

    protected PlayerTest(string? more = null) : base(more)
    {
        Player.a_eServerIndex = GT_ServerIndex.KR;
        Player.Init();
    }

    /// <summary>Writes what is unsaved and loads every record from the device again.</summary>
    protected void Restart()
    {
        Host.Store.Flush();
        Player.Init();
    }

    protected static T In<T>(string strCulture, Func<T> vDo)
    {
        var vBefore = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = new CultureInfo(strCulture);
        try
        {
            return vDo();
        }
        finally
        {
            CultureInfo.CurrentCulture = vBefore;
        }
    }
}
