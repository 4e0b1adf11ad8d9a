using Morningline.Trains;
using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>What one kind of cab shows of its place in the train: lamps, and who works there.</summary>
sealed class CabFittings(CarLook look, CarFace face, Color white, Color red)
{
    readonly EndLamps head = new(look, face.Head, white);
    readonly EndLamps tail = new(look, face.Tail, red);
    readonly Mesh room = CabRoom.Build(look, face);
    readonly Mesh driver = CabRoom.Driver(look, face);
    readonly Mesh conductor = CabRoom.Conductor(look, face);

    public void Add(SceneObject body)
    {
        CarCab cab = body.Add<CarCab>();
        cab.Head = head.Place("Head lamps", body);
        cab.Tail = tail.Place("Tail lamps", body);
        Solid inside = Solid.Place("Cab", body, room), ahead = Solid.Place("Driver", body, driver), behind = Solid.Place("Conductor", body, conductor);
        (cab.Driver, cab.Conductor, cab.Room) = (ahead.Object, behind.Object, [inside, ahead, behind]);
        cab.Light = EndLight.None;
    }
}
