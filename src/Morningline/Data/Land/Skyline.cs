namespace Morningline.Data;

/// <summary>The mountains beyond the map: places to the east and to the north, the metres that their tops rise above the land, and how far they spread.</summary>
static class Skyline
{
    public static readonly (int East, int North, int Height, int Spread)[] Mountains =
    [
        // Across the bay and round the north of the plain.
        (-14000, 17000, 620, 4200), // 21 km west of Namba
        (-10500, 19500, 900, 4800), // 19 km north-west of Namba
        (-6500, 22500, 760, 4600), // 17 km north-west of Namba
        (-2500, 26000, 480, 4200), // 18 km north-west of Namba
        (2500, 29500, 560, 4600), // 20 km north of Namba
        (8000, 31500, 480, 4400), // 21 km north of Nippombashi
        (13500, 32500, 640, 4800), // 21 km north of Ishikiri
        (18500, 31000, 260, 2600), // 19 km north of Ikoma
        (25500, 31500, 240, 3600), // 18 km north of Gakuemmae
        (31000, 32500, 300, 4200), // 19 km north of Ayameike

        // Behind the old capital.
        (43500, 4000, 380, 4200), // 11 km south-east of Kintetsu-Nara
        (44500, 10500, 420, 4600), // 8.8 km east of Kintetsu-Nara
        (43800, 17000, 330, 4200), // 9.5 km north-east of Kintetsu-Nara
        (43000, 23500, 380, 4600), // 14 km north-east of Kintetsu-Nara

        // In the south.
        (21800, -4500, 460, 2800), // 14 km south of Hyotan-yama
        (22200, -10500, 900, 4000), // 20 km south of Hyotan-yama
        (21400, -16000, 1080, 4600), // 26 km south of Hyotan-yama
        (14500, -17500, 720, 5000), // 27 km south of Wakae-Iwata
        (7500, -19000, 620, 5000), // 29 km south of Tsuruhashi
        (500, -19500, 520, 5000), // 30 km south of Namba
        (30000, -14000, 520, 5000), // 26 km south-east of Hyotan-yama
        (37000, -11000, 620, 5200), // 23 km south of Kintetsu-Nara
    ];
}
