namespace Morningline.Trains;

/// <summary>A bogie of a car model.</summary>
/// <param name="distFromEdge">How far its middle is from the end of the car, in metres.</param>
public sealed class TruckModel(string templateName, float distFromEdge) : TemplateModel(templateName)
{
    public float distFromEdge { get; } = distFromEdge;
}
