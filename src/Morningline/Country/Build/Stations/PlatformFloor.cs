using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Draws what one walks on, with the edges towards the tracks.</summary>
static class PlatformFloor
{
    /// <summary>Behind the yellow line one waits.</summary>
    public const float LineFromEdge = 0.8f, LineWidth = 0.3f;

    const float EdgeStoneWidth = 0.35f, EdgeStoneHeight = 0.16f;
    const float WallRecess = 0.2f;

    /// <summary>Nearer to the floor, the wall would flicker through it.</summary>
    const float WallTop = -EdgeStoneHeight / 2;

    public const float FootOnLand = -3;

    /// <summary>On a viaduct, a platform reaches nearly as deep as the deck, and thins out towards a back that hangs over the street.</summary>
    const float FootOnViaduct = Profile.GirderHeight - Platform.Height + 0.03f, BackFootOnViaduct = -0.55f;

    static readonly Color floor = Color.Rgb(188, 182, 172);
    static readonly Color stone = Color.Rgb(226, 223, 214);
    static readonly Color yellow = Color.Rgb(242, 190, 26);
    static readonly Color wall = Color.Rgb(138, 134, 128);
    static readonly Color concrete = Color.Rgb(176, 175, 169);

    public static void Build(Plot plot, in PlatformStretch stretch)
    {
        Shape shape = plot.Far;
        bool island = stretch.Platform.Island, onViaduct = stretch.Structure == Structure.Bridge;
        float nearFoot = onViaduct ? FootOnViaduct : FootOnLand, farFoot = !onViaduct ? FootOnLand : stretch.FarTrack ? FootOnViaduct : BackFootOnViaduct;
        stretch.Strip(shape, new(0, 0, 0), new(0, EdgeStoneWidth, 0), stone);
        stretch.Strip(shape, new(0, EdgeStoneWidth, 0), new(0, LineFromEdge, 0), floor);
        stretch.Strip(shape, new(0, LineFromEdge, 0), new(0, LineFromEdge + LineWidth, 0), yellow);
        stretch.Strip(shape, new(0, LineFromEdge + LineWidth, 0), new(1, island ? -LineFromEdge - LineWidth : 0, 0), floor);
        stretch.Strip(shape, new(0, 0, -EdgeStoneHeight), new(0, 0, 0), stone);
        stretch.Strip(shape, new(0, WallRecess, nearFoot), new(0, WallRecess, WallTop), wall);
        if (island)
        {
            stretch.Strip(shape, new(1, -LineFromEdge - LineWidth, 0), new(1, -LineFromEdge, 0), yellow);
            stretch.Strip(shape, new(1, -LineFromEdge, 0), new(1, -EdgeStoneWidth, 0), floor);
            stretch.Strip(shape, new(1, -EdgeStoneWidth, 0), new(1, 0, 0), stone);
            stretch.Strip(shape, new(1, 0, 0), new(1, 0, -EdgeStoneHeight), stone);
        }
        Exposure inside = shape.Exposure;
        if (!stretch.FarTrack && stretch.Shelter != Shelter.Hall)
            shape.Exposure = Exposure.Open;
        // Above a street, the wall at the back goes on below the floor.
        float back = onViaduct && !stretch.FarTrack ? 0 : -WallRecess;
        stretch.Strip(shape, new(1, back, back < 0 ? WallTop : 0), new(1, back, farFoot), onViaduct ? concrete : wall);
        if (onViaduct)
            stretch.Strip(shape, new(1, back, farFoot), new(0, WallRecess, nearFoot), concrete);
        shape.Exposure = inside;
        if (stretch.First)
            DrawEnd(shape, stretch.From, (0, nearFoot), (1, farFoot));
        if (stretch.Last)
            DrawEnd(shape, stretch.To, (1, farFoot), (0, nearFoot));
    }

    static void DrawEnd(Shape shape, in PlatformSection at, (float Side, float Foot) left, (float Side, float Foot) right) =>
        shape.Quad(at.At(new(left.Side, 0, left.Foot)), at.At(new(left.Side, 0, 0)), at.At(new(right.Side, 0, 0)), at.At(new(right.Side, 0, right.Foot)), wall);
}
