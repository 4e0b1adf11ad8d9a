using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Puts up the boards with the station's name: some hang across the platform, for the driver and who walks there, others face the trains and tell the next stations.</summary>
static class NameBoards
{
    /// <summary>In each round of the platform's furniture.</summary>
    const int HangingStretch = 5, StandingStretch = 9;

    /// <summary>Here a board across the platform would come too near to the trains.</summary>
    const float TooNarrowToHang = 3.2f;
    const float WideEnoughForTwo = 8;

    const float HangingHeight = 2.58f, StandingHeight = 1.75f;
    const float LettersBeforeBoard = 0.035f;

    static readonly Color white = Color.Rgb(246, 247, 246);
    static readonly Color band = Color.Rgb(206, 56, 44);
    static readonly Color ink = Color.Rgb(28, 32, 38);
    static readonly Color steel = Color.Rgb(140, 148, 154);

    static readonly PlatformProp hanging = new((shape, above) =>
    {
        const float low = HangingHeight - 0.3f, high = HangingHeight + 0.3f;
        shape.Hanger(above, -0.88f, high, 0.02f, steel).Hanger(above, 0.88f, high, 0.02f, steel);
        shape.Exposure = ShelterLight.Sign;
        shape.Box(new(-1.1f, low, -0.025f), new(1.1f, high, 0.025f), white).Box(new(-1.107f, low - 0.01f, -0.032f), new(1.107f, low + 0.06f, 0.032f), band);
    });

    static readonly PlatformProp standing = new(shape =>
    {
        const float low = StandingHeight - 0.55f, high = StandingHeight + 0.5f;
        shape.Box(new(-1.05f, 0, -0.03f), new(-0.98f, low, 0.03f), steel).Box(new(0.98f, 0, -0.03f), new(1.05f, low, 0.03f), steel);
        shape.Exposure = ShelterLight.Sign;
        shape.Box(new(-1.2f, low, -0.025f), new(1.2f, high, 0.025f), white).Box(new(-1.207f, low + 0.19f, -0.032f), new(1.207f, low + 0.41f, 0.032f), band);
    });

    public static void Build(Plot plot, in PlatformStretch stretch, StationName name)
    {
        if (stretch.AtStairs)
            return;
        int number = stretch.Number % PlatformFurniture.StretchesARound;
        if (number == HangingStretch && stretch.Shelter != Shelter.Sky && stretch.Width > TooNarrowToHang)
            foreach (float across in stretch.Width > WideEnoughForTwo ? (ReadOnlySpan<float>)[0.25f, 0.75f] : [stretch.LowestRoofAcross])
                HangBoard(plot, stretch, name, new(across));
        bool island = stretch.Platform.Island;
        if (number == StandingStretch)
            StandBoard(plot, stretch, name, island ? new(0.5f) : new(1, -PlatformFurniture.BoardFromBack), bothSides: island);
    }

    static void HangBoard(Plot plot, in PlatformStretch stretch, StationName name, PlatformPlace place)
    {
        hanging.Stand(plot, stretch, place);
        foreach (float turn in (ReadOnlySpan<float>)[0, MathF.PI])
        {
            stretch.Inscribe(plot, name.Japanese, 0.3f, ink, place, turn, new(0, HangingHeight + 0.1f, -LettersBeforeBoard));
            stretch.Inscribe(plot, name.Latin, 0.14f, ink, place, turn, new(0, HangingHeight - 0.15f, -LettersBeforeBoard));
        }
    }

    static void StandBoard(Plot plot, in PlatformStretch stretch, StationName name, PlatformPlace place, bool bothSides)
    {
        const float toRight = MathF.PI / 2;
        standing.Stand(plot, stretch, place, toRight);
        // Who looks to the right of a platform that runs eastwards has the east on the left.
        bool eastwards = stretch.Platform.Edges[0].Side > 0;
        for (int side = 0; side < (bothSides ? 2 : 1); side++)
        {
            float turn = toRight + side * MathF.PI;
            (string left, string right) = eastwards == (side == 0) ? (name.East, name.West) : (name.West, name.East);
            stretch.Inscribe(plot, name.Japanese, 0.4f, ink, place, turn, new(0, StandingHeight + 0.25f, -LettersBeforeBoard));
            stretch.Inscribe(plot, name.Latin, 0.14f, ink, place, turn, new(0, StandingHeight - 0.05f, -LettersBeforeBoard));
            stretch.Inscribe(plot, left, 0.15f, white, place, turn, new(-0.7f, StandingHeight - 0.25f, -LettersBeforeBoard));
            stretch.Inscribe(plot, right, 0.15f, white, place, turn, new(0.7f, StandingHeight - 0.25f, -LettersBeforeBoard));
        }
    }
}
