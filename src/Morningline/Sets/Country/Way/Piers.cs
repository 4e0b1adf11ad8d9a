using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>Holds the bridges up: a cross-beam below all tracks that share a deck, on slim columns where nothing is in their way.</summary>
static class Piers
{
    const double Spacing = 12;

    /// <summary>So near, tracks share their deck.</summary>
    const double Deck = 6.1;

    /// <summary>What a column needs on each side of a track below, and how much lower that lies at least.</summary>
    const double Needs = 3.4;
    const double Headroom = 4;

    const float Overhang = 2.2f, HalfColumn = 0.45f, HalfBeam = 0.5f, BeamDepth = 0.8f;

    /// <summary>Columns stand no farther from each other.</summary>
    const float Widest = 7;

    static readonly Color concrete = Color.Rgb(168, 167, 162);

    public static void Build(Plot plot, in TrackPiece piece)
    {
        for (double pos = Math.Ceiling(piece.Begin / Spacing) * Spacing; pos < piece.End; pos += Spacing)
        {
            ZLocInfo place = piece.PlaceAt(pos);
            List<Crossing> bundle = plot.Survey.Tracks.Bundle(piece, place, Deck);
            if (piece.Track.Leads(bundle))
                Build(plot, piece.At(pos, plot.Corner), place, bundle[0].Away, bundle[^1].Away);
        }
    }

    static void Build(Plot plot, in TrackSection at, in ZLocInfo place, float left, float right)
    {
        const float top = Profile.GirderHeight;
        int gaps = Math.Max(1, (int)MathF.Ceiling((right - left) / Widest));
        bool stands = false;
        for (int i = 0; i <= gaps; i++)
        {
            float x = right > left ? float.Lerp(left, right, (float)i / gaps) : (i - 0.5f) * 2 * Overhang / 1.6f;
            ZPoint foot = new ZPoint(at.Upright(x, 0)) + plot.Corner;
            if (Waters.Cover(foot.x, foot.z) || !plot.Survey.Tracks.Clear(foot, Needs, place.pos.y - Headroom))
                continue;
            float ground = (float)(plot.Survey.Ground.At(foot.x, foot.z) - place.pos.y) - 1;
            if (ground < top - BeamDepth)
                plot.Far.Block(at, new(x - HalfColumn, ground, -HalfColumn), new(x + HalfColumn, top - BeamDepth, HalfColumn), concrete);
            stands = true;
        }
        if (stands)
            plot.Far.Block(at, new(left - Overhang, top - BeamDepth, -HalfBeam), new(right + Overhang, top, HalfBeam), concrete);
    }
}
