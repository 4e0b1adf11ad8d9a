using Morningline.Trains;

namespace Morningline.Railway;

/// <summary>A timetabled run of a train.</summary>
public sealed class Staff
{
    internal Staff(LStaff row, LRailway.LCRailway railway, TrainType[] types)
    {
        name = row.name;
        type = Array.Find(types, type => type.id == row.type) ?? throw new RowException(row, nameof(type), $"there is no service type {row.type}");
        dir = row.dir;
        routeList = Rows.PickAll(railway.routeList, row.routeList, row, nameof(routeList));
        stopInfoList = Array.ConvertAll(row.stopInfos, stop => new StopInfo(stop, row, railway.lsm.list, type));
    }

    /// <summary>The train number.</summary>
    public string name { get; }

    public TrainType type { get; }

    public LineDir dir { get; }

    /// <summary>The routes that the run asks for.</summary>
    public RouteController.RCInfo[] rcInfo { get; private set; } = [];

    /// <summary>The routes that it runs over, in their order.</summary>
    public Route[] routeList { get; }

    public StopInfo[] stopInfoList { get; }

    /// <summary>What the train does afterwards; none when its day ends.</summary>
    public StaffNext? next { get; private set; }

    /// <summary>How many cars its train has: <see cref="TrainDay"/> finds out.</summary>
    public int cars { get; internal set; }

    /// <summary>When the run leaves its first stop.</summary>
    public float dep => stopInfoList[0].dep;

    /// <summary>The name of its last stop.</summary>
    public string dest => stopInfoList[^1].name;

    internal void Load(LStaff row, LRailway.LCRailway railway, Staff[] runs)
    {
        rcInfo = Array.ConvertAll(row.rcInfo, request => new RouteController.RCInfo(request, Rows.Pick(railway.lsm.rcList, request.id, row, nameof(rcInfo)), this));
        next = row.next is null ? null : new(row.next, row, runs);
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
