using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>What holds a bridge up at one place: a cross-beam on columns.</summary>
/// <param name="Place">On the track that leads the others, facing along it.</param>
/// <param name="Left">Beside it, the middle of the leftmost track on the bridge; <paramref name="Right"/> likewise.</param>
/// <param name="Columns">Where they stand beside it, from left to right.</param>
/// <param name="Astride">Whether other tracks run between them.</param>
sealed record Pier(ZLocInfo Place, float Left, float Right, List<float> Columns, bool Astride);
