namespace Lanternfall;

/// <summary>The six slots of a preset, as a record of their own.</summary>
public class G_SkillPresetCtrl
{
    public int m_iIndex;
    public G_SkillSlotCtrl[] m_arraySlotData = [new(), new(), new(), new(), new(), new()];
}

public class G_SkillSlotCtrl
{
    public int m_iIndex;
    public int m_iEquipedSkillId;
}
