using Morningline.Railway;
using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Trains;

/// <summary>A car of a train set: stands wherever its two bogies are.</summary>
public class TrainCar
{
    readonly SceneObject body;
    readonly CarShade shade;
    readonly CarDoors? doors;
    readonly CarCab? cab;
    readonly CarSign? sign;
    readonly Pantograph[] pantographs;
    readonly TrainBaseSounds sounds;
    readonly TrainSounds? powerSounds;
    ZLocInfo place;

    public TrainCar(Formation form, CarModel model, string name)
    {
        this.form = form;
        this.model = model;
        transform = ZVTransform.Create(name, form.transform);
        body = model.Build(transform.Object);
        (doors, cab, sign) = (body.Get<CarDoors>(), body.Get<CarCab>(), body.Get<CarSign>());
        truckList = Array.ConvertAll(model.truckModels, truck => new Truck(truck.Build(body).Transform));
        pantographs = [.. model.pantoModels.Select(panto => panto.Build(body).Get<Pantograph>()).OfType<Pantograph>()];
        body.Get<CarNumber>()?.Show(form.name, Array.IndexOf(form.model.carList, model));
        if (body.Get<CarGear>() is { } gear)
            gear.Kind = model.mt;
        shade = new(body);
        LTrainModel series = form.model.series;
        sounds = series.Sounds(transform);
        powerSounds = model.mt == MT.M ? series.MotorSounds(transform) : null;
    }

    public Formation form { get; }

    public CarModel model { get; }

    /// <summary>The two bogies, the one at the set's head first.</summary>
    public Truck[] truckList { get; }

    /// <summary>Where the car was when it was last aligned. It faces the head of its set.</summary>
    public ZLocInfo li => place;

    public Transform transform { get; }

    public bool doorOpen { get; private set; }

    /// <summary>Whether the car can be seen.</summary>
    public bool Shown
    {
        set => body.Active = value;
    }

    public bool Paused
    {
        set
        {
            sounds.Pause(value);
            powerSounds?.Pause(value);
        }
    }

    /// <summary>The sine of the gradient that the car stands on, positive when its set's head is the higher end.</summary>
    public double Climb => (truckList[0].Altitude - truckList[1].Altitude) / model.truckInterval;

    /// <inheritdoc cref="Formation.SetTruckInfo"/>
    public void SetTruckInfo(ref float lastOverhang, List<Truck.Info> trucks, bool rev)
    {
        (int first, int second) = rev ? (1, 0) : (0, 1);
        trucks.Add(new(truckList[first], lastOverhang + model.truckModels[first].distFromEdge, rev));
        trucks.Add(new(truckList[second], model.truckInterval, rev));
        lastOverhang = model.truckModels[second].distFromEdge;
    }

    /// <summary>Has the car in the scene for a camera that is to follow it.</summary>
    public void ReqCamera() => transform.Object.Active = true;

    /// <summary>Puts the car onto its bogies.</summary>
    /// <param name="lag">How many metres nearer to its set's tail one sees it.</param>
    public void AlignPosition(double lag = 0) => Align(truckList[0].Ahead(lag), truckList[1].Ahead(lag));

    /// <summary>Places the car in the scene.</summary>
    /// <inheritdoc cref="AlignPosition"/>
    public void Update(double lag)
    {
        (ZLocInfo first, ZLocInfo second) = (truckList[0].Ahead(lag), truckList[1].Ahead(lag));
        Align(first, second);
        FloatingOrigin.SetTrans(place, transform, model.reverse);
        shade.Follow(place.pos, form.train.SkyAt);
        // After the car, below which they hang.
        truckList[0].ReflectTransform(first);
        truckList[1].ReflectTransform(second);
    }

    /// <summary>Lets the car be heard by itself, as one hears it from outside.</summary>
    public void RunSounds()
    {
        float velocity = form.train.physics.velocity;
        sounds.UpdateSuper(form.motor.current, velocity);
        sounds.AirBrake(form.EscapingAir);
        powerSounds?.UpdateSuper(form.motor.current, velocity);
    }

    /// <summary>Opens or closes the doors, which count as open until they are closed.</summary>
    /// <param name="start">Whether the doors begin to move now.</param>
    public void Door(bool open, bool start)
    {
        // Where trains have been coupled, some cars may have theirs open already.
        bool moves = start && open != doorOpen;
        if (open || !start)
            doorOpen = open;
        if (moves && FFManager.view && form.train.clipper.StateInfo.radius == FormationClipper.Radius.WITHIN_500)
            sounds.Door(open);
    }

    /// <summary>Moves what one sees of the doors.</summary>
    /// <param name="side">Where the platform is, as the train runs.</param>
    /// <param name="headLeads">Whether the train runs with the head of the car's set ahead.</param>
    public void SlideDoors(Door side, bool headLeads) => doors?.Slide(side, backwards: headLeads == model.reverse);

    /// <summary>Lets the car show which run it belongs to, and how it stands in the train.</summary>
    /// <param name="run">None for a train that rests: it is dark, and takes no current.</param>
    public virtual void ShowRun(Staff? run, EndLight light)
    {
        shade.SwitchLamps(run is not null);
        sign?.Show(run);
        if (cab is not null)
            cab.Light = run is null ? EndLight.None : light;
        foreach (Pantograph pantograph in pantographs)
            pantograph.Raised = run is not null;
    }

    public void Reset()
    {
        doorOpen = false;
        doors?.Shut();
    }

    public void Silence()
    {
        sounds.Reset();
        powerSounds?.Reset();
    }

    void Align(in ZLocInfo first, in ZLocInfo second)
    {
        ZPoint ahead = first.pos - second.pos;
        // Bogies face the other way, so they lean the other way too.
        place.ang = new(Math.Asin(ahead.y / model.truckInterval), Math.Atan2(ahead.x, ahead.z), -(first.ang.z + second.ang.z) / 2);
        place.pos = 0.5 * (first.pos + second.pos);
        ZPoint origin = CarModel.defLocal;
        ZVCoordinateUtil.pointTransform(ref origin, place);
        place.pos = origin;
    }
}
