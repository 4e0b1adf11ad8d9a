namespace Morningline.Data;

/// <summary>The heights that the land goes through, as on a hiking map: places to the east and to the north, and metres above the sea.</summary>
static class LandHeights
{
    /// <summary>Where a main line keeps to the land, which is then as high as the line.</summary>
    public static readonly (string Line, double From, double To)[] Lines =
    [
        ("奈良線", 7000, 10420),
        ("奈良線", 14010, 25450),
        ("京都線", 24000, 34600),
        ("橿原線", 100, 10000),
    ];

    public static readonly (int East, int North, int Height)[] Spots =
    [
        // The bay and the plain.
        (0, 4000, 0), // 8.3 km south-west of Namba
        (0, 10000, 0), // 5.6 km west of Namba
        (0, 16000, 0), // 8.1 km north-west of Namba
        (0, 24000, 0), // 15 km north of Namba
        (2000, 7000, 1), // 4.8 km south-west of Namba
        (2500, 14000, 1), // 4.9 km north-west of Namba
        (3000, 10400, 1), // 2.6 km west of Namba
        (4000, 20000, 1), // 9.9 km north of Namba
        (4500, 10300, 1), // 1.1 km west of Namba
        (5500, 10190, 2), // Namba
        (6300, 10170, 3), // Nippombashi
        (6900, 10100, 7), // 0.6 km west of Uehommachi
        (9500, 14000, 2), // 4.1 km north of Tsuruhashi
        (10000, 20000, 2), // 10 km north of Imazato
        (9600, 9960, 2), // 0.7 km west of Imazato
        (10300, 9900, 2), // Imazato
        (10500, 5000, 4), // 4.9 km south of Imazato
        (11500, 9820, 3), // Fuse
        (12400, 9820, 3), // Kawachi-Eiwa
        (13900, 9740, 3), // Yaenosato
        (14000, 14000, 2), // 4.3 km north of Yaenosato
        (14500, 20000, 2), // 9.7 km north-west of Ishikiri
        (14900, 4400, 12), // 5.3 km south of Wakae-Iwata
        (16500, 4300, 13), // 5.3 km south of Kawachi-Hanazono
        (15600, 9660, 4), // Wakae-Iwata
        (16500, 9610, 5), // Kawachi-Hanazono
        (17200, 9570, 6), // Higashi-Hanazono
        (17400, 14000, 5), // 3.2 km north-west of Ishikiri
        (17700, 9900, 6), // 0.5 km north-east of Higashi-Hanazono
        (18000, 9540, 7), // 0.4 km west of Hyotan-yama
        (18000, 6000, 12), // 3.5 km south of Hyotan-yama
        (18100, 11000, 10), // 1.4 km north-west of Hiraoka
        (18200, 12500, 14), // 1.8 km west of Ishikiri
        (18200, 16000, 10), // 4.3 km north-west of Ishikiri
        (18300, 20000, 8), // 8.1 km north of Ishikiri

        // The plateau with the castle at its northern end.
        (7500, 2000, 10), // 8.0 km south of Uehommachi
        (7600, 6000, 14), // 4.0 km south of Uehommachi
        (7500, 9000, 13), // 1.0 km south of Uehommachi
        (7400, 10050, 12), // Uehommachi
        (7900, 10060, 12), // 0.4 km east of Uehommachi
        (8050, 10030, 11), // 0.5 km west of Tsuruhashi
        (8180, 10010, 9), // 0.4 km west of Tsuruhashi
        (8330, 10000, 6), // Tsuruhashi
        (8480, 10000, 3), // Tsuruhashi
        (8900, 9980, 3), // 0.3 km east of Tsuruhashi
        (7500, 11500, 16), // 1.5 km north of Uehommachi
        (7500, 13500, 20), // 3.5 km north of Uehommachi
        (7400, 15500, 4), // 5.5 km north of Nippombashi

        // The depot in the south, and the northern end of the line to the old capital.
        (14560, 4880, 16), // 4.9 km south of Wakae-Iwata
        (14660, 4900, 16), // 4.8 km south of Wakae-Iwata
        (14720, 4790, 17), // 4.9 km south of Wakae-Iwata
        (14600, 4740, 17), // 5.0 km south of Wakae-Iwata
        (14820, 4600, 17), // 5.1 km south of Wakae-Iwata
        (14900, 4300, 17), // 5.4 km south of Wakae-Iwata
        (15100, 4200, 17), // 5.5 km south of Wakae-Iwata
        (14950, 3950, 17), // 5.8 km south of Wakae-Iwata
        (15300, 3950, 17), // 5.7 km south of Wakae-Iwata
        (15450, 4050, 18), // 5.6 km south of Wakae-Iwata
        (15550, 3650, 17), // 6.0 km south of Wakae-Iwata
        (15350, 3650, 17), // 6.0 km south of Wakae-Iwata
        (15800, 3400, 17), // 6.3 km south of Kawachi-Hanazono
        (15650, 3300, 17), // 6.4 km south of Wakae-Iwata
        (15900, 3550, 19), // 6.1 km south of Kawachi-Hanazono
        (33900, 23250, 76), // 11 km north of Yamato-Saidaiji
        (34000, 23650, 76), // 11 km north of Yamato-Saidaiji
        (34100, 24100, 76), // 11 km north of Yamato-Saidaiji
        (34200, 24500, 76), // 12 km north of Yamato-Saidaiji
        (34250, 24800, 76), // 12 km north of Yamato-Saidaiji

        // The terrace that carries a depot, from where a line runs straight into the ridge.
        (17700, 12250, 43), // 2.3 km west of Ishikiri
        (17700, 12150, 43), // 2.3 km west of Ishikiri
        (17700, 12050, 43), // 2.3 km west of Ishikiri
        (17900, 12300, 43), // 2.1 km west of Ishikiri
        (17900, 12200, 43), // 2.1 km west of Ishikiri
        (17900, 12100, 43), // 2.1 km west of Ishikiri
        (18100, 12300, 43), // 1.9 km west of Ishikiri
        (18100, 12200, 43), // 1.9 km west of Ishikiri
        (18100, 12100, 43), // 1.9 km west of Ishikiri
        (18300, 12350, 43), // 1.7 km west of Ishikiri
        (18300, 12250, 43), // 1.7 km west of Ishikiri
        (18300, 12150, 43), // 1.7 km west of Ishikiri
        (18500, 12350, 43), // 1.5 km west of Ishikiri
        (18500, 12250, 43), // 1.5 km west of Ishikiri
        (18500, 12150, 43), // 1.5 km west of Ishikiri
        (18700, 12350, 43), // 1.3 km west of Ishikiri
        (18700, 12250, 43), // 1.3 km west of Ishikiri
        (18700, 12150, 43), // 1.3 km west of Ishikiri
        (18900, 12350, 43), // 1.1 km west of Ishikiri
        (18900, 12250, 43), // 1.1 km west of Ishikiri
        (18900, 12150, 43), // 1.1 km west of Ishikiri
        (19100, 12350, 43), // 0.9 km west of Ishikiri
        (19100, 12250, 43), // 0.9 km west of Ishikiri
        (19100, 12150, 43), // 0.9 km west of Ishikiri
        (19300, 12400, 43), // 0.7 km west of Ishikiri
        (19300, 12300, 43), // 0.7 km west of Ishikiri
        (19300, 12200, 43), // 0.7 km west of Ishikiri

        // The ridge and its flanks.
        (21300, 0, 380), // 9.9 km south of Hyotan-yama
        (21500, 2500, 430), // 7.6 km south-east of Hyotan-yama
        (21600, 5000, 470), // 5.5 km south-east of Hyotan-yama
        (21700, 7000, 420), // 4.1 km south-east of Hyotan-yama
        (21800, 8800, 480), // 2.9 km south-east of Hiraoka
        (21900, 10200, 590), // 2.4 km east of Nukata
        (21900, 11200, 610), // 2.1 km south-east of Ishikiri
        (21900, 12300, 480), // 1.9 km east of Ishikiri
        (21800, 13500, 390), // 2.2 km west of Ikoma
        (21700, 15000, 330), // 3.0 km north-west of Ikoma
        (21900, 17000, 290), // 4.5 km north-west of Ikoma
        (21600, 19000, 240), // 6.5 km north of Ikoma
        (21000, 22000, 180), // 9.5 km north of Ikoma
        (19800, 5000, 130), // 4.7 km south of Hyotan-yama
        (19600, 8000, 110), // 1.9 km south-east of Hyotan-yama
        (20300, 10400, 190), // 0.9 km south-east of Nukata
        (20700, 12200, 230), // 0.7 km east of Ishikiri
        (20100, 14500, 130), // 2.5 km north of Ishikiri
        (19900, 18000, 90), // 6.0 km north of Ishikiri
        (23300, 9000, 210), // 4.0 km south of Ikoma
        (23400, 11500, 210), // 1.5 km south of Ikoma
        (23300, 12800, 240), // 0.6 km west of Ikoma
        (23400, 15000, 190), // 2.1 km north of Ikoma
        (23300, 19000, 150), // 6.1 km north of Ikoma

        // Below the line that climbs the ridge.
        (19080, 9900, 21), // 0.5 km south-west of Hiraoka
        (19150, 10150, 29), // 0.3 km south-west of Hiraoka
        (19210, 10380, 34), // Hiraoka
        (19400, 10720, 45), // 0.3 km south-west of Nukata
        (19440, 10810, 50), // Nukata
        (19510, 11060, 57), // Nukata
        (19620, 11300, 66), // 0.4 km north of Nukata
        (19680, 11500, 75), // 0.6 km north of Nukata
        (19720, 11780, 83), // 0.4 km south-west of Ishikiri
        (19840, 12050, 88), // Ishikiri
        (18970, 9940, 25), // 0.5 km south-west of Hiraoka
        (18730, 10030, 15), // 0.6 km north-east of Hyotan-yama
        (18430, 10140, 13), // 0.6 km north of Hyotan-yama
        (19090, 10420, 34), // Hiraoka
        (18850, 10500, 21), // 0.5 km west of Hiraoka
        (18550, 10610, 13), // 0.8 km west of Hiraoka
        (19330, 10840, 46), // 0.3 km west of Nukata
        (19070, 10910, 27), // 0.5 km west of Nukata
        (18770, 10990, 14), // 0.8 km west of Nukata
        (19510, 11350, 57), // 0.4 km north of Nukata
        (19270, 11460, 34), // 0.6 km north-west of Nukata
        (18980, 11590, 18), // 0.9 km north-west of Nukata
        (19610, 11830, 69), // 0.4 km south-west of Ishikiri
        (19380, 11930, 41), // 0.6 km west of Ishikiri
        (19080, 12060, 22), // 0.9 km west of Ishikiri
        (19730, 12110, 72), // 0.3 km west of Ishikiri
        (19510, 12230, 43), // 0.5 km west of Ishikiri
        (19230, 12390, 23), // 0.8 km north-west of Ishikiri

        // The hills between the ridge and the old capital.
        (25500, 9000, 170), // 3.8 km south of Higashi-Ikoma
        (25800, 15500, 190), // 2.8 km north of Higashi-Ikoma
        (27200, 11000, 95), // 2.1 km south of Tomio
        (27300, 15500, 125), // 2.4 km north of Tomio
        (28500, 10500, 130), // 2.8 km south-east of Tomio
        (28700, 15000, 150), // 1.7 km north of Gakuemmae
        (30300, 10500, 90), // 2.8 km south-west of Yamato-Saidaiji
        (30200, 15000, 115), // 1.6 km north of Ayameike
        (26000, 5000, 140), // 7.9 km south of Higashi-Ikoma
        (28500, 5000, 90), // 8.2 km south of Tomio
        (26500, 21000, 160), // 7.9 km north of Gakuemmae
        (29500, 21000, 130), // 7.6 km north of Ayameike

        // The old capital's plain, and the mountains behind it.
        (33500, 9000, 61), // 3.1 km south of Shin-Omiya
        (33500, 5000, 56), // 7.1 km south of Shin-Omiya
        (34500, 14500, 74), // 2.5 km north of Shin-Omiya
        (35000, 12050, 67), // 0.8 km west of Kintetsu-Nara
        (35250, 12000, 72), // 0.6 km west of Kintetsu-Nara
        (35450, 11960, 77), // 0.4 km west of Kintetsu-Nara
        (35850, 11920, 82), // Kintetsu-Nara
        (36500, 11900, 90), // 0.7 km east of Kintetsu-Nara
        (37000, 9000, 95), // 3.1 km south of Kintetsu-Nara
        (37000, 15000, 110), // 3.3 km north of Kintetsu-Nara
        (38300, 12000, 300), // 2.5 km east of Kintetsu-Nara
        (38700, 9500, 420), // 3.8 km south-east of Kintetsu-Nara
        (38800, 14000, 280), // 3.7 km north-east of Kintetsu-Nara
        (39000, 6000, 390), // 6.7 km south-east of Kintetsu-Nara
        (39000, 18000, 240), // 6.9 km north-east of Kintetsu-Nara
        (36500, 20000, 90), // 8.1 km north of Kintetsu-Nara
        (38500, 23000, 190), // 11 km north of Kintetsu-Nara
    ];
}
