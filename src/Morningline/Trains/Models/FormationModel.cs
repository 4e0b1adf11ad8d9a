namespace Morningline.Trains;

/// <summary>The cars that make up a kind of train set, from its head to its tail.</summary>
public sealed class FormationModel(string name, Series series, params CarModel[] carList)
{
    public string name { get; } = name;

    public Series series { get; } = series;

    public TrainModel train => series.train;

    public CarModel[] carList { get; } = carList;

    /// <summary>In metres; the weights are in tonnes.</summary>
    public float length { get; } = carList.Sum(car => car.length);

    public float weight { get; } = carList.Sum(car => car.weight);

    public float mCarWeight { get; } = carList.Where(car => car.mt == MT.M).Sum(car => car.weight);

    public float tCarWeight { get; } = carList.Where(car => car.mt == MT.T).Sum(car => car.weight);

    public int mCarNum { get; } = carList.Count(car => car.mt == MT.M);

    public override string ToString() => name;
}
