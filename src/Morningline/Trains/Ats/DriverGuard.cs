using static Morningline.Trains.MasconTBStandard;

namespace Morningline.Trains;

public abstract partial class ATO
{
    /// <summary>Stands beside the driver: the train obeys his handle, but for the power that he may not take, the end of his way, and a climb that it couldn't hold.</summary>
    sealed class DriverGuard(ATO ato)
    {
        /// <summary>Whether the automatic stop has braked for the end of the permitted way.</summary>
        bool brakesToStand;

        public bool PowerCut { get; private set; }

        /// <summary>The automatic stop has braked.</summary>
        /// <param name="atEnd">Whether the train would have run too far, and not only too fast.</param>
        public void CutPower(bool atEnd)
        {
            PowerCut = true;
            brakesToStand |= atEnd;
        }

        public void RestorePower() => PowerCut = brakesToStand = false;

        /// <summary>The notch that the train takes for the one that the handle is in.</summary>
        public Notch Obey(Notch handle)
        {
            if (handle.mode == PMode.Brake)
                RestorePower();
            if (PowerCut)
                return brakesToStand || ato.Train.physics.velocity < 1 ? B7 : NT;
            // Without an end, a patient driver would creep past the signal.
            bool held = ato.atsOP.calcDist <= 0 || NeedsHolding(handle);
            return held && handle != EB ? ato.trainModel.rollingPrevention : handle;
        }

        /// <summary>Whether the train stands on a climb, and the notch neither holds it there nor pulls it up.</summary>
        bool NeedsHolding(Notch handle)
        {
            TrainPhysics physics = ato.Train.physics;
            return physics.velocity <= 0 && MathF.Abs(ato.Foresight.Gain(handle, 0)) < -physics.Grad;
        }
    }
}
