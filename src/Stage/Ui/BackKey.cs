using Stage.Device;
using Stage.Scene;

namespace Stage.Ui;

/// <summary>Goes a step back when the player wants to.</summary>
public interface IBack
{
    /// <summary>False when there is no step to go back from here: then what lies behind is asked.</summary>
    bool GoBack();
}

/// <summary>The key that goes a step back: Escape, or a device's own.</summary>
public static class BackKey
{
    /// <summary>Tells the frontmost part of the UI that takes the step.</summary>
    public static void Press()
    {
        for (int i = Canvas.BackToFront.Length - 1; i >= 0; i--)
            if (Canvas.BackToFront[i] is { Running: true, OnScreen: true } canvas && TellFrontmost(canvas.Object))
                return;
    }

    /// <summary>What is drawn last lies in front.</summary>
    static bool TellFrontmost(SceneObject shown)
    {
        for (int i = shown.Children.Count - 1; i >= 0; i--)
            if (shown.Children[i].Active && TellFrontmost(shown.Children[i]))
                return true;
        bool taken = false;
        if (shown.Has(out IBack? part))
            Guard.Run(part, () => taken = part.GoBack());
        return taken;
    }
}
