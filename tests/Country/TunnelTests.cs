using System.Collections.Concurrent;
using Morningline.Country;
using Stage.World;

namespace Tests.Country;

/// <summary>Looks up and down, and all around, from the tracks of the tunnels: a gap between their walls, roofs and floors would show the sky.</summary>
public sealed class TunnelTests(SurveyedCountry country) : CountryTest(country)
{
    const float EyeHeight = 2.4f, FarthestFace = 20, SquareSide = 4;
    const double EyeSpacing = 0.5, SharedTunnelWithin = 10;

    /// <summary>To the right, up, and along the track.</summary>
    static readonly Vector3[] directions =
        [.. from angle in Enumerable.Range(0, 24) from up in (float[])[-1, -0.5f, 0.5f, 1] select new Vector3(MathF.Sin(angle * MathF.Tau / 24), up, MathF.Cos(angle * MathF.Tau / 24))];

    [Fact]
    public void No_sky_shows_where_the_tracks_of_a_tunnel_part_or_climb()
    {
        TrackPiece[] tunnels = [.. Survey.Ways.SelectMany(way => way).Where(piece => piece.Structure == Structure.Tunnel)];
        ILookup<(int, int), Vector3[]> faces = Faces(tunnels.Select(piece => PlotKey.Of(piece.Middle)).Distinct());
        ConcurrentBag<string> holes = [];
        Parallel.ForEach(tunnels.Where(IsJunction), piece =>
        {
            foreach (double pos in piece.Every(EyeSpacing))
            {
                TrackSection at = new(piece.PlaceAt(pos));
                Vector3 eye = at.Upright(0, EyeHeight);
                foreach (Vector3 direction in directions)
                    if (!IsHidden(faces, eye, at.Upright(direction.X, direction.Y + EyeHeight, direction.Z) - eye))
                        holes.Add($"{piece.Track.name} {pos}: {direction}");
            }
        });
        Assert.Empty(holes);
    }

    /// <summary>Whether the way to the next track changes along a piece deep in a tunnel.</summary>
    bool IsJunction(TrackPiece piece) => piece.SkyFrom + piece.SkyTo == 0 && Array.Exists([-1, 1], side =>
    {
        (Neighbour? from, Neighbour? to) = (Survey.Tracks.Next(piece.From, side, SharedTunnelWithin), Survey.Tracks.Next(piece.To, side, SharedTunnelWithin));
        return Math.Abs((from?.Away ?? SharedTunnelWithin) - (to?.Away ?? SharedTunnelWithin)) > 0.2 || Math.Abs((from?.Rise ?? 0) - (to?.Rise ?? 0)) > 0.1;
    });

    /// <summary>What surrounds the tracks of some plots, in triangles.</summary>
    ILookup<(int, int), Vector3[]> Faces(IEnumerable<PlotKey> plots) => plots.AsParallel().SelectMany(key =>
    {
        using Plot plot = new(Survey, key, default);
        new TrackBuilder(new([])).Build(plot);
        new PlatformBuilder().Build(plot);
        Mesh lining = plot.Far.Mesh();
        return lining.Vertices.Select(corner => corner.Position).Chunk(4).SelectMany(corners => (Vector3[][])[corners[..3], [corners[0], .. corners[2..]]]).ToArray();
    }).SelectMany(Squares, (face, square) => (face, square)).ToLookup(found => found.square, found => found.face);

    /// <summary>Those that a face touches, and some beside it.</summary>
    static IEnumerable<(int, int)> Squares(Vector3[] face)
    {
        (int east, int north) = SquareOf(face.Aggregate(Vector3.Max) + Vector3.One);
        for ((int x, int south) = SquareOf(face.Aggregate(Vector3.Min) - Vector3.One); x <= east; x++)
            for (int z = south; z <= north; z++)
                yield return (x, z);
    }

    static (int X, int Z) SquareOf(Vector3 place) => ((int)MathF.Floor(place.X / SquareSide), (int)MathF.Floor(place.Z / SquareSide));

    static bool IsHidden(ILookup<(int, int), Vector3[]> faces, Vector3 eye, Vector3 ahead)
    {
        (int, int) last = default;
        for (float metres = 0; metres < FarthestFace; metres++)
            if (SquareOf(eye + metres * ahead) is var square && square != last)
                foreach (Vector3[] face in faces[last = square])
                    if (Hides(face, eye, ahead))
                        return true;
        return false;
    }

    /// <summary>Whether one sees the front of a face as one looks ahead, or just misses its edge.</summary>
    static bool Hides(Vector3[] face, Vector3 eye, Vector3 ahead)
    {
        const float just = 0.01f;
        Vector3 front = Vector3.Cross(face[1] - face[0], face[2] - face[0]);
        float towards = Vector3.Dot(front, ahead), away = Vector3.Dot(front, face[0] - eye);
        if (towards >= 0 || away >= 0)
            return false;
        Vector3 place = eye + away / towards * ahead;
        for (int i = 0; i < face.Length; i++)
            if (face[(i + 1) % face.Length] - face[i] is var edge && Vector3.Dot(front, Vector3.Cross(edge, place - face[i])) < -just * front.Length() * edge.Length())
                return false;
        return true;
    }
}
