using Morningline.Railway;

namespace Morningline.Country;

/// <summary>A turnout's two ways as one looks from where they part, and the distances at which its tongues have their tips and their heels.</summary>
readonly record struct Turnout(RouteEdge Left, RouteEdge Right, double Tip, double Heel);
