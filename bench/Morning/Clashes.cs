using Morningline.Railway;
using Morningline.Trains;
using Morningline.Zorvel;

namespace Morning;

/// <summary>Notes the trains that touch each other. Those that stand one behind the other may: they are coupled, or have been.</summary>
public sealed class Clashes(TrainManager trains)
{
    /// <summary>Two trains whose middles come so near to each other are in each other's loading gauge, in metres.</summary>
    const double Gauge = 3;

    /// <summary>A train that lies so much higher runs on a bridge.</summary>
    const double Storey = 4;

    /// <summary>The length of the pieces in which trains are compared.</summary>
    const double Piece = 5;

    readonly Dictionary<Train, Body> bodies = [];
    readonly HashSet<(Staff, Staff)> known = [];

    /// <summary>One line for each pair of runs.</summary>
    public List<string> List { get; } = [];

    /// <summary>Looks at every train, once a step.</summary>
    public void Look()
    {
        List<Train> list = trains.trainList;
        for (int i = 0; i < list.Count; i++)
        {
            if (!bodies.TryGetValue(list[i], out Body? body))
                bodies[list[i]] = body = new(list[i]);
            body.Follow();
            for (int j = 0; j < i; j++)
                if (body.Touches(bodies[list[j]]) is { } place && known.Add((list[i].staffInfo.staff, list[j].staffInfo.staff)))
                    List.Add($"{list[i].StaffName} and {list[j].StaffName} at {place}");
        }
    }

    /// <summary>Where a train lies.</summary>
    sealed class Body(Train train)
    {
        readonly ZLocInfo[] pieces = new ZLocInfo[(int)(train.fm.length / Piece)];
        readonly RouteTrailer4Copy trailer = new();
        readonly LineTrailer place = new();
        double front = double.NaN;
        bool moved;
        ZPoint middle;

        public void Follow()
        {
            double now = train.routeTrailer4Head.routePos.pos;
            moved = now != front;
            if (!moved)
                return;
            front = now;
            trailer.CopyFrom(train.routeTrailer4Head);
            trailer.RunSuper(-Piece / 2);
            for (int i = 0; i < pieces.Length; i++)
            {
                place.Copy(trailer.lineTrailer);
                pieces[i] = place.LI;
                trailer.RunSuper(-Piece);
            }
            middle = pieces[pieces.Length / 2].pos;
        }

        /// <summary>The place where another train lies beside this one, too near; null if there is none.</summary>
        public string? Touches(Body other)
        {
            double reach = (pieces.Length + other.pieces.Length + 2) * Piece / 2;
            if (!moved && !other.moved || ZVCoordinateUtil.distXZ2D(middle, other.middle) > reach * reach)
                return null;
            foreach (ref readonly ZLocInfo piece in pieces.AsSpan())
            {
                (double sin, double cos) = Math.SinCos(piece.ang.y);
                foreach (ref readonly ZLocInfo beside in other.pieces.AsSpan())
                {
                    ZPoint way = beside.pos - piece.pos;
                    double away = way.x * cos - way.z * sin;
                    if (Math.Abs(away) < Gauge && Math.Abs(way.x * sin + way.z * cos) < Piece / 2 && Math.Abs(way.y) < Storey)
                        return $"{train.routeTrailer4Head.routePos}, {Math.Abs(away):0.00} m beside";
                }
            }
            return null;
        }
    }
}
