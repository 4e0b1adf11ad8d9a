using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>Who looks at the landscape.</summary>
/// <param name="Flies">Whether he may go where no train goes.</param>
/// <param name="Buried">Whether he is deep in a tunnel.</param>
/// <param name="Arrives">Whether he hasn't been here a moment ago: then the land is there at once.</param>
readonly record struct Onlooker(ZPoint Eye, bool Flies, bool Buried, bool Arrives);
