using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>What a field looks like.</summary>
readonly record struct Crop(Color Color, Surface Surface);
