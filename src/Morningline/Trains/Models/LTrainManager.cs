using Morningline.Data;
using Morningline.Railway;
using Stage.Scene;

namespace Morningline.Trains;

/// <summary>Loads what runs on the railway: every train set, and the timetable.</summary>
public sealed class LTrainManager(LRailway.LCRailway rl, TrainType[] typeList)
{
    /// <summary>So many sets are made before the window may answer again.</summary>
    const int Batch = 30;

    public LRailway.LCRailway rl { get; } = rl;

    public TrainType[] typeList { get; } = typeList;

    /// <summary>Every train set, in the order of the table.</summary>
    public Formation[] formList { get; private set; } = [];

    /// <summary>The timetabled runs, by number.</summary>
    public Staff[] staffList { get; private set; } = [];

    /// <summary>Where the game itself places the trains as the railway's day begins.</summary>
    public TrainItemData[] starts { get; private set; } = [];

    public async Task Load(ITrainScene scene)
    {
        // The timetable needs nothing of what is made meanwhile.
        Task timetable = Task.Run(LoadTimetable);
        await scene.Announce("Loading TrainModels...");
        Dictionary<string, FormationModel> models = LFormationModelList.list().ToDictionary(model => model.name);
        await scene.Announce("Loading Formations...");
        formList = await Formations(models, scene);
        await scene.Announce("Loading Staffs...");
        // It is there by now, or within milliseconds.
        timetable.GetAwaiter().GetResult();
        TrainSaveDataManager.Check(starts, this);
    }

    void LoadTimetable()
    {
        LLStaff timetable = new(LStaffList.list(), rl, typeList);
        starts = TrainSaveDataManager.Shipped();
        TimetableCheck.Run(timetable, rl, Array.ConvertAll(starts, train => train.staffIdx));
        staffList = timetable.list;
    }

    static async Task<Formation[]> Formations(Dictionary<string, FormationModel> models, ITrainScene scene)
    {
        LFormation[] rows = LFormationList.list();
        Formation[] sets = new Formation[rows.Length];
        for (int i = 0; i < rows.Length; i++)
        {
            if (i % Batch == 0)
                await MainThread.Delay(1);
            if (!models.TryGetValue(rows[i].model, out FormationModel? model))
                throw new RowException(rows[i].name, nameof(LFormation.model), $"there is no formation model {rows[i].model}");
            sets[i] = new(rows[i], model, scene.formations, scene.Cockpit);
        }
        return sets;
    }
}
