using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Sets;

/// <summary>A square kilometre of the landscape. It is made while it is shown, one part a frame, so that no frame waits for it.</summary>
sealed class Tile : Component
{
    public const int Size = 1000;

    /// <summary>How far one sees single sleepers, in metres.</summary>
    const float Sight = 450;

    const int Parts = Size / TileMaker.Part;

    readonly List<(Vector3 Middle, SceneObject Object)> details = [];
    int made;

    public TileMaker Maker { get; set; } = null!;

    /// <summary>The tile's number to the east and to the north.</summary>
    public (int X, int Z) Number { get; set; }

    protected override void Update()
    {
        if (made < Parts * Parts)
            Make(made / Parts, made++ % Parts);
        foreach ((Vector3 middle, SceneObject part) in details)
        {
            Vector3 seen = Transform.LocalPosition + middle;
            bool near = seen.X * seen.X + seen.Z * seen.Z < Sight * Sight;
            if (part.Active != near)
                part.Active = near;
        }
    }

    void Make(int x, int z)
    {
        (int i, int j) = (Number.X * Parts + x, Number.Z * Parts + z);
        ZPoint corner = new(Number.X * Size, 0, Number.Z * Size);
        SceneObject land = new("Land", Object);
        land.Add<Solid>().Mesh = Maker.Land(i, j, corner);
        if (Maker.Details(i, j, corner) is not { } mesh)
            return;
        SceneObject part = new("Details", land) { Active = false };
        part.Add<Solid>().Mesh = mesh;
        details.Add((new((x + 0.5f) * TileMaker.Part - Size / 2, 0, (z + 0.5f) * TileMaker.Part - Size / 2), part));
    }
}
