using System.Diagnostics;
using System.Runtime.CompilerServices;
using Stage.Scene;
using Stage.Sound;

namespace Morningline.Zorvel;

/// <summary>Owns the debug overlay: lines that fade, a progress bar and a sound. Three taps on its trigger switch it on and off, for the next run too.</summary>
public sealed class ZVDispBrain
{
    static ZVDispBrain? instance;

    readonly ZPlayerPrefsToggled isOn = new("ZDebugBrain", true);
    readonly ZVDispPanel.Brain panelBrain;
    readonly ProgressBarData progress;
    readonly AudioData audio;

    public ZVDispBrain()
    {
        instance = this;
        ZVDispCanvas canvas = Templates.Find("ZVDebugCanvas")!.Copy().Get<ZVDispCanvas>()!;
        panelBrain = new(canvas.panel);
        canvas.activeChildren = isOn.v;
        canvas.SetEvents(panelBrain.Update, () => canvas.activeChildren = isOn.toggled);
        progress = new(canvas.statusBar);
        audio = new([new(Templates.Find("ZVButtonSound")!.Copy(canvas.Object).Get<AudioSource>()!)]);
    }

    public static ProgressBarData? progressBarData => instance?.progress;

    public static AudioData? audioData => instance?.audio;

    /// <summary>Shows a message in the line of its key, in white unless it has a colour; a timed one with the seconds since the line's first.</summary>
    public static void Log<T>(string key, T message, Color color, int sortOrder, bool calcTime)
    {
        if (instance is { isOn.v: true })
            instance.panelBrain.Log(key, message, color, sortOrder, calcTime);
    }

    /// <summary>Shows the name of the method that called the caller.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static void LM(Color color)
    {
        if (instance is { isOn.v: true } && new StackFrame(2).GetMethod() is { } method)
            Log($"{method.DeclaringType?.Name}.{method.Name}", "", color, sortOrder: -1, calcTime: false);
    }
}
