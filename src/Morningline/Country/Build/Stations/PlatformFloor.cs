using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Draws what one walks on, with the edges towards the tracks.</summary>
static class PlatformFloor
{
    /// <summary>The stone at the edge, and the yellow line behind which one waits.</summary>
    const float Stone = 0.35f;
    public const float Line = 0.8f, LineWidth = 0.3f;

    /// <summary>The stone lies over the wall below it.</summary>
    const float Lip = 0.16f, Recess = 0.2f;

    /// <summary>A wall below a floor ends so far below it, or its top would flicker through.</summary>
    const float Hidden = -Lip / 2;

    /// <summary>How far below the floor the platform reaches into the ground.</summary>
    public const float Foot = -3;

    /// <summary>On a viaduct it reaches nearly as deep as the deck, and thins out towards a back that hangs over the street.</summary>
    const float Deck = Profile.GirderHeight - Platform.Height + 0.03f, Slab = -0.55f;

    static readonly Color floor = Color.Rgb(188, 182, 172);
    static readonly Color stone = Color.Rgb(226, 223, 214);
    static readonly Color yellow = Color.Rgb(242, 190, 26);
    static readonly Color wall = Color.Rgb(138, 134, 128);
    static readonly Color concrete = Color.Rgb(176, 175, 169);

    public static void Floor(this Shape shape, in PlatformStretch stretch)
    {
        bool island = stretch.Platform.Island, high = stretch.Structure == Structure.Bridge;
        float near = high ? Deck : Foot, far = !high ? Foot : stretch.FarTrack ? Deck : Slab;
        stretch.Strip(shape, new(0, 0, 0), new(0, Stone, 0), stone);
        stretch.Strip(shape, new(0, Stone, 0), new(0, Line, 0), floor);
        stretch.Strip(shape, new(0, Line, 0), new(0, Line + LineWidth, 0), yellow);
        stretch.Strip(shape, new(0, Line + LineWidth, 0), new(1, island ? -Line - LineWidth : 0, 0), floor);
        stretch.Strip(shape, new(0, 0, -Lip), new(0, 0, 0), stone);
        stretch.Strip(shape, new(0, Recess, near), new(0, Recess, Hidden), wall);
        if (island)
        {
            stretch.Strip(shape, new(1, -Line - LineWidth, 0), new(1, -Line, 0), yellow);
            stretch.Strip(shape, new(1, -Line, 0), new(1, -Stone, 0), floor);
            stretch.Strip(shape, new(1, -Stone, 0), new(1, 0, 0), stone);
            stretch.Strip(shape, new(1, 0, 0), new(1, 0, -Lip), stone);
        }
        Exposure inside = shape.Exposure;
        if (!stretch.FarTrack && stretch.Shelter != Shelter.Hall)
            shape.Exposure = Exposure.Open;
        // Above a street, the wall at the back goes on below the floor.
        float back = high && !stretch.FarTrack ? 0 : -Recess;
        stretch.Strip(shape, new(1, back, back < 0 ? Hidden : 0), new(1, back, far), high ? concrete : wall);
        if (high)
            stretch.Strip(shape, new(1, back, far), new(0, Recess, near), concrete);
        shape.Exposure = inside;
        if (stretch.First)
            End(shape, stretch.From, (0, near), (1, far));
        if (stretch.Last)
            End(shape, stretch.To, (1, far), (0, near));
    }

    static void End(Shape shape, in PlatformSection at, (float Side, float Foot) left, (float Side, float Foot) right) =>
        shape.Quad(at.At(new(left.Side, 0, left.Foot)), at.At(new(left.Side, 0, 0)), at.At(new(right.Side, 0, 0)), at.At(new(right.Side, 0, right.Foot)), wall);
}
