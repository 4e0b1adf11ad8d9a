namespace Morningline.Railway;

/// <summary>What becomes of a train when its run ends.</summary>
public enum SNType
{
    Normal,
    Waiting,
    Coupling,
    UnCoupling,
}

/// <summary>What follows a run.</summary>
public sealed class StaffNext
{
    internal StaffNext(LStaffNext row, LStaff run, Staff[] runs)
    {
        type = row.type;
        elemList = Array.ConvertAll(row.elemList, elem => new SNElem(elem.form, Rows.Pick(runs, elem.staff, run, "next")));
    }

    public SNType type { get; }

    public SNElem[] elemList { get; }
}

/// <summary>The formations of the train that go on, by their place in it, and the run that they go on as.</summary>
public sealed record SNElem(int[] formList, Staff staff);
