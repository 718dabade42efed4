using System.Globalization;

namespace Lanternfall.Content;

/// <summary>
/// The templates that skills name: their effects and the areas that they hit. How far a skill reaches is a matter of
/// balance, so it stands with the skills and the templates follow from it.
/// </summary>
sealed class SkillTemplates(TemplateFiles files)
{
    /// <summary>Boxes lie on the ground about the point where the skill acts, as high and deep as the lane is played on.</summary>
    const double Height = 4, Depth = 5;

    /// <summary>Seconds until the first hit and between the hits.</summary>
    const double FirstHit = 0.3, NextHit = 0.35;

    public void Effect(string kind, string name)
    {
        if (name != "none")
            files.Write($"Prefebs/Skills/{kind}/{name}", $"""
                <Object component="G_PlayParticle">
                  <Particles name="m_vParticle" effect="{name}"/>
                </Object>
                """);
    }

    /// <param name="width">In units of the world; the screen shows sixteen of them.</param>
    public void Area(string name, double width, int steps)
    {
        var boxes = Enumerable.Range(0, steps).Select(step => string.Create(CultureInfo.InvariantCulture, $"""
              <m_arrayRangeInfos m_fDelay="{(step == 0 ? FirstHit : NextHit)}"><Object name="m_arrayRange[0]"><Collider size="{width} {Height} {Depth}"/></Object></m_arrayRangeInfos>
            """));
        files.Write($"Prefebs/Skills/Range/{name}", $"<Object component=\"G_RangeDetector\">\n{string.Join('\n', boxes)}\n</Object>");
    }
}
