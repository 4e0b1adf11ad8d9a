using Morningline.Trains;

namespace Morningline.Railway;

/// <summary>Loads the timetable.</summary>
public sealed class LLStaff
{
    public LLStaff(LStaff[] rows, LRailway.LCRailway railway, TrainType[] types)
    {
        lList = Rows.ByNumber(rows);
        list = Array.ConvertAll(lList, row => new Staff(row, railway, types));
        // Runs name one another, so each is completed when all exist.
        for (int i = 0; i < list.Length; i++)
            list[i].Load(lList[i], railway, list);
    }

    /// <summary>The rows by their number, and the runs made from them.</summary>
    public LStaff[] lList { get; }

    /// <inheritdoc cref="lList"/>
    public Staff[] list { get; }
}
