using Stage.Scene;
using Stage.Ui;
using Stage.World;

namespace Morningline.Game;

/// <summary>The loading screen.</summary>
public sealed class CanvasLoading : Component, IBack
{
    const double FrameMilliseconds = 20;

    /// <summary>Shows what is being loaded.</summary>
    public Stage.Ui.Text progress { get; set; } = null!;

    /// <summary>What sees the world. It needn't look while nobody sees its picture.</summary>
    public Camera eye { get; set; } = null!;

    public string Text
    {
        set => progress.Value = value;
    }

    /// <summary>What is being loaded can't be left.</summary>
    public bool GoBack() => true;

    /// <summary>Says what is loaded next, and has it drawn before the work begins.</summary>
    public Task Announce(string text)
    {
        Text = text;
        return MainThread.Delay(FrameMilliseconds);
    }

    protected override void OnRunning(bool running) => eye.Layers = running ? 0 : uint.MaxValue;
}
