namespace Stage.Sound;

/// <summary>Turns the whole mix down before it would clip. It holds back one block to see what comes, and so cuts nothing off.</summary>
sealed class Limiter(int blockLength)
{
    /// <summary>Too little to be heard as a change.</summary>
    const float RecoveryABlock = 0.002f;

    readonly Vector2[] heldBack = new Vector2[blockLength];
    float allowedGain = 1;
    float gain = 1;

    /// <summary>Exchanges a block for the one before it, turned down where need be.</summary>
    public void Exchange(Span<Vector2> block)
    {
        float nextAllowedGain = AllowedGain(block);
        // The gain changes evenly within a block, so it suits the whole block if it suits both ends.
        float end = MathF.Min(gain + RecoveryABlock, MathF.Min(allowedGain, nextAllowedGain));
        float change = (end - gain) / block.Length;
        for (int i = 0; i < block.Length; i++)
        {
            gain += change;
            (block[i], heldBack[i]) = (heldBack[i] * gain, block[i]);
        }
        gain = end;
        allowedGain = nextAllowedGain;
    }

    static float AllowedGain(Span<Vector2> block)
    {
        Vector2 peak = Vector2.One;
        foreach (Vector2 sample in block)
            peak = Vector2.MaxNumber(peak, Vector2.Abs(sample));
        return 1 / MathF.Max(peak.X, peak.Y);
    }
}
