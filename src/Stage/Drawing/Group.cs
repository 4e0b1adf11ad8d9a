namespace Stage.Drawing;

/// <summary>Which solids are to be drawn: all but the ground, treetops, what is buried, lines and glass, or some. What is smaller than a house may move, what is larger can't, and nothing buried stands in the sun. One sees something behind lines and glass, so they come after all others, as does what fades: that throws no shadow.</summary>
enum Group
{
    All,
    Land,
    Vehicles,
    Ground,
    Treetops,
    Buried,
    FadingGround,
    Fading,
    Lines,
    Glass,
}
