namespace Morningline.Zorvel;

/// <summary>The platform's game service, which a desktop doesn't have: nobody is ever signed in.</summary>
public static class ZVGameService
{
    public static void Authenticate(Action<bool> authCallback) => authCallback(false);

    /// <summary>The identifier that the platform's service knows something by.</summary>
    public static string ID4MultiPlatform(string id4iOS, string id4Android) => OperatingSystem.IsAndroid() ? id4Android : id4iOS;
}
