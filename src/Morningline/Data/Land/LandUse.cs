namespace Morningline.Data;

/// <summary>The towns, parks and waters, as on a hiking map: places to the east and to the north, in metres.</summary>
static class LandUse
{
    /// <summary>How far a town reaches, and how dense it is up to half way.</summary>
    public static readonly (int East, int North, int Radius, float Density)[] Towns =
    [
        // The city on the bay, and the plain that it fills.
        (5500, 10300, 4500, 1), // Namba
        (5300, 13900, 4000, 1), // 3.7 km north of Namba
        (7000, 7800, 2600, 0.95f), // 2.3 km south of Uehommachi
        (8600, 13000, 1800, 0.95f), // 3.0 km north of Tsuruhashi
        (8600, 9990, 3500, 0.8f), // Tsuruhashi
        (11550, 9820, 2600, 0.8f), // Fuse
        (7000, 11000, 14500, 0.72f), // 1.1 km north-west of Uehommachi
        (14900, 5000, 3500, 0.65f), // 4.7 km south of Wakae-Iwata
        (13000, 16500, 3500, 0.65f), // 6.7 km north of Kawachi-Eiwa
        (16500, 9700, 1000, 0.6f), // Kawachi-Hanazono
        (17600, 9100, 900, 0.55f), // 0.6 km south-east of Higashi-Hanazono

        // At the foot of the ridge, and up its flank.
        (18500, 9300, 1100, 0.6f), // Hyotan-yama
        (18900, 10400, 900, 0.5f), // 0.4 km west of Hiraoka
        (19600, 12000, 1100, 0.55f), // 0.4 km west of Ishikiri
        (18600, 6500, 1700, 0.5f), // 3.0 km south of Hyotan-yama
        (18900, 15500, 2000, 0.5f), // 3.6 km north of Ishikiri

        // The valley behind it, and the new towns on the hills.
        (23900, 12900, 1300, 0.65f), // Ikoma
        (25200, 12600, 1100, 0.55f), // 0.3 km south-east of Higashi-Ikoma
        (24000, 16500, 1600, 0.45f), // 3.6 km north of Ikoma
        (23900, 8500, 1400, 0.4f), // 4.4 km south of Higashi-Ikoma
        (27250, 12950, 900, 0.55f), // Tomio
        (28700, 13250, 1300, 0.6f), // Gakuemmae
        (29700, 13250, 700, 0.5f), // Ayameike
        (28400, 17000, 1900, 0.5f), // 3.7 km north of Gakuemmae

        // The old capital, and its plain.
        (31600, 12950, 1000, 0.7f), // Yamato-Saidaiji
        (34350, 11950, 1000, 0.65f), // Shin-Omiya
        (35900, 11700, 1900, 0.75f), // Kintetsu-Nara
        (31700, 8300, 1500, 0.55f), // 4.5 km south-west of Shin-Omiya
        (32400, 18300, 2000, 0.5f), // 5.4 km north of Yamato-Saidaiji
        (35000, 8000, 1200, 0.4f), // 4.0 km south of Kintetsu-Nara
    ];

    /// <summary>How far each park reaches from its middle.</summary>
    public static readonly (int East, int North, int Radius)[] Parks =
    [
        (8050, 12300, 560), // round the castle
        (17150, 10050, 330), // beside the stadium at Higashi-Hanazono
        (37000, 11900, 800), // below the great temple, east of Kintetsu-Nara
    ];

    /// <summary>Meadows below the line that climbs the ridge: nothing hides the plain.</summary>
    public static readonly (int East, int North, int Radius)[] Meadows =
    [
        (18920, 9960, 270), // 0.6 km south-west of Hiraoka
        (19240, 10790, 230), // 0.4 km south-west of Nukata
        (19470, 11360, 280), // 0.4 km north of Nukata
        (19530, 11640, 280), // 0.6 km south-west of Ishikiri
    ];

    /// <summary>How wide each river is, and the places through which it flows.</summary>
    public static readonly (int Width, (int East, int North)[] Course)[] Rivers =
    [
        (24000, [(-10800, -20000), (-10800, 3000)]), // the bay
        (620, [(15500, 24500), (11200, 18300), (6800, 16000), (4500, 14900), (1500, 12500), (-1000, 11600)]), // north of the city
        (110, [(6800, 16000), (7600, 14200), (7700, 13300), (5800, 13050), (4300, 12800), (2500, 11600), (700, 10900)]), // its arm through the city
        (180, [(17500, -500), (12000, 900), (8000, 1900), (3500, 3100), (500, 3200)]), // in the south of the plain
        (40, [(17900, 6000), (17750, 8000), (17980, 9500), (17850, 11000), (17400, 14500), (16000, 15500)]), // at the foot of the ridge, west of Hyotan-yama
        (36, [(14700, 6000), (14650, 9700), (14500, 12000), (12000, 13100), (8800, 13300), (7700, 13300)]), // between Yaenosato and Wakae-Iwata
        (28, [(9400, 5500), (9380, 9980), (9300, 12000), (8800, 13300)]), // between Tsuruhashi and Imazato
        (24, [(24400, 17000), (24480, 13000), (24300, 9000), (24200, 3000)]), // between Ikoma and Higashi-Ikoma
        (30, [(27000, 18500), (27180, 13100), (27000, 9000), (26500, 4500)]), // at Tomio
        (26, [(31000, 17000), (31350, 14700), (32050, 13300), (32300, 12700), (32300, 9000), (32500, 4000)]), // east of Yamato-Saidaiji
        (34, [(36500, 16500), (35200, 14000), (34900, 13000), (33950, 12500), (33800, 11900), (33500, 9000), (32700, 5000), (32500, 4000)]), // west of Shin-Omiya
    ];

    /// <summary>Ponds that water the fields, and how far it is from their middle to the shore.</summary>
    public static readonly (int East, int North, int Radius)[] Ponds =
    [
        (29850, 13780, 150), // 0.4 km north-east of Ayameike
        (29700, 13650, 90), // Ayameike
        (28300, 12850, 70), // 0.6 km south-west of Gakuemmae
        (26350, 13350, 60), // 1.0 km west of Tomio
        (30800, 13620, 80), // 1.1 km north-west of Yamato-Saidaiji
        (30650, 12700, 65), // 1.1 km west of Yamato-Saidaiji
        (33250, 14050, 90), // 1.9 km north-east of Yamato-Saidaiji
        (33500, 12850, 75), // 1.0 km north-west of Shin-Omiya
        (33600, 11500, 60), // 0.8 km south-west of Shin-Omiya
        (25650, 12350, 55), // 0.8 km south-east of Higashi-Ikoma
        (18000, 8600, 60), // 1.0 km south-west of Hyotan-yama
        (18350, 10250, 55), // 0.8 km north of Hyotan-yama
        (31000, 11700, 60), // 1.4 km south-west of Yamato-Saidaiji
        (30100, 14400, 80), // 1.0 km north-east of Ayameike
        (34900, 14100, 90), // 2.2 km north of Shin-Omiya
    ];

    /// <summary>The old kings' tombs: how long each is, and which way its round end points.</summary>
    public static readonly (int East, int North, int Length, int Heading)[] Tombs =
    [
        (31470, 11500, 227, 10), // 1.5 km south of Yamato-Saidaiji
        (32050, 14450, 275, 15), // 1.5 km north of Yamato-Saidaiji
        (32350, 14080, 218, 20), // 1.3 km north-east of Yamato-Saidaiji
        (32620, 13990, 207, 15), // 1.4 km north-east of Yamato-Saidaiji
        (32980, 13720, 180, 0), // 1.5 km north-east of Yamato-Saidaiji
        (34150, 13350, 204, 185), // 1.3 km north of Shin-Omiya
        (34550, 13420, 255, 175), // 1.4 km north of Shin-Omiya
        (31200, 12420, 130, 80), // 0.7 km south-west of Yamato-Saidaiji
    ];
}
