namespace Stage.Scene;

/// <summary>Plays the game by script, with or without a window: lets time pass, uses the pointers, reads what is on screen.</summary>
public static class Rehearsal
{
    /// <summary>Lets frames pass until so many seconds have gone by.</summary>
    public static void Pass(double seconds) => throw new NotImplementedException();

    /// <summary>Lets frames pass until something holds; fails when it doesn't within so many seconds.</summary>
    public static void Until(Func<bool> holds, double seconds = 10) => throw new NotImplementedException();

    /// <summary>Every text on screen, from the back to the front.</summary>
    public static IReadOnlyList<string> Texts() => throw new NotImplementedException();

    /// <summary>Clicks in the middle of an object, as a player would: whatever covers it gets the click.</summary>
    public static void Click(SceneObject target) => throw new NotImplementedException();

    /// <summary>Clicks on the frontmost text that reads so.</summary>
    public static void Click(string text) => throw new NotImplementedException();

    /// <summary>Writes a picture of the window; nothing without one.</summary>
    public static void Capture(string file) => Loop.Screen?.Capture(file);
}
