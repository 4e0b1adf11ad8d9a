namespace Morningline.Trains;

/// <summary>The cars that make up a kind of train set, from its head to its tail.</summary>
public sealed class FormationModel(LFormationModel row)
{
    public string name { get; } = row.name;

    public LTrainModel series { get; } = row.series;

    public TrainModel train => series.train;

    public CarModel[] carList { get; } = Array.ConvertAll(row.cars, car => new CarModel(car));

    /// <summary>In metres; the weights are in tonnes.</summary>
    public float length { get; } = row.cars.Sum(car => car.length);

    public float weight { get; } = row.cars.Sum(car => car.weight);

    public float mCarWeight { get; } = row.cars.Where(car => car.mt == MT.M).Sum(car => car.weight);

    public float tCarWeight { get; } = row.cars.Where(car => car.mt == MT.T).Sum(car => car.weight);

    public int mCarNum { get; } = row.cars.Count(car => car.mt == MT.M);

    public override string ToString() => name;
}
