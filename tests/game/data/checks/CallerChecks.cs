namespace Lanternfall.Tests.Game;

/// <summary>The texts that code and templates ask for, and the values that they fill in.</summary>
sealed class CallerChecks : TableCheck
{
    protected override void Run()
    {
        var dicText = Rows<G_LocalizeText>().DistinctBy(vText => vText.a_strTextKey).ToDictionary(vText => vText.a_strTextKey);
        foreach (var (strPlace, strKey, iValues) in Sources.Texts)
            if (!dicText.TryGetValue(strKey, out var vText))
                Files.Faults.Add($"{strPlace}: there is no text {strKey}");
            else if (iValues is { } iCount && TextChecks.Places(vText.a_strEN).Any(iPlace => iPlace >= iCount))
                Files.Fault(vText, "EN", $"{strKey} wants more than the {iCount} values of {strPlace}");
    }
}
