using Morningline.Railway;
using Morningline.Zorvel;

namespace Morningline.Trains;

/// <summary>A car of a formation model. Lengths are in metres, the weight is in tonnes.</summary>
public sealed class CarModel(LCarModel row) : TemplateModel(row.templateName)
{
    /// <summary>Where the driver's eyes are in the cab at the set's head, and in the one at its tail.</summary>
    public static ByDir<ZPoint> camPos { get; } = new(new(-0.9, 1.5, 9), new(0.9, 1.5, -9));

    /// <summary>The body's origin, seen from half-way between the bogies.</summary>
    public static ZPoint defLocal { get; } = new(0, 0.955, 0);

    public CarType type { get; } = row.type;

    public MT mt { get; } = row.mt;

    /// <summary>Whether the body is turned end for end.</summary>
    public bool reverse { get; } = row.reverse;

    public float weight { get; } = row.weight;

    /// <summary>From the middle of one bogie to that of the other.</summary>
    public float truckInterval { get; } = row.truckInterval;

    public float length { get; } = row.length;

    /// <summary>The bogies from the head to the tail.</summary>
    public TruckModel[] truckModels { get; } = Array.ConvertAll(row.trucks, truck => new TruckModel(truck));

    /// <summary>How far the front of the body is from half-way between the bogies.</summary>
    public float Front => truckInterval / 2 + truckModels[reverse ? 1 : 0].distFromEdge;

    public PantoModel[] pantoModels { get; } = Array.ConvertAll(row.pantos, panto => new PantoModel(panto));
}
