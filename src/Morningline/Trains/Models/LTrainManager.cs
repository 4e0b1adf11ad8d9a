using Morningline.Data;
using Morningline.Railway;

namespace Morningline.Trains;

/// <summary>Loads what runs on the railway: every train set, and the timetable.</summary>
public sealed class LTrainManager(LRailway.LCRailway rl, TrainType[] typeList)
{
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
        LLFormation sets = new(LFormationList.list(), LFormationModelList.list());
        await scene.Announce("Loading Formations...");
        formList = await sets.LoadAsync(scene);
        await scene.Announce("Loading Staffs...");
        // It is there by now, or within milliseconds.
        timetable.GetAwaiter().GetResult();
        TrainSaveDataManager.Check(starts, this);
    }

    void LoadTimetable()
    {
        LLStaff timetable = new(LStaffList.list(), rl, typeList);
        starts = TrainSaveDataManager.Shipped();
        TimetableCheck.Run(timetable, rl, starts);
        staffList = timetable.list;
    }
}
