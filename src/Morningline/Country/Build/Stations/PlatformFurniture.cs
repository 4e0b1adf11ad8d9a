namespace Morningline.Country;

/// <summary>Places what stands on a platform, in the same order on each, every fifty metres anew.</summary>
static class PlatformFurniture
{
    /// <summary>The order begins anew after so many stretches.</summary>
    const int Round = 10;
    const float ToRight = MathF.PI / 2;

    /// <summary>No room for more than signs and people.</summary>
    const float Narrow = 3.5f;

    public static void Build(Plot plot, in PlatformStretch stretch)
    {
        if (stretch.Shelter == Shelter.Sky || stretch.Width < Narrow)
            return;
        bool island = stretch.Platform.Island;
        // On an island, people sit back to back between the posts.
        Vector3 place = island ? new(0.5f, 0, 0) : new(1, -0.55f, 0);
        switch (stretch.Number % Round)
        {
            case 3 or 7:
                Furniture.Bench.Stand(plot, stretch, island ? place with { Y = -0.4f } : place, ToRight);
                if (island)
                    Furniture.Bench.Stand(plot, stretch, place with { Y = 0.4f }, -ToRight);
                break;
            case 1 when stretch.Number % (2 * Round) == 1:
                Furniture.DrinksMachines.Stand(plot, stretch, place, ToRight);
                break;
            case 1 when stretch.Width > 5:
                Furniture.WaitingRoom.Stand(plot, stretch, place, ToRight);
                break;
        }
    }
}
