using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds what lies around a house: its wall, a car, some green.</summary>
static class Garden
{
    static readonly Color[] walls = [Color.Rgb(186, 182, 174), Color.Rgb(170, 164, 154), Color.Rgb(200, 196, 188)];

    static readonly Color paving = Color.Rgb(178, 175, 168);

    const float HedgeShare = 0.35f;

    /// <param name="roomySide">-1 left or 1 right.</param>
    public static void Build(Plot plot, in Lot lot, in Lot house, float roomySide, ref Dice dice)
    {
        Shape near = plot.Near;
        float half = lot.Width / 2, room = lot.Width - house.Width - 1;
        bool hasCar = room > 2.4f && dice.Chance(0.7f);
        Color wall = dice.Of(walls);
        const float height = 1.2f;
        // The gate stays open, and so does the place of the car.
        float gate = hasCar ? room + 1 : 1.5f;
        (float from, float to) = roomySide > 0 ? (-half, half - gate) : (gate - half, half);
        if (dice.Chance(HedgeShare))
            Greenery.Hedge(near, lot, from + 0.05f, to, 0.5f - lot.Depth / 2, dice.Between(1.1f, 1.6f));
        else
            near.Box(lot, new(from, -lot.Drop, -lot.Depth / 2 + 0.1f), new(to, height, -lot.Depth / 2 + 0.25f), wall);
        near.Box(lot, new(-half, -lot.Drop, -lot.Depth / 2 + 0.1f), new(-half + 0.15f, height, lot.Depth / 2), wall);
        if (hasCar)
        {
            Lot stall = lot.Part(roomySide * (half - room / 2 - 0.3f), -lot.Depth / 2 + 3, 1.7f, 4.3f);
            near.Box(stall, new(-1.2f, -lot.Drop, -2.95f), new(1.2f, 0.04f, 2.5f), paving);
            ParkedCar.Park(near, stall, ref dice);
        }
        for (int shrubs = dice.Below(4); shrubs > 0; shrubs--)
        {
            float tall = dice.Between(1.2f, 2.8f);
            Greenery.Bush(plot, lot, dice.Between(from + 0.8f, to - 0.8f), 1.7f - lot.Depth / 2, tall, dice.Between(0.5f, 0.9f));
        }
    }
}
