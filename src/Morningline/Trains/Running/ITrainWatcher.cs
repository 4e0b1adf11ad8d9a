namespace Morningline.Trains;

/// <summary>Told what happens to the train in focus, and of any train whose run ends or that moves where it may not.</summary>
public interface ITrainWatcher
{
    /// <summary>The train in focus has run so many metres.</summary>
    void Ran(Train train, double ds);

    /// <summary>Its bell rings: what is ahead asks for a lower speed, or no longer does.</summary>
    void BellRings(Train train);

    /// <summary>It is held at its stop.</summary>
    void Held(Train train);

    /// <summary>Its stop counts now.</summary>
    void Arrived(Train train);

    void DoorsClose(Train train);

    /// <summary>It may go on to its next stop.</summary>
    void Departs(Train train);

    /// <summary>The run of any train has ended.</summary>
    void Finished(Train train);

    void BacksIntoCircuit(Train train);

    void GoesOnAs(Train before, Train after);
}
