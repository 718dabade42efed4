/*
 * Checks how a pet and its hero share one field while the hero mounts, rides and gets off. The
 * constructor builds the pet, names a leader and enters a stage; each test then changes the riding
 * state, lets the host's clock run and looks at what is left. Mounting and dismounting take time,
 * so the seconds between the steps are part of what is tested.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public sealed class CompanionTests : BattleTest
{
    readonly G_PetUnit m_vPet;

    public CompanionTests()
    {
        m_vPet = Templates.CreateFrom("""<Use template="Prefebs/Objects/Alliances/Pet" m_vAnchor="#hero"><Object id="hero"/></Use>""", "pet", null).GetComponent<G_PetUnit>()!;
        SetLeader(7);
        Enter(GT_FieldType.Stage, GT_FieldSubType.Stage_Normal);
    }

    static void SetLeader(int iPet) => Player.a_vUserGrowthData.UpdateNEID(GT_EquipmentType.SupportUnit, Player.a_vUserGrowthData.m_iSUPresetID, 0, iPet);

    /// <summary>
    /// Null stands for an invisible pet, because the unit itself stays and only its Figure comes
    /// and goes.
    /// </summary>
    Figure? Body() => m_vPet.Object.GetComponentBelow<Figure>();

    [Fact]
    public void The_pet_roams_beside_the_hero_and_vanishes_while_it_is_ridden()
    {
        Host.Run(3);
        Assert.NotNull(Body());
        Assert.InRange(m_vPet.Object.Position.X, -6, 6);
        Assert.NotEqual(0, m_vPet.Object.Position.X);

        Hero.ChangePetRiding(true);
        Host.Run(0.45);
        Assert.Null(Body());
        Host.Run(1);
        Assert.Equal((GT_TransformType.Riding, false), (Hero.m_eTransformType, Hero.a_bProcessTransforming));
        // A refresh of the shape during the ride must not bring the body back beside its rider.
        m_vPet.UpdatePetShape();
        Assert.Null(Body());
        Hero.ChangePetRiding(false);
        Host.Run(0.3);
        Assert.NotNull(Body());

        m_vPet.Init(0);
        Assert.Equal((0, null), (m_vPet.GetPetID(), Body()));
    }

    /// <summary>
    /// The moments lie early and late in the mounting, which a new field has to break off: no
    /// half-done change may go on and hide the pet.
    /// </summary>
    [Theory]
    [InlineData(0.1)]
    [InlineData(0.25)]
    [InlineData(0.6)]
    public void A_field_that_begins_while_the_hero_mounts_has_its_pet(double dMoment)
    {
        Hero.ChangePetRiding(true);
        Host.Run(dMoment);
        Enter(GT_FieldType.Stage, GT_FieldSubType.Stage_Normal);
        Host.Run(1.5);
        Assert.Equal((GT_TransformType.Normal, false), (Hero.m_eTransformType, Hero.a_bProcessTransforming));
        Assert.NotNull(Body());
    }

    [Fact]
    public void Wings_whose_look_alone_was_chosen_are_still_there_after_a_ride()
    {
        Rows(GT_DataTable.Wing, """[{"ID": 3, "ATTACHMENT_NAME": "wings"}]""");
        Player.a_vUserEquipmentData.UpdateWingData(3, 1, 0, false, 1);
        Player.a_vUserOptionData.m_iWingSkinID = 3;
        Hero.UpdateWingShape();
        Hero.ChangePetRiding(true);
        Host.Run(1.5);
        Hero.ChangePetRiding(false);
        Host.Run(1);
        Assert.Contains(Hero.Object.GetComponentsBelow<Figure>(), v => v.Data.Contains("/Wing/"));
    }

    [Fact]
    public void Getting_off_takes_back_what_that_pet_gave_and_leaves_the_speed_as_it_has_become()
    {
        // Both pets raise the same status by different amounts. Taking off the new leader's 0.2
        // would leave 0.3 of the 0.5 instead of 0.
        Rows(GT_DataTable.SupportUnit, """
            [{"ID": 7, "ATTACHMENT_NAME": "lion", "RIDE_EFFECT_1_TYPE": 112, "RIDE_EFFECT_1_VALUE": 0.5},
             {"ID": 8, "ATTACHMENT_NAME": "unicorn", "RIDE_EFFECT_1_TYPE": 112, "RIDE_EFFECT_1_VALUE": 0.2}]
            """);
        Hero.ChangePetRiding(true);
        Host.Run(1.5);
        float Rides() => Hero.m_vStatus.m_vRidingEffectStatus[GT_BaseStatType.Base_Increase_SkillDamage];
        Assert.Equal(0.5f, Rides());

        // Another leader is chosen and the hero learns to walk faster meanwhile.
        SetLeader(8);
        // The new speed shows only after the ride, as 8, so a value remembered from mounting must
        // not be put back.
        Hero.m_vStatus.m_fMoveSpeed = 2;
        Hero.UpdateMoveSpeed();
        Assert.NotEqual(8, Hero.a_fUnitMoveSpeed);
        Hero.ChangePetRiding(false);
        Host.Run(1);
        Assert.Equal((0f, 8f), (Rides(), Hero.a_fUnitMoveSpeed));
    }
}
