using Morningline.Railway;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Puts up the signs by which drivers stop: each tells how long the trains are that stop there.</summary>
static class StopBoards
{
    /// <summary>From the middle of the track, a little ahead of the mark and above the rails: where a driver who has stopped sees it.</summary>
    static readonly Vector3 place = new(2.3f, 2.75f, 1.2f);

    const float Half = 0.24f;

    /// <summary>The post reaches so deep below the rails: some marks lie beyond the end of their platform.</summary>
    const float Foot = -0.6f;

    static readonly Mesh sign = new Shape { Exposure = ShelterLight.Sign }
        .Box(new(-Half, -Half, 0), new(Half, Half, 0.03f), Color.Rgb(250, 206, 40))
        .Box(new(-Half, -Half, 0.03f), new(Half, Half, 0.04f), Color.Rgb(140, 148, 154))
        .Box(new(-0.03f, Foot - place.Y, 0.03f), new(0.03f, Half, 0.08f), Color.Rgb(140, 148, 154))
        .Mesh();

    public static void Build(Plot plot, Stop stop)
    {
        float side = stop.door == Door.R ? 1 : -1;
        Matrix4x4 board = Matrix4x4.CreateTranslation(place with { X = side * place.X }) * plot.Section(stop.li).Standing(0, 0);
        plot.Stand(sign, board, near: true);
        string cars = stop.carNum is { } lengths ? string.Join("·", lengths.Order()) : "○";
        float size = stop.carNum is { Length: > 1 } ? 0.24f : 0.42f;
        plot.Write(cars, size, Color.Rgb(24, 26, 28), board, new(0, 0, -0.015f));
    }
}
