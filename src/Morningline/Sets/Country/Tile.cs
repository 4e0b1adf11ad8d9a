using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>A square kilometre of the landscape. It is made while it is shown, one plot a frame, so that no frame waits for it.</summary>
sealed class Tile : Component
{
    public const int Size = 1000;

    /// <summary>How far one sees what is only seen near, in metres.</summary>
    const float Sight = 450;

    const int Plots = Size / Plot.Size;

    readonly List<(Vector3 Middle, SceneObject Object)> details = [];
    int made;

    public Survey Survey { get; set; } = null!;

    public IBuilder[] Builders { get; set; } = [];

    /// <summary>The tile's number to the east and to the north.</summary>
    public (int X, int Z) Number { get; set; }

    protected override void Update()
    {
        if (made < Plots * Plots)
            Make(made / Plots, made++ % Plots);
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
        Plot plot = new(Survey, Number.X * Plots + x, Number.Z * Plots + z, new(Number.X * Size, 0, Number.Z * Size));
        foreach (IBuilder builder in Builders)
            builder.Build(plot);
        Show(plot, new SceneObject("Land", Object), new((x + 0.5f) * Plot.Size - Size / 2, 0, (z + 0.5f) * Plot.Size - Size / 2));
    }

    void Show(Plot plot, SceneObject land, Vector3 middle)
    {
        SceneObject near = new("Near", land) { Active = false };
        Show(plot.Far, plot.FarCrowds, land);
        Show(plot.Near, plot.NearCrowds, near);
        foreach (Inscription inscription in plot.Inscriptions)
        {
            WorldText text = new SceneObject(inscription.Text, near).Add<WorldText>();
            (text.Value, text.Size, text.Color) = (inscription.Text, inscription.Size, inscription.Color);
            (text.Transform.LocalPosition, text.Transform.LocalRotation) = (inscription.Place, inscription.Rotation);
        }
        details.Add((middle, near));
    }

    static void Show(Shape shape, Dictionary<Mesh, List<Matrix4x4>> crowds, SceneObject parent)
    {
        if (!shape.Empty)
            Solid.Place("Shape", parent, shape.Mesh());
        foreach ((Mesh mesh, List<Matrix4x4> places) in crowds)
            Crowd.Place("Crowd", parent, mesh, [.. places]);
    }
}
