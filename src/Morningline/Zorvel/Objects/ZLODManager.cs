using Stage.Scene;

namespace Morningline.Zorvel;

/// <summary>Marks an object whose models show the same detail at any distance.</summary>
public sealed class ZLODManager : Component;
