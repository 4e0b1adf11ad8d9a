namespace Morningline.Sets;

/// <summary>How much of a car one can make out: less from farther away.</summary>
enum Detail
{
    /// <summary>One looks into the saloon.</summary>
    Full,

    /// <summary>Windows and doors are flat.</summary>
    Flat,

    /// <summary>The windows have run together.</summary>
    Outline,
}
