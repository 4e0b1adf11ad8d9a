using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Holds the bridges of a plot up: on slim columns, with steel girders over wide gaps and trusses over the widest.</summary>
sealed class BridgeBuilder : IBuilder
{
    const float BeamPastTrack = 2.2f, HalfColumnWidth = 0.45f, HalfBeamWidth = 0.5f, BeamDepth = 0.8f;

    /// <summary>Over gaps as wide as this, girders would have to be too high.</summary>
    const float ShortestTruss = 40;

    /// <summary>Girders and trusses stand against the deck's edge.</summary>
    const float SteelFromTrack = 3.1f;

    const float GirderTop = 1.1f, GirderFoot = -2.1f;
    const float TrussTop = 7.4f, PanelLength = 7;

    static readonly Color concrete = Color.Rgb(168, 167, 162);
    static readonly Color steel = Color.Rgb(108, 138, 138);

    public void Build(Plot plot)
    {
        foreach (Pier pier in plot.Survey.Bridges.Piers(plot.Key))
            SetUpPier(plot, pier);
        foreach (WideSpan span in plot.Survey.Bridges.Spans(plot.Key))
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
                SpanGap(plot, span, side);
    }

    static void SetUpPier(Plot plot, Pier pier)
    {
        TrackSection at = plot.Section(pier.Place);
        // Above other tracks the cross-beam hides in the deck.
        float top = pier.Astride ? Profile.GirderHeight + BeamDepth + 0.06f : Profile.GirderHeight;
        foreach (float x in pier.Columns)
        {
            ZPoint foot = plot.ToWorld(at.Upright(x, 0));
            float ground = (float)(plot.Survey.Ground.At(foot.x, foot.z) - pier.Place.pos.y) - 1;
            if (ground < top - BeamDepth)
                plot.Far.Box(at, new(x - HalfColumnWidth, ground, -HalfColumnWidth), new(x + HalfColumnWidth, top - BeamDepth, HalfColumnWidth), concrete);
        }
        float left = Math.Min(pier.Left - BeamPastTrack, pier.Columns[0] - HalfColumnWidth), right = Math.Max(pier.Right + BeamPastTrack, pier.Columns[^1] + HalfColumnWidth);
        plot.Far.Box(at, new(left, top - BeamDepth, -HalfBeamWidth), new(right, top, HalfBeamWidth), concrete);
    }

    /// <summary>Draws the steel on one side of a wide gap.</summary>
    static void SpanGap(Plot plot, in WideSpan span, int side)
    {
        (Vector3 begin, Vector3 end) = (EndBesidePier(plot, span.From, side), EndBesidePier(plot, span.To, side));
        foreach (Vector3 place in (ReadOnlySpan<Vector3>)[begin, (begin + end) / 2, end])
            if (plot.ToWorld(place) is var middle && !plot.Survey.Tracks.HasRoom(middle, middle.y + GirderFoot, middle.y + TrussTop))
                return;
        // Each beam across a truss belongs to its left side.
        if (Vector3.Distance(begin, end) < ShortestTruss)
            Girder(plot.Far, begin, end);
        else
            Lattice(plot.Far, begin, end, side < 0 ? (EndBesidePier(plot, span.From, 1), EndBesidePier(plot, span.To, 1)) : null);
    }

    /// <summary>Beside a pier, where the steel of the spans on both sides meets.</summary>
    static Vector3 EndBesidePier(Plot plot, Pier pier, int side) => plot.Section(pier.Place).Upright((side < 0 ? pier.Left : pier.Right) + side * SteelFromTrack, 0);

    static void Girder(Shape shape, Vector3 begin, Vector3 end)
    {
        Vector3 middle = new(0, (GirderTop + GirderFoot) / 2, 0), top = new(0, GirderTop, 0);
        shape.Beam(begin + middle, end + middle, 0.06f, (GirderTop - GirderFoot) / 2, steel).Beam(begin + top, end + top, 0.2f, 0.05f, steel);
    }

    /// <summary>One side of a truss, with the beams that lead across to the other one.</summary>
    static void Lattice(Shape shape, Vector3 begin, Vector3 end, (Vector3 Begin, Vector3 End)? opposite)
    {
        const float foot = GirderFoot + 0.4f;
        int panels = (int)MathF.Round(Vector3.Distance(begin, end) / PanelLength / 2) * 2;
        shape.Beam(Joint(0, foot), Joint(panels, foot), 0.18f, 0.25f, steel).Beam(Joint(1, TrussTop), Joint(panels - 1, TrussTop), 0.18f, 0.25f, steel);
        for (int i = 0; i < panels; i++)
            shape.Beam(Joint(i, i % 2 == 0 ? foot : TrussTop), Joint(i + 1, i % 2 == 0 ? TrussTop : foot), 0.14f, 0.18f, steel);
        if (opposite is var (first, last))
            for (int i = 1; i < panels; i += 2)
                shape.Beam(Joint(i, TrussTop), Vector3.Lerp(first, last, (float)i / panels) + new Vector3(0, TrussTop, 0), 0.12f, 0.15f, steel);

        Vector3 Joint(int i, float height) => Vector3.Lerp(begin, end, (float)i / panels) + new Vector3(0, height, 0);
    }
}
