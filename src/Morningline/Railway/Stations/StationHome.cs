namespace Morningline.Railway;

/// <summary>A station with an interlocking, which sets the routes of the timetabled trains by itself.</summary>
public sealed class StationHome : Station
{
    /// <summary>More pending requests than this aren't looked at in one pass.</summary>
    const int RequestsAPass = 10;

    List<RouteController.RCInfo> rciList = [];
    List<RouteController.RCInfo> restRCIList = [];
    StationHome[] exList = [];
    CircuitLine[] cirList = [];
    bool near;

    public StationHome(LStation row) : base(row) => Admission = new(this);

    internal Admission Admission { get; }

    public RouteController[] rcList { get; private set; } = [];

    /// <summary>Whether this is the station nearest the view, whose track diagram is shown.</summary>
    public bool Near
    {
        get => near;
        set
        {
            if (value != near)
                foreach (CircuitLine segment in cirList)
                    segment.Near = value;
            near = value;
        }
    }

    public bool HasDiagram => cirList.Length > 0;

    /// <summary>The requests that have yet to be carried out, in the order of the timetable.</summary>
    public IReadOnlyList<RouteController.RCInfo> Pending => restRCIList;

    internal override void Load(LStation row)
    {
        base.Load(row);
        rcList = row.rcList2;
        cirList = row.cirList2;
        exList = [.. Rows.PickAll(row.loader.list, row.exList, row, nameof(exList)).Select(other => Rows.As<StationHome>(other, row, nameof(exList)))];
    }

    /// <summary>Takes a request of the timetable into the station's list.</summary>
    public void AddRCI(RouteController.RCInfo rcInfo) => rciList.Add(rcInfo);

    public void RemoveRCI(RouteController.RCInfo rcInfo) => restRCIList.Remove(rcInfo);

    public void SortRCI() => rciList = [.. rciList.OrderBy(request => request.index)];

    /// <summary>Makes every request pending again.</summary>
    public void Reset()
    {
        foreach (RouteController.RCInfo request in rciList)
            request.Reset();
        restRCIList = [.. rciList];
    }

    /// <summary>Lets this station's requests wait for the earlier ones of the stations that it shares tracks with.</summary>
    public void CheckEx()
    {
        foreach (StationHome other in exList)
            foreach (RouteController.RCInfo request in rciList)
                request.CheckEx(other);
    }

    public void Run()
    {
        // One that is carried out leaves the list: the next moves up into its place and has its turn in the next pass.
        for (int i = 0; i < RequestsAPass && i < restRCIList.Count; i++)
            restRCIList[i].RunSuper();
    }

    /// <summary>Lets a request wait for each earlier one that conflicts with it.</summary>
    public void FBNum(RouteController.RCInfo rcInfo)
    {
        foreach (RouteController.RCInfo earlier in restRCIList)
        {
            if (earlier == rcInfo)
                return;
            rcInfo.WaitFor(earlier);
        }
    }

    /// <summary>Lets another station's request wait for each of this one's that conflicts with it and is due no later.</summary>
    public void FBNumEx(RouteController.RCInfo rcInfo)
    {
        foreach (RouteController.RCInfo earlier in rciList)
        {
            if (earlier.time > rcInfo.time)
                return;
            rcInfo.WaitFor(earlier);
        }
    }
}
