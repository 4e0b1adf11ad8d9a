namespace Morningline.Game;

public static class LUIUtil
{
    /// <summary>Whether two places on the screen are the same to the eye.</summary>
    public static bool Vector3Equals(Vector3 one, Vector3 other)
    {
        Vector3 apart = Vector3.Abs(one - other);
        return apart.X < 0.1f && apart.Y < 0.1f && apart.Z < 0.1f;
    }
}
