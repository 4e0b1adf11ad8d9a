using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds its share of a plot: the ground, the track, the houses.</summary>
interface IBuilder
{
    void Build(Plot plot);
}

/// <summary>A text that stands in the world, as seen from its plot's corner; one reads it looking along its z axis.</summary>
readonly record struct Inscription(string Text, float Size, Color Color, Vector3 Place, Quaternion Rotation);

/// <summary>Something that stands at some places, and is seen only within so many metres of them.</summary>
readonly record struct Closeup(Mesh Mesh, Matrix4x4[] Places, float Sight);

/// <summary>A quarter of a kilometre of the landscape, each way, while it is being built.</summary>
sealed class Plot(Survey survey, int x, int z, ZPoint corner)
{
    /// <summary>Its side in metres.</summary>
    public const int Size = 250;

    const int Squares = Size / TrackMap.Square;

    /// <summary>The number of the plot on which a place lies.</summary>
    public static (int X, int Z) Of(in ZPoint place) => ((int)Math.Floor((place.x - TrackMap.Origin) / Size), (int)Math.Floor((place.z - TrackMap.Origin) / Size));

    public Survey Survey { get; } = survey;

    /// <summary>Its number to the east and to the north, counted from the first tile's corner.</summary>
    public int X { get; } = x;

    public int Z { get; } = z;

    /// <summary>The place from which its meshes count.</summary>
    public ZPoint Corner { get; } = corner;

    /// <summary>What one sees from afar.</summary>
    public Shape Far { get; } = new();

    /// <summary>What one sees only when near.</summary>
    public Shape Near { get; } = new();

    public List<Inscription> Inscriptions { get; } = [];

    public List<Closeup> Closeups { get; } = [];

    /// <summary>The places of what stands here many times, by its mesh; of what is seen from afar, and of what is seen only when near.</summary>
    public Dictionary<Mesh, List<Matrix4x4>> FarInstances { get; } = [];

    public Dictionary<Mesh, List<Matrix4x4>> NearInstances { get; } = [];

    /// <summary>The pieces of track whose middle lies on the plot.</summary>
    public IEnumerable<TrackPiece> Pieces()
    {
        for (int i = X * Squares; i < (X + 1) * Squares; i++)
            for (int j = Z * Squares; j < (Z + 1) * Squares; j++)
                foreach (TrackPiece piece in Survey.Tracks.In(i, j))
                    yield return piece;
    }

    /// <summary>Puts up one more of what stands here many times. Everybody shares its mesh.</summary>
    public void Stand(Mesh mesh, in Matrix4x4 place, bool near = false)
    {
        Dictionary<Mesh, List<Matrix4x4>> instances = near ? NearInstances : FarInstances;
        if (!instances.TryGetValue(mesh, out List<Matrix4x4>? places))
            instances[mesh] = places = [];
        places.Add(place);
    }
}
