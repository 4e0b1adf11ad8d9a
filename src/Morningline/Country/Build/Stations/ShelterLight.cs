using Stage.World;

namespace Morningline.Country;

/// <summary>How light it is on platforms, by day and by night.</summary>
static class ShelterLight
{
    /// <summary>Signs have lamps inside, by day too.</summary>
    public static readonly Exposure Sign = new(0.4f, 1.15f);

    public static Exposure Light(this Shelter shelter) => shelter switch
    {
        Shelter.Sky => new(1, 0.35f),
        Shelter.Roof => new(0.85f, 0.85f),
        _ => new(0, 0.95f),
    };
}
