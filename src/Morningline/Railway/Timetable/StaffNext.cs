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
public sealed class StaffNext(LStaffNext row, LStaff run)
{
    public SNType type { get; } = row.type;

    public SNElem[] elemList { get; } =
        [.. row.elemList.Select(elem => new SNElem(elem.form, Rows.Pick(elem.lls.list, elem.staff, run, "next")))];
}

/// <summary>The formations of the train that go on, by their place in it, and the run that they go on as.</summary>
public sealed record SNElem(int[] formList, Staff staff);
