namespace Lanternfall;

/// <summary>
/// Where the wings hold on to the character in each pose: place and turn of their anchor. The table has the
/// poses that look to the right; to the left they are mirrored, but for two that were set by hand.
/// </summary>
public static class G_ModifyObjectTransform
{
    readonly record struct Anchor(Vector3 Pos, Vector3 Rot);

    static readonly Dictionary<string, Anchor> m_dicRight = new()
    {
        ["Run_Field"] = At(0.28f, 0.8f, 0.83f, 110),
        ["Idle_Field"] = At(0.06f, 0.65f, 0.6f, 180),
        ["Casting1_Field"] = At(0.1f, 0.7f, 0.2f, 110),
        ["Casting2_Field"] = At(0.08f, 0.72f, 0.24f, 116),
        ["Att1_Field"] = At(0, 0.59f, 0.64f, -157),
        ["Att2_Field"] = At(0.04f, 0.61f, 0.6f, -164),
        ["Att3_Field"] = At(0.1f, 0.66f, 0.52f, -176),
        ["Att4_Field"] = At(0.06f, 0.63f, 0.58f, -168),
        ["Att5_Field"] = At(0.12f, 0.7f, 0.48f, 176),

        ["Run_Dungeon"] = At(0.22f, 1.05f, 0.78f, 112),
        ["Idle_Dungeon"] = At(0, 0.95f, 0.57f, -163.6f),
        ["Casting1_Dungeon"] = new(new(0.1f, 0.98f, 0.12f), new(0, 106.29f, 1)),
        ["Casting2_Dungeon"] = At(0.08f, 1, 0.16f, 112),
        ["Att1_Dungeon"] = At(0, 0.89f, 0.6f, -157),
        ["Att2_Dungeon"] = At(0.04f, 0.91f, 0.56f, -164),
        ["Att3_Dungeon"] = At(0.1f, 0.96f, 0.48f, -176),
        ["Att4_Dungeon"] = At(0.06f, 0.93f, 0.54f, -168),
        ["Att5_Dungeon"] = At(0.12f, 1, 0.44f, 176),

        ["WolfIdle"] = At(-0.14f, 1.54f, -0.08f, 134.4f),
        ["WolfRun"] = At(-0.1f, 1.5f, -0.02f, 126),
        ["WolfAtt1"] = At(-0.12f, 1.5f, 0, 130),
        ["WolfAtt2"] = At(-0.08f, 1.46f, 0.06f, 124),
        ["WolfAtt3"] = At(-0.04f, 1.42f, 0.12f, 118),
        ["WolfAtt4"] = At(-0.06f, 1.44f, 0.08f, 122),
        ["WolfAtt5"] = At(-0.1f, 1.48f, 0.02f, 128),
        ["WolfAtt6"] = At(-0.08f, 1.5f, 0.04f, 126),
        ["WolfAtt7"] = At(-0.04f, 1.46f, 0.1f, 120),
        ["WolfAtt8"] = At(-0.1f, 1.52f, 0, 130),

        ["HellHorseIdle"] = At(-0.05f, 1.48f, 0.2f, 98.17f),
        ["HellHorseRun"] = At(-0.02f, 1.46f, 0.24f, 96),
        ["HellHorseAtt1"] = At(-0.04f, 1.46f, 0.22f, 98),
        ["HellHorseAtt2"] = At(-0.02f, 1.42f, 0.26f, 96),
        ["HellHorseAtt3"] = At(0.02f, 1.38f, 0.3f, 92),
        ["HellHorseAtt4"] = At(0, 1.4f, 0.28f, 94),
        ["HellHorseAtt5"] = At(-0.03f, 1.44f, 0.24f, 97),
        ["HellHorseAtt6"] = At(-0.02f, 1.46f, 0.22f, 98),
        ["HellHorseAtt7"] = At(0.01f, 1.4f, 0.28f, 94),
        ["HellHorseAtt8"] = new(new(-0.01f, 1.34f, 0.3f), new(20, 98, 0)),
        ["HellHorseAtt9"] = new(new(-0.02f, 1.22f, 0.33f), new(42.6f, 100, 0)),
        ["HellHorseAtt10"] = new(new(-0.02f, 1.28f, 0.32f), new(32, 99, 0)),
        ["HellHorseAtt11"] = new(new(-0.03f, 1.38f, 0.28f), new(16, 98, 0)),
        ["HellHorseAtt12"] = At(-0.04f, 1.46f, 0.22f, 98),
    };

    static readonly Dictionary<string, Anchor> m_dicLeft = new()
    {
        ["Run_Field"] = At(0.3f, 0.63f, -1.2f, 70),
        ["Att1_Field"] = At(0, 0.59f, -0.64f, -20),
    };

    static Anchor At(float x, float y, float z, float fTurn) => new(new(x, y, z), new(0, fTurn, 0));

    public static void SetWingPosNormalCharacter_IDLE(SceneObject? vTrsWingAnchor, GT_Direction eDirection) => Place(vTrsWingAnchor, eDirection, "Idle" + Where);

    public static void SetWingPosNormalCharacter_RUN(SceneObject? vTrsWingAnchor, GT_Direction eDirection) => Place(vTrsWingAnchor, eDirection, "Run" + Where);

    /// <param name="strEventName">"attack_wing_1" to 5, "casting_wing_1" or 2; others change nothing.</param>
    public static void SetWingPosNormalCharacter_ATTACK(SceneObject? vTrsWingAnchor, GT_Direction eDirection, string strEventName)
    {
        if (Number(strEventName, "casting_wing_") is { } iCasting)
            Place(vTrsWingAnchor, eDirection, $"Casting{iCasting}{Where}");
        else if (Number(strEventName, "attack_wing_") is { } iAttack)
            Place(vTrsWingAnchor, eDirection, $"Att{iAttack}{Where}");
    }

    /// <param name="strAttachmentName">The ridden pet: "PET_01" or "PET_02".</param>
    public static void SetWingPosPetRiding_IDLE(SceneObject? vTrsWingAnchor, GT_Direction eDirection, string strAttachmentName) =>
        PlaceRiding(vTrsWingAnchor, eDirection, strAttachmentName, "Idle");

    public static void SetWingPosPetRiding_RUN(SceneObject? vTrsWingAnchor, GT_Direction eDirection, string strAttachmentName) =>
        PlaceRiding(vTrsWingAnchor, eDirection, strAttachmentName, "Run");

    public static void SetWingPosPetRiding_ATTACK(SceneObject? vTrsWingAnchor, GT_Direction eDirection, string strAttachmentName, string strEventName)
    {
        if (Number(strEventName, "attack_wing_") is { } iAttack)
            PlaceRiding(vTrsWingAnchor, eDirection, strAttachmentName, $"Att{iAttack}");
    }

    static bool OnStage => G_GameMGR.a_instance.a_eGameMode == GT_FieldType.Stage;
    static string Where => OnStage ? "_Field" : "_Dungeon";

    static int? Number(string strEventName, string strPrefix) =>
        strEventName.StartsWith(strPrefix, StringComparison.Ordinal) && int.TryParse(strEventName.AsSpan(strPrefix.Length), out int iNumber) ? iNumber : null;

    /// <summary>Pets are ridden on stages only.</summary>
    static void PlaceRiding(SceneObject? vAnchor, GT_Direction eDirection, string strAttachmentName, string strPose)
    {
        string strPet = strAttachmentName switch { "PET_01" => "Wolf", "PET_02" => "HellHorse", _ => "" };
        if (strPet.Length > 0 && OnStage)
            Place(vAnchor, eDirection, strPet + strPose);
    }

    static void Place(SceneObject? vAnchor, GT_Direction eDirection, string strPose)
    {
        if (vAnchor == null || eDirection is not (GT_Direction.Left or GT_Direction.Right) || !m_dicRight.TryGetValue(strPose, out var vPose))
            return;
        if (eDirection == GT_Direction.Left && !m_dicLeft.TryGetValue(strPose, out vPose))
            vPose = Mirrored(m_dicRight[strPose]);
        vAnchor.LocalPosition = vPose.Pos;
        vAnchor.LocalEuler = vPose.Rot;
    }

    static Anchor Mirrored(Anchor vPose) => new(vPose.Pos with { Z = -vPose.Pos.Z }, vPose.Rot with { Y = 180 - vPose.Rot.Y });
}
