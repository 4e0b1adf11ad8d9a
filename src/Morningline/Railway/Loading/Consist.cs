using Morningline.Data;
using Morningline.Trains;

namespace Morningline.Railway;

/// <summary>The train that takes up a run.</summary>
/// <param name="Sets">From the front to the rear.</param>
/// <param name="Start">Where the train, or its foremost part, has begun its day.</param>
sealed record Consist(SetSize[] Sets, TrainItemData Start)
{
    public int Cars { get; } = Sets.Sum(set => set.Cars);

    public double Length { get; } = Sets.Sum(set => set.Length);
}

/// <summary>How long the train sets of a kind are, in cars and in metres.</summary>
sealed record SetSize(int Cars, double Length)
{
    /// <summary>The sizes by the rolling id. Any set of a kind may be taken, so all are equally long.</summary>
    public static Dictionary<int, SetSize> ByKind()
    {
        Dictionary<string, SetSize> models = LFormationModelList.list().ToDictionary(model => model.name, model => new SetSize(model.cars.Length, model.cars.Sum(car => car.length)));
        Dictionary<int, SetSize> kinds = [];
        foreach (LFormation set in LFormationList.list())
            if (!kinds.TryAdd(set.rollingID, models[set.model]) && kinds[set.rollingID].Cars != models[set.model].Cars)
                throw new RowException(set, nameof(set.rollingID), $"it has {models[set.model].Cars} cars, but others of the kind {set.rollingID} have {kinds[set.rollingID].Cars}");
        return kinds;
    }
}
