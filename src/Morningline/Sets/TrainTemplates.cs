using Stage.Scene;

namespace Morningline.Sets;

/// <summary>What trains are built from: car bodies, bogies and pantographs.</summary>
static class TrainTemplates
{
    static readonly string[] parts =
    [
        "KT1026", "KT1096", "KT8150", "KT8600", "KT9720", "KT9820", "KT22100", "KT22200_M01",
        "KT_Shimakaze1", "KT_Shimakaze2", "KT_Shimakaze3", "KT_Shimakaze4",
        "KD311A", "KD320", "KD22100",
        "PantoSingle", "PantoCross", "PantoDia",
    ];

    public static void Register()
    {
        foreach (string part in parts)
            Templates.Register(part, static _ => { });
    }
}
