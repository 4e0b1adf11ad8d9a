using Morningline.Trains;
using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>The parts of one kind of car that move, shine or change. All cars of the kind share their meshes.</summary>
sealed class CarFittings(CarLook look)
{
    /// <summary>Not every car has the same people in it.</summary>
    const int Crowds = 3;

    readonly (bool Right, float Travel, Mesh Mesh, Mesh Panes)[] doors = DoorLeaves.Build(look);
    readonly Mesh panes = Panes.OfWindows(look);
    readonly Dictionary<Color, Mesh> plates = [];
    readonly Mesh[] riders = [.. Enumerable.Range(0, Crowds).Select(crowd => Riders.Build(look, crowd))];
    readonly EndLamps? head = look.Face is { } face ? new(look, face.Head, Color.Rgb(255, 248, 224)) : null;
    readonly EndLamps? tail = look.Face is { } face ? new(look, face.Tail, Color.Rgb(255, 44, 32)) : null;
    int cars;

    public void Add(SceneObject body)
    {
        CarDoors moving = body.Add<CarDoors>();
        foreach ((bool right, float travel, Mesh mesh, Mesh glass) in doors)
        {
            SceneObject leaves = Solid.Place("Doors", body, mesh).Object;
            Solid.Place("Panes", leaves, glass).Glass = true;
            moving.Add(leaves.Transform, right, travel);
        }
        Solid.Place("Panes", body, panes).Glass = true;
        CarSign sign = body.Add<CarSign>();
        sign.Riders = Solid.Place("Riders", body, riders[cars++ % Crowds]).Object;
        sign.Plates = Solid.Place("Plates", body, Plates(Color.Black));
        sign.Paint = Plates;
        foreach (SignField field in SignPlates.Fields(look))
            sign.Add(Text(body, field), field.Size, field.Type);
        if (head is null || tail is null)
            return;
        CarLamps lamps = body.Add<CarLamps>();
        lamps.Head = head.Place("Head lamps", body);
        lamps.Tail = tail.Place("Tail lamps", body);
        lamps.Light = EndLight.None;
    }

    static WorldText Text(SceneObject body, in SignField field)
    {
        const float before = 0.012f;
        WorldText text = new SceneObject("Sign", body).Add<WorldText>();
        text.OneSided = true;
        text.Transform.LocalRotation = field.Rotation;
        text.Transform.LocalPosition = field.Middle - before * Vector3.Transform(Vector3.UnitZ, field.Rotation);
        return text;
    }

    Mesh Plates(Color color)
    {
        if (!plates.TryGetValue(color, out Mesh? mesh))
            plates[color] = mesh = SignPlates.Build(look, color);
        return mesh;
    }
}
