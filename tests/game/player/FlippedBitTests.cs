/*
 * Plays a real game on a store kept in files, then damages copies of those files one bit at a time
 * and reads the gold back. The handler on Flushing notes time and gold at each flush, which gives
 * the amounts to compare with. The played folder stays untouched; a second folder is filled and
 * deleted for each of the 300 trials.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public sealed class FlippedBitTests : PlayedGame
{
    /// <summary>
    /// Static because an argument of the base constructor can't use instance members.
    /// </summary>
    static readonly string m_strFolder = Directory.CreateTempSubdirectory("lanternfall-bits").FullName;

    public FlippedBitTests() : base(vStore: new FileStore(Path.Combine(m_strFolder, "played"))) { }

    public override void Dispose()
    {
        // The store is closed after the game has ended and before its folder is deleted.
        base.Dispose();
        ((FileStore)Host.Store).Dispose();
        Directory.Delete(m_strFolder, recursive: true);
    }

    [Fact]
    public void One_flipped_bit_on_the_disk_costs_at_most_a_second_of_play()
    {
        var vSaved = new List<(double Time, BigInteger Gold)>();
        void Note() => vSaved.Add((Host.Clock.RealNow, Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Gold)));
        Host.Store.Flushing += Note;
        // Gold comes with the kills: until it has risen between the last two snapshots.
        Assert.True(Host.RunUntil(() =>
        {
            // Waits for the write to finish before the snapshots are judged.
            Host.Store.Written.Wait();
            return vSaved is [.., var vBefore, var vLast] && vLast.Gold > vBefore.Gold && vBefore.Gold > 0;
        }, 60));
        // The last flush comes when all managers are gone: asking for one then would make another that outlives the game.
        Host.Store.Flushing -= Note;
        Assert.InRange(vSaved[^1].Time - vSaved[^2].Time, 0, 1.05);

        string strPlayed = Path.Combine(m_strFolder, "played"), strDamaged = Path.Combine(m_strFolder, "damaged");
        var vFiles = Directory.GetFiles(strPlayed, "store.*").ToDictionary(v => Path.GetFileName(v), File.ReadAllBytes);
        // The fixed seed makes a failing bit come up again on the next run.
        var vRandom = new Random(1);
        for (int i = 0; i < 300; i++)
        {
            Directory.CreateDirectory(strDamaged);
            var (strFlipped, arrayWhole) = vFiles.ElementAt(i % vFiles.Count);
            int iByte = vRandom.Next(arrayWhole.Length), iBit = vRandom.Next(8);
            foreach (var (strName, arrayBytes) in vFiles)
            {
                byte[] arrayCopy = [.. arrayBytes];
                // Exclusive-or flips one bit: bit 3 has the mask 8. The other files are copied
                // whole.
                if (strName == strFlipped)
                    arrayCopy[iByte] ^= (byte)(1 << iBit);
                File.WriteAllBytes(Path.Combine(strDamaged, strName), arrayCopy);
            }
            using (var vStore = new FileStore(strDamaged))
            {
                var vCurrencies = G_RecordCopy.Read<G_UserCurrencyData>(vStore.GetText("UserCurrencyData"));
                // The snapshot before the last is the floor, so losing the newest one is allowed
                // and losing two is not.
                Assert.True(vCurrencies.GetCurrency(GT_CurrencyType.Gold) >= vSaved[^2].Gold, $"bit {iBit} of byte {iByte} of {strFlipped}");
            }
            Directory.Delete(strDamaged, recursive: true);
        }
    }
}
