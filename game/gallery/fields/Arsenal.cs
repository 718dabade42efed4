namespace Lanternfall.Gallery;

/// <summary>Twenty suits of armour, and lanterns that count them. <c>--with korea</c>, no time runs.</summary>
sealed class Arsenal() : FieldScene(GT_FieldSubType.Dungeon_KingsArsenal, 0, 23)
{
    protected override float ResultTime => 4;

    protected override void Play()
    {
        if (m_dicWords.ContainsKey("korea"))
            Player.a_eServerIndex = GT_ServerIndex.KR;
        base.Play();
    }
}
