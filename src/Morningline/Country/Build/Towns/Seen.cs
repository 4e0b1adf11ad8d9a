namespace Morningline.Country;

/// <summary>How one sees a block of a town, from the nearest on.</summary>
enum Seen
{
    /// <summary>One looks into its gardens: a train passes right beside it, or someone flies over it.</summary>
    Close,

    /// <summary>Trains pass nearby.</summary>
    Passed,

    /// <summary>From trains, its roofs show over those of others.</summary>
    OverOthers,

    /// <summary>For trains it belongs to the background.</summary>
    Afar,
}
