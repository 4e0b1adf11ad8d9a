namespace Morningline.Sets;

/// <summary>Where the doors and the windows of a car's sides are.</summary>
static class CarSide
{
    public const float DoorTop = 2.04f;

    /// <summary>There the body of a car with two decks reaches down between the bogies.</summary>
    public const float WellHalfLength = 5.1f;

    public const float CabWindowWidth = 0.5f;

    /// <summary>Everything from the rear to the front.</summary>
    public static Opening[] Openings(CarLook look)
    {
        List<Opening> openings = [];
        float from = -look.Rear + 0.2f;
        foreach (float middle in look.Doors)
        {
            (float before, float after) = Pockets(look, middle);
            AddWindows(openings, look, from, middle - before);
            openings.Add(new(OpeningKind.Door, middle - look.DoorWidth / 2, middle + look.DoorWidth / 2, CarSection.Floor, DoorTop));
            from = middle + after;
        }
        AddWindows(openings, look, from, look.Face?.Partition ?? look.Front - 0.2f);
        if (look.Face is { } face)
        {
            float door = face.Partition + 0.22f;
            openings.Add(new(OpeningKind.Cab, door, door + CabWindowWidth, look.Sill, look.Lintel));
        }
        if (look.WellDepth > 0)
            AddLowerWindows(openings, look);
        return [.. openings.OrderBy(opening => opening.From)];
    }

    /// <summary>How much room a door needs on both sides of its middle, with the pockets into which its leaves slide.</summary>
    static (float Before, float After) Pockets(CarLook look, float middle)
    {
        const float frame = 0.1f;
        float half = look.DoorWidth / 2 + frame;
        if (look.TwoLeafDoors)
            return (half + look.DoorWidth / 2, half + look.DoorWidth / 2);
        return middle > 0 ? (half + look.DoorWidth, half) : (half, half + look.DoorWidth);
    }

    /// <summary>As many windows as there is room for, evenly spaced.</summary>
    static void AddWindows(List<Opening> openings, CarLook look, float from, float to)
    {
        int count = (int)((to - from + look.PillarWidth) / (look.WindowWidth + look.PillarWidth));
        if (count < 1)
            return;
        float pillar = count == 1 ? 0 : MathF.Min(look.PillarWidth * 1.5f, (to - from - count * look.WindowWidth) / (count - 1));
        float at = (from + to - count * look.WindowWidth - (count - 1) * pillar) / 2;
        for (int i = 0; i < count; i++, at += look.WindowWidth + pillar)
            openings.Add(new(OpeningKind.Window, at, at + look.WindowWidth, look.Sill, look.Lintel));
    }

    static void AddLowerWindows(List<Opening> openings, CarLook look)
    {
        const int count = 5;
        const float pillar = 0.3f;
        float step = 2 * WellHalfLength / count;
        for (int i = 0; i < count; i++)
            openings.Add(new(OpeningKind.Dark, i * step - WellHalfLength + pillar / 2, (i + 1) * step - WellHalfLength - pillar / 2, 0.3f - look.WellDepth, 0.36f));
    }
}
