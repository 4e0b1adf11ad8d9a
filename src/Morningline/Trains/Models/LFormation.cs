using Morningline.Railway;
using Stage.Scene;

namespace Morningline.Trains;

/// <summary>A row of the table of train sets.</summary>
/// <param name="model">The name of its formation model.</param>
/// <param name="rollingID">The kind of set: trains take any free one of the kind that they ask for.</param>
public sealed record LFormation(string name, string model, int rollingID)
{
    public override string ToString() => $"Train set \"{name}\"";
}

/// <summary>Makes every train set of the railway.</summary>
public sealed class LLFormation
{
    /// <summary>Between two turns the window may answer.</summary>
    const int SetsATurn = 30;

    readonly LFormation[] rows;
    readonly Dictionary<string, FormationModel> models = [];

    public LLFormation(LFormation[] rows, LFormationModel[] modelRows)
    {
        this.rows = rows;
        foreach (LFormationModel row in modelRows)
        {
            row.Check();
            if (!models.TryAdd(row.name, new(row)))
                throw new RowException(row, nameof(row.name), "another one has it already");
        }
    }

    /// <summary>The sets in the order of the table.</summary>
    public async Task<Formation[]> LoadAsync(ITrainScene scene)
    {
        Formation[] sets = new Formation[rows.Length];
        for (int i = 0; i < rows.Length; i++)
        {
            if (i % SetsATurn == 0)
                await MainThread.Delay(1);
            if (!models.TryGetValue(rows[i].model, out FormationModel? model))
                throw new RowException(rows[i], nameof(LFormation.model), $"there is no formation model {rows[i].model}");
            sets[i] = new(rows[i], model, scene.formations, scene.Cockpit);
        }
        return sets;
    }
}
