namespace Stage.Drawing;

/// <summary>Which solids are to be drawn. What is smaller than a house may move, what is larger can't. Glass comes after all others.</summary>
enum Group
{
    All,
    Land,
    Vehicles,
    Glass,
}
