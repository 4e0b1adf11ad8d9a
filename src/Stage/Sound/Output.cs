namespace Stage.Sound;

/// <summary>Where the mixed sound goes.</summary>
public abstract class Output
{
    /// <summary>Called each frame with the time that has passed, in samples: lets the mixer sound or skip as long.</summary>
    internal abstract void PassTime(int length);

    internal abstract void Close();
}
