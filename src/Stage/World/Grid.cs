namespace Stage.World;

/// <summary>What lies between the corners of a grid's square.</summary>
public static class Grid
{
    /// <param name="nearLeft">What is at one of its corners, and so on.</param>
    /// <param name="right">The part of the way from the left to the right; <paramref name="far"/> from the near side to the far one.</param>
    public static T Between<T>(T nearLeft, T nearRight, T farLeft, T farRight, T right, T far) where T : IFloatingPointIeee754<T> =>
        T.Lerp(T.Lerp(nearLeft, nearRight, right), T.Lerp(farLeft, farRight, right), far);
}
