/*
 * Fits out the cars of one kind with doors, glass, riders, signs, numbers and what a cab needs.
 * Most meshes are built once, with the object; Add then hangs them on one body, so it is meant to
 * be called once for each car. What changes later goes to components on the body: CarDoors gets
 * the leaves and their lamps, CarSign the plates and texts, CarNumber the texts of the number. The
 * count of cars and the store of plates carry over from call to call.
 */
using Morningline.Trains;
using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>The parts of one kind of car that move, shine or change. All cars of the kind share their meshes.</summary>
sealed class CarFittings(CarLook look)
{
    /// <summary>Not every car has the same people in it.</summary>
    const int Crowds = 3;

    static readonly Color white = Color.Rgb(255, 248, 224);
    static readonly Color red = Color.Rgb(255, 44, 32);

    readonly (bool Right, float Travel, Mesh Mesh, Mesh Panes)[] doors = DoorLeaves.Build(look);
    readonly Mesh panes = Panes.OfWindows(look);
    readonly Mesh finish = CarFinish.Build(look);
    readonly Dictionary<Color, Mesh> plates = [];
    readonly Mesh[] riders = [.. Enumerable.Range(0, Crowds).Select(crowd => Riders.Build(look, crowd))];
    readonly Mesh doorLamp = new Shape().Box(new(-0.025f, -0.03f, -0.05f), new(0.025f, 0.03f, 0.05f), red).Mesh();
    readonly CabFittings? cab = look.Face is { } face ? new(look, face, white, red) : null;
    int cars;

    public void Add(SceneObject body)
    {
        CarDoors moving = body.Add<CarDoors>();
        moving.Lamps = (DoorLamp(body, -1), DoorLamp(body, 1));
        foreach ((bool right, float travel, Mesh mesh, Mesh glass) in doors)
        {
            SceneObject leaves = Solid.Place("Doors", body, mesh).Object;
            // The glass hangs on the leaves and not on the body, so that it moves with them.
            Solid.Place("Panes", leaves, glass).Glass = true;
            moving.Add(leaves.Transform, right, travel);
        }
        Solid.Place("Panes", body, panes).Glass = true;
        Solid.Place("Finish", body, finish);
        // A body that reaches down between the bogies gets no gear under its floor.
        if (look.WellDepth == 0)
        {
            CarGear gear = body.Add<CarGear>();
            (gear.Shown, gear.Boxes) = (Solid.Place("Gear", body, Underfloor.Of(MT.T)), Underfloor.Of);
        }
        Signs(body);
        Numbers(body);
        cab?.Add(body);
    }

    void Signs(SceneObject body)
    {
        CarSign sign = body.Add<CarSign>();
        // The crowds take turns: the first three cars get different ones, and the fourth has the
        // first crowd again.
        sign.Riders = Solid.Place("Riders", body, riders[cars++ % Crowds]).Object;
        sign.Plates = Solid.Place("Plates", body, Plates(Color.Black));
        // The sign gets the method itself, so that it can ask for plates in another colour than
        // the black it starts with.
        sign.Paint = Plates;
        foreach (SignField field in SignPlates.Fields(look))
            sign.Add(Text(body, field.Middle, field.Rotation), field.Size, field.TellsType);
    }

    /// <summary>On both sides below the windows, and at the cab.</summary>
    void Numbers(SceneObject body)
    {
        const float height = 0.15f, below = 0.3f;
        CarNumber number = body.Add<CarNumber>();
        float middle = look.Sill - below;
        // Dark figures need a livery strong in both red and green; one with much red but little
        // green gets white ones. Blue does not count.
        Color contrast = look.LiveryAt(middle) is { R: > 0.55f, G: > 0.45f } ? Color.Rgb(40, 44, 50) : Color.White;
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            Write(new(side * (CarSection.HalfWidthAt(middle, look.Lean) + 0.004f), middle, 0), -90 * side, height, contrast);
        // The figures stand upright before a front that may slope, so its foremost place counts:
        // for a height of 0.87 m and a size of 0.1 m it is read at 0.82 and 0.92 m.
        if (look.Face is { } face)
            Write(new(0, face.NumberHeight, look.Foremost(face.NumberHeight, face.NumberSize)), 180, face.NumberSize, face.NumberColor);

        void Write(Vector3 place, float turn, float size, Color color)
        {
            WorldText text = Text(body, place, Angles.ToRotation(new(0, turn, 0)));
            (text.Size, text.Color) = (size, color);
            number.Add(text);
        }
    }

    SceneObject DoorLamp(SceneObject body, int side)
    {
        const float height = 2.1f;
        Solid lamp = Solid.Place("Door lamp", body, doorLamp, glows: true);
        // Takes the door nearest the middle of the car, and the first of two that are equally
        // near: -2.43 with the default doors. A look without doors throws here.
        lamp.Transform.LocalPosition = new(side * (CarSection.HalfWidthAt(height, look.Lean) + 0.03f), height, look.Doors.MinBy(MathF.Abs));
        lamp.Object.Active = false;
        return lamp.Object;
    }

    static WorldText Text(SceneObject body, Vector3 place, Quaternion rotation)
    {
        const float inFront = 0.012f;
        WorldText text = new SceneObject("Sign", body).Add<WorldText>();
        text.OneSided = true;
        text.Transform.LocalRotation = rotation;
        // Stands the text off the surface, against its own z axis. At the cab the half turn points
        // that axis to the rear, so the text moves 0.012 m forwards.
        text.Transform.LocalPosition = place - inFront * Vector3.Transform(Vector3.UnitZ, rotation);
        return text;
    }

    /// <summary>
    /// Builds the plates of a colour when they are first asked for and keeps them, so that cars
    /// with the same colour share one mesh.
    /// </summary>
    Mesh Plates(Color color)
    {
        if (!plates.TryGetValue(color, out Mesh? mesh))
            plates[color] = mesh = SignPlates.Build(look, color);
        return mesh;
    }
}
