using Morningline.Railway;

namespace Morningline.Trains;

/// <summary>Holds the modes in which the railway's company lets trains approach.</summary>
public static class KTDriveMode
{
    /// <summary>How a train may drive on the way to a circuit; the last three are the phases of a call-on.</summary>
    public enum Mode
    {
        N = -1,
        ORS1 = 0,
        ORS2A = 1,
        ORS2B = 2,
        ORS2C = 3,
        ORS2D = 4,
        APPROACH = 5,
        CALLON1 = 6,
        CALLON3 = 8,
        CALLON5 = 10,
    }
}

/// <summary>A circuit with a drive mode for each direction of travel.</summary>
public sealed class KTCircuit(LCircuit<KTDriveMode.Mode> row) : Circuit(row)
{
    readonly ByDir<KTDriveMode.Mode> mode = row.Modes(KTDriveMode.Mode.ORS1);

    public KTDriveMode.Mode DriveMode(LineDir dir) => mode[dir];
}

/// <summary>A station track's circuit with a drive mode for each direction of travel.</summary>
public sealed class KTCircuitHome(LCircuit<KTDriveMode.Mode> row) : CircuitHome(row)
{
    readonly ByDir<KTDriveMode.Mode> mode = row.Modes(KTDriveMode.Mode.ORS1);

    public KTDriveMode.Mode DriveMode(LineDir dir) => mode[dir];
}
