namespace Lanternfall;

public static class G_UIExtension
{
    /// <summary>Switches the object off and on, so that all widgets below refresh themselves.</summary>
    public static void ResetStaticState(SceneObject? vObj)
    {
        if (vObj == null)
            return;
        vObj.SetActive(false);
        vObj.SetActive(true);
    }
}
