using Morningline.Trains;
using static Morningline.Trains.MasconTBStandard;

namespace Morningline.Data;

/// <summary>Which notch follows which on the way to a lower speed: as on the way to a stop, but with a harder brake and with full power at once.</summary>
/// <remarks>Here too, only the notches count. See <see cref="KT50000NNIList4ATS"/>.</remarks>
static class KT50000NNIList4Lim
{
    public static NNILInfo[] list(TrainModel tm)
    {
        (float delay, float high, float low) = (tm.perform.Delay[0], tm.JerkHigh, tm.JerkLow);
        NNILInfo[] list = KT50000NNIList.list(tm);

        NotchNextInfo[] slow = list[0].nnil;
        slow[EB.serial] = new(null, new(B7, 4.5f, delay, -low, -0.46f));
        list[0].Shift((B7, null, -0.25f), (B6, null, -0.2f), (B4, null, -0.1f), (B3, null, -0.05f));
        slow[NT.serial] = new(slow[NT.serial].strong, new(P4, 0.2f, delay / 2, -low / 2, -0.35f));
        foreach (Notch power in (ReadOnlySpan<Notch>)[P1, P2, P3])
            slow[power.serial] = new(slow[power.serial].strong, new(P4, 0.1f, delay / 2, -low / 2, -0.35f));

        NotchNextInfo[] middle = list[1].nnil;
        middle[EB.serial] = new(null, new(B7, 4.5f, delay, -high, -1.01f));
        list[1].Shift((B7, null, -0.7f), (B6, -0.4f, -0.52f), (B5, -0.32f, -0.36f), (B4, -0.24f, -0.22f), (B3, null, -0.1f));
        foreach (Notch light in (ReadOnlySpan<Notch>)[B1, NT])
            middle[light.serial] = new(new(B2, tm.bpList[B5.index], delay, high, -1.3f), middle[light.serial].weak);
        BPInfo off = new(NT, 1.5f, delay, high, 10), on = new(P4, 0.1f, delay, -low, -10);
        middle[P1.serial] = new(off, new(P2, 0.2f, delay, -low, 0));
        (middle[P2.serial], middle[P3.serial], middle[P4.serial]) = (new(off, on), new(off, on), new(off, null));

        foreach (Notch light in (ReadOnlySpan<Notch>)[B1, NT])
            list[2].nnil[light.serial] = new(new(B2, tm.bpList[B5.index], delay, high, -12), list[2].nnil[light.serial].weak);
        list[2].Shift((P1, -15, null), (P2, -15, null), (P3, -15, null), (P4, -15, null));
        return list;
    }
}
