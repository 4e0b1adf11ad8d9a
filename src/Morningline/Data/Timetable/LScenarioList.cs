using Morningline.Game;

namespace Morningline.Data;

/// <summary>The scenarios in the order of the menu.</summary>
static class LScenarioList
{
    public static LScenario[] list() =>
    [
        new(164, 1, 6, 6_35_00), // 3692-6
        new(863, 2, 8, 10_30_45), // 1031-8
        new(684, 1, 6, 9_13_00), // 3991-6
        new(2, 4, 6), // 回1-6.1
        new(765, 1, 6, 9_50_00), // 932-6
        new(812, 1, 6), // 3937-6
        new(155, 5, 4), // 回62-4.1
        new(545, 1, 8), // 855-8
        new(407, 1, 10), // 3734-10
        new(775, 1, 6), // 917
        new(942, 2, 6), // 回7072
        new(413, 3, 4), // 回754-4
        new(476, 1, 6), // 8731-6H
        new(998, 5, 6), // 回100-6
        new(295, 1, 6), // 3677-6
        new(186, 4, 6), // 回675-6.1H
        new(218, 5, 10), // 回69
        new(896, 6, 6), // 9991
    ];
}
