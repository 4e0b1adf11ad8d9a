using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Puts a buffer stop at every end of a track that no other track continues.</summary>
static class BufferStops
{
    static readonly Color steel = Color.Rgb(196, 186, 160);
    static readonly Color beam = Color.Rgb(206, 60, 44);
    static readonly Color white = Color.Rgb(236, 236, 230);

    /// <summary>Seen along the track that ends: two posts with struts behind them, and a red beam with a white middle.</summary>
    static readonly Mesh stop = Make(Exposure.Open);
    static readonly Mesh underground = Make(new(0, 0.3f));

    public static void Build(Plot plot, in TrackPiece piece)
    {
        TrackMap map = plot.Survey.Tracks;
        if (piece.Begin == 0 && map.Ends(piece.Track, piece.From.pos))
        {
            ZLocInfo end = piece.From;
            end.Reverse();
            Stand(end, piece.Structure);
        }
        if (piece.End > piece.Track.length - 0.01 && map.Ends(piece.Track, piece.To.pos))
            Stand(piece.To, piece.Structure);

        void Stand(in ZLocInfo end, Structure structure) =>
            plot.Stand(structure == Structure.Tunnel ? underground : stop, plot.Section(end).Standing(0, 0), near: true);
    }

    static Mesh Make(Exposure exposure)
    {
        Shape shape = new() { Exposure = exposure };
        foreach (float x in (float[])[-TrackPiece.HalfGauge, TrackPiece.HalfGauge])
        {
            shape.Box(new(x - 0.07f, -0.2f, -0.1f), new(x + 0.07f, 1.05f, 0.06f), steel);
            shape.Quad(new(x - 0.05f, 0, 1.3f), new(x - 0.05f, 0.95f, 0.06f), new(x + 0.05f, 0.95f, 0.06f), new(x + 0.05f, 0, 1.3f), steel);
            shape.Quad(new(x + 0.05f, 0, 1.3f), new(x + 0.05f, -0.2f, 1.3f), new(x - 0.05f, -0.2f, 1.3f), new(x - 0.05f, 0, 1.3f), steel);
        }
        shape.Box(new(-1.25f, 0.7f, -0.26f), new(1.25f, 1.05f, -0.1f), beam);
        return shape.Box(new(-0.25f, 0.7f, -0.27f), new(0.25f, 1.05f, -0.26f), white).Mesh();
    }
}
