namespace Lanternfall.GameServer;

/// <summary>What proves that an account is one's own. Only its hash is kept.</summary>
sealed record Credential(int Platform, string Key)
{
    const int OwnDevice = 1, Google = 9, Apple = 10;

    /// <summary>A guest's credential is the id of the device.</summary>
    public static Credential Guest(string device) => new(OwnDevice, Secret.Hash(device));

    public static Credential Read(int platform, string token, bool testIdentities) =>
        platform == OwnDevice ? Guest(Entered(token)) : Identity(platform, token, testIdentities);

    /// <summary>An account of another service. Nobody vouches for its tokens here, so only those of tests are taken.</summary>
    public static Credential Identity(int platform, string token, bool testIdentities)
    {
        const string test = "test:";
        if (platform is not (Google or Apple))
            throw new Refusal("The platform code is incorrect.");
        if (!Entered(token).StartsWith(test, StringComparison.Ordinal) || !testIdentities)
            throw new Refusal("Failed to verify platform token.");
        return new Credential(platform, Secret.Hash(token[test.Length..]));
    }

    static string Entered(string token) => token != "" ? token : throw new Refusal("The signin token was not entered.");
}
