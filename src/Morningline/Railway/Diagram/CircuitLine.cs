using Morningline.Trains;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Railway;

/// <summary>One circuit's segment of the track diagram, coloured by what the circuit holds. It shows only while its station is the nearest.</summary>
public sealed class CircuitLine : ZVLine2D
{
    const float ShortestLabelled = 40;
    const float TableToLineUnits = 0.01f;

    const float TextSize = 12;
    const float PlateMargin = 4;
    const float PlateHeight = 13;

    /// <summary>Arrows stand above their line, so that its colour can be seen.</summary>
    const float ArrowHeight = 8;
    const float ArrowsAboveLine = 7;

    static readonly Color white = new(1, 1, 1);
    static readonly Color calledOn = new(0.62f, 0.41f, 0.96f);
    static readonly Color plateColor = Color.Rgb(196, 24, 30);
    static readonly Color edgeOfBlack = new(0.6f, 0.6f, 0.6f);

    Vector2[] vec = [];
    DiagramPane pane = null!;
    Text? text;
    Image? plate;
    ZVLine2DRect? rect;
    bool near;
    List<Train>? trains;
    Caption caption;
    LineDir dir;

    /// <summary>What the label says; written out only while it can be seen.</summary>
    enum Caption
    {
        None,
        Arrows,
        Train,
        TrainAndArrows,
    }

    public bool Near
    {
        set
        {
            near = value;
            pane.SetShown(this, value);
            if (rect is null)
                return;
            rect.Object.Active = plate!.Object.Active = value;
            WriteCaption();
        }
    }

    internal Train? NamedTrain => text is not null && caption is Caption.Train or Caption.TrainAndArrows && trains is [Train first, ..] ? first : null;

    /// <summary>Of a free circuit there is nothing to say.</summary>
    internal bool HasCaption => text is not null && caption != Caption.None;

    /// <summary>What the label covers, as seen from the middle of the screen.</summary>
    internal Area LabelArea
    {
        get
        {
            Vector3 middle = plate!.Object.Rect.LocalPosition;
            Vector2 half = plate.Object.Rect.SizeDelta / 2;
            return new(new Vector2(middle.X, middle.Y) - half, new Vector2(middle.X, middle.Y) + half);
        }
    }

    /// <summary>Whether there is room to show the label.</summary>
    internal bool LabelShown
    {
        set
        {
            text?.Enabled = value;
            plate?.Enabled = value && NamedTrain is not null;
        }
    }

    public static CircuitLine Create(Circuit circuit, Vector2[] vec, IRailwayScene scene)
    {
        bool labelled = Vector2.Distance(vec[0], vec[1]) >= ShortestLabelled;
        CircuitLine template = labelled ? scene.CircuitLineWText : scene.CircuitLine;
        CircuitLine segment = template.Object.Copy(null, circuit.name).Get<CircuitLine>()!;
        segment.system = scene.circuitGraph;
        segment.pane = segment.system.Object.Get<DiagramPane>()!;
        // The tables count downwards.
        segment.vec = [vec[0] * new Vector2(1, -1), vec[1] * new Vector2(1, -1)];
        segment.param.vertices = [segment.vec[0] * TableToLineUnits, segment.vec[1] * TableToLineUnits];
        if (labelled)
            segment.AddLabel(circuit.name);
        return segment;
    }

    public override void Draw()
    {
        if (!near)
            return;
        if (color == Color.Black)
            DrawEdge();
        base.Draw();
    }

    public override void Move()
    {
        if (!near || rect is null)
            return;
        rect.MoveTo((vec[0] + vec[1]) / 2 * TableToLineUnits);
        bool arrows = NamedTrain is null;
        UiRect label = plate!.Object.Rect;
        label.SizeDelta = new Vector2(text!.Extent.X, 0) + (arrows ? new(0, ArrowHeight) : new(2 * PlateMargin, PlateHeight));
        Vector3 place = text.Object.Rect.LocalPosition + new Vector3(0, arrows ? ArrowsAboveLine : 0, 0);
        label.LocalPosition = text.Object.Rect.LocalPosition = pane.KeepOnGlass(place, label.SizeDelta.X);
    }

    public void Reset() => Show(white, Caption.None);

    public void EnterTrain(LineDir Dir, List<Train> trainList) => Show(Color.Red, Caption.TrainAndArrows, Dir, trainList);

    public void ExitTrain(List<Train> trainList)
    {
        if (trainList.Count == 0)
            Show(white, Caption.None);
        else
            Show(null, Caption.Train, LineDir.NT, trainList);
    }

    public void SetAspect(RouteController.RCType type, SigState state, LineDir Dir, List<Train> trainList)
    {
        if (type == RouteController.RCType.CallOn)
            color = calledOn;
        else if (trainList.Count == 0)
            Show(type == RouteController.RCType.Speed ? SpeedColor(state) : ShuntingColor(state), Caption.Arrows, Dir);
    }

    /// <summary>The circuit has been locked for a route.</summary>
    public void Clear(CircuitLock type, LineDir Dir, List<Train> trainList)
    {
        if (trainList.Count == 0)
            color = LockColor(type) ?? color;
        else if (type == CircuitLock.CallOn)
            color = calledOn;
        else
            Show(null, Caption.TrainAndArrows, Dir, trainList);
    }

    static Color? SpeedColor(SigState state) => state switch
    {
        SigState.G => Color.Cyan,
        SigState.YG => Color.Green,
        SigState.Y => Color.Yellow,
        SigState.YY => new(1, 0.6f, 0),
        SigState.R => new(1, 0.8f, 0.8f),
        _ => null,
    };

    static Color? ShuntingColor(SigState state) => state switch
    {
        SigState.G => Color.Black,
        SigState.Y => new(0.4f, 0.4f, 1),
        SigState.R => new(0.8f, 0.8f, 1),
        _ => null,
    };

    static Color? LockColor(CircuitLock type) => type switch
    {
        CircuitLock.OverRun => new(1, 0.5f, 0.5f),
        CircuitLock.Clear => new(1, 0.8f, 0.8f),
        CircuitLock.Shunting => new(0.8f, 0.8f, 1),
        CircuitLock.CallOn => new(1, 0.8f, 1),
        _ => null,
    };

    static string ArrowL(LineDir dir) => dir == LineDir.RV ? "← " : "";

    static string ArrowR(LineDir dir) => dir == LineDir.FW ? " →" : "";

    static string TrainText(LineDir dir, List<Train> trains) =>
        $"{ArrowL(dir)}{trains[0].StaffName}{(trains.Count > 1 ? "..." : "")}{ArrowR(dir)}";

    /// <summary>Black needs a paler edge to be seen on dark glass.</summary>
    void DrawEdge()
    {
        float thickness = width;
        (color, width) = (edgeOfBlack, thickness * 1.8f);
        base.Draw();
        (color, width) = (Color.Black, thickness);
    }

    void AddLabel(string name)
    {
        text = Object.GetDownwards<Text>(inactiveToo: true).First();
        (text.Value, text.Size, text.CatchesPointers) = (name, TextSize, false);
        rect = text.Object.Get<ZVLine2DRect>()!;
        rect.system = system!;
        plate = new SceneObject("Plate", system!.Object) { Active = false }.Add<Image>();
        (plate.Color, plate.CornerRadius, plate.CatchesPointers) = (plateColor, 3, false);
        text.Object.MoveUnder(system.Object, keepPlace: false);
        Vector2 across = Vector2.Abs(vec[1] - vec[0]);
        text.Object.Rect.Size = text.Object.Rect.Size with { X = 1.5f * Math.Max(across.X, across.Y) };
        text.Object.Active = false;
    }

    void Show(Color? newColor, Caption caption, LineDir dir = LineDir.NT, List<Train>? trains = null)
    {
        color = newColor ?? color;
        (this.caption, this.dir, this.trains) = (caption, dir, trains);
        WriteCaption();
    }

    void WriteCaption()
    {
        if (!near || text is null)
            return;
        pane.LabelChanged();
        text.Value = caption switch
        {
            Caption.Arrows => ArrowL(dir) + ArrowR(dir),
            Caption.Train => trains![0].StaffName,
            Caption.TrainAndArrows => TrainText(dir, trains!),
            _ => "-",
        };
    }
}
