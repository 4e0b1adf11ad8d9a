namespace Morningline.Trains;

public sealed class LKTCockpitSounds()
    : LTrainSounds(["KTHorn"], ["KO_ATCBell", "ATS_warning", "KTDispatcher_Waiting", "KTDispatcher_Restoration", "KTBellDouble", "TB50090AirHorn"]);

/// <summary>The sounds of the cab, each played for itself.</summary>
public sealed class KTCockpitSounds(LKTCockpitSounds samples)
{
    /// <summary>Tells the driver that a lower speed is near.</summary>
    public TrainSound KO_ATCBell { get; } = samples["KO_ATCBell"];

    /// <summary>The conductor's signal to depart.</summary>
    public TrainSound KTBellDouble { get; } = samples["KTBellDouble"];

    public TrainSound KTHorn { get; } = samples["KTHorn"];
}
