using Stage.Scene;

namespace Morningline.Zorvel;

/// <summary>Hosts coroutines for objects that are no part of the scene.</summary>
public sealed class LCoroutineMono : Component;
