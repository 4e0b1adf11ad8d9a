using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>A frame across the tracks that holds their wires, or in a tunnel what hangs from its roof.</summary>
/// <param name="Place">On the track that leads the others, facing along it, at the height of the highest one's rails.</param>
/// <param name="Tracks">From left to right.</param>
sealed record Portal(ZLocInfo Place, Structure Structure, List<Neighbour> Tracks);
