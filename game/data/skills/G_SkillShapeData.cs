namespace Lanternfall;

/// <summary>How a skill looks and sounds. Templates and sounds may be empty or "none".</summary>
public sealed class G_SkillShapeData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public bool a_bIsWorld { get; } = vRow.GetINT("IS_WORLD") == 1;
    public string a_strUseFxID { get; } = vRow.Text("USE_FX_ID");
    public string a_strHitFxID { get; } = vRow.Text("HIT_FX_ID");
    public string a_strShootFxID { get; } = vRow.Text("SHOOT_FX_ID");
    public string a_strSummonFxID { get; } = vRow.Text("SUMMON_FX_ID");
    public string a_strUseSoundKey { get; } = vRow.Text("USE_SOUND_KEY");
    public string a_strRangeDetectorID { get; } = vRow.Text("RANGE_DETECTOR_ID");
    public float a_fCamShakePower { get; } = vRow.GetFLOAT("CAM_SHAKE_POWER");
    public float a_fCamShakeTime { get; } = vRow.GetFLOAT("CAM_SHAKE_TIME"); // seconds
    public int a_iMotionType { get; } = vRow.GetINT("MOTION_TYPE"); // 0 for none
    public float a_fMotionDelay { get; } = vRow.GetFLOAT("MOTION_DELAY"); // seconds
    public GT_SkillDarkEffectType a_eDarkEffectType { get; } = (GT_SkillDarkEffectType)vRow.GetINT("DARK_EFFECT_TYPE");
}
