namespace Morningline.Zorvel;

/// <summary>Curves that bend a value.</summary>
public static class ZVMath
{
    /// <summary>Lets only a part of what exceeds the threshold through.</summary>
    public static float Compress(float input, float threshold, float ratio) =>
        input <= threshold ? input : threshold + (input - threshold) * ratio;
}
