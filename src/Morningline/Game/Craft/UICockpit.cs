using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>The flying craft's panel.</summary>
public sealed class UICockpit : Component
{
    public UFO01Mascon mascon { get; set; } = null!;

    public LeverScale scale { get; set; } = null!;

    /// <summary>Takes the craft back to its start.</summary>
    public ZVPointerHandler reset { get; set; } = null!;

    /// <summary>Takes how the device is held now as level.</summary>
    public ZVPointerHandler calibrate { get; set; } = null!;

    /// <summary>In km/h.</summary>
    public ZNumFixedText speed { get; set; } = null!;

    /// <summary>Metres above the sea.</summary>
    public ZNumFixedText height { get; set; } = null!;

    public void SetActions(Action reset, Action calibrate)
    {
        this.reset.onDown += reset;
        this.calibrate.onDown += calibrate;
    }

    public void Show(float kmh, double metres)
    {
        scale.Value = mascon.Notch;
        ShowNumber(speed, kmh);
        ShowNumber(height, metres);
    }

    /// <summary>The number's parts stand side by side, however many digits they have.</summary>
    static void ShowNumber(ZNumFixedText number, double value)
    {
        number.Value = value;
        number.Object.Get<ZLayoutGroup>()!.Layout(first: false);
    }
}
