using Morningline.Railway;

namespace Morningline.Data;

/// <summary>The reference lines, by which stations are placed. Their order is their index.</summary>
static class LLineList
{
    public static LLine[] list(LLLine l) =>
    [
        Line00.Row(l), // 本線
        Line01.Row(l), // 大阪線
        Line02.Row(l), // 大阪地下線
        Line03.Row(l), // 難波線
        Line04.Row(l), // けはな西線
        Line05.Row(l), // けはな東線
        Line06.Row(l), // 阪神線
        Line07.Row(l), // 布施奈良線
        Line08.Row(l), // 奈良線
        Line09.Row(l), // 京都線逆_仮
        Line10.Row(l), // 京都線
        Line11.Row(l), // 西検線
        Line12.Row(l), // 東生駒車庫
        Line13.Row(l), // 長田車庫線
        Line14.Row(l), // 東花園車庫線
        Line15.Row(l), // 新田辺線
        Line16.Row(l), // 橿原線
        Line17.Row(l), // 高安線
    ];
}
