using Morningline.Railway;

namespace Morningline.Trains;

public abstract partial class ATO
{
    /// <summary>Finds what governs a train's speed in a step: the lowest speed counts, and the strongest notch.</summary>
    public sealed class LimInfo(ATO ato)
    {
        /// <summary>What lies so many metres behind the train is forgotten.</summary>
        const double Passed = -10;

        /// <summary>The speed allowed now, and the one to come to.</summary>
        public float pattern { get; private set; }

        public float dest { get; private set; }

        public Notch Notch { get; private set; } = MasconTBStandard.EB;

        /// <summary>What governs; null until the train has first been calculated.</summary>
        public ILimInfo? LimRef { get; private set; }

        public bool ApplyATS { get; private set; }

        public bool isPattern => LimRef is { IsPattern: true };

        public int patternInt => (int)pattern;

        public int destInt => (int)dest;

        public void Calc(double altitude)
        {
            if (ato.Calc4Mode())
            {
                Notch = ato.notch;
                return;
            }
            ato.FlatLim.Calc();
            Begin();
            ApplyATS = ato.FlatLim.ApplyATS;
            Notch = ato.FlatLim.Notch;
            Min(ato.atsOP, altitude);
            Min(ato.stopOP, altitude);
            foreach (LimPattern<Limit> limit in ato.limPs)
                Min(limit, altitude);
            ForgetLimits();
            foreach (LimPattern<Circuit> circuit in ato.circuitPs)
                if (circuit.lim != 0)
                    Min(circuit, altitude);
            ForgetCircuit();
        }

        /// <summary>The speed alone, for a train that nobody watches.</summary>
        public void CalcLite(double altitude)
        {
            ato.Calc4Mode();
            ato.FlatLim.RunLite();
            Begin();
            MinLite(ato.atsOP, altitude);
            MinLite(ato.stopOP, altitude);
            foreach (LimPattern<Limit> limit in ato.limPs)
                MinLite(limit, altitude);
            ForgetLimits();
            foreach (LimPattern<Circuit> circuit in ato.circuitPs)
                if (circuit.lim != 0)
                    MinLite(circuit, altitude);
            ForgetCircuit();
        }

        /// <summary>How far the train may go in one light step.</summary>
        public double DSLite()
        {
            ato.Calc4Mode();
            return Math.Min(ato.atsOP.DSLite(), ato.stopOP.DSLite());
        }

        public override string ToString() => isPattern ? $"{pattern:f1} → {dest:f1}" : $"{LimRef?.Lim:f0}km/h";

        void Begin()
        {
            LimRef = ato.FlatLim;
            pattern = ato.FlatLim.Lim;
        }

        void Min(ATOPattern candidate, double altitude)
        {
            candidate.VRef(altitude);
            Govern(candidate);
            candidate.Calc();
            ApplyATS |= candidate.ApplyATS;
            if (candidate.Notch.serial < Notch.serial)
                Notch = candidate.Notch;
        }

        void MinLite(ATOPattern candidate, double altitude)
        {
            // A train may always run faster before a target than at it.
            if (candidate.lim >= pattern)
                return;
            candidate.VRefLite(altitude);
            Govern(candidate);
        }

        void Govern(ATOPattern candidate)
        {
            if (candidate.Lim >= pattern)
                return;
            pattern = candidate.Lim;
            dest = candidate.lim;
            LimRef = candidate;
        }

        void ForgetLimits() => ato.limPs.RemoveAll(static limit => limit.destInfo.absoluteDist < Passed);

        void ForgetCircuit()
        {
            if (ato.circuitPs.Count > 0 && ato.circuitPs[0].destInfo.absoluteDist < Passed)
                ato.circuitPs.RemoveAt(0);
        }
    }
}
