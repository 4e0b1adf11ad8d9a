namespace Morningline.Data;

/// <summary>What is written on the houses along the line.</summary>
static class ShopSigns
{
    /// <summary>On the boards of shops.</summary>
    public static readonly string[] Trades =
    [
        "薬",
        "酒",
        "花",
        "本",
        "米",
        "パン",
        "歯科",
        "理容",
        "電器",
        "文具",
        "八百屋",
        "不動産",
        "クリーニング",
    ];

    /// <summary>Where one eats, behind a short curtain.</summary>
    public static readonly string[] Kitchens =
    [
        "寿司",
        "そば",
        "うどん",
        "喫茶",
        "ラーメン",
        "たこ焼き",
        "お好み焼き",
    ];

    /// <summary>On halls of games.</summary>
    public static readonly string[] Games =
    [
        "パチンコ",
        "スロット",
        "ボウル",
        "ゲーム",
    ];
}
