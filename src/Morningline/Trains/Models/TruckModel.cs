namespace Morningline.Trains;

/// <summary>A bogie of a car model.</summary>
public sealed class TruckModel(LTruck row) : TemplateModel(row.templateName)
{
    /// <summary>How far its middle is from the end of the car, in metres.</summary>
    public float distFromEdge { get; } = row.dist;
}
