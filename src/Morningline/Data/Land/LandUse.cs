namespace Morningline.Data;

/// <summary>The towns, parks and waters, as on a hiking map: places to the east and to the north, in metres.</summary>
static class LandUse
{
    /// <summary>How far a town reaches, and how dense it is up to half way.</summary>
    public static readonly (int East, int North, int Radius, float Density)[] Towns =
    [
        // The city on the bay, and the plain that it fills.
        (5500, 10300, 4500, 1), (5300, 13900, 4000, 1), (7000, 7800, 2600, 0.95f), (8600, 13000, 1800, 0.95f), (8600, 9990, 3500, 0.8f), (11550, 9820, 2600, 0.8f), (7000, 11000, 14500, 0.72f),
        (14900, 5000, 3500, 0.65f), (13000, 16500, 3500, 0.65f), (16500, 9700, 1000, 0.6f), (17600, 9100, 900, 0.55f),

        // At the foot of the ridge, and up its flank.
        (18500, 9300, 1100, 0.6f), (18900, 10400, 900, 0.5f), (19600, 12000, 1100, 0.55f), (18600, 6500, 1700, 0.5f), (18900, 15500, 2000, 0.5f),

        // The valley behind it, and the new towns on the hills.
        (23900, 12900, 1300, 0.65f), (25200, 12600, 1100, 0.55f), (24000, 16500, 1600, 0.45f), (23900, 8500, 1400, 0.4f), (27250, 12950, 900, 0.55f), (28700, 13250, 1300, 0.6f),
        (29700, 13250, 700, 0.5f), (28400, 17000, 1900, 0.5f),

        // The old capital, and its plain.
        (31600, 12950, 1000, 0.7f), (34350, 11950, 1000, 0.65f), (35900, 11700, 1900, 0.75f), (31700, 8300, 1500, 0.55f), (32400, 18300, 2000, 0.5f), (35000, 8000, 1200, 0.4f),
    ];

    public static readonly (int East, int North, int Radius)[] Parks =
    [
        // Round the castle, beside the stadium, where the palace stood, and below the great temple.
        (8050, 12300, 560), (17150, 10050, 330), (32650, 12650, 560), (37000, 11900, 800),
    ];

    /// <summary>Meadows below the line that climbs the ridge: nothing hides the plain.</summary>
    public static readonly (int East, int North, int Radius)[] Meadows = [(18920, 9960, 270), (19240, 10790, 230), (19470, 11360, 280), (19530, 11640, 280)];

    /// <summary>How wide each river is, and the places through which it flows.</summary>
    public static readonly (int Width, (int East, int North)[] Course)[] Rivers =
    [
        // The bay is the widest of them.
        (24000, [(-10800, -20000), (-10800, 3000)]),
        (620, [(15500, 24500), (11200, 18300), (6800, 16000), (4500, 14900), (1500, 12500), (-1000, 11600)]),
        (110, [(6800, 16000), (7600, 14200), (7700, 13300), (5800, 13050), (4300, 12800), (2500, 11600), (700, 10900)]),
        (180, [(17500, -500), (12000, 900), (8000, 1900), (3500, 3100), (500, 3200)]),
        (40, [(17900, 6000), (17750, 8000), (17980, 9500), (17850, 11000), (17400, 14500), (16000, 15500)]),
        (36, [(14700, 6000), (14650, 9700), (14500, 12000), (12000, 13100), (8800, 13300), (7700, 13300)]),
        (28, [(9400, 5500), (9380, 9980), (9300, 12000), (8800, 13300)]),
        (24, [(24400, 17000), (24480, 13000), (24300, 9000), (24200, 3000)]),
        (30, [(27000, 18500), (27180, 13100), (27000, 9000), (26500, 4500)]),
        (26, [(31000, 17000), (31350, 14700), (32050, 13300), (32300, 12700), (32300, 9000), (32500, 4000)]),
        (34, [(36500, 16500), (35200, 14000), (34900, 13000), (33950, 12500), (33800, 11900), (33500, 9000), (32700, 5000), (32500, 4000)]),
    ];

    /// <summary>Ponds that water the fields, and how far it is from their middle to the shore.</summary>
    public static readonly (int East, int North, int Radius)[] Ponds =
    [
        (29850, 13780, 150), (29700, 13650, 90), (28300, 12850, 70), (26350, 13350, 60), (30800, 13620, 80), (30650, 12700, 65), (33250, 14050, 90), (33500, 12850, 75), (33700, 11500, 60),
        (25650, 12350, 55), (18000, 8600, 60), (18350, 10250, 55), (31000, 11700, 60), (30100, 14400, 80), (34900, 14100, 90),
    ];

    /// <summary>The old kings' tombs: how long each is, and which way its round end points.</summary>
    public static readonly (int East, int North, int Length, int Heading)[] Tombs =
    [
        (31470, 11500, 227, 10), (32050, 14450, 275, 15), (32350, 14080, 218, 20), (32620, 13990, 207, 15), (32980, 13720, 180, 0), (34150, 13350, 204, 185), (34550, 13420, 255, 175), (31200, 12420, 130, 80),
    ];
}
