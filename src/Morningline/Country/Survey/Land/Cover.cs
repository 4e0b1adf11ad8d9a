namespace Morningline.Country;

/// <summary>What lies on the land.</summary>
enum Cover
{
    /// <summary>Rice fields where it is flat, meadows where it isn't.</summary>
    Field,
    Town,
    Wood,
    Park,
    Water,
}

/// <summary>What one finds at a place, and how much of it: a town's density is 1 among towers, 0.7 where house stands by house, and 0.3 at its edge.</summary>
readonly record struct Patch(Cover Cover, float Density);
