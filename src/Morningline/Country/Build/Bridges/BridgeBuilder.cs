using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Holds the bridges of a plot up: on slim columns, with steel girders over wide gaps and trusses over the widest.</summary>
sealed class BridgeBuilder : IBuilder
{
    const float Overhang = 2.2f, HalfColumn = 0.45f, HalfBeam = 0.5f, BeamDepth = 0.8f;

    /// <summary>Over gaps as wide as this, girders would have to be too high.</summary>
    const float Truss = 40;

    /// <summary>Girders and trusses stand so far beside the outermost tracks: against the deck's edge.</summary>
    const float FromTrack = 3.1f;

    const float GirderTop = 1.1f, GirderFoot = -2.1f;
    const float TrussTop = 7.4f, Panel = 7;

    static readonly Color concrete = Color.Rgb(168, 167, 162);
    static readonly Color steel = Color.Rgb(108, 138, 138);

    public void Build(Plot plot)
    {
        foreach (Pier pier in plot.Survey.Bridges.Piers(plot.Key))
            Stand(plot, pier);
        foreach (WideSpan span in plot.Survey.Bridges.Spans(plot.Key))
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
                Cross(plot, span, side);
    }

    static void Stand(Plot plot, Pier pier)
    {
        TrackSection at = plot.Section(pier.Place);
        // Above other tracks the cross-beam hides in the deck.
        float top = pier.Astride ? Profile.GirderHeight + BeamDepth + 0.06f : Profile.GirderHeight;
        foreach (float x in pier.Columns)
        {
            ZPoint foot = plot.ToWorld(at.Upright(x, 0));
            float ground = (float)(plot.Survey.Ground.At(foot.x, foot.z) - pier.Place.pos.y) - 1;
            if (ground < top - BeamDepth)
                plot.Far.Box(at, new(x - HalfColumn, ground, -HalfColumn), new(x + HalfColumn, top - BeamDepth, HalfColumn), concrete);
        }
        float left = Math.Min(pier.Left - Overhang, pier.Columns[0] - HalfColumn), right = Math.Max(pier.Right + Overhang, pier.Columns[^1] + HalfColumn);
        plot.Far.Box(at, new(left, top - BeamDepth, -HalfBeam), new(right, top, HalfBeam), concrete);
    }

    /// <summary>Draws the steel on one side of a wide gap.</summary>
    static void Cross(Plot plot, in WideSpan span, int side)
    {
        TrackSection from = plot.Section(span.From.Place), to = plot.Section(span.To.Place);
        float a = (side < 0 ? span.From.Left : span.From.Right) + side * FromTrack, b = (side < 0 ? span.To.Left : span.To.Right) + side * FromTrack;
        Vector2 across = new(span.From.Right - span.From.Left + 2 * FromTrack, span.To.Right - span.To.Left + 2 * FromTrack);
        Vector3 begin = from.Upright(a, 0), end = to.Upright(b, 0);
        float length = Vector3.Distance(begin, end);
        foreach (Vector3 place in (ReadOnlySpan<Vector3>)[begin, (begin + end) / 2, end])
            if (plot.ToWorld(place) is var middle && !plot.Survey.Tracks.HasRoom(middle, middle.y + GirderFoot, middle.y + TrussTop))
                return;
        if (length < Truss)
        {
            plot.Far.Beam(begin + new Vector3(0, (GirderTop + GirderFoot) / 2, 0), end + new Vector3(0, (GirderTop + GirderFoot) / 2, 0), 0.06f, (GirderTop - GirderFoot) / 2, steel);
            plot.Far.Beam(begin + new Vector3(0, GirderTop, 0), end + new Vector3(0, GirderTop, 0), 0.2f, 0.05f, steel);
            return;
        }
        int panels = (int)MathF.Round(length / Panel / 2) * 2;
        Chord(GirderFoot + 0.4f, 0, panels);
        Chord(TrussTop, 1, panels - 1);
        for (int i = 0; i < panels; i++)
            plot.Far.Beam(Joint(i, i % 2 == 0 ? GirderFoot + 0.4f : TrussTop), Joint(i + 1, i % 2 == 0 ? TrussTop : GirderFoot + 0.4f), 0.14f, 0.18f, steel);
        // Each beam across belongs to the left side.
        if (side < 0)
            for (int i = 1; i < panels; i += 2)
                plot.Far.Beam(Joint(i, TrussTop), Opposite(i), 0.12f, 0.15f, steel);

        void Chord(float height, int first, int last) => plot.Far.Beam(Joint(first, height), Joint(last, height), 0.18f, 0.25f, steel);

        Vector3 Joint(int i, float height) => Vector3.Lerp(begin, end, (float)i / panels) + new Vector3(0, height, 0);

        Vector3 Opposite(int i) => Vector3.Lerp(from.Upright(a + across.X, TrussTop), to.Upright(b + across.Y, TrussTop), (float)i / panels);
    }
}
