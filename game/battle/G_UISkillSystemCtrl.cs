/*
 * ProcessLevelup has an empty body, so calling it changes nothing.
 */
namespace Lanternfall;

public partial class G_UISkillSystemCtrl : G_UIBase
{
    public void ProcessLevelup() { }
}
