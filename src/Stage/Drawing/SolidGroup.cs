namespace Stage.Drawing;

/// <summary>Solids that are drawn together.</summary>
enum SolidGroup
{
    Ground,
    Treetops,
    Buried,

    /// <summary>All others that one doesn't see through.</summary>
    Bodies,

    /// <summary>What comes into sight or leaves it, and so is drawn after whatever shows through it.</summary>
    FadingGround,
    FadingBodies,
    Lines,
    Glass,

    /// <summary>What stands in the sun, whether ground, treetops or bodies: the larger ones never move, the smaller ones may.</summary>
    Fixed,
    Movable,
}
