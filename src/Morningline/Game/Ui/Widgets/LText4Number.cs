using Morningline.Zorvel;
using Stage.Device;
using Stage.Sound;

namespace Morningline.Game;

/// <summary>A number that counts up to its new value, with a tick for each step.</summary>
public sealed class LText4Number : ZNumAbstractText<ZVIntFormat, int>
{
    const float CountSeconds = 1.5f;

    /// <summary>At most every third frame ticks.</summary>
    const int FramesATick = 3;

    float dest;
    float speed;
    int sinceTick = FramesATick;

    /// <summary>The sound of a step; none counts silently.</summary>
    public AudioSource? clip { get; set; }

    public float now { get; private set; }

    /// <summary>Counts from one number up to another; a lower one changes nothing.</summary>
    public void SetValue(float now, float dest)
    {
        this.now = now;
        this.dest = dest;
        speed = MathF.Max(dest - now, 0) / CountSeconds;
        Value = (int)now;
    }

    protected override ZVIntFormat Format() => new();

    protected override void Update()
    {
        sinceTick++;
        if (speed == 0)
            return;
        now = MathF.Min(now + speed * Clock.Delta, dest);
        if (now == dest)
            speed = 0;
        int whole = (int)MathF.Floor(now);
        if (whole == Value)
            return;
        Value = whole;
        if (sinceTick < FramesATick)
            return;
        sinceTick = 0;
        clip?.Play();
    }
}
