using Stage.Device;

namespace Morningline.Zorvel;

/// <summary>Shows what lines can do: a circle, and a label that runs round it.</summary>
public sealed class ZVLine2DSample : ZVLine2D
{
    const int Corners = 60;

    ZVLine2DRect label = null!;
    int count;

    protected override void Awake()
    {
        for (int i = 0; i <= Corners; i++)
        {
            (float sin, float cos) = MathF.SinCos(-MathF.Tau * i / Corners);
            param.AddVtx(new(cos, sin));
        }
        label = Object.GetDownwards<ZVLine2DRect>().First();
    }

    protected override void Update()
    {
        label.MoveTo(param.vertices[count]);
        count = (count + 1) % param.vertices.Count;
    }

    /// <summary>Writes a line that is easily found in a long log.</summary>
    public void Test(string text) => Log.Line("<color=cyan>sadjfhioajiajfoijfioajf</color>");

    public string Test2()
    {
        Log.Line("<color=cyan>Test2!!</color>");
        return "AAA";
    }
}
