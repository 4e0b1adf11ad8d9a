namespace Morning;

/// <summary>Takes sound apart into the frequencies that it consists of.</summary>
static class Spectrum
{
    /// <summary>The power of 0, 1, 2... waves in the samples, whose number is a power of two. Both ends are faded, so that they don't count as a click.</summary>
    public static double[] Of(ReadOnlySpan<double> samples)
    {
        int length = samples.Length;
        Complex[] parts = new Complex[length];
        int bits = BitOperations.Log2((uint)length);
        for (int i = 0; i < length; i++)
            parts[Mirrored(i, bits)] = samples[i] * (1 - Math.Cos(Math.Tau * i / length));
        for (int half = 1; half < length; half *= 2)
        {
            for (int i = 0; i < half; i++)
            {
                Complex turn = Complex.FromPolarCoordinates(1, -Math.PI * i / half);
                for (int at = i; at < length; at += 2 * half)
                {
                    Complex other = turn * parts[at + half];
                    (parts[at], parts[at + half]) = (parts[at] + other, parts[at] - other);
                }
            }
        }
        return [.. parts.Take(length / 2).Select(part => part.Real * part.Real + part.Imaginary * part.Imaginary)];
    }

    static int Mirrored(int number, int bits)
    {
        int mirrored = 0;
        for (int i = 0; i < bits; i++)
            mirrored |= (number >> i & 1) << (bits - 1 - i);
        return mirrored;
    }
}
