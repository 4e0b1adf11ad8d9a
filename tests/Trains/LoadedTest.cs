using Morningline.Zorvel;
using Rig;
using Stage;
using Stage.Device;

namespace Tests.Trains;

/// <summary>The railway with its train sets, loaded once for all tests of a class.</summary>
public sealed class LoadedWorld : IDisposable
{
    public LoadedWorld()
    {
        Statics.Reset();
        World = LoadedGame.Load();
    }

    public LoadedGame World { get; }

    public void Dispose() => Loop.Reset();
}

/// <summary>A test in the loaded game. Whatever the one before it has done, the clock begins anew and time is held, the window has its usual size, and nothing is saved.</summary>
public abstract class LoadedTest : IClassFixture<LoadedWorld>
{
    protected LoadedTest(LoadedWorld loaded)
    {
        World = loaded.World;
        Clock.Reset(new ManualTime());
        FFManager.mode = FFManager.Mode.Pause;
        (Display.Width, Display.Height) = (1280, 720);
        Preferences.Open(null);
    }

    protected LoadedGame World { get; }
}
