using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>Builds a car body from its rear end to its front. No face lies over another, so that nothing flickers in the distance.</summary>
sealed class CarBody
{
    /// <summary>The rows of a wall from the skirt to the roof. Windows are cut into one of them.</summary>
    const int WindowRow = 2;
    const int UpperRow = 3;

    const float Pillar = 0.25f;
    const float DoorFrame = 0.22f;

    /// <summary>Doors lie back in the wall, so they look a little darker.</summary>
    const float DoorShade = 0.12f;

    static readonly Color glass = Color.Rgb(38, 49, 58);
    static readonly Color gear = Color.Rgb(62, 64, 68);
    static readonly Color cooler = Color.Rgb(150, 154, 156);
    static readonly Color headLamp = Color.Rgb(255, 250, 226);
    static readonly Color tailLamp = Color.Rgb(176, 36, 32);

    /// <summary>Half the cross section, from the skirt to the middle of the roof, and how far a sloping front lies back at each height.</summary>
    static readonly (float X, float Y, float Back)[] section =
    [
        (1.36f, 0, 0.04f), (1.4f, 0.5f, 0), (1.4f, 0.95f, 0.12f), (1.4f, 1.8f, 0.55f), (1.4f, 2.15f, 0.8f), (1.2f, 2.46f, 1.05f), (0.7f, 2.6f, 1.25f),
    ];

    readonly Shape shape = new();
    readonly CarLook look;
    Ring last;

    CarBody(CarLook look)
    {
        this.look = look;
        last = new(-look.Rear);
    }

    public static Mesh Build(CarLook look)
    {
        CarBody body = new(look);
        body.PlainEnd(rear: true);
        body.Walls();
        if (look.Cab)
            body.Cab();
        else
            body.PlainEnd(rear: false);
        body.shape.Box(new(-1.15f, -0.5f, -4.4f), new(1.15f, 0, 4.4f), gear);
        body.shape.Box(new(-0.9f, 2.6f, 0.9f), new(0.9f, 2.85f, 3.7f), cooler);
        body.shape.Box(new(-0.9f, 2.6f, -3.7f), new(0.9f, 2.85f, -0.9f), cooler);
        return body.shape.Mesh();
    }

    /// <summary>Both sides and the roof, with the doors in their places and windows wherever there is room.</summary>
    void Walls()
    {
        for (int i = 0; i < look.Doors; i++)
        {
            float middle = look.OuterDoor * (2f * i / (look.Doors - 1) - 1);
            Windows(middle - look.DoorWidth / 2);
            Go(last.Z + DoorFrame, DoorShade);
            Go(middle + look.DoorWidth / 2 - DoorFrame, DoorShade, glazed: true);
            Go(last.Z + DoorFrame, DoorShade);
        }
        Windows(look.Front - look.Nose);
    }

    void Windows(float end)
    {
        float room = end - last.Z;
        int count = (int)((room - Pillar) / (look.Window + Pillar));
        float pillar = (room - count * look.Window) / (count + 1);
        for (int i = 0; i < count; i++)
        {
            Go(last.Z + pillar);
            Go(last.Z + look.Window, glazed: true);
        }
        Go(end);
    }

    void Go(float z, float shade = 0, bool glazed = false) => Go(new Ring(z), shade, glazed);

    /// <summary>Goes on with walls and roof as far as the next ring.</summary>
    void Go(Ring next, float shade = 0, bool glazed = false)
    {
        for (int i = 0; i + 1 < section.Length; i++)
        {
            Color color = glazed && i == WindowRow ? glass : i <= UpperRow ? Color.Lerp(look.Rows[i], gear, shade) : look.Roof;
            shape.Quad(last.At(i, 1), last.At(i + 1, 1), next.At(i + 1, 1), next.At(i, 1), color);
            shape.Quad(next.At(i, -1), next.At(i + 1, -1), last.At(i + 1, -1), last.At(i, -1), color);
        }
        int top = section.Length - 1;
        shape.Quad(last.At(top, -1), next.At(top, -1), next.At(top, 1), last.At(top, 1), look.Roof);
        last = next;
    }

    /// <summary>An end with a passage to the next car.</summary>
    void PlainEnd(bool rear)
    {
        End(rear, static (_, _) => false, [-1, 1]);
        (float from, float to) = rear ? (last.Z - 0.2f, last.Z) : (last.Z, last.Z + 0.2f);
        shape.Box(new(-0.5f, 0.05f, from), new(0.5f, 2.1f, to), gear);
    }

    /// <summary>The front with its windscreen, which slopes if the car has a nose.</summary>
    void Cab()
    {
        if (look.Nose > 0)
        {
            Go(new Ring(look.Front, 1, 0.84f), glazed: true);
            End(false, static (row, pane) => row is WindowRow or UpperRow && pane == 1, [-1, -0.94f, 0.94f, 1]);
        }
        else
        {
            End(false, static (row, pane) => row == WindowRow && pane is 1 or 3 or 5, [-1, -0.92f, -0.36f, -0.26f, 0.26f, 0.36f, 0.92f, 1]);
            Plate(0, 0.42f, 1.92f, glass);
        }
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            Plate(side * 0.92f, 0.13f, 0.62f, headLamp);
            Plate(side * 0.66f, 0.07f, 0.62f, tailLamp);
        }
        shape.Box(new(-0.16f, -0.3f, look.Front - 0.4f), new(0.16f, 0, look.Front + 0.2f), gear);
    }

    /// <summary>A lamp or a sign on the front.</summary>
    void Plate(float middle, float half, float bottom, Color color)
    {
        (float left, float right, float top, float z) = (middle - half, middle + half, bottom + 0.2f, look.Front + 0.04f);
        shape.Quad(new(right, bottom, z), new(right, top, z), new(left, top, z), new(left, bottom, z), color);
    }

    /// <summary>Closes the body. The cuts divide its width into panes, some of which are of glass.</summary>
    void End(bool rear, Func<int, int, bool> glazed, float[] cuts)
    {
        for (int row = 0; row + 1 < section.Length; row++)
        {
            for (int pane = 0; pane + 1 < cuts.Length; pane++)
            {
                (float left, float right) = rear ? (cuts[pane + 1], cuts[pane]) : (cuts[pane], cuts[pane + 1]);
                Color color = glazed(row, pane) ? glass : row <= UpperRow ? look.Rows[row] : look.Roof;
                shape.Quad(last.At(row, right), last.At(row + 1, right), last.At(row + 1, left), last.At(row, left), color);
            }
        }
    }

    /// <summary>The outline of the body at one place along it; a front slopes back and is narrower.</summary>
    readonly record struct Ring(float Z, float Slope = 0, float Width = 1)
    {
        public Vector3 At(int height, float across) =>
            new(across * Width * section[height].X, section[height].Y, Z - Slope * section[height].Back);
    }
}
