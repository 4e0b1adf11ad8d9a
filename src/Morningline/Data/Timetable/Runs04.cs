/*
 * Gives the earliest part of the timetable, one run, which LStaffList.list() puts before the later
 * hours.
 */
using Morningline.Railway;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SNType;
using static Morningline.Railway.StopState;

namespace Morningline.Data;

/// <summary>The runs that begin from 4:00 on.</summary>
static class Runs04
{
    /// <summary>
    /// The timed rows are not in clock order, as 5_09_38 stands before 5_09_00, so nothing may rely
    /// on their order.
    /// </summary>
    public static LStaff[] list() =>
    [
        new(0, "阪480", "local", FW,
            [new(5, 1, 4_49_42), new(4, 0, 4_49_42), new(51, 1, 5_05_15), new(52, 2, 5_09_38), new(60, 1, 5_09_00)],
            [366, 367, 368, 369, 17, 18, 19, 20, 162, 163],
            [new(DEP, 1, [2], 4_50_00, 4_50_00), new(STOP, 3, [2], 5_06_20, 5_10_00), new(ARR, 5, [11], 5_12_00, 5_12_00)],
            new(Normal, [new([0], 21)])),
    ];
}
