using Morningline.Railway;

namespace Morningline.Data;

/// <summary>The timetable, in the order in which the runs begin: a run's place is the number that others name it by.</summary>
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
