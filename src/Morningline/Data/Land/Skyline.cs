namespace Morningline.Data;

/// <summary>The mountains beyond the map: places to the east and to the north, the metres that their tops rise above the land, and how far they spread.</summary>
static class Skyline
{
    public static readonly (int East, int North, int Height, int Spread)[] Mountains =
    [
        // Across the bay and round the north of the plain.
        (-14000, 17000, 620, 4200), (-10500, 19500, 900, 4800), (-6500, 22500, 760, 4600), (-2500, 26000, 480, 4200), (2500, 29500, 560, 4600), (8000, 31500, 480, 4400), (13500, 32500, 640, 4800),
        (18500, 31000, 260, 2600), (25500, 31500, 240, 3600), (31000, 32500, 300, 4200),

        // Behind the old capital.
        (43500, 4000, 380, 4200), (44500, 10500, 420, 4600), (43800, 17000, 330, 4200), (43000, 23500, 380, 4600),

        // In the south.
        (21800, -4500, 460, 2800), (22200, -10500, 900, 4000), (21400, -16000, 1080, 4600), (14500, -17500, 720, 5000), (7500, -19000, 620, 5000), (500, -19500, 520, 5000),
        (30000, -14000, 520, 5000), (37000, -11000, 620, 5200),
    ];
}
