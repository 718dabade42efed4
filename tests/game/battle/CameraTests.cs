/*
 * Checks position and field of view of the main camera while bosses appear, dungeons are entered
 * and the player changes the distance. In a stage StartFieldBossCam and ReleaseFieldBossCam jump;
 * in a dungeon StartBossCam and ReleaseBossCam glide over many frames, so those tests run the host
 * between the calls. The player's choice takes effect through UpdateCameraAnchor or the start of a
 * mode.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public sealed class CameraTests : PlayedGame
{
    static G_MainCameraProduction Camera => Hero.m_vCameraProduction!;

    [Fact]
    public void The_camera_jumps_close_to_a_boss_of_a_stage_and_back()
    {
        Assert.True(Host.RunUntil(() => Field.m_vEnemyList.Count > 0, 10));
        // The hero carries the camera, so he must stand still for exact positions.
        Hero.m_bAIUpdate = false;
        var vRest = Camera.Object.LocalPosition;
        Camera.StartFieldBossCam(5);
        Host.Run(0.1);
        Assert.True(Camera.a_bBossCamMoveComplete);
        Assert.Equal((5f, 21f), (Scene.m_vMainCamera.Object.Position.X, Scene.m_vMainCamera.FieldOfView));
        Camera.ReleaseFieldBossCam();
        Assert.Equal((vRest, 30f, 21f), (Camera.Object.LocalPosition, Scene.m_vMainCamera.FieldOfView, Scene.m_vFieldCamera.FieldOfView));
    }

    [Theory]
    [InlineData(0, 30f)]
    [InlineData(1, 25f)]
    public void The_player_chooses_how_near_it_is(int iChoice, float fFieldOfView)
    {
        Player.a_vUserOptionData.m_iCamPosition = iChoice;
        Hero.UpdateCameraAnchor(Camera.Object);
        Assert.Equal((fFieldOfView, fFieldOfView), (Scene.m_vMainCamera.FieldOfView, Scene.m_vFieldCamera.FieldOfView));
    }

    [Fact]
    public void A_choice_that_keeps_the_view_does_not_keep_that_of_a_dungeon()
    {
        // Choice 2 sets no view of its own. The 50 of the dungeon must therefore give way to the
        // 30 of the stage.
        Player.a_vUserOptionData.m_iCamPosition = 2;
        G_GameMGR.a_instance.StartGameMode(GT_FieldType.Dungeon_Normal, GT_FieldSubType.Dungeon_KingsArsenal, 0, 1);
        Host.Run(2);
        Assert.Equal(50, Scene.m_vMainCamera.FieldOfView);
        G_GameMGR.a_instance.StartGameMode(GT_FieldType.Stage, GT_FieldSubType.Stage_Normal, 1, 1);
        Host.Run(2);
        Assert.Equal((30f, 10f), (Scene.m_vMainCamera.FieldOfView, Scene.m_vMainCamera.Near));
    }

    [Fact]
    public void A_choice_that_keeps_the_view_does_not_keep_that_of_a_boss_who_lands()
    {
        Player.a_vUserOptionData.m_iCamPosition = 1;
        Hero.UpdateCameraAnchor(Camera.Object);
        Camera.StartFieldBossCam(5);
        Host.Run(0.1);
        // The boss view of 21 is in force when the choice changes; the release must bring back the
        // 25 chosen earlier, not 21.
        Player.a_vUserOptionData.m_iCamPosition = 2;
        Hero.UpdateCameraAnchor(Camera.Object);
        Camera.ReleaseFieldBossCam();
        Assert.Equal(25, Scene.m_vMainCamera.FieldOfView);
    }

    [Fact]
    public void In_a_dungeon_it_eases_to_the_boss_and_back()
    {
        G_GameMGR.a_instance.StartGameMode(GT_FieldType.Dungeon_Special, GT_FieldSubType.Dungeon_TempleDestiny, 0, 1);
        Host.Run(2);
        var vAnchor = new SceneObject("anchor") { LocalPosition = new Vector3(0, 3.9f, -8.45f), LocalEuler = new Vector3(20, 0, 0) };
        Hero.m_bAIUpdate = false;
        Hero.Object.Position = default;
        Hero.UpdateCameraAnchor(vAnchor);
        Camera.StartBossCam(new Vector3(10, 0, 3));
        Host.Run(0.7);
        // Halfway there: the camera has left 0 but not reached the boss at 10.
        Assert.InRange(Camera.Object.Position.X, 3, 9.9f);
        Assert.False(Camera.a_bBossCamMoveComplete);
        Host.Run(0.7);
        Assert.True(Camera.a_bBossCamMoveComplete);
        Host.Run(2);
        Assert.Equal(10, Camera.Object.Position.X, 0.01f);
        // Only X follows the boss; his Z of 3 leaves the distance of the anchor unchanged.
        Assert.Equal(-8.45f, Camera.Object.Position.Z, 0.001f);
        Camera.ReleaseBossCam();
        Host.Run(3);
        Assert.Equal(0, Camera.Object.Position.X, 0.01f);
        // Given up before it has set out.
        Camera.StartBossCam(new Vector3(10, 0, 3));
        // No frame lies between start and release, so a glide that went on regardless would show
        // after this second.
        Camera.ReleaseBossCam();
        Host.Run(1);
        Assert.Equal(0, Camera.Object.Position.X, 0.01f);
    }
}
