using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>The ground of a plot in a lattice of small squares, each corner measured once. So many of them make a large square, which knows what lies on it.</summary>
sealed class GroundGrid(Plot plot)
{
    /// <summary>How wide a small square is, how many of them a large one has each way, and how many of these a plot.</summary>
    public const int SmallSide = 5;
    public const int SmallInLarge = 5;
    const int LargeSide = SmallSide * SmallInLarge;
    public const int LargeInPlot = PlotKey.Size / LargeSide;

    /// <summary>One more large square around the plot is measured too.</summary>
    const int CornersASide = (LargeInPlot + 2) * SmallInLarge + 1;
    const int PatchesASide = LargeInPlot + 2;

    /// <summary>From afar one sees the tops of the trees, not the ground.</summary>
    public const float CanopyHeight = 6.5f;

    /// <summary>In towns, ground whose normal points less upwards than this is green, and the more so the steeper it is.</summary>
    const float EvenNormalY = 0.98f;
    const float GreenPerSlope = 10;

    /// <summary>However level the ground is there.</summary>
    const float GreenBesideLine = 0.5f;

    /// <summary>Nobody tills a narrower strip between two lines.</summary>
    const double WidestUntilled = 12;

    readonly float?[] heights = new float?[CornersASide * CornersASide];
    readonly Patch?[] patches = new Patch?[PatchesASide * PatchesASide];
    readonly bool?[] isFine = new bool?[PatchesASide * PatchesASide];

    /// <summary>How high the ground may be drawn at a place: as the square around has it, or as it lies, if that square is a large one.</summary>
    public static double HighestDrawn(Ground ground, double x, double z)
    {
        double drawn = DrawnHeight(ground, x, z, out bool fine);
        return fine ? drawn : Math.Max(ground.At(x, z), drawn);
    }

    /// <summary>How high the ground is drawn at a place. Each square is bent along the line from its first corner to its third.</summary>
    public static double DrawnHeight(Ground ground, double x, double z) => DrawnHeight(ground, x, z, out _);

    static double DrawnHeight(Ground ground, double x, double z, out bool fine)
    {
        fine = ground.IsWorked(SquareBegin(x, LargeSide) + LargeSide / 2.0, SquareBegin(z, LargeSide) + LargeSide / 2.0);
        double size = fine ? SmallSide : LargeSide;
        (double west, double south) = (SquareBegin(x, size), SquareBegin(z, size));
        (double right, double ahead) = ((x - west) / size, (z - south) / size);
        (double first, double third) = (ground.At(west, south), ground.At(west + size, south + size));
        double between = right > ahead ? ground.At(west + size, south) : ground.At(west, south + size);
        return first + Math.Max(right, ahead) * (between - first) + Math.Min(right, ahead) * (third - between);
    }

    /// <summary>The numbers of the large square on which a place lies, as the whole country counts them to the east and to the north.</summary>
    public static (int East, int North) Number(in ZPoint place) => ((int)((place.x - Survey.Origin) / LargeSide), (int)((place.z - Survey.Origin) / LargeSide));

    /// <summary>The same for a large square of the plot.</summary>
    public (int East, int North) Number(int x, int z) => (plot.Key.X * LargeInPlot + x, plot.Key.Z * LargeInPlot + z);

    /// <summary>What lies on a large square.</summary>
    public Patch Patch(int x, int z) =>
        patches[(z + 1) * PatchesASide + x + 1] ??= plot.Survey.Cover.At(East((x + 0.5) * SmallInLarge), North((z + 0.5) * SmallInLarge));

    /// <summary>Whether the ground of a large square changes so quickly that it takes small ones.</summary>
    public bool IsFine(int x, int z) =>
        isFine[(z + 1) * PatchesASide + x + 1] ??= plot.Survey.Ground.IsWorked(East((x + 0.5) * SmallInLarge), North((z + 0.5) * SmallInLarge));

    /// <summary>The surface at a corner, as one sees it from the plot's corner of the world.</summary>
    public SurfacePoint SmallCorner(int x, int z)
    {
        Vector3 place = plot.ToLocal(new(East(x), Height(x, z), North(z)));
        Vector3 normal = new(Height(x - 1, z) - Height(x + 1, z), 2 * SmallSide, Height(x, z - 1) - Height(x, z + 1));
        normal = Vector3.Normalize(normal);
        return new(place, normal, ColorAt(x, z, Math.Clamp((EvenNormalY - normal.Y) * GreenPerSlope, 0, 1)));
    }

    /// <summary>The same where four large squares meet: if all are wooded, it is the tops of the trees.</summary>
    public SurfacePoint LargeCorner(int x, int z)
    {
        SurfacePoint ground = SmallCorner(x * SmallInLarge, z * SmallInLarge);
        return ground with { Place = ground.Place + new Vector3(0, CornerTreetopHeight(x, z), 0) };
    }

    /// <summary>How high above the ground the treetops lie at a place, in small squares. At the edge of a wood they come down to it.</summary>
    public float TreetopHeight(float right, float ahead)
    {
        int x = Math.Min((int)right / SmallInLarge, LargeInPlot - 1), z = Math.Min((int)ahead / SmallInLarge, LargeInPlot - 1);
        return Grid.Between(CornerTreetopHeight(x, z), CornerTreetopHeight(x + 1, z), CornerTreetopHeight(x, z + 1), CornerTreetopHeight(x + 1, z + 1), right / SmallInLarge - x, ahead / SmallInLarge - z);
    }

    /// <summary>The same where four large squares meet.</summary>
    float CornerTreetopHeight(int x, int z) => IsWooded(x, z) ? CanopyHeight * (1 + 0.35f * Noise.Waves(East(x * SmallInLarge), North(z * SmallInLarge), 31)) : 0;

    /// <summary>Whether a large square lies deep in a wood, so that one sees only the tops of its trees.</summary>
    public bool IsDeepWood(int x, int z) => IsWooded(x, z) && IsWooded(x + 1, z) && IsWooded(x, z + 1) && IsWooded(x + 1, z + 1);

    /// <summary>Whether a track's bank or cutting has changed the ground at a corner, or two lines leave no more than a strip there.</summary>
    public bool IsWorked(int x, int z) =>
        Math.Abs(Height(x, z) - plot.Survey.Ground.Land(East(x), North(z))) > 0.2f || plot.Survey.Tracks.IsBetween(new(East(x), Height(x, z), North(z)), WidestUntilled);

    /// <summary>How high the water stands at a corner, if any is near.</summary>
    public float? WaterHeight(int x, int z) => plot.Survey.Ground.Water(East(x), North(z));

    public double East(double x) => plot.Key.West + x * SmallSide;

    public double North(double z) => plot.Key.South + z * SmallSide;

    /// <summary>Where the square begins on which a place lies.</summary>
    static double SquareBegin(double place, double size) => Math.Floor((place - Survey.Origin) / size) * size + Survey.Origin;

    float Height(int x, int z) =>
        heights[(z + SmallInLarge) * CornersASide + x + SmallInLarge] ??= (float)plot.Survey.Ground.At(East(x), North(z));

    bool IsWooded(int x, int z)
    {
        for (int i = x - 1; i <= x; i++)
            for (int j = z - 1; j <= z; j++)
                if (Patch(i, j).Cover != Cover.Wood || IsFine(i, j))
                    return false;
        return true;
    }

    /// <summary>Between the middles of large squares, the colours of what lies on them blend.</summary>
    /// <param name="grass">How much of a town's paving the grass of a slope hides.</param>
    Color ColorAt(int x, int z, float grass)
    {
        (double right, double ahead) = (x / (double)SmallInLarge - 0.5, z / (double)SmallInLarge - 0.5);
        (int left, int near) = ((int)Math.Floor(right), (int)Math.Floor(ahead));
        (float partX, float partZ) = ((float)(right - left), (float)(ahead - near));
        return Color.Lerp(Row(near), Row(near + 1), partZ);

        Color Row(int squareZ) => Color.Lerp(Of(left, squareZ), Of(left + 1, squareZ), partX);

        Color Of(int squareX, int squareZ)
        {
            Patch patch = Patch(squareX, squareZ);
            Color color = LandColors.Of(patch, East(x), North(z));
            // The water itself lies above the ground, between green banks.
            float green = patch.Cover == Cover.Water ? 1 : patch.Cover == Cover.Town ? Math.Max(grass, IsFine(squareX, squareZ) ? GreenBesideLine : 0) : 0;
            return green > 0 ? Color.Lerp(color, LandColors.Grass(East(x), North(z)), green) : color;
        }
    }
}
