namespace Morningline.Trains;

/// <summary>A row of the table of train sets.</summary>
/// <param name="model">The name of its formation model.</param>
/// <param name="rollingID">The kind of set: trains take any free one of the kind that they ask for.</param>
public sealed record LFormation(string name, string model, int rollingID);
