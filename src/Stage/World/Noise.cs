namespace Stage.World;

/// <summary>Chance that follows from the place alone, so that the world is the same on every journey.</summary>
public static class Noise
{
    public static uint Hash(int x, int z)
    {
        uint number = (uint)x * 0x9E3779B1 ^ (uint)z * 0x85EBCA77;
        number = (number ^ number >> 15) * 0x2C1B3C6D;
        number = (number ^ number >> 12) * 0x297A2D39;
        return number ^ number >> 15;
    }

    /// <summary>From -1 to 1.</summary>
    public static float Waves(double x, double z, double wavelength)
    {
        (x, z) = (x / wavelength, z / wavelength);
        (int left, int near) = ((int)Math.Floor(x), (int)Math.Floor(z));
        (float right, float far) = (Ease((float)(x - left)), Ease((float)(z - near)));
        return Grid.Between(Corner(left, near), Corner(left + 1, near), Corner(left, near + 1), Corner(left + 1, near + 1), right, far);
    }

    static float Corner(int x, int z) => (int)Hash(x, z) / 2147483648f;

    static float Ease(float part) => part * part * (3 - 2 * part);
}
