using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Puts a buffer stop at every end of a track that no other track continues.</summary>
static class BufferStops
{
    /// <summary>A track that ends lower than its neighbours on both sides has walls around the stop: one behind it, and two beside the last metres.</summary>
    const float LeastCuttingDepth = 0.3f, EndWallZ = 1.5f, SideWallsFromZ = -4;

    static readonly Color steel = Color.Rgb(196, 186, 160);
    static readonly Color beam = Color.Rgb(206, 60, 44);
    static readonly Color white = Color.Rgb(236, 236, 230);

    /// <summary>Seen along the track that ends: two posts with struts behind them, and a red beam with a white middle.</summary>
    static readonly Mesh openStop = DrawStop(Exposure.Open);
    static readonly Mesh undergroundStop = DrawStop(new(0, 0.3f));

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

        void Stand(in ZLocInfo end, Structure structure)
        {
            TrackSection at = plot.Section(end);
            plot.Stand(structure == Structure.Tunnel ? undergroundStop : openStop, at.Standing(0, 0), near: true);
            if (structure != Structure.Earthwork || map.Next(end, -1, 2 * Gap.Widest) is not { Rise: > LeastCuttingDepth } left || map.Next(end, 1, 2 * Gap.Widest) is not { Rise: > LeastCuttingDepth } right)
                return;
            Wall(left, SideWallsFromZ, left, EndWallZ);
            Wall(left, EndWallZ, right, EndWallZ);
            Wall(right, EndWallZ, right, SideWallsFromZ);

            void Wall(in Neighbour first, float firstZ, in Neighbour last, float lastZ) =>
                plot.Far.Quad(Corner(first, -Bank.WallFootBelowRails, firstZ), Corner(first, first.Rise + Profile.BedHeight, firstZ), Corner(last, last.Rise + Profile.BedHeight, lastZ), Corner(last, -Bank.WallFootBelowRails, lastZ), Bank.WallColor);

            Vector3 Corner(in Neighbour next, float height, float z) => at.Upright(next.Away / 2, height, z);
        }
    }

    static Mesh DrawStop(Exposure exposure)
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
