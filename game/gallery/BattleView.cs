namespace Lanternfall.Gallery;

/// <summary>A stage as the game shows it: scenery in planes, figures by depth, blows, effects, and the camera of a boss.</summary>
sealed class BattleView : GalleryScene
{
    Camera m_vCamera;
    Backdrop m_vField;
    Figure m_vHero, m_vWeapon, m_vSlime, m_vBoss;

    protected override void Build()
    {
        m_vCamera = new SceneObject("Camera").AddComponent<Camera>();
        m_vField = new SceneObject("Field").AddComponent<Backdrop>();
        m_vField.Scenery = "meadow";

        m_vHero = Put("hero", -2.2f, 0, "idle");
        Wear(m_vHero, "wings").Behind = true;
        m_vWeapon = Wear(m_vHero, "weapon");
        m_vWeapon.SetLook("weapon1", "sword_2");
        var vRider = Put("lion", -6, 0.6f, "run");
        m_vSlime = Put("slime", 0, 0.1f, "idle", bLeft: true);
        Put("slime_ember", 1.7f, -0.6f, "run", bLeft: true);
        Put("shroom", 3, 0.8f, "run", bLeft: true);
        Put("wolf", -4.4f, -1.2f, "run");
        m_vBoss = Put("colossus", 5.8f, 2, "idle", bLeft: true, fSize: 1.2f);

        Step("strike", Strike);
        Pause(0.5f);
        Check("the boss lies behind all others", () => m_vBoss.Object.Position.Z > vRider.Object.Position.Z);
        Step("world 2", () => m_vField.Scenery = "cave");
        Step("world 3", () => m_vField.Scenery = "ruin");
        Step("world 1", () => m_vField.Scenery = "meadow");
        Step("near", () => m_vCamera.FieldOfView = 21);
        Step("far", () => m_vCamera.FieldOfView = 30);
        Step("go on", () => m_vCamera.Object.LocalPosition += new Vector3(1, 0, 0));
        Step("back", () => m_vCamera.Object.LocalPosition = default);
        Step("strike", Strike);
        Pause(0.53f);
    }

    static Figure Put(string strData, float fX, float fZ, string strMotion, bool bLeft = false, float fSize = 1)
    {
        var vUnit = new SceneObject(strData) { LocalPosition = new Vector3(fX, 0, fZ), LocalScale = new Vector3(fSize) };
        vUnit.AddComponent<BoxCollider>();
        var vFigure = new SceneObject("Figure", vUnit) { LocalEuler = bLeft ? new Vector3(-20, 180, 0) : new Vector3(20, 0, 0) }.AddComponent<Figure>();
        vFigure.Data = strData;
        vFigure.Play(0, strMotion, true);
        return vFigure;
    }

    static Figure Wear(Figure vWearer, string strData)
    {
        var vWorn = new SceneObject(strData, vWearer.Object.Parent).AddComponent<Figure>();
        (vWorn.Data, vWorn.On) = (strData, vWearer);
        return vWorn;
    }

    void Strike()
    {
        m_vHero.Play(1, "atk_1", false);
        m_vWeapon.Play(3, "atk_1", false);
        m_vWeapon.Happened += OnHit;
    }

    void OnHit(FigureEntry vEntry, FigureEvent vEvent)
    {
        m_vSlime.Play(0, "atk", true);
        var vEffect = new SceneObject("Hit", m_vSlime.Object.Parent).AddComponent<Particles>();
        vEffect.Effect = "critical";
        vEffect.Play();
    }
}
