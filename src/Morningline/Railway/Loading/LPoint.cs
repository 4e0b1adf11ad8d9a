using Stage.Scene;

namespace Morningline.Railway;

/// <summary>A turnout row. Its turnout is made as the row is written down, and takes its moving rails in the scene.</summary>
public sealed class LPoint : INumbered
{
    const float RaiseAtScissors = 0.015f;

    /// <param name="assignLeft">False in every row.</param>
    /// <param name="jointList">The single route end, and the two that it can be joined to.</param>
    /// <param name="pointPos">One entry a tongue rail.</param>
    public LPoint(int number, string name, bool assignLeft, Func<LLPoint, LRouteJoint[]> jointList, Func<LLPoint, LPointPos[]> pointPos, LLPoint lpointLoader)
    {
        this.number = number;
        this.name = name;
        LRouteJoint[] joints = jointList(lpointLoader);
        if (joints is not ([{ list.Length: 1 }, { list.Length: 2 }] or [{ list.Length: 2 }, { list.Length: 1 }]))
            throw new RowException(this, nameof(jointList), "a turnout joins one route end to one of two");
        (LRouteJoint alone, LRouteJoint pair) = joints[0].list.Length == 2 ? (joints[1], joints[0]) : (joints[0], joints[1]);
        single = new(alone.list[0], this);
        foreach (LRouteEdge branch in pair.list)
            jointInfos[branch.assign ? 0 : 1] = new(single, new(branch, this));
        if (jointInfos.Contains(null))
            throw new RowException(this, nameof(jointList), "one way through the turnout must be its normal one, and one not");
        ayList = Tongues(lpointLoader.Transform(this), pointPos(lpointLoader));
        loaded = new(this);
    }

    public int number { get; }

    public string name { get; }

    public RouteEdge single { get; }

    /// <summary>The way through the turnout in its normal position, then the other.</summary>
    public RouteJointInfo[] jointInfos { get; } = new RouteJointInfo[2];

    public Point.AYList[] ayList { get; }

    public Point loaded { get; }

    public override string ToString() => $"Point {number} \"{name}\"";

    Point.AYList[] Tongues(Transform turnout, LPointPos[] places)
    {
        Transform[] rails = turnout.Object.Get<BPoint>()?.tongue
            ?? throw new RowException(this, nameof(ayList), $"{turnout.Object.Path} has no moving rails");
        float dy = name.EndsWith("SSS") || name.EndsWith("SSE") ? RaiseAtScissors : 0;
        Point.AYList[] tongues = new Point.AYList[Math.Min(rails.Length, places.Length)];
        for (int i = 0; i < tongues.Length; i++)
            tongues[i] = new(rails[i], places[i].ay, places[i].AnotherAY, dy);
        return tongues;
    }
}

/// <summary>The route ends on one side of a turnout.</summary>
public sealed class LRouteJoint(Func<LLPoint, LRouteEdge[]> rj, LLPoint llPoint)
{
    public LRouteEdge[] list { get; } = rj(llPoint);
}

/// <summary>A route end as a turnout row names it.</summary>
/// <param name="assign">Whether the turnout's normal position leads here; only the two that take turns need it.</param>
/// <param name="cirIdx">The circuit over this leg.</param>
public sealed record LRouteEdge(int routeIdx, LR lr, BE be, bool assign, int cirIdx, LLPoint lLPoint);

/// <summary>The yaw of a tongue rail in degrees: in the turnout's normal position, and in the other.</summary>
public readonly record struct LPointPos(float ay, float AnotherAY)
{
    public LPointPos(float ay, float anotherAY, LLPoint loader) : this(ay, anotherAY) => _ = loader;
}

/// <summary>Loads the turnout table.</summary>
public sealed class LLPoint
{
    readonly SceneObject tongue;

    public LLPoint(Func<LLPoint, LPoint[]> lList, LRailway rl)
    {
        routeList = rl.routeList;
        circuitList = rl.circuitList;
        tongue = Scenes.Find("TongueOrdered") ?? throw new InvalidOperationException("The scene has no object \"TongueOrdered\" with the turnouts' moving rails.");
        this.lList = Rows.ByNumber(lList(this));
        list = Array.ConvertAll(this.lList, row => row.loaded);
    }

    /// <summary>The rows, and the turnouts made from them, by number.</summary>
    public LPoint[] lList { get; }

    /// <inheritdoc cref="lList"/>
    public Point[] list { get; }

    public List<LRoute> routeList { get; }

    public List<Circuit> circuitList { get; }

    /// <summary>A turnout's object in the scene.</summary>
    public Transform Transform(LPoint row) => Rows.Pick(tongue.Children, row.number, row, nameof(row.number)).Transform;
}
