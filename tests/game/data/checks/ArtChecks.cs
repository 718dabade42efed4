/*
 * Looks up the pictures, figures, effects and templates that table rows name and reports those
 * that the resources lack. Run goes through the tables and passes each name to Sprite, Figure or
 * Template, while Shape deals with the several names of a skill shape and uses Played for effects
 * that sit in a template. The helpers report through Expect with the row and column at fault, so
 * one run can list many missing names. The resources and the picture catalogue are static and
 * shared by all lookups.
 */
using Lanternfall.Engine;

namespace Lanternfall.Tests.Game;

/// <summary>What the tables name must be there, drawn or written.</summary>
sealed class ArtChecks : TableCheck
{
    /// <summary>
    /// Must stay above m_vPictures: static fields are set in the order they are written, and the
    /// catalogue is built from this one.
    /// </summary>
    static readonly Resources m_vResources = new(GameFolders.Resources);
    static readonly PictureCatalogue m_vPictures = new(m_vResources, "sprites");

    protected override void Run()
    {
        foreach (var v in Rows<G_CurrencyData>())
            Sprite(v, "ICON_SPRITE", v.a_strIconKey);
        // Grades that are not in use may lack their frame.
        foreach (var v in Rows<G_GradeData>().Where(v => v.a_bIsUse))
            Sprite(v, "SPRITE_FRAME_NAME", v.a_strSpriteFrameName);
        // The three kinds of stat rows share the base G_StatData, which Concat has to be told so
        // that one loop can take them all.
        foreach (var v in Rows<G_BaseStatData>().Concat<G_StatData>(Rows<G_PropertyStatData>()).Concat(Rows<G_WingStatData>()))
            Sprite(v, "SPRITE_KEY", v.a_strSpriteKey);
        // Sprite makes no exception for an empty name, so draws without a picture of their own are
        // filtered out here.
        foreach (var v in Rows<G_ProbabilityData>().Where(v => v.a_strSpriteKey != ""))
            Sprite(v, "SPRITE_KEY", v.a_strSpriteKey);
        foreach (var v in Rows<G_ArtifactData>())
            Sprite(v, "SPRITE_KEY", v.a_strSpriteKey);
        foreach (var v in Rows<G_EquipmentData>())
            Sprite(v, "SPRITE_KEY", v.a_strSpriteKey);
        foreach (var v in Rows<G_ExtragearData>())
            Sprite(v, "SPRITE_KEY", v.a_strSpriteKey);
        foreach (var v in Rows<G_SupportUnitData>())
        {
            Sprite(v, "SPRITE_KEY", v.a_strSpriteKey, "BIG_");
            Figure(v, "ATTACHMENT_NAME", v.a_strAttachmentName);
        }
        foreach (var v in Rows<G_WingData>())
        {
            // A wing needs two sprites and two figures, plain and with WAKEUP_ in front, because
            // it changes its looks once awakened.
            Sprite(v, "SPRITE_KEY", v.a_strSpriteKey, "WAKEUP_");
            Figure(v, "ATTACHMENT_NAME", v.a_strAttachmentName);
            Figure(v, "ATTACHMENT_NAME", "WAKEUP_" + v.a_strAttachmentName);
        }
        foreach (var v in Rows<G_CostumeData>())
        {
            Sprite(v, "SPRITE_KEY", v.a_strSpriteKey, "SLOT_", "MAIN_");
            Figure(v, "ATTACHMENT_NAME", v.a_strAttachmentName);
        }
        foreach (var v in Rows<G_MonsterData>())
            Figure(v, "SHAPE_ID", v.a_strShapeID);
        foreach (var v in Rows<G_StageData>())
        {
            Sprite(v, "FIELD_NAME", v.a_strFieldName);
            // Only the sky of the first backdrop is looked for; other layers are not checked.
            Expect(m_vResources.FindFile($"backdrops/{v.a_strFieldName}-1-sky.svg") is not null, v, "FIELD_NAME", $"there is no backdrop {v.a_strFieldName}");
        }
        // A dungeon row has no field name, so that of the first stage with the same SUB_TYPE is
        // borrowed. Without such a stage the name shrinks to LIST_ alone; DungeonChecks reports
        // the missing stage itself.
        foreach (var v in Rows<G_DungeonData>())
            Sprite(v, "SUB_TYPE", "LIST_" + Rows<G_StageData>().FirstOrDefault(vStage => vStage.a_eSubType == v.a_eSubType)?.a_strFieldName);
        foreach (var v in Rows<G_ProductData>())
        {
            Sprite(v, "SPRITE_KEY", v.a_strSpriteKey);
            // The same key names a sprite and a template. Template lets an empty key or none pass,
            // Sprite does not, so a product can't go without a key.
            Template(v, "SPRITE_KEY", "Prefebs/UI/Product/", v.a_strSpriteKey);
            if (v.a_eType == GT_ProductType.Chance)
                Sprite(v, "NAME_KEY", v.a_strNameKey + "_items");
        }
        foreach (var v in Rows<G_SkillData>())
            Sprite(v, "ICON_SPRITE_KEY", v.a_strIconSpriteKey);
        foreach (var v in Rows<G_SkillShapeData>())
            Shape(v);
    }

    /// <summary>
    /// USE, HIT and SHOOT effects need a template and an effect of the same name, the range
    /// detector only a template.
    /// </summary>
    void Shape(G_SkillShapeData vShape)
    {
        Played(vShape, "USE_FX_ID", G_Constant.m_strSkillUseFXPath, vShape.a_strUseFxID);
        Played(vShape, "HIT_FX_ID", G_Constant.m_strSkillHitFXPath, vShape.a_strHitFxID);
        Played(vShape, "SHOOT_FX_ID", G_Constant.m_strSkillShootFXPath, vShape.a_strShootFxID);
        Template(vShape, "RANGE_DETECTOR_ID", G_Constant.m_strRangeDetectorPath, vShape.a_strRangeDetectorID);
        // The skill level with the same id decides what SUMMON_FX_ID means: a template for summon
        // type 1, otherwise a figure. A shape without a skill level also takes the second way.
        if (Find<G_SkillLevelData>(vShape.a_iID)?.a_iSummonType == 1)
            Template(vShape, "SUMMON_FX_ID", G_Constant.m_strSkillSummonFXPath, vShape.a_strSummonFxID);
        else if (vShape.a_strSummonFxID is not ("" or "none"))
            Figure(vShape, "SUMMON_FX_ID", vShape.a_strSummonFxID);
    }

    /// <summary>A sprite, and others that have words in front of the same name.</summary>
    void Sprite(G_GlobalDataClass vRow, string strColumn, string strName, params string[] arrayPrefix)
    {
        // The plain name comes first, then one per prefix, each with its own fault: key a with
        // BIG_ looks for a and BIG_a.
        foreach (var strSprite in arrayPrefix.Select(strPrefix => strPrefix + strName).Prepend(strName))
            Expect(m_vPictures.Find(strSprite) is not null, vRow, strColumn, $"there is no sprite {strSprite}");
    }

    /// <summary>
    /// Knows no empty name or none, so callers with optional figures have to filter first, as Shape
    /// does.
    /// </summary>
    void Figure(G_GlobalDataClass vRow, string strColumn, string strName) =>
        Expect(Rig.Find(strName, m_vResources) is not null, vRow, strColumn, $"there is no figure {strName}");

    /// <summary>A template around the effect of the same name.</summary>
    void Played(G_GlobalDataClass vRow, string strColumn, string strFolder, string strName)
    {
        Template(vRow, strColumn, strFolder, strName);
        Expect(strName is "" or "none" || Effect.Find(strName, m_vResources) is not null, vRow, strColumn, $"there is no effect {strName}");
    }

    /// <summary>
    /// An empty name or none means that no template is wanted. Nothing is put between folder and
    /// name, so strFolder has to bring its own slash at the end.
    /// </summary>
    void Template(G_GlobalDataClass vRow, string strColumn, string strFolder, string strName) =>
        Expect(strName is "" or "none" || m_vResources.FindFile($"{strFolder}{strName}.xml") is not null, vRow, strColumn, $"there is no {strFolder} template {strName}");
}
