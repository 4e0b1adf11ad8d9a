using Morningline.Railway;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Game;

/// <summary>Shows the signals around the view, each in its place.</summary>
public sealed class SignalView
{
    const double ReadableMetres = 1500;

    /// <summary>Signals that have been taken down stand far below their track in the tables.</summary>
    const double SameLevelMetres = 80;

    /// <summary>In tunnels the lamps on the walls light them, as if they saw so much of the sky.</summary>
    const float Lamplight = 0.3f;

    readonly (ZLocInfo Place, SceneObject Head)[] heads;

    /// <param name="skyAt">How much of the sky one sees from a place.</param>
    public SignalView(IEnumerable<AbsSignal> signals, Func<ZPoint, float> skyAt)
    {
        heads = [.. signals.Select(static signal => (signal.liList[0].li, signal.ArrangeHead()))];
        foreach ((ZLocInfo place, SceneObject head) in heads)
        {
            float sky = Math.Max(skyAt(place.pos), Lamplight);
            foreach (Solid part in head.GetDownwards<Solid>(inactiveToo: true))
                part.Skylight = sky;
        }
    }

    public void FrameUpdate()
    {
        ZPoint eye = GeneralManager.LI.pos;
        foreach ((ZLocInfo place, SceneObject head) in heads)
        {
            bool shown = Math.Abs(place.pos.y - eye.y) < SameLevelMetres && ZVCoordinateUtil.distXZ2D(place.pos, eye) < ReadableMetres * ReadableMetres;
            if (shown)
                GeneralManager.SetTrans(place, head.Transform, false);
            if (head.Active != shown)
                head.Active = shown;
        }
    }
}
