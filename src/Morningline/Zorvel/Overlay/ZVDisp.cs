using Stage.Scene;

namespace Morningline.Zorvel;

/// <summary>Where code leaves notes for a developer who watches the game. They go nowhere; <see cref="ZVDispBrain"/> shows its own.</summary>
public static class ZVDisp
{
    public static void Log(string key, Color color, int sortOrder, bool calcTime) { }

    public static void Log<T>(string key, T message, Color color, int sortOrder, bool calcTime) { }

    public static void Log(string key) { }

    public static void LogThisMetod(Color color) { }

    public static void LogError(string key) { }
}
