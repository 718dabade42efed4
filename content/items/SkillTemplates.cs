using static System.FormattableString;

namespace Lanternfall.Content;

/// <summary>
/// The templates that skills name: their effects and the areas that they hit. How far a skill reaches is a matter of
/// balance, so it stands with the skills and the templates follow from it. Lengths are units of the world.
/// </summary>
sealed class SkillTemplates(TemplateFiles files)
{
    /// <summary>Areas are as high and deep as the lane is played on.</summary>
    const double Height = 4, Depth = 5;

    /// <param name="ahead">From the caster to the middle of what is hit.</param>
    public void Use(string name, double ahead) => Effect("UseFX", name, Invariant($"at=\"{ahead} 0 0\""));

    /// <summary>Flies for as long as the way takes, out of the caster's hands.</summary>
    public void Shot(string name) => Effect("ShootFX", name, "at=\"0.5 0 0\"", "loop=\"true\"");

    public void Hit(string name) => Effect("HitFX", name);

    void Effect(string kind, string name, string place = "", string play = "") => files.Write($"Prefebs/Skills/{kind}/{name}", $"""
        <Object component="G_PlayParticle">
          <Object {place}><Particles name="m_vParticle" effect="{name}" {play}/></Object>
        </Object>
        """);

    /// <param name="blows">Seconds from the start.</param>
    public void Area(string name, double width, double ahead, double[] blows)
    {
        var steps = blows.Select((at, i) => Invariant($"""
              <m_arrayRangeInfos m_fDelay="{Math.Round(i == 0 ? at : at - blows[i - 1], 3)}"><Object name="m_arrayRange[0]" at="{ahead} 0 0"><Collider size="{width} {Height} {Depth}"/></Object></m_arrayRangeInfos>
            """));
        // Not on the layer of the units, among whom it looks.
        files.Write($"Prefebs/Skills/Range/{name}", $"<Object component=\"G_RangeDetector\" layer=\"Default\">\n{string.Join('\n', steps)}\n</Object>");
    }
}
