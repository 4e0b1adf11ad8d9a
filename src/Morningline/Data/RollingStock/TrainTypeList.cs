/*
 * Builds the fixed table of service types as a new array on each call; the closing flag is false
 * just for the first three rows.
 */
using Morningline.Trains;

namespace Morningline.Data;

/// <summary>The service types of the timetable. Their order is their index.</summary>
static class TrainTypeList
{
    /// <summary>
    /// A row put in anywhere but last renumbers those after it: one placed before "local" would
    /// move that type from 3 to 4.
    /// </summary>
    public static TrainType[] list() =>
    [
        new("試運転", "test_run", "#000000", false),
        new("回送", "not_in_service", "#000000", false),
        new("貸切しまかぜ", "charter_Shimakaze", "#67A6D6", false),
        new("普通", "local", "#173CFD", true),
        new("区間準急", "section_semi_exp", "#008B43", true),
        new("準急", "semi_exp", "#008B43", true),
        new("急行", "express", "#FF6207", true),
        new("快速急行", "rapid_exp", "#FF0302", true),
        new("特急", "limited_exp", "#FF0302", true),
        new("特急しまかぜ", "Shimakaze", "#67A6D6", true),
    ];
}
