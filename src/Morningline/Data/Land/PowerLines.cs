namespace Morningline.Data;

/// <summary>Where high-voltage lines cross the country: the places at which they turn, to the east and to the north, in metres.</summary>
static class PowerLines
{
    public static readonly (int East, int North)[][] Courses =
    [
        [(38500, 9300), (33000, 10750), (28500, 9900), (25000, 8200)], // across the old capital's plain
        [(33000, 10750), (33350, 8300), (32780, 5500), (32780, -1000)], // down that plain, east of the line
        [(26700, 18500), (26150, 14600), (26250, 11600), (25000, 8200), (24900, 1000)], // over the hills between Higashi-Ikoma and Tomio
        [(28000, 22700), (33200, 21300), (38500, 21900)], // in the north, between the two old capitals
    ];
}
