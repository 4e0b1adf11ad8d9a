using Morningline.Railway;
using Morningline.Sets;
using Morningline.Trains;
using Morningline.Zorvel;

namespace Morning;

/// <summary>Notes the trains that touch each other. Those that stand one behind the other may: they are coupled, or have been.</summary>
public sealed class Clashes(TrainManager trains)
{
    /// <summary>Two trains whose middles come so near to each other touch: the width of a car, in metres.</summary>
    const double Gauge = 2 * CarSection.HalfWidth;

    /// <summary>A train that lies so much higher runs on a bridge.</summary>
    const double Storey = 4;

    /// <summary>The length of the pieces in which trains are compared.</summary>
    const double Piece = 5;

    /// <summary>Trains that touch do so for seconds: looking at every third step is enough.</summary>
    const int Interval = 3;

    readonly Dictionary<Train, Body> bodies = [];
    readonly List<Body> here = [];
    readonly HashSet<(Staff, Staff)> known = [];
    int steps;

    /// <summary>One line for each pair of runs.</summary>
    public List<string> List { get; } = [];

    /// <summary>Looks at every train, once a step.</summary>
    public void Look()
    {
        if (steps++ % Interval != 0)
            return;
        here.Clear();
        foreach (Train train in trains.trainList)
        {
            if (!bodies.TryGetValue(train, out Body? body))
                bodies[train] = body = new(train);
            body.Follow();
            foreach (Body other in here)
                if (body.IsNear(other) && body.Touches(other) is { } place && known.Add((train.staffInfo.staff, other.Train.staffInfo.staff)))
                    List.Add($"{train.StaffName} and {other.Train.StaffName} at {place}");
            here.Add(body);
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
        bool laid;
        ZPoint head;

        public Train Train => train;

        public void Follow()
        {
            double now = train.routeTrailer4Head.routePos.pos;
            moved = now != front;
            if (!moved)
                return;
            front = now;
            head = train.routeTrailer4Head.Pos;
            laid = false;
        }

        /// <summary>Whether two trains, one of which has moved, are near enough to touch each other.</summary>
        public bool IsNear(Body other)
        {
            double reach = train.fm.length + other.Train.fm.length;
            return (moved || other.moved) && ZVCoordinateUtil.distXZ2D(head, other.head) < reach * reach;
        }

        /// <summary>The place where another train lies beside this one, too near; null if there is none.</summary>
        public string? Touches(Body other)
        {
            Lay();
            other.Lay();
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

        /// <summary>Lays the train's pieces out behind its front, unless they lie there already.</summary>
        void Lay()
        {
            if (laid)
                return;
            laid = true;
            trailer.CopyFrom(train.routeTrailer4Head);
            trailer.RunSuper(-Piece / 2);
            for (int i = 0; i < pieces.Length; i++)
            {
                place.Copy(trailer.lineTrailer);
                pieces[i] = place.LI;
                trailer.RunSuper(-Piece);
            }
        }
    }
}
