namespace Morningline.Country;

/// <summary>What is above a part of a platform.</summary>
enum Shelter
{
    Sky,
    Roof,
    Hall,
}
