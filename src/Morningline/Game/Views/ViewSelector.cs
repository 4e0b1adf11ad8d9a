using Morningline.Trains;
using Morningline.Zorvel;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>A view button: it keeps a vehicle for the player to look out of, and remembers which one was chosen.</summary>
public sealed class ViewSelector : ZVPointerHandler
{
    /// <summary>No vehicle answers to this number; -1 is the craft's.</summary>
    const int NoChoice = int.MinValue;

    ZVPlayerPrefs<int> vid = null!;

    public Text text { get; set; } = null!;

    /// <summary>Which vehicle the button takes while nobody has chosen one.</summary>
    public int Preset { get; set; }

    /// <summary>Whether the button stays with that one, whatever the player chooses.</summary>
    public bool Fixed { get; set; }

    public PremireCandi? PremireCandi { get; private set; }

    /// <summary>Takes the vehicle that was chosen for this button, if there is such a one today.</summary>
    public void Set(PremireCandi[] candidates)
    {
        PremireCandi? chosen = Fixed ? null : Array.Find(candidates, candidate => candidate.ContailsPCID(vid.v));
        SetPremireCandi(chosen ?? candidates[Preset], false);
    }

    /// <param name="write">Whether to remember the vehicle.</param>
    public void SetPremireCandi(PremireCandi candidate, bool write)
    {
        PremireCandi = candidate;
        Object.Active = true;
        text.Value = candidate.description;
        if (write)
            vid.v = candidate.pcID;
    }

    protected override void Awake()
    {
        base.Awake();
        vid = new(Object.Name, NoChoice);
        // Without a vehicle there is nothing to press.
        Object.Active = false;
    }
}
