namespace Morningline.Country;

/// <summary>How passengers see a block of a town.</summary>
enum Seen
{
    /// <summary>Trains pass close by.</summary>
    Passed,

    /// <summary>Its roofs show over those of others.</summary>
    Over,

    /// <summary>It belongs to the background.</summary>
    Afar,
}
