using Morningline.Game;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>The brake graph: four plots over the same metres, beside the track, where the other panels leave room.</summary>
static class BrakeGraph
{
    const float Height = 233;

    static readonly Color allowed = Color.Rgb(150, 160, 172, 0.55f);
    static readonly Color auto = Color.Rgb(184, 148, 255);
    static readonly Color stronger = Color.Rgb(255, 176, 66);
    static readonly Color weaker = Color.Rgb(96, 176, 255);

    public static BPGraph Build()
    {
        SceneObject screen = Look.Screen("Brake graph", order: 0, active: false);
        screen.Get<Canvas>()!.Mode = CanvasMode.Camera;
        SceneObject sheet = Look.Panel(screen, "Sheet", Vector2.One, new(-Look.WindowMargin, -OverlayScreen.Bottom - Look.Gap), new(OverlayScreen.Width, Height), Look.DeepGlass).Object;
        for (int metres = 0; metres <= BPGraph.SpanMetres; metres += 50)
            GraphPlot.AddDistance(sheet, metres, Height);
        BPGraph graph = screen.Add<BPGraph>();
        graph.Sheet = sheet;
        LaySpeeds(graph, sheet);

        GraphPlot accel = new(sheet, "Accel", zero: 150, scale: 5.5f, 0, 4.4f);
        accel.AddLevel(3, "3");
        accel.AddLevel(2, "");
        accel.AddLevel(1, "");
        accel.AddLevel(0, "0");
        accel.AddTitle("graph_accel");
        graph.AccelGraph = accel.Lines;
        graph.AccelStrong = accel.Line(stronger, GraphPlot.Fine);
        graph.AccelWeak = accel.Line(weaker, GraphPlot.Fine);
        graph.AccelNow = accel.LabelledLine();

        GraphPlot notch = new(sheet, "Notch", zero: 168, scale: 2.7f, -12, 0);
        notch.AddLevel(-1, "B7");
        notch.AddLevel(-4, "");
        notch.AddLevel(-8, "N");
        notch.AddTitle("graph_notch");
        graph.NotchGraph = notch.Lines;
        graph.NotchStrong = notch.Line(stronger, GraphPlot.Fine);
        graph.NotchWeak = notch.Line(weaker, GraphPlot.Fine);
        graph.NotchLock = notch.Line(auto, GraphPlot.Fine);
        graph.Notch = notch.LabelledLine();

        GraphPlot mode = new(sheet, "Mode", zero: 211, scale: 2, 0, 4);
        mode.AddLevel(4, "");
        mode.AddLevel(0, "");
        graph.ModeGraph = mode.Lines;
        graph.Mode = mode.LabelledLine();
        return graph;
    }

    static void LaySpeeds(BPGraph graph, SceneObject sheet)
    {
        GraphPlot speed = new(sheet, "Speed", zero: 109, scale: 1.1f, 0, 76);
        speed.AddLevel(65, "65");
        speed.AddLevel(25, "25");
        speed.AddLevel(8, "8");
        speed.AddLevel(0, "");
        graph.BrakePattern = speed.Lines;
        graph.RefV = speed.Line(allowed, 3);
        graph.Strong = speed.Line(stronger.WithAlpha(0.4f), GraphPlot.Fine);
        graph.Weak = speed.Line(weaker.WithAlpha(0.4f), GraphPlot.Fine);
        graph.B5P = speed.Line(auto, GraphPlot.Fine);
        graph.StrongWJ = speed.Line(stronger, GraphPlot.Fine);
        graph.WeakWJ = speed.Line(weaker, GraphPlot.Fine);
        graph.Velocity = speed.LabelledLine();

        Text legend = GraphPlot.Legend(sheet);
        legend = GraphPlot.Explain(legend, "graph_speed", Look.Bright);
        legend = GraphPlot.Explain(legend, "graph_allowed", allowed);
        legend = GraphPlot.Explain(legend, "graph_strong", stronger);
        legend = GraphPlot.Explain(legend, "graph_weak", weaker);
        GraphPlot.Explain(legend, "graph_auto", auto);
    }
}
