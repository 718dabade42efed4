using System.Runtime.CompilerServices;

namespace Lanternfall;

/// <summary>
/// The rules that all screens and fights share, one file for each subject: questions to the tables and the
/// player's records, and what a sweep, a mail or a new day does to these. What a question can't answer is 0,
/// false or the empty text.
/// </summary>
public static partial class G_Calculator
{
    static void Say(string strWhat, [CallerMemberName] string strOperation = "") => G_Object.EditorLog($"G_Calculator :: {strOperation} :: {strWhat}", 2);
}
