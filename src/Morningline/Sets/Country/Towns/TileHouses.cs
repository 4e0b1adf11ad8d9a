/*
 * Settles a square of ground with simple shapes made of boxes and quads. Settle turns the square's
 * numbers into one mixed number with Lot, and takes the kind, the place and the sizes from it. No
 * state is kept, so the order in which squares are settled doesn't matter.
 */
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>The houses and trees away from the line. Where each stands follows from its place alone, so that it is there again on the next journey.</summary>
static class TileHouses
{
    static readonly Color[] walls = [Color.Rgb(214, 208, 194), Color.Rgb(202, 192, 176), Color.Rgb(220, 218, 212)];
    static readonly Color roof = Color.Rgb(138, 152, 172);
    static readonly Color window = Color.Rgb(134, 156, 178);
    static readonly Color leaves = Color.Rgb(116, 148, 104);

    /// <summary>Puts a house, a block of flats, some trees or nothing into one square of the ground.</summary>
    /// <param name="x">The square's number; <paramref name="z"/> too.</param>
    /// <param name="middle">The ground in its middle.</param>
    public static void Settle(this Shape shape, int x, int z, Vector3 middle)
    {
        uint lot = Lot(x, z);
        // Four bits, 0 to 15, spread evenly from least to most, both included: a 9 between -5 and
        // 5 gives 1.
        float Pick(int bit, float least, float most) => least + (most - least) * (lot >> bit & 15) / 15;
        Vector3 at = middle + new Vector3(Pick(8, -5, 5), 0, Pick(12, -5, 5));
        // Some neighbourhoods are towns, others are fields.
        bool town = Lot(x >> 3, z >> 3) % 5 < 3;
        // In a town, 3 squares in 100 get flats, 24 a house and 8 trees. In the fields only the
        // trees remain. A neighbourhood is 8 by 8 squares and shares one answer.
        switch (lot % 100)
        {
            case < 3 when town:
                // Two bits add 0 to 3, so there are three to six floors.
                Flats(shape, at, new(Pick(16, 6, 10), 0, Pick(20, 5, 7)), 3 + (int)(lot >> 24 & 3));
                break;
            case < 27 when town:
                House(shape, at, new(Pick(16, 3.5f, 5.5f), Pick(24, 3.4f, 5.8f), Pick(20, 3.5f, 5)), walls[lot >> 28 & 1]);
                break;
            case > 91:
                Tree(shape, at, Pick(16, 5, 9));
                Tree(shape, at + new Vector3(Pick(20, 3, 6), 0, Pick(24, -4, 4)), Pick(28, 4, 7));
                break;
        }
    }

    /// <summary>
    /// Unsigned arithmetic wraps round, so negative numbers work too. The shifts carry high bits
    /// down, since Settle reads high and low ones alike. Any change here moves all houses and
    /// trees.
    /// </summary>
    static uint Lot(int x, int z)
    {
        uint lot = (uint)x * 0x9E3779B1 ^ (uint)z * 0x85EBCA77;
        lot = (lot ^ lot >> 15) * 0x2C1B3C6D;
        lot = (lot ^ lot >> 12) * 0x297A2D39;
        return lot ^ lot >> 15;
    }

    static void House(Shape shape, Vector3 at, Vector3 half, Color wall)
    {
        const float eaves = 0.5f;
        (float x, float z) = (half.X + eaves, half.Z + eaves);
        // The box goes from 2 m below the ground, for slopes, up to half.Y above it: upwards, half
        // is the full height.
        shape.Box(at - half with { Y = 2 }, at + half, wall);
        Vector3 Top(float right, float up, float ahead) => at + new Vector3(right, half.Y + up, ahead);
        Vector3 left = Top(-x, 2.2f, 0), right = Top(x, 2.2f, 0);
        shape.Quad(Top(-x, 0, -z), left, right, Top(x, 0, -z), roof).Quad(Top(x, 0, z), right, left, Top(-x, 0, z), roof);
        // The gables are triangles: the last corner is given twice.
        shape.Quad(Top(-x, 0, z), left, Top(-x, 0, -z), Top(-x, 0, -z), wall).Quad(Top(x, 0, -z), right, Top(x, 0, z), Top(x, 0, z), wall);
    }

    static void Flats(Shape shape, Vector3 at, Vector3 half, int floors)
    {
        const float height = 3;
        shape.Box(at - half with { Y = 2 }, at + half with { Y = floors * height + 0.6f }, walls[2]);
        (float x, float z) = (half.X + 0.06f, half.Z + 0.06f);
        // The bands of windows stand 6 cm outside the walls, or the two would lie in one plane and
        // flicker.
        Vector3 a = at + new Vector3(-x, 0, -z), b = at + new Vector3(x, 0, -z), c = at + new Vector3(x, 0, z), d = at + new Vector3(-x, 0, z);
        for (int floor = 0; floor < floors; floor++)
        {
            // The second floor has its windows from 4.1 to 5.3 m.
            Vector3 sill = new(0, floor * height + 1.1f, 0), lintel = sill + new Vector3(0, 1.2f, 0);
            shape.Quad(a + sill, a + lintel, b + lintel, b + sill, window).Quad(b + sill, b + lintel, c + lintel, c + sill, window);
            shape.Quad(c + sill, c + lintel, d + lintel, d + sill, window).Quad(d + sill, d + lintel, a + lintel, a + sill, window);
        }
    }

    /// <summary>
    /// Four triangles that meet at the top, without a trunk; a tree 5 m high is 2.8 m wide.
    /// </summary>
    static void Tree(Shape shape, Vector3 at, float height)
    {
        float half = height * 0.28f;
        Vector3 top = at + new Vector3(0, height, 0);
        Vector3 a = at + new Vector3(-half, 0, -half), b = at + new Vector3(half, 0, -half), c = at + new Vector3(half, 0, half), d = at + new Vector3(-half, 0, half);
        shape.Quad(a, top, b, b, leaves).Quad(b, top, c, c, leaves).Quad(c, top, d, d, leaves).Quad(d, top, a, a, leaves);
    }
}
