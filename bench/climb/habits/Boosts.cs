namespace Lanternfall.Bench;

/// <summary>Keeps the boosts lit that ads pay for, and raises them.</summary>
sealed class Boosts : Habit
{
    static G_UserADData Records => Book.User.a_vUserADData;

    public override bool Visit()
    {
        bool any = false;
        foreach (var boost in Rows<G_AdBuffData>())
        {
            Records.GetAdBuffData(boost.a_iID, out var record);
            any |= Light(boost, record) | Raise(boost, record);
        }
        return any;
    }

    /// <summary>Without ads they are always lit.</summary>
    static bool Light(G_AdBuffData boost, G_AdBuffDetailData record)
    {
        if (record.m_fRemainTime > 0 || G_Calculator.GetIsADRemoved() || !Book.PayWithAd())
            return false;
        record.m_fRemainTime = boost.a_iTime;
        return true;
    }

    static bool Raise(G_AdBuffData boost, G_AdBuffDetailData record)
    {
        if (record.GetIsMaxLevel() || !record.ApplyLevelUp())
            return false;
        var lit = Book.Status.m_vAdBuffStatus;
        if (lit.SubBeforeBuffStatus(boost))
            lit.AddBuffStatus(boost);
        return true;
    }

    /// <summary>They burn and grow in time that is reckoned, too.</summary>
    public static void Burn(int seconds)
    {
        for (int i = 0; i < seconds; i++)
            Records.UpdateAdBuffExp();
        if (!G_Calculator.GetIsADRemoved())
            Records.UpdateAdBuffTime(seconds);
    }
}
