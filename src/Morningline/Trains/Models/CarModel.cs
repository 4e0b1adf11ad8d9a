using Morningline.Railway;
using Morningline.Zorvel;

namespace Morningline.Trains;

/// <summary>Whether a car has a cab.</summary>
public enum CarType
{
    Cockpit,
    Middle,
}

/// <summary>A motor car or a trailer car.</summary>
public enum MT
{
    M,
    T,
}

/// <summary>A car of a formation model. Lengths are in metres.</summary>
/// <param name="templateName">What its body looks like.</param>
/// <param name="reverse">Whether the body is turned end for end.</param>
/// <param name="weight">In tonnes.</param>
/// <param name="truckName">What its two bogies look like.</param>
/// <param name="headOverhang">From the end at the set's head to the middle of the first bogie.</param>
/// <param name="truckInterval">From there to the middle of the second one.</param>
/// <param name="tailOverhang">From there to the other end.</param>
public sealed class CarModel(CarType type, MT mt, string templateName, bool reverse, float weight, string truckName, float headOverhang, float truckInterval, float tailOverhang, params PantoModel[] pantoModels)
    : TemplateModel(templateName)
{
    /// <summary>Where the driver's eyes are in the cab at the set's head, and in the one at its tail.</summary>
    public static ByDir<ZPoint> camPos { get; } = new(new(-0.9, 1.5, 9), new(0.9, 1.5, -9));

    /// <summary>The body's origin, seen from half-way between the bogies.</summary>
    public static ZPoint defLocal { get; } = new(0, 0.955, 0);

    public CarType type { get; } = type;

    public MT mt { get; } = mt;

    public bool reverse { get; } = reverse;

    public float weight { get; } = weight;

    public float truckInterval { get; } = truckInterval;

    public float length { get; } = headOverhang + truckInterval + tailOverhang;

    /// <summary>The bogies from the head to the tail.</summary>
    public TruckModel[] truckModels { get; } = [new(truckName, headOverhang), new(truckName, tailOverhang)];

    public PantoModel[] pantoModels { get; } = pantoModels;
}
