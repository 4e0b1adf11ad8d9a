using Stage.Scene;

namespace Morningline.Zorvel;

/// <summary>Marks an object on which a tool may pick places by clicking.</summary>
public sealed class ClickPositionOnSceneGetter : Component;
