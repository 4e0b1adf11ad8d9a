using Morningline.Railway;
using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>Shows the signals around the view, each in its place.</summary>
public sealed class SignalView
{
    /// <summary>Nobody reads a signal from farther away, in metres.</summary>
    const double Sight = 1500;

    /// <summary>Signals that have been taken down stand far below their track in the tables.</summary>
    const double Height = 80;

    readonly (ZLocInfo Place, SceneObject Head)[] heads;

    public SignalView(IEnumerable<AbsSignal> signals) => heads = [.. signals.Select(static signal => (signal.liList[0].li, signal.Arrange()))];

    public void FrameUpdate()
    {
        ZPoint eye = GeneralManager.LI.pos;
        foreach ((ZLocInfo place, SceneObject head) in heads)
        {
            bool shown = Math.Abs(place.pos.y - eye.y) < Height && ZVCoordinateUtil.distXZ2D(place.pos, eye) < Sight * Sight;
            if (shown)
                GeneralManager.SetTrans(place, head.Transform, false);
            if (head.Active != shown)
                head.Active = shown;
        }
    }
}
