namespace Lanternfall.GameServer;

/// <param name="Count">How many players can use it, in the order in which they come.</param>
sealed record Coupon(string Code, Attachment[] Items, DateTimeOffset? Expires = null, int? Count = null);

/// <summary>Codes that each account can turn in once.</summary>
sealed class Coupons(IStore store, ServerClock clock, OperatorFiles files) : ISubject
{
    readonly OperatorFile<Coupon[]> file = files.Open<Coupon[]>("coupons.json", [],
        text => OperatorJson.ReadList(text, OperatorJson.Default.CouponArray, coupon => Fold(coupon.Code)));
    readonly RateLimit tries = new(10, TimeSpan.FromMinutes(1), TimeSpan.FromMinutes(1));

    public void Map(Api api) => api.Post("/coupons/consume-one", Use);

    static string Fold(string code) => code.Trim().ToUpperInvariant();

    /// <summary>All refusals read alike, so that trying codes teaches nothing.</summary>
    Task<JsonNode> Use(Call call)
    {
        var (player, code) = (call.Player, Fold(call.Text("couponCode")));
        return store.Once(call, clock.Now, data =>
        {
            var coupon = tries.Allows(player.Id, clock.Now) ? file.Value.FirstOrDefault(coupon => Fold(coupon.Code) == code) : null;
            if (coupon is null || coupon.Expires?.ToUnixTimeMilliseconds() <= clock.Now || !Mark(data, player, code, coupon.Count))
                throw new Refusal("The coupon can't be used.");
            return new JsonObject { ["items"] = Attachment.ToJson(coupon.Items) };
        });
    }

    static bool Mark(Database data, Player player, string code, int? count) =>
        data.First($"SELECT count(*) FROM coupon_uses WHERE code = {code}", row => row.GetInt32(0)) < (count ?? int.MaxValue)
        && data.Run($"INSERT INTO coupon_uses (code, player) VALUES ({code}, {player.Id}) ON CONFLICT DO NOTHING") == 1;
}
