namespace Morningline.Railway;

/// <summary>All running tracks, at the start of a scenario.</summary>
public sealed class TrackManager(Track[] trackList)
{
    /// <summary>Empties every circuit; every signal shows stop.</summary>
    public void LoadScenario()
    {
        foreach (Track track in trackList)
            track.Reset();
    }

    /// <summary>Clears the signals where the trains that have been placed allow it.</summary>
    public void LoadSignal()
    {
        foreach (Track track in trackList)
            track.LoadSignal();
    }
}
