using System.Collections.Concurrent;
using Morningline.Country;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Tests.Country;

/// <summary>Where two faces lie in one plane, chance decides anew in each frame which of them one sees.</summary>
public sealed class FaceTests(SurveyedCountry country) : CountryTest(country)
{
    /// <summary>From 150 m away, no graphics card tells faces apart that lie closer.</summary>
    const float SamePlaneWithin = 0.001f;

    /// <summary>Where directions differ by more, as a part of one, faces cross each other: then they meet in no more than a line.</summary>
    const float SameDirectionWithin = 0.004f;

    const float HiddenWithin = 0.06f;

    /// <summary>Two walls of different houses may meet by chance, but not in so many places.</summary>
    const int EveryNthPlot = 6, MostByChance = 8;

    [Fact]
    public void No_face_flickers_through_another()
    {
        ConcurrentDictionary<(Color32, Color32), (int Count, ZPoint Where)> faults = [];
        Parallel.ForEach(Plots.Where((_, number) => number % EveryNthPlot == 0), key =>
        {
            using Plot plot = new(Survey, key, new(key.West, 0, key.South));
            foreach (IBuilder builder in (IBuilder[])[new GroundBuilder(), new TrackBuilder(new([])), new BridgeBuilder(), new WireBuilder(), new PlatformBuilder(), new TownBuilder()])
                builder.Build(plot);
            using Plot rest = new(Survey, key, new(key.West, 0, key.South));
            plot.LaterParts.Build(rest);
            NoteFlickering(plot, Faces(plot).Concat(Faces(plot.StandIns.Mesh(), Matrix4x4.Identity)));
            NoteFlickering(plot, Faces(plot).Concat(Faces(rest)));
        });
        Assert.Empty(faults.Where(fault => fault.Value.Count > MostByChance).Select(fault => $"{fault.Key}: {fault.Value.Count} times, as at {fault.Value.Where}"));

        void NoteFlickering(Plot plot, IEnumerable<Face> seen)
        {
            ILookup<Vector3, Face> directions = seen.ToLookup(face => face.Direction);
            foreach (IGrouping<Vector3, Face> alike in directions)
            {
                Face[] faces = [.. alike.OrderBy(face => face.Left)], opposite = [.. directions[Vector3.Zero - alike.Key]];
                for (int i = 0; i < faces.Length; i++)
                    for (int j = i + 1; j < faces.Length && faces[j].Left < faces[i].Right; j++)
                        if (faces[i].Differs(faces[j]) && faces[i].Meets(faces[j]) is { } place && !Array.Exists(opposite, face => face.Covers(place, HiddenWithin)))
                            faults.AddOrUpdate((faces[i].Color, faces[j].Color), (1, plot.ToWorld(place)), (_, fault) => (fault.Count + 1, fault.Where));
            }
        }
    }

    static IEnumerable<Face> Faces(Plot plot)
    {
        foreach (Shape shape in (Shape[])[plot.Far, plot.Ground, plot.Near])
            foreach (Face face in Faces(shape.Mesh(), Matrix4x4.Identity))
                yield return face;
        foreach ((Mesh mesh, Matrix4x4[] places) in plot.FarInstances.ToArray().Concat(plot.NearInstances.ToArray()).Concat(plot.Closeups.Concat(plot.HouseDetails.Closeups()).Select(one => (one.Mesh, one.Places))))
            foreach (Matrix4x4 place in places)
                foreach (Face face in Faces(mesh, place))
                    yield return face;
    }

    static IEnumerable<Face> Faces(Mesh mesh, Matrix4x4 place) =>
        mesh.Vertices.Chunk(4).Select(corners => new Face([.. corners.Select(corner => Vector3.Transform(corner.Position, place))], corners[0].Color)).Where(face => face.Area > 0.05f);

    sealed class Face
    {
        readonly Vector3[] corners;
        readonly Vector3 normal;

        public Face(Vector3[] corners, Color32 color)
        {
            (this.corners, Color) = (corners, color with { A = 0 });
            Vector3 across = Vector3.Cross(corners[2] - corners[0], corners[3] - corners[1]);
            (normal, Area) = (Vector3.Normalize(across), across.Length() / 2);
            (Left, Right) = (corners.Min(corner => corner.X), corners.Max(corner => corner.X));
        }

        public Color32 Color { get; }

        public float Area { get; }

        public float Left { get; }

        public float Right { get; }

        /// <summary>Roughly where it looks, so that one finds others that look there.</summary>
        public Vector3 Direction => Vector3.Round(normal * 50);

        public bool Differs(Face other) => Math.Abs(Color.R - other.Color.R) + Math.Abs(Color.G - other.Color.G) + Math.Abs(Color.B - other.Color.B) > 12;

        /// <summary>A place at which both lie in the same plane, if there is one. Those that cross meet in a line only.</summary>
        public Vector3? Meets(Face other)
        {
            if (Vector3.Distance(normal, other.normal) > SameDirectionWithin)
                return null;
            foreach ((Face one, Face another) in ((Face, Face)[])[(this, other), (other, this)])
                foreach (float x in (ReadOnlySpan<float>)[0.2f, 0.5f, 0.8f])
                    foreach (float y in (ReadOnlySpan<float>)[0.2f, 0.5f, 0.8f])
                        if (Vector3.Lerp(Vector3.Lerp(one.corners[0], one.corners[1], x), Vector3.Lerp(one.corners[3], one.corners[2], x), y) is var place && another.Covers(place, SamePlaneWithin))
                            return place;
            return null;
        }

        /// <summary>Whether a place lies on the face, or so many metres before or behind it.</summary>
        public bool Covers(Vector3 place, float away)
        {
            if (MathF.Abs(Vector3.Dot(normal, place - corners[0])) > away)
                return false;
            for (int i = 0; i < corners.Length; i++)
                if (Vector3.Dot(normal, Vector3.Cross(corners[(i + 1) % corners.Length] - corners[i], place - corners[i])) < 0)
                    return false;
            return true;
        }
    }
}
