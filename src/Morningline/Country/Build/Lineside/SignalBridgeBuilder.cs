using Morningline.Railway;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds the bridges from which signals hang above the tracks of a plot.</summary>
sealed class SignalBridgeBuilder(IEnumerable<AbsSignal> signals) : IBuilder
{
    const float BeamAboveLamp = 1, FootBelowRails = 0.8f;
    const double FarthestPost = 20;

    static readonly Color steel = Color.Rgb(112, 118, 122);

    readonly ILookup<PlotKey, AbsSignal> hanging = signals.Where(signal => signal.Hangs).ToLookup(signal => PlotKey.Of(signal.liList[0].li.pos));

    public void Build(Plot plot)
    {
        foreach (AbsSignal signal in hanging[plot.Key])
        {
            ZLocInfo head = signal.liList[0].li;
            if (plot.Survey.Tracks.FreePlace(head, -1, FarthestPost) is not { } left || plot.Survey.Tracks.FreePlace(head, 1, FarthestPost) is not { } right)
                continue;
            TrackSection at = plot.Section(head);
            (float from, float to) = (-(float)Math.Sqrt(ZLocInfo.LevelDist2(left, head)), (float)Math.Sqrt(ZLocInfo.LevelDist2(right, head)));
            float ground = (float)(signal.RailAltitude - head.pos.y) - FootBelowRails;
            plot.Far.Box(at, new(from, BeamAboveLamp, 0.05f), new(to, BeamAboveLamp + 0.3f, 0.25f), steel);
            foreach (float x in (ReadOnlySpan<float>)[from, to])
                plot.Far.Box(at, new(x - 0.1f, ground, 0.05f), new(x + 0.1f, BeamAboveLamp, 0.25f), steel);
        }
    }
}
