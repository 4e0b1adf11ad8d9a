using Stage.World;

namespace Morningline.Country;

/// <summary>The places of what stands in many of them. All that is of one kind shares its mesh.</summary>
sealed class Instances
{
    readonly Dictionary<Mesh, List<Matrix4x4>> kinds = [];

    public void Add(Mesh mesh, in Matrix4x4 place)
    {
        if (!kinds.TryGetValue(mesh, out List<Matrix4x4>? places))
            kinds[mesh] = places = [];
        places.Add(place);
    }

    public (Mesh Mesh, Matrix4x4[] Places)[] ToArray() => [.. kinds.Select(static kind => (kind.Key, kind.Value.ToArray()))];
}
