using Morningline.Trains;

namespace Morningline.Railway;

/// <summary>Loads the timetable.</summary>
public sealed class LLStaff
{
    public LLStaff(LStaff[] rows, LRailway.LCRailway railway, TrainType[] types)
    {
        lList = Numbered(rows);
        list = Array.ConvertAll(lList, row => new Staff(row, railway, types));
        // Runs name one another, so each is completed when all exist.
        for (int i = 0; i < list.Length; i++)
            list[i].Load(lList[i], railway, list);
    }

    /// <summary>The rows by their number, and the runs made from them.</summary>
    public LStaff[] lList { get; }

    /// <inheritdoc cref="lList"/>
    public Staff[] list { get; }

    static LStaff[] Numbered(LStaff[] rows)
    {
        LStaff?[] numbered = new LStaff?[rows.Length];
        LStaff? misplaced = null;
        foreach (LStaff row in rows)
        {
            if ((uint)row.number < (uint)numbered.Length && numbered[row.number] is null)
                numbered[row.number] = row;
            else
                misplaced ??= row;
        }
        if (misplaced is null)
            return numbered!;
        string fault = Array.Find(rows, row => row.number == misplaced.number) is { } first && first != misplaced
            ? $"{first} has it already"
            : "runs are numbered without a gap";
        throw new RowException(misplaced, nameof(misplaced.number), $"{fault}, and {Array.IndexOf(numbered, null)} is free");
    }
}
