using System.Text;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Zorvel;

/// <summary>A bar for work that is done in several ranges, each a part of the whole.</summary>
public sealed class ZProgressBar : Component
{
    UiRect bar = null!;
    Text description = null!;
    ZVStringWithHeader<ZProgressAndText>? sh;
    float rangeStart;
    float rangeEnd = 1;
    bool firstRangeEnd = true;
    float nowInRange;
    float totalInRange = 1;

    /// <summary>The percentage of the whole.</summary>
    public ZNumFixedText percentage { get; set; } = null!;

    /// <summary>Begins every description with a header; <paramref name="setAct"/> writes the rest.</summary>
    public void SetHeader(string header, Action<StringBuilder, ZProgressAndText>? setAct = null) =>
        sh = new(header, setAct ?? ((text, data) => text.AppendJoin("つなぎ", data.texts)));

    public void SetHeader(Action<StringBuilder, ZProgressAndText>? setAct) => SetHeader("", setAct);

    /// <summary>Begins a range where the one before has ended, or at the start.</summary>
    /// <param name="totalInRange">The progress at which the range is done.</param>
    /// <param name="rangeEnd">The part of the whole that is done by then.</param>
    public void SetRange(float totalInRange, float rangeEnd, bool resetStart)
    {
        if (resetStart)
            rangeStart = 0;
        else if (firstRangeEnd)
            firstRangeEnd = false;
        else
            rangeStart = this.rangeEnd;
        this.rangeEnd = rangeEnd;
        this.totalInRange = totalInRange;
        nowInRange = 0;
    }

    public void SetHeaderAndRange(string header, Action<StringBuilder, ZProgressAndText>? setAct, float totalInRange, float rangeEnd, bool resetStart)
    {
        SetHeader(header, setAct);
        SetRange(totalInRange, rangeEnd, resetStart);
    }

    public void SetProgress(float progress, params string[] description)
    {
        if (!Object.ActiveInScene)
            return;
        nowInRange = progress;
        float done = rangeStart + progress / totalInRange * (rangeEnd - rangeStart);
        bar.LocalScale = new(done, 1, 1);
        this.description.Value = sh?.String(new(done * 100, description)) ?? string.Join("------------------------, ", description);
        percentage.Value = done * 100;
    }

    public void ProceedProgress(float proceed, params string[] description) => SetProgress(nowInRange + proceed, description);

    protected override void Awake()
    {
        bar = Object.Find("Bar")!.Rect;
        description = Object.Find("Description")!.Get<Text>()!;
    }

    /// <summary>What a description is written from: the percentage of the whole, and the texts that came with it.</summary>
    public readonly record struct ZProgressAndText(float progressInRange, string[] texts);
}
