using Stage.Scene;

namespace Morningline.Game;

/// <summary>The view buttons, each of which keeps a vehicle.</summary>
public sealed class ViewManager : Component
{
    /// <summary>Hands over every vehicle that can be chosen; the scenario's train comes first, the craft last.</summary>
    public void TrainRefreshed(PremireCandi[] candidates) { }
}
