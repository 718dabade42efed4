namespace Lanternfall.Engine;

/// <summary>Proves to the game's server who signs in, by tokens.</summary>
public interface IIdentityService
{
    /// <summary>Raised whenever the token may have changed, and once after subscribing, also without a user.</summary>
    event EventHandler? IdTokenChanged;

    IIdentityUser? CurrentUser { get; }

    /// <param name="done">Gets null when it failed or was cancelled.</param>
    void SignInWithGoogle(string googleIdToken, Action<IIdentityUser?> done);

    /// <inheritdoc cref="SignInWithGoogle"/>
    void SignInWithProvider(string provider, IReadOnlyDictionary<string, string> parameters, Action<IIdentityUser?> done);

    void SignOut();
}

public interface IIdentityUser
{
    /// <param name="done">Gets null when it failed.</param>
    void GetIdToken(bool refresh, Action<string?> done);
}

/// <summary>The sign-in with a Google account, whose token the identity service then takes.</summary>
public interface IGoogleSignIn
{
    string? WebClientId { get; set; }
    void SignIn(Action<string?> done);
}

internal sealed class NoIdentity : IIdentityService
{
    public event EventHandler? IdTokenChanged
    {
        add
        {
            Services.SaysItStandsIn("Identity service");
            Host.Current.OnMainThread(() => value?.Invoke(this, EventArgs.Empty));
        }
        remove { }
    }

    public IIdentityUser? CurrentUser => null;
    public void SignInWithGoogle(string googleIdToken, Action<IIdentityUser?> done) => Host.Current.OnMainThread(() => done(null));
    public void SignInWithProvider(string provider, IReadOnlyDictionary<string, string> parameters, Action<IIdentityUser?> done) => Host.Current.OnMainThread(() => done(null));
    public void SignOut() { }
}

internal sealed class NoGoogleSignIn : IGoogleSignIn
{
    public string? WebClientId { get; set; }

    public void SignIn(Action<string?> done)
    {
        Services.SaysItStandsIn("Google sign-in");
        Host.Current.OnMainThread(() => done(null));
    }
}
