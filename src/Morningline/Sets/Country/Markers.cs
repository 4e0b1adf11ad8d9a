using Morningline.Game;
using Stage.Scene;

namespace Morningline.Sets;

/// <summary>What the game itself puts into the world.</summary>
static class Markers
{
    public static BStopMarker StopMarker() => new SceneObject("StopMarker").Add<BStopMarker>();
}
