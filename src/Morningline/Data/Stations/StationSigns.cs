using Stage.Scene;

namespace Morningline.Data;

/// <summary>The stations that have signs with their names, from the west to the east, and the colour on the tiles of those below the ground.</summary>
static class StationSigns
{
    public static readonly (string Station, Color? Tiles)[] Line =
    [
        ("Namba", Color.Rgb(40, 104, 176)),
        ("Nippombashi", Color.Rgb(58, 146, 98)),
        ("Uehommachi", Color.Rgb(226, 130, 42)),
        ("Tsuruhashi", null),
        ("Imazato", null),
        ("Fuse", null),
        ("Kawachi-Eiwa", null),
        ("Kawachi-Kosaka", null),
        ("Yaenosato", null),
        ("Wakae-Iwata", null),
        ("Kawachi-Hanazono", null),
        ("Higashi-Hanazono", null),
        ("Hyotan-yama", null),
        ("Hiraoka", null),
        ("Nukata", null),
        ("Ishikiri", null),
        ("Ikoma", null),
        ("Higashi-Ikoma", null),
        ("Tomio", null),
        ("Gakuemmae", null),
        ("Ayameike", null),
        ("Yamato-Saidaiji", null),
        ("Shin-Omiya", null),
        ("Kintetsu-Nara", Color.Rgb(158, 52, 62)),
    ];
}
