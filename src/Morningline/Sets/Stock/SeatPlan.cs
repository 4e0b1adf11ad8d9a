namespace Morningline.Sets;

/// <summary>Where the seats of a car are.</summary>
static class SeatPlan
{
    public const float CushionHeight = 0.62f;

    /// <summary>The benches between the doors, the same on both sides.</summary>
    public static IEnumerable<(float From, float To)> Benches(CarLook look)
    {
        const float frame = 0.12f, shortest = 0.8f;
        float half = look.DoorWidth / 2 + frame;
        float from = -look.Rear + 0.05f;
        foreach (float door in look.Doors)
        {
            if (door - half - from > shortest)
                yield return (from, door - half);
            from = door + half;
        }
        if (look.SaloonEnd - from > shortest)
            yield return (from, look.SaloonEnd);
    }

    public static IEnumerable<float> RowBacks(CarLook look)
    {
        const float pitch = 1.05f;
        for (float at = -look.Rear + 1.95f; at < look.SaloonEnd - 0.9f; at += pitch)
            yield return at;
    }
}
