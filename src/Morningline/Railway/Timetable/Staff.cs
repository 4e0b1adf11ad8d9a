using Morningline.Trains;

namespace Morningline.Railway;

/// <summary>A timetabled run of a train.</summary>
public sealed class Staff(LStaff row) : Recurred(row)
{
    public TrainType type { get; } = row.type;

    public LineDir dir { get; } = row.dir;

    /// <summary>The routes that the run asks for.</summary>
    public RouteController.RCInfo[] rcInfo { get; private set; } = [];

    /// <summary>The routes that it runs over, in their order.</summary>
    public Route[] routeList { get; } = row.routeList;

    public StopInfo[] stopInfoList { get; private set; } = [];

    /// <summary>What the train does afterwards; none when its day ends.</summary>
    public StaffNext? next { get; private set; }

    /// <summary>When the run leaves its first stop.</summary>
    public float dep => stopInfoList[0].dep;

    /// <summary>The name of its last stop.</summary>
    public string dest => stopInfoList[^1].name;

    internal void Load(LStaff row)
    {
        rcInfo = [.. row.rcInfo.Select(request => new RouteController.RCInfo(request))];
        stopInfoList = row.Stops();
        next = row.next is null ? null : new(row.next, row);
        foreach (RouteController.RCInfo request in rcInfo)
            request.rc.station.AddRCI(request);
    }

    public override string ToString() => $"{name} {type} {stopInfoList[0].name} → {dest}";

    /// <summary>How far a train has come with its run.</summary>
    public sealed class Info
    {
        /// <summary>Takes up the run: each of its requests waits at its key circuit for the train.</summary>
        public Info(Staff staff, int count)
        {
            this.staff = staff;
            this.count = count;
            foreach (RouteController.RCInfo request in staff.rcInfo)
                request.rc.keyCir.AddRCI(request);
        }

        public Staff staff { get; }

        /// <summary>The number of the current stop.</summary>
        public int count { get; private set; }

        public StopInfo stopInfo => staff.stopInfoList[count];

        public bool IsLast => count >= staff.stopInfoList.Length - 1;

        public void Proceed() => count++;
    }
}
