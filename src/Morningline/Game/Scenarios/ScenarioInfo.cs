namespace Morningline.Game;

/// <summary>The running scenario: keeps the score of the train in focus, and knows when the last of its runs has ended.</summary>
public sealed class ScenarioInfo(Scenario scenario, GeneralManager generalManager)
{
    /// <summary>Metres without an intervention that earn a point.</summary>
    const double MetresAPoint = 10;

    double distanceSafely;
    float lastAccel;

    public Scenario scenario { get; } = scenario;

    public Score score { get; } = new();

    /// <summary>How many runs have ended.</summary>
    public int finNum { get; private set; }

    /// <summary>Whether a train has moved where it may not: the drive has ended early, and counts for nothing.</summary>
    public bool IsVoid { get; private set; }

    /// <summary>The metres driven.</summary>
    public double distance { get; private set; }

    public void Run(double ds, bool applyATS, float accel)
    {
        distance += ds;
        if (!applyATS)
            distanceSafely += ds;
        score.Run((int)(distanceSafely / MetresAPoint));
        if (accel != 0)
            lastAccel = accel;
    }

    /// <param name="calcDist">The metres left to the mark.</param>
    public void Stopped(double calcDist) => score.Stopped(calcDist, lastAccel);

    /// <summary>A run has ended. After the last one the scenario is over, and a better score than the best one replaces it.</summary>
    public void Finished()
    {
        if (++finNum < scenario.num)
            return;
        generalManager.srm.Refresh();
        bool updated = scenario.record.total < score.total;
        if (updated)
            scenario.UpdateRecord(score);
        generalManager.Finished(updated);
    }

    /// <summary>A train has moved where it may not, which ends the scenario without a record.</summary>
    public void Prohibition()
    {
        IsVoid = true;
        generalManager.Finished(false);
    }
}
