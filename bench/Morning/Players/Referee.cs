using Morningline.Game;
using Morningline.Trains;
using Morningline.Zorvel;

namespace Morning;

/// <summary>Looks over a player's shoulder, and notes each moment at which the game tells him what isn't so.</summary>
sealed class Referee
{
    readonly GeneralManager game;
    readonly Findings findings;
    readonly HelpCheck help;
    readonly ScoreCheck score;
    readonly TrafficCheck traffic;

    /// <summary>Begins with the drive.</summary>
    public Referee(LoadedGame world)
    {
        game = world.Game;
        findings = new(game);
        help = new(new(game), findings);
        score = new(game.si!, findings);
        traffic = new(world, findings);
        Moved = TimeManager.Now;
    }

    /// <summary>One line for each untruth of the drive.</summary>
    public IReadOnlyList<string> Untruths => findings.All;

    /// <summary>When the player's train last moved, or was due to depart.</summary>
    public float Moved { get; private set; }

    /// <summary>Once a frame.</summary>
    public void Check()
    {
        if (game.ownTrain is not { } train)
            return;
        if (train.conductor.State == Conductor.RunState.Stop)
            Moved = Math.Max(Moved, Math.Min(TimeManager.Now, train.staffInfo.stopInfo.dep));
        else if (train.physics.velocity != 0 || train.conductor.State == Conductor.RunState.Waiting)
            Moved = TimeManager.Now;
        if (train.isPremire)
            help.Check();
        score.Check(train);
        traffic.Check(train);
    }
}
