using Morningline.Data;
using Morningline.Railway;

namespace Morningline.Trains;

/// <summary>What runs on the railway: every train set, and the timetable.</summary>
/// <param name="formList">Every train set, in the order of the table.</param>
/// <param name="staffList">The timetabled runs, by number.</param>
/// <param name="starts">Where the game itself places the trains as the railway's day begins.</param>
public sealed record LTrainManager(LRailway.LCRailway rl, TrainType[] typeList, Formation[] formList, Staff[] staffList, TrainItemData[] starts)
{
    public static async Task<LTrainManager> Load(LRailway.LCRailway rl, TrainType[] typeList, ITrainScene scene)
    {
        // Neither of these needs anything of what is made meanwhile.
        Task tightSpots = Task.Run(rl.lsm.FindTightSpots);
        Task<(Staff[] Runs, TrainItemData[] Starts)> timetable = Task.Run(() => LoadTimetable(rl, typeList));
        await scene.Announce("Loading TrainModels...");
        LLFormation sets = new(LFormationList.list(), LFormationModelList.list());
        await scene.Announce("Loading Formations...");
        Formation[] formList = await sets.LoadAsync(scene);
        await scene.Announce("Loading Staffs...");
        // Both are done by now, or within milliseconds.
        tightSpots.GetAwaiter().GetResult();
        (Staff[] staffList, TrainItemData[] starts) = timetable.GetAwaiter().GetResult();
        return new(rl, typeList, formList, staffList, starts);
    }

    /// <summary>The runs, and where their trains begin the day.</summary>
    internal static (Staff[] Runs, TrainItemData[] Starts) LoadTimetable(LRailway.LCRailway rl, TrainType[] typeList)
    {
        LLStaff timetable = new(LStaffList.list(), rl, typeList);
        TrainItemData[] starts = TrainSaveDataManager.Shipped();
        TrainSaveDataManager.Check(starts, timetable.list, rl.trackList);
        TimetableCheck.Run(timetable, rl, starts);
        return (timetable.list, starts);
    }
}
