namespace Morningline.Trains;

/// <summary>The speeds of every table's columns, and the place of the present speed between two of them.</summary>
public struct KOSpeedData
{
    static readonly float[] table = [-50, -5, .. Enumerable.Range(0, 29).Select(i => i * 5f)];

    public static int Columns => table.Length;

    int nowSpeedData;
    float speedRatio;

    /// <summary>Finds the place of a speed in km/h; beyond the table's ends it is that of the nearest end.</summary>
    public void Run(float velocity)
    {
        velocity = Math.Clamp(velocity, table[0], table[^1]);
        int next = velocity < 0 ? (velocity < -5 ? 1 : 2) : Math.Min((int)(velocity / 5) + 3, table.Length - 1);
        nowSpeedData = next;
        speedRatio = (velocity - table[next - 1]) / (table[next] - table[next - 1]);
    }

    public readonly float Lerp(float[] data) => float.Lerp(data[nowSpeedData - 1], data[nowSpeedData], speedRatio);

    public readonly float Lerp(float[][] data, int row) => Lerp(data[row]);
}
