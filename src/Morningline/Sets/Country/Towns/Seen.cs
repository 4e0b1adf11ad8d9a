namespace Morningline.Sets;

/// <summary>How passengers see a plot.</summary>
enum Seen
{
    /// <summary>Trains pass it.</summary>
    Passed,

    /// <summary>Its roofs show over those of others.</summary>
    Over,

    /// <summary>It belongs to the background.</summary>
    Afar,
}
