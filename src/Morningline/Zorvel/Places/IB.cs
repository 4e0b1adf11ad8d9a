namespace Morningline.Zorvel;

/// <summary>A number and a yes or no: in the tables, a turnout and the position it must lie in.</summary>
public readonly record struct IB(int i, bool b);
