using Morningline.Railway;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds the bridges from which signals hang above the tracks of a plot.</summary>
sealed class SignalBridgeBuilder(IEnumerable<AbsSignal> signals) : IBuilder
{
    const float BeamAboveLamp = 1, FootBelowRails = 1.25f, HalfSignal = 0.25f;
    const double FarthestPost = 20;

    static readonly Color steel = Color.Rgb(112, 118, 122);

    readonly ILookup<PlotKey, AbsSignal> hanging = signals.Where(signal => signal.Hangs).ToLookup(signal => PlotKey.Of(signal.liList[0].li.pos));

    public void Build(Plot plot)
    {
        foreach (AbsSignal signal in hanging[plot.Key])
        {
            ZLocInfo head = signal.liList[0].li, rails = head;
            rails.pos.y = signal.RailAltitude;
            TrackSection at = plot.Section(head);
            // Where there is room for one post only, the beam ends with the signal.
            float left = SetUpPost(-1) ?? -HalfSignal, right = SetUpPost(1) ?? HalfSignal;
            plot.Far.Box(at, new(left, BeamAboveLamp, 0.05f), new(right, BeamAboveLamp + 0.3f, 0.25f), steel);

            float? SetUpPost(int side)
            {
                if (plot.Survey.Tracks.FreePlace(rails, side, FarthestPost) is not { } place)
                    return null;
                float x = side * (float)Math.Sqrt(ZLocInfo.LevelDist2(place, head));
                plot.Far.Box(at, new(x - 0.1f, (float)(place.pos.y - head.pos.y) - FootBelowRails, 0.05f), new(x + 0.1f, BeamAboveLamp, 0.25f), steel);
                return x;
            }
        }
    }
}
