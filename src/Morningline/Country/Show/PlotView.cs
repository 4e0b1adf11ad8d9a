using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>What has been built on a plot, in layers that one sees from different distances.</summary>
sealed class PlotView
{
    /// <summary>So far one can tell apart the trees in the depth of a wood.</summary>
    const float ThicketMetres = 120;

    const double DetailMetres = 450;

    /// <summary>Farther away, one sees no more than walls and roofs.</summary>
    const double BlurredMetres = 700;

    /// <summary>And farther still, no more than what is large.</summary>
    const double HazyMetres = 1150;

    /// <summary>What stands on a plot reaches no farther over its edge.</summary>
    public const int Reach = 70;

    readonly Layer all;
    readonly Layer details;
    readonly Layer whole;
    readonly Layer distant;
    readonly Layer standIns;
    readonly SceneObject? hazy;
    readonly SceneObject? treetops;
    readonly SceneObject distantTrees;
    readonly SceneObject surface;
    readonly SceneObject nearSurface;
    readonly SceneObject depths;
    readonly SceneObject thicket;
    readonly Vector3 corner;
    HeightMap? heights;

    public PlotView(PlotModel model, SceneObject tile)
    {
        corner = model.Corner - new Vector3(Reach, 0, Reach);
        all = new("Land", tile);
        SceneObject parent = all.Object;
        (details, whole, distant) = (new("Near", parent), new("Whole", parent), new("Distant", parent));
        Place(model.Distant, distant.Object);
        hazy = Place(model.Hazy, parent);
        Place(model.DistantTrees, distantTrees = new("Distant trees", parent));
        Place(model.Ground, surface = new("Surface", whole.Object));
        Place(model.Far, depths = new("Depths", parent), surface);
        Place(model.StandIns, (standIns = new("Stand-ins", whole.Object)).Object);
        treetops = Place(model.Treetops, parent);
        Place(model.Trees, nearSurface = new("Surface", details.Object));
        Place(model.Thicket, thicket = new("Thicket", details.Object), ThicketMetres);
        Place(model.FarInstances, parent);
        Place(model.Near, details.Object, nearSurface);
        Place(model.RailHeads, details.Object);
        Place(model.WireLines, details.Object);
        Place(model.NearInstances, details.Object);
        foreach (Closeup closeup in model.Closeups)
            InstancedMesh.Place("Closeup", details.Object, closeup.Mesh, closeup.Places, closeup.VisibleWithin);
        foreach (Barrier barrier in model.Barriers)
            CrossingKeeper.Place(details.Object, barrier);
        foreach (Matrix4x4 clock in model.Clocks)
            ClockHands.Place(details.Object, clock);
        foreach (Inscription inscription in model.Inscriptions)
        {
            WorldText text = new SceneObject(inscription.Text, details.Object).Add<WorldText>();
            (text.Value, text.Size, text.Color) = (inscription.Text, inscription.Size, inscription.Color);
            (text.Transform.LocalPosition, text.Transform.LocalRotation) = (inscription.Place, inscription.Rotation);
        }
    }

    public bool IsOpaque => all.IsOpaque;

    /// <summary>Whether one sees nothing of it any more.</summary>
    public bool Hidden => !all.Object.Active;

    /// <summary>How high all reaches around a place, as the tile counts. Only who flies asks, so it isn't measured before.</summary>
    public float Top(Vector3 place) => (heights ??= new(all.Object, corner, PlotKey.Size + 2 * Reach)).At(place);

    /// <summary>Shows what there is to be seen from so many metres away.</summary>
    /// <param name="groundOpen">Whether one sees the ground even from a tunnel.</param>
    public void Show(bool shown, double away, bool groundOpen, in Onlooker onlooker)
    {
        bool arrives = onlooker.Arrives, open = groundOpen || !onlooker.Buried;
        all.Show(shown, covered: false, arrives);
        Show(surface, open);
        Show(nearSurface, open);
        Show(treetops, !onlooker.Buried);
        Show(thicket, onlooker.Flies);
        Show(distantTrees, !details.Show(away < DetailMetres, covered: false, arrives) && open);
        // However far ahead a tunnel has a gap, the sky shows there.
        Show(depths, onlooker.Buried || away < BlurredMetres);
        bool covered = whole.Show(away < BlurredMetres, covered: false, arrives);
        Show(hazy, !distant.Show(away < HazyMetres, covered || !open, arrives) && !covered && open);
    }

    /// <summary>Shows what stands in for houses, or lets it fade before them.</summary>
    /// <returns>Whether it hides what is behind.</returns>
    public bool ShowStandIns(bool shown, bool atOnce) => standIns.Show(shown, covered: false, atOnce);

    /// <summary>It will come into sight anew.</summary>
    public void Hide() => all.Show(false, covered: false, atOnce: true);

    public void Destroy() => all.Object.Destroy();

    static void Show(SceneObject? part, bool shown)
    {
        if (part is not null && part.Active != shown)
            part.Active = shown;
    }

    static void Place(Mesh[] meshes, SceneObject parent)
    {
        foreach (Mesh mesh in meshes)
            Place(mesh, parent);
    }

    static void Place(Mesh[] meshes, SceneObject parent, SceneObject surface)
    {
        foreach (Mesh mesh in meshes)
            Place(mesh, mesh.Buried ? parent : surface);
    }

    static SceneObject? Place(Mesh? mesh, SceneObject parent) => mesh is null ? null : Solid.Place("Shape", parent, mesh).Object;

    static void Place((Mesh Mesh, Matrix4x4[] Places)[] instances, SceneObject parent, float sight = float.PositiveInfinity)
    {
        foreach ((Mesh mesh, Matrix4x4[] places) in instances)
            InstancedMesh.Place("Instances", parent, mesh, places, sight);
    }
}
