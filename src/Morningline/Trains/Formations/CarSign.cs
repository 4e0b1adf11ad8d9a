using Morningline.Railway;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Trains;

/// <summary>What tells which run a car belongs to: signs with the train's type, in its colour, and where it goes, and the people aboard.</summary>
public sealed class CarSign : Component
{
    /// <summary>A character is as wide as it is high, and no higher than its field, in metres.</summary>
    const float Highest = 0.2f;

    /// <summary>What shows the colour.</summary>
    public Solid Plates { get; set; } = null!;

    /// <summary>Makes the mesh of the plates in a colour.</summary>
    public Func<Color, Mesh> Paint { get; set; } = null!;

    /// <summary>None on a car without a cab.</summary>
    public WorldText? Type { get; set; }

    public WorldText? Destination { get; set; }

    /// <summary>How wide the field of each text is, in metres.</summary>
    public float Width { get; set; }

    public SceneObject Riders { get; set; } = null!;

    public void Show(Staff run)
    {
        Riders.Active = run.type.passenger;
        Plates.Mesh = Paint(run.type.color);
        Write(Type, run.type.sign);
        Write(Destination, run.stopInfoList is [.., var last] ? last.station.sign : "");
    }

    void Write(WorldText? text, string value)
    {
        if (text is null)
            return;
        text.Value = value;
        text.Size = MathF.Min(Highest, Width / Math.Max(value.Length, 1));
    }
}
