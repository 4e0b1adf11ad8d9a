/*
 * Hands out numbered handles that all forward to one shared ZProgressBar. The handles hold no
 * progress themselves, so a header or range set through one number applies to the others too.
 */
using System.Text;

namespace Morningline.Zorvel;

/// <summary>The progress of several works, all shown on the overlay's one bar.</summary>
public sealed class ProgressBarData(ZProgressBar bar) : ZDebugChild<ProgressBarData.ProgressBar>
{
    readonly Dictionary<int, ProgressBar> bars = [];

    public override ProgressBar this[int i] => bars.GetValue(i, _ => new(bar));

    /// <summary>The progress of one work.</summary>
    public sealed class ProgressBar(ZProgressBar bar)
    {
        public void SetHeaderAndRange(string header, Action<StringBuilder, ZProgressBar.ZProgressAndText>? setAct, float totalInRange, float rangeEnd, bool resetStart) =>
            bar.SetHeaderAndRange(header, setAct, totalInRange, rangeEnd, resetStart);

        /// <summary>
        /// Adds to the progress the shared bar last took, through whichever number: 3 set by one
        /// and 2 added by another make 5.
        /// </summary>
        public void ProceedProgress(float proceed, params string[] description) => bar.ProceedProgress(proceed, description);

        public void SetProgress(float progress, params string[] description) => bar.SetProgress(progress, description);
    }
}
