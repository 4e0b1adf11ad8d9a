using Morningline.Railway;
using Stage.Scene;

namespace Morningline.Trains;

/// <summary>A row of the table of formation models: the cars of a kind of train set, from its head to its tail.</summary>
public sealed record LFormationModel(string name, LTrainModel series, params LCarModel[] cars)
{
    public override string ToString() => $"Formation model \"{name}\"";

    /// <summary>Stops the load if no train could run with such a set.</summary>
    internal void Check()
    {
        if (cars is not [{ type: CarType.Cockpit }, .., { type: CarType.Cockpit }])
            throw new RowException(this, nameof(cars), "a set has a cab at each end");
        if (Array.TrueForAll(cars, car => car.mt == MT.T))
            throw new RowException(this, nameof(cars), "no car has motors");
        for (int i = 0; i < cars.Length; i++)
        {
            CheckLooks(i, nameof(LCarModel.templateName), cars[i].templateName);
            CheckLooks(i, nameof(LCarModel.truckName), cars[i].truckName);
        }
    }

    void CheckLooks(int car, string field, string template)
    {
        if (!Templates.Has(template))
            throw new RowException($"{this}, car {car + 1}", field, $"nothing looks like {template}");
    }
}

/// <summary>Whether a car has a cab.</summary>
public enum CarType
{
    Cockpit,
    Middle,
}

/// <summary>A motor car or a trailer car.</summary>
public enum MT
{
    M,
    T,
}

/// <summary>A car of a formation model. Lengths are in metres.</summary>
/// <param name="templateName">What its body looks like.</param>
/// <param name="reverse">Whether the body is turned end for end.</param>
/// <param name="weight">In tonnes.</param>
/// <param name="truckName">What its two bogies look like.</param>
/// <param name="headOverhang">From the end at the set's head to the middle of the first bogie.</param>
/// <param name="truckInterval">From there to the middle of the second one.</param>
/// <param name="tailOverhang">From there to the other end.</param>
public sealed record LCarModel(CarType type, MT mt, string templateName, bool reverse, float weight, string truckName, float headOverhang, float truckInterval, float tailOverhang, params LPanto[] pantos)
{
    public float length => headOverhang + truckInterval + tailOverhang;

    /// <summary>The bogies from the head to the tail.</summary>
    public LTruck[] trucks => [new(truckName, headOverhang), new(truckName, tailOverhang)];
}

/// <summary>A bogie of a car.</summary>
/// <param name="dist">How far its middle is from the end of the car, in metres.</param>
public readonly record struct LTruck(string templateName, float dist);

/// <summary>The kinds of pantographs: one arm, two that cross, or the old ones of four.</summary>
public enum PantoType
{
    Single,
    Cross,
    Diamond,
}

/// <summary>A pantograph on the roof of a car.</summary>
/// <param name="y">How high it stands on the car, in metres.</param>
/// <param name="z">How far it is from the middle of the car towards the front of the body.</param>
/// <param name="raised">How far it reaches up, as a factor.</param>
/// <param name="rev">Whether it is turned round.</param>
public sealed record LPanto(PantoType type, float y, float z, float raised, bool rev = false);
