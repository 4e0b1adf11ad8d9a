using Morningline.Game;
using Morningline.Trains;
using Morningline.Zorvel;
using static Morningline.Trains.MasconTBStandard;

namespace Morning;

/// <summary>One who drives by the book: his hand follows the notches that the automatic operation would choose.</summary>
sealed class Expert(GeneralManager game, Random lots) : Player(game, lots)
{
    protected override IEnumerable<float> Live()
    {
        ObeysSince = TimeManager.Now;
        while (true)
        {
            // The last metres up to another train are for the driver's own eye.
            if (Seat.Train.conductor.State == Conductor.RunState.CallOn && Seat.Left < 5)
                Seat.PressAuto();
            else
                Seat.Take(Notch(Seat.Train.ato));
            yield return 0.1f;
        }
    }

    Notch Notch(ATO ato)
    {
        bool rolls = Seat.Speed == 0 || ato.Foresight.Rolls;
        return Seat.AtStop ? B7 : ato.limInfo.Notch.mode == PMode.Power && !rolls ? NT : ato.limInfo.Notch;
    }
}
