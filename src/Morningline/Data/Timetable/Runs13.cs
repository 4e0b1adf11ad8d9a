/*
 * Gives the last part of the timetable, two runs in opposite directions, which LStaffList.list()
 * puts after the earlier hours.
 */
using Morningline.Railway;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.StopState;

namespace Morningline.Data;

/// <summary>The runs that begin from 13:00 on.</summary>
static class Runs13
{
    /// <summary>
    /// Times are plain integers whose digits read as hours, minutes and seconds, so subtracting
    /// them does not give seconds: 13_02_35 to 13_03_15 is 40 seconds, but the integers differ by
    /// 80. The first timed row comes shortly before the departure, 12_59_38 for 13_00_00. A STOP
    /// row with -1 twice has no clock time.
    /// </summary>
    public static LStaff[] list() =>
    [
        new(1320, "1306.B", "limited_exp", RV,
            [new(549, 200, 12_59_38), new(490, 1891, 13_02_40), new(491, 1892, 13_02_40), new(492, 1893, 13_02_40), new(493, 1894, 13_03_25), new(540, 1898, 13_05_10), new(581, 366, 13_17_00), new(588, 367, 13_17_00)],
            [431, 154, 153, 152, 151, 150, 149, 390, 270, 269, 268, 267, 355, 450, 480, 481],
            [new(DEP, 50, [3, 5], 13_00_00, 13_00_00), new(STOP, 47, [2, 9, 14, 23], 13_04_30, 13_05_50), new(STOP, 52, [2], -1, -1), new(ARR, 51, [16], 13_20_00, 13_20_00)]),
        new(1321, "1381", "local", FW,
            [new(79, 652, 13_00_08), new(99, 506, 13_01_30), new(117, 1226, 13_04_15), new(118, 1228, 13_04_15), new(119, 1230, 13_08_53), new(324, 514, 13_13_15), new(328, 515, 13_13_15)],
            [230, 231, 232, 75, 76, 77, 78, 573, 80, 560, 225, 302, 303, 357, 358],
            [new(DEP, 8, [8], 13_00_30, 13_00_30), new(STOP, 12, [1, 5, 7], 13_02_35, 13_03_15), new(STOP, 14, [0, 1], -1, -1), new(STOP, 16, [3, 6], 13_07_15, 13_09_15), new(ARR, 35, [13], 13_16_15, 13_16_15)]),
    ];
}
