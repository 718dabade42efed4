/*
 * Checks effects that run over time and the signals they send: camera shake, particle callbacks,
 * clip events and the end of a boss's entrance. Routines and clips are started on objects built in
 * the test, and host time is advanced in small parts to look before, during and after. Callbacks
 * write into local counters or lists, which also reveals a signal that reaches the wrong listener.
 * The last test needs no time: it calls the relay directly and looks at which field controller was
 * told.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class EffectTests : ScreenTest
{
    /// <summary>
    /// An empty component that hosts the shake routine on an object other than the camera.
    /// </summary>
    sealed class Runner : Component;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_shaken_camera_comes_to_rest_where_it_was(bool bUpwards)
    {
        var vCamera = new SceneObject("camera") { LocalPosition = new Vector3(3, 2, 1) };
        var vShake = vCamera.AddComponent<G_CameraShake>();
        new SceneObject("scene").AddComponent<Runner>().StartRoutine(bUpwards ? vShake.ShakeY(0.3f, 0.5f, 0.2f) : vShake.Shake(0.3f, 0.5f, 0.2f));
        Host.Run(0.1);
        // The shake starts with a delay, so after 0.1 s the camera has not moved yet.
        Assert.Equal(new Vector3(3, 2, 1), vCamera.LocalPosition);
        var vPlaces = new HashSet<Vector3>();
        for (int i = 0; i < 20; i++)
        {
            Host.Frame();
            vPlaces.Add(vCamera.LocalPosition);
            // A boss fight starts: the rest must not become what the shake has just made of it.
            vShake.UpdateOriginPos();
        }
        Assert.True(vPlaces.Count > 10);
        // The strength of 0.3 around the resting height of 2 allows 1.7 to 2.3; the upward shake
        // may not go below 2.
        Assert.All(vPlaces, v => Assert.InRange(v.Y, bUpwards ? 2 : 1.7f, 2.3f));
        Host.Run(1);
        Assert.Equal(new Vector3(3, 2, 1), vCamera.LocalPosition);
    }

    [Fact]
    public void An_effect_calls_back_although_it_has_been_switched_off()
    {
        int iCalled = 0;
        var vEffect = Show<G_PlayParticle>("""<Object component="G_PlayParticle"><Particles name="m_vParticle" effect="hit"/></Object>""");
        vEffect.ResetOnFinish(0.5f, () => iCalled++);
        // Switching the effect off must not stop its countdown: nothing is called by 0.4 s, and by
        // 0.6 s the callback has come once.
        vEffect.DisableObject();
        Host.Run(0.4);
        Assert.Equal(0, iCalled);
        Host.Run(0.2);
        Assert.Equal(1, iCalled);
        // A forced call goes through even though the callback has already run.
        vEffect.ForceInvokeOnFinish();
        Assert.Equal(2, iCalled);
    }

    [Fact]
    public void Clips_tell_their_relay_alone()
    {
        const string strXml = """
            <Group component="Animator G_ClipEventRelay"><Clip name="in" length="0.2"><Tween alpha="0 1" time="0.2"/></Clip></Group>
            """;
        var vHeard = new List<string>();
        G_ClipEventRelay Relay(string strName)
        {
            var vRelay = Show<G_ClipEventRelay>(strXml);
            vRelay.Object.Name = strName;
            vRelay.m_vOnAnimationStart.Happened += o => vHeard.Add($"{strName} hears the start of {o.Name}");
            vRelay.m_vOnAnimationComplete.Happened += o => vHeard.Add($"{strName} hears the end of {o.Name}");
            return vRelay;
        }
        // Both relays are built from the same markup but one plays, so a line naming "second"
        // would mean that events are shared between them.
        Relay("first").GetComponent<Animator>()!.Play("in");
        Relay("second");
        Host.Run(0.5);
        Assert.Equal(["first hears the start of first", "first hears the end of first"], vHeard);

        vHeard.Clear();
        // The source has listeners of its own when it is copied. They must not come along, or its
        // lines would join the copy's in the list.
        var vCopy = Templates.Copy(Relay("source").Object, Screen).GetComponent<G_ClipEventRelay>()!;
        vCopy.m_vOnAnimationStart.Happened += _ => vHeard.Add("the copy hears the start");
        vCopy.GetComponent<Animator>()!.Play("in");
        Host.Run(0.1);
        Assert.Equal(["the copy hears the start"], vHeard);
    }

    /// <summary>
    /// The two special dungeons share a field type but differ in outcome, so the subtype has to
    /// take part in the choice; the Hall of Trials tells none of the four.
    /// </summary>
    [Theory]
    [InlineData(GT_FieldType.Stage, GT_FieldSubType.Stage_Normal, "normal")]
    [InlineData(GT_FieldType.Stage, GT_FieldSubType.Stage_Conquest, "conquest")]
    [InlineData(GT_FieldType.Wing_Trial, GT_FieldSubType.Wing_Trial, "wing")]
    [InlineData(GT_FieldType.Dungeon_Special, GT_FieldSubType.Dungeon_TempleDestiny, "dungeon")]
    [InlineData(GT_FieldType.Dungeon_Special, GT_FieldSubType.Dungeon_HallOfTrials, "")]
    public void The_mode_that_is_played_learns_of_the_end_of_a_bosss_entrance(GT_FieldType eType, GT_FieldSubType eSubType, string strTold)
    {
        var vFields = G_GameFieldMGR.a_instance;
        vFields.m_vFieldNormalCtrl = new SceneObject("normal").AddComponent<G_FieldNormalModeCtrl>();
        vFields.m_vFieldConquestCtrl = new SceneObject("conquest").AddComponent<G_FieldConquestModeCtrl>();
        vFields.m_vFieldDungeonCtrl = new SceneObject("dungeon").AddComponent<G_FieldDungeonModeCtrl>();
        vFields.m_vFieldWingTrialCtrl = new SceneObject("wing").AddComponent<G_FieldWingTrialModeCtrl>();
        (vFields.a_eGameMode, vFields.a_eSubType) = (eType, eSubType);
        Screen.AddComponent<G_UIClipEventRelay>().EndSpwanBossAnimation();
        (string, bool)[] arrayTold =
        [
            ("normal", vFields.m_vFieldNormalCtrl.a_bBossSpawnAnimationComplete), ("conquest", vFields.m_vFieldConquestCtrl.a_bBossSpawnAnimationComplete),
            ("dungeon", vFields.m_vFieldDungeonCtrl.a_bBossSpawnAnimationComplete), ("wing", vFields.m_vFieldWingTrialCtrl.a_bBossSpawnAnimationComplete),
        ];
        // Joins the names of the controllers that were told, so telling a second one by mistake
        // would fail as well.
        Assert.Equal(strTold, string.Concat(arrayTold.Where(t => t.Item2).Select(t => t.Item1)));
    }
}
