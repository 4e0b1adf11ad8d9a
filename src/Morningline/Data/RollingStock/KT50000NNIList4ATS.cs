using Morningline.Trains;
using static Morningline.Trains.MasconTBStandard;

namespace Morningline.Data;

/// <summary>Which notch follows which on the way to the end of the permitted way: as on the way to a stop, but mostly some metres earlier.</summary>
/// <remarks>Automatic operation takes only the notches from here, and sees for itself how far each will bring the train. The metres are kept with the series' other numbers.</remarks>
static class KT50000NNIList4ATS
{
    public static NNILInfo[] list(TrainModel tm)
    {
        (float delay, float high) = (tm.perform.Delay[0], tm.JerkHigh);
        NNILInfo[] list = KT50000NNIList.list(tm);

        list[0] = list[0] with { velocity = 15 };
        list[0].Shift((B7, null, -0.2f), (B6, null, -0.16f), (B5, null, -0.12f), (B4, null, -0.08f));

        list[1].Shift((B6, -6.35f, -5.34f), (B5, -7.27f, -6.24f), (B4, -11, -12), (B3, -11.1f, -12.1f), (B2, -11.1f, -12.1f), (B1, -15.8f, -12.3f));
        list[1].Shift((NT, -15.8f, -12.3f), (P1, -1, -1.5f), (P2, -1, null), (P3, -1, null), (P4, -1, null));

        list[2].nnil[B4.serial] = new(list[2].nnil[B4.serial].strong, new(B3, 2.22f, delay, -high, -15.3f));
        list[2].nnil[B3.serial] = new(new(B4, tm.bpList, delay, high, -15.3f), new(B2, 1.72f, delay, -high, -15.4f));
        list[2].nnil[B2.serial] = new(new(B4, tm.bpList, delay, high, -15.3f), new(NT, 1.2f, delay, -high, -15.4f));
        list[2].Shift((B6, null, -3.3f), (B5, -3.7f, null), (B4, -14.3f, null), (B1, -22, -23.8f));
        list[2].Shift((NT, -22, -23.8f), (P1, -35, -23.8f), (P2, -35, -23.8f), (P3, -35, -23.8f), (P4, -35, null));

        list[3].Shift((B7, -5, -5), (B6, -5, -5), (B5, -5, -5), (B4, -5, -5), (B3, -5, -5), (B2, -5, -5), (B1, -5, -5));
        list[3].Shift((NT, -5, -5), (P1, -10, null), (P2, -10, null), (P3, -10, null), (P4, -10, null));
        return list;
    }
}
