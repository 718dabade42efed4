namespace Lanternfall;

public class G_UISkillPresetCtrl : G_UIBase;
