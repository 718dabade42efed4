/*
 * Calls the public methods of the player's records and of G_Calculator through reflection with
 * random, often absurd arguments, once with the game's tables and once without. Ask goes through a
 * type's methods and gathers exceptions, while Any makes up a value for a parameter type.
 * Afterwards no currency may be negative, and the records, now full of whatever the calls left,
 * must survive being written and read.
 */
using System.Collections;
using System.Numerics;
using System.Reflection;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>Screens, the server and old device copies may ask for anything: no answer may end the game or spoil the records.</summary>
public class NonsenseTests : PlayedGame
{
    /// <summary>
    /// The seed is fixed, and xUnit makes a new instance per case, so both cases start from the
    /// same sequence.
    /// </summary>
    readonly Random m_vRandom = new(7);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void No_question_to_records_and_rules_ends_in_an_error(bool bWithTables)
    {
        if (!bWithTables)
            G_GlobalDataMGR.a_instance.ClearAllData();
        // Records are found by the name of their property's type, so a new G_User record is
        // covered without a change here. Components are left out.
        var vRecords = typeof(G_UserDataMGR).GetProperties().Where(p => p.PropertyType.Name.StartsWith("G_User", StringComparison.Ordinal))
            .Select(p => p.GetValue(Player)!).Where(v => v is not Component).ToArray();
        // A set, so a fault that recurs in many of the 300 tries is listed once, and sorted so
        // that reports are easy to compare.
        var vFaults = new SortedSet<string>();
        foreach (var vRecord in vRecords)
            Ask(vRecord.GetType(), vRecord, vFaults);
        Ask(typeof(G_Calculator), null, vFaults);
        Assert.True(vFaults.Count == 0, string.Join(Environment.NewLine, vFaults));
        Assert.DoesNotContain(Player.a_vUserCurrencyData.m_dicCurrencys.Values, v => v.StartsWith('-'));

        // What came of it can be saved and read again.
        var vRead = typeof(G_RecordCopy).GetMethod(nameof(G_RecordCopy.Read))!;
        foreach (var vRecord in vRecords)
        {
            string strCopy = G_RecordCopy.Write(vRecord);
            // Comparing two written texts avoids needing equality on the records. A value that
            // reading drops or alters shows up as a difference.
            Assert.Equal(strCopy, G_RecordCopy.Write(vRead.MakeGenericMethod(vRecord.GetType()).Invoke(null, [strCopy])!));
        }
    }

    void Ask(Type vType, object? vTarget, SortedSet<string> vFaults)
    {
        // Without a target the static methods are asked, otherwise those of the instance.
        // DeclaredOnly leaves out inherited ones such as ToString.
        foreach (var vMethod in vType.GetMethods(BindingFlags.Public | BindingFlags.DeclaredOnly | (vTarget is null ? BindingFlags.Static : BindingFlags.Instance)))
        {
            // A sweep plays each of its runs, however many.
            if (vMethod.IsSpecialName || vMethod.IsGenericMethod || vMethod.ReturnType == typeof(IEnumerator) || vMethod.Name == nameof(G_Calculator.SweepDungeon))
                continue;
            // A method without parameters is repeated as well, since its answer can depend on what
            // earlier calls left in the record.
            for (int i = 0; i < 300; i++)
            {
                var arrayArguments = vMethod.GetParameters().Select(p => Any(p.ParameterType)).ToArray();
                // What can't be made up here, the game itself never leaves out.
                if (arrayArguments.Contains(null))
                    break;
                try
                {
                    vMethod.Invoke(vTarget, arrayArguments);
                }
                catch (TargetInvocationException vFault)
                {
                    // Reflection wraps the real exception, so the inner one is named with the
                    // first line of its stack, where it was thrown.
                    vFaults.Add($"{vType.Name}.{vMethod.Name}: {vFault.InnerException!.GetType().Name} {vFault.InnerException.StackTrace!.Split('\n')[0]}");
                }
            }
        }
    }

    object? Any(Type vType)
    {
        // For a ref or out parameter the value of the element type is passed; Invoke writes
        // results back into the argument array.
        if (vType.IsByRef)
            vType = vType.GetElementType()!;
        // A nullable parameter gets a value of its inner type, so null itself is not tried.
        if (Nullable.GetUnderlyingType(vType) is { } vInner)
            vType = vInner;
        // Besides the extremes, one choice in eight comes from SomeID, because random numbers
        // would hardly hit an existing row and the code behind the lookup would stay untested.
        if (vType == typeof(int))
            return Pick(0, -1, 1, 2, 100, int.MaxValue, int.MinValue, SomeID());
        if (vType == typeof(long))
            return Pick(0L, -1, 1, long.MaxValue);
        if (vType == typeof(bool))
            return Pick(false, true);
        if (vType == typeof(float))
            return Pick(0, -1, 0.5f, 1, float.MaxValue, float.NaN);
        if (vType == typeof(double))
            return Pick(0, -1, 0.5, 1, 1e300, double.NaN);
        if (vType == typeof(string))
            return Pick("", "x", "1", "{0}", "-5,3^2", "text_key_stage");
        // 10^400 is beyond the range of double, which tests conversions from big numbers.
        if (vType == typeof(BigInteger))
            return Pick(0, -1, 1, 1000, BigInteger.Pow(10, 400));
        if (vType == typeof(DateTime))
            return Pick(DateTime.MinValue, DateTime.MaxValue, Time.UtcNow);
        // Casting to object keeps the boxed enumeration type that Invoke needs.
        if (vType.IsEnum)
            return Pick([.. Enum.GetValues(vType).Cast<object>()]);
        // The table is found by name: G_SkillData belongs to GT_DataTable.Skill. An empty or
        // missing table gives null, which makes Ask leave the method.
        if (vType.IsSubclassOf(typeof(G_GlobalDataClass)))
            return G_GlobalDataMGR.a_instance.GetTable(Enum.GetValues<GT_DataTable>().FirstOrDefault(e => "G_" + e + "Data" == vType.Name), out var dicRows) && dicRows.Count > 0
                ? dicRows.Values.ElementAt(m_vRandom.Next(dicRows.Count)) : null;
        if (vType == typeof(IDictionary<string, object>))
            return new Dictionary<string, object>();
        if (vType == typeof(Action))
            return () => { };
        if (vType.IsInterface || vType.IsAbstract || vType.IsArray || vType.IsSubclassOf(typeof(EngineObject)) || vType.GetConstructor([]) is null)
            return null;
        // Reached by concrete types with a public parameterless constructor, and by value types
        // that declare one.
        return Activator.CreateInstance(vType);
    }

    T Pick<T>(params T[] arrayChoices) => arrayChoices[m_vRandom.Next(arrayChoices.Length)];

    /// <summary>
    /// Draws a key from one of these tables, or 0 when the drawn table is missing or empty, as in
    /// the case without tables.
    /// </summary>
    int SomeID()
    {
        var eTable = Pick(GT_DataTable.Equipment, GT_DataTable.Skill, GT_DataTable.Stage, GT_DataTable.Wing, GT_DataTable.ExtraGear, GT_DataTable.Product, GT_DataTable.Mission, GT_DataTable.SupportUnit, GT_DataTable.Probability);
        return G_GlobalDataMGR.a_instance.GetTable(eTable, out var dicRows) && dicRows.Count > 0 ? dicRows.Keys.ElementAt(m_vRandom.Next(dicRows.Count)) : 0;
    }
}
