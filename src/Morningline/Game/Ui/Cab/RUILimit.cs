using Morningline.Trains;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>Shows the speed that the train may run now, and on a braking curve also the one that it must come to.</summary>
public sealed class RUILimit : Component
{
    /// <summary>What is shown on a braking curve.</summary>
    public UiRect Pattern { get; set; } = null!;

    public Text Current { get; set; } = null!;

    public Text Dest { get; set; } = null!;

    /// <summary>The way from one to the other, seen only where there is one.</summary>
    public SceneObject Way { get; set; } = null!;

    /// <summary>What is shown otherwise.</summary>
    public UiRect FixedR { get; set; } = null!;

    public LUIVelocityText Fixed { get; set; } = null!;

    public ATO.LimInfo Value
    {
        set
        {
            bool isPattern = value.isPattern;
            Pattern.LocalScale = isPattern ? Vector3.One : Vector3.Zero;
            FixedR.LocalScale = isPattern ? Vector3.Zero : Vector3.One;
            if (isPattern)
            {
                Current.Value = ZVNumber4GC.paddedStr[1][value.patternInt];
                Dest.Value = ZVNumber4GC.paddedStr[1][value.destInt];
                Way.Active = value.destInt != value.patternInt;
            }
            else
            {
                Fixed.KPH = value.LimRef?.Lim ?? 0;
            }
        }
    }
}
