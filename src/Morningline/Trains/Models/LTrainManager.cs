using Morningline.Data;
using Morningline.Game;
using Morningline.Railway;
using Stage.Motion;

namespace Morningline.Trains;

/// <summary>Loads what runs on the railway: every train set, and the timetable.</summary>
public sealed class LTrainManager(LRailway.LCRailway rl, TrainType[] typeList)
{
    /// <summary>So many sets are made before the window may answer again.</summary>
    const int Batch = 30;

    /// <summary>A frame is drawn within so many milliseconds.</summary>
    const double FrameTime = 20;

    public LRailway.LCRailway rl { get; } = rl;

    public TrainType[] typeList { get; } = typeList;

    /// <summary>Every train set, in the order of the table.</summary>
    public Formation[] formList { get; private set; } = [];

    /// <summary>The timetabled runs, by index.</summary>
    public Staff[] staffList { get; private set; } = [];

    public async Task Load(LBGeneralManager general)
    {
        await Announce("Loading TrainModels...", general);
        Dictionary<string, FormationModel> models = LFormationModelList.list().ToDictionary(model => model.name);
        await Announce("Loading Formations...", general);
        formList = await Formations(models, general);
        await Announce("Loading Staffs...", general);
        staffList = LStaff.Load(LStaffList.list(), rl, typeList);
    }

    static async Task<Formation[]> Formations(Dictionary<string, FormationModel> models, LBGeneralManager general)
    {
        LFormation[] rows = LFormationList.list();
        Formation[] sets = new Formation[rows.Length];
        for (int i = 0; i < rows.Length; i++)
        {
            if (i % Batch == 0)
                await MainThread.Delay(1);
            if (!models.TryGetValue(rows[i].model, out FormationModel? model))
                throw new RowException(rows[i].name, nameof(LFormation.model), $"there is no formation model {rows[i].model}");
            sets[i] = new(rows[i], model, general.formations, general.cockpitCanvas[0]);
        }
        return sets;
    }

    /// <summary>Writes what is loaded next onto the loading screen, which is drawn before the work begins.</summary>
    static Task Announce(string text, LBGeneralManager general)
    {
        general.textLoading.Text = text;
        return MainThread.Delay(FrameTime);
    }
}
