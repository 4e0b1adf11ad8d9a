using Morningline.Zorvel;
using Stage.Device;
using Stage.Scene;
using Stage.Ui;
using Stage.World;
using Tests.Stage;

namespace Tests.Zorvel;

public class LinesTests : CanvasTest
{
    readonly ZVLine2DSystem system;

    public LinesTests()
    {
        (Display.Width, Display.Height) = (1600, 800);
        system = new SceneObject("Lines", Root).Add<ZVLine2DSystem>();
        system.thisCamera = new SceneObject("Camera").Add<Camera>();
    }

    T Line<T>(params float[] coordinates) where T : ZVLine2D, new()
    {
        T line = new SceneObject("Line", Root).Add<T>();
        (line.system, line.param) = (system, new(coordinates));
        Frames(1);
        return line;
    }

    /// <summary>How many strips the system adds to the image of a camera.</summary>
    int Drawn(Camera? camera = null)
    {
        Strips.Clear();
        system.AfterCamera(camera ?? system.thisCamera);
        return Strips.Count;
    }

    [Theory]
    [InlineData("a straight line", new float[] { 0, 0, 10, 0 }, new float[] { 0.1f, 0.1016f, 0.1f, 0.0984f, 1.1f, 0.1016f, 1.1f, 0.0984f })]
    [InlineData("a right angle", new float[] { 0, 0, 1, 0, 1, 1 }, new float[] { 0.1f, 0.1016f, 0.1f, 0.0984f, 0.1992f, 0.1016f, 0.2008f, 0.0984f, 0.1992f, 0.3f, 0.2008f, 0.3f })]
    public void A_line_has_the_same_thickness_all_along(string what, float[] coordinates, float[] outline)
    {
        Line<ZVLine2D>(coordinates);
        Assert.True(Drawn() == 1, what);
        float[] drawn = [.. Strips.Strip(0).ToArray().SelectMany(vertex => new[] { vertex.Place.X, vertex.Place.Y })];
        Assert.Equal(outline, drawn.Select(part => MathF.Round(part, 5)));
    }

    [Fact]
    public void A_line_is_drawn_for_its_camera_while_it_has_something_to_show()
    {
        Camera other = new SceneObject("Other").Add<Camera>();
        Line<ZVLine2D>(1, 1);
        ZVLine2D line = Line<ZVLine2D>(0, 0, 1, 1);
        Assert.Equal((1, 0), (Drawn(), Drawn(other)));

        line.Enabled = false;
        Assert.Equal(0, Drawn());
        line.Clear();
        line.param.vertices = [Vector2.Zero, Vector2.One];
        Assert.Equal((1, 0), (Drawn(), Drawn()));

        line.Enabled = true;
        system.active = false;
        Assert.Equal(0, Drawn());
    }

    [Fact]
    public void A_line_may_be_cut_at_a_corner_for_its_colour()
    {
        ZVLine2D line = Line<ZVLine2D>(0, 0, 1, 0, 2, 0);
        line.colorBorder = 1;
        Drawn();
        Assert.Equal(8, Strips.Strip(0).Length);
    }

    sealed class Labelled : ZVLine2D
    {
        public ZVLine2DRect Label = null!;

        public override void Move() => Label.MoveTo(param.vertices[0]);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_label_stays_on_its_line_when_the_lines_move_and_the_window_changes(bool matchX)
    {
        system.matchX = matchX;
        system.scale = new(2, 3);
        Labelled line = Line<Labelled>(1, 1, 2, 1);
        line.Label = new SceneObject("Label", Root).Add<ZVLine2DRect>();
        line.Label.system = system;

        system.Center = new(0.5f, -1);
        AssertOnLine();
        (Display.Width, Display.Height) = (1000, 800);
        AssertOnLine();

        void AssertOnLine()
        {
            Drawn();
            ReadOnlySpan<StripVertex> strip = Strips.Strip(0);
            Vector2 start = (strip[0].Place + strip[1].Place) / 2 * new Vector2(Display.Width, Display.Height);
            Assert.True(Vector3.Distance(new(start, 0), line.Label.Transform.Position) < 0.01f, $"{line.Label.Transform.Position} is not at {start}.");
        }
    }

    [Fact]
    public void Drawing_a_line_allocates_nothing()
    {
        Line<ZVLine2D>(0, 0, 1, 0, 1, 1, 2, 1);
        Drawn();
        long allocated = GC.GetAllocatedBytesForCurrentThread();
        Drawn();
        Assert.Equal(allocated, GC.GetAllocatedBytesForCurrentThread());
    }
}
