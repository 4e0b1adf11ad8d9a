using Morningline.Railway;

namespace Morningline.Data;

/// <summary>
/// The timetable, by the hour in which the runs begin. Other rows name a run by its number, so numbers never change:
/// a new run takes the next one that is free, and its row stands wherever it is easiest to find.
/// </summary>
static class LStaffList
{
    public static LStaff[] list() =>
    [
        .. Runs04.list(),
        .. Runs05.list(),
        .. Runs06.list(),
        .. Runs07.list(),
        .. Runs08.list(),
        .. Runs09.list(),
        .. Runs10.list(),
        .. Runs11.list(),
        .. Runs12.list(),
        .. Runs13.list(),
    ];
}
