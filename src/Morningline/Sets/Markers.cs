using Morningline.Game;
using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>What the game itself puts into the world.</summary>
static class Markers
{
    /// <summary>A post beside the track, bright enough to be seen from afar, with a board on top.</summary>
    public static BStopMarker StopMarker()
    {
        BStopMarker marker = new SceneObject("StopMarker").Add<BStopMarker>();
        marker.Container = new SceneObject("Container", marker.Object).Transform;
        marker.Post = Part("Post", marker.Container.Object, new Shape().Box(new(-0.006f, -2.2f, -0.003f), new(0, 1.5f, 0.003f), Look.Accent));
        marker.Board = Part("Board", marker.Container.Object, new Shape()
            .Box(new(-0.5f, 0, -0.03f), new(0, 0.6f, 0.03f), Look.Accent)
            .Box(new(-0.42f, 0.08f, -0.05f), new(-0.08f, 0.52f, -0.03f), Look.Bright));
        marker.Board.LocalPosition = new(0, 1.5f, 0);
        marker.Container.Object.Active = false;
        return marker;
    }

    static Transform Part(string name, SceneObject parent, Shape shape) =>
        Solid.Place(name, parent, shape.Mesh(), glows: true).Transform;
}
