using Stage.World;

namespace Stage.Drawing;

/// <summary>What the sun sees around the eye: whatever lies behind that is in the shade. The land is drawn now and then, what may move in each picture.</summary>
sealed class ShadowMap
{
    public const int Pixels = 1024;

    /// <summary>The side of the ground in the picture, in metres. The eye stands nearer to one edge than to the other, which lies ahead.</summary>
    const float Side = 150;
    const float Ahead = 0.3f * Side;

    /// <summary>What stands on the ground shows up to about this height.</summary>
    const float Height = 16;

    /// <summary>What throws a shadow on the picture's middle from so many metres away still shows.</summary>
    const float Depth = 250;

    /// <summary>The land is drawn again once the eye has gone so many metres, and after so many pictures: more of it may have been built.</summary>
    const float Stride = 10;
    const int Lifetime = 60;

    /// <summary>Where the eye has jumped to, much of the land may still be missing: then it is drawn again after so many pictures, twice as many, and so on.</summary>
    const float Jump = 100;
    const int Soon = 3;

    /// <summary>The cosine of the angle by which the sun moves at a time. If it moved all the time, the shadows' edges would crawl.</summary>
    const float Step = 0.999998f;

    readonly SolidShader shader = new(ShadowShader.Load(), shadows: true);
    readonly DepthTexture land = new(Pixels);
    readonly DepthTexture vehicles = new(Pixels);

    Vector3 sun = Vector3.UnitY;

    /// <summary>The picture's middle, as seen from the ground's fixed point.</summary>
    Vector3 middle = new(float.PositiveInfinity);
    int age;
    int lifetime = Lifetime;

    /// <summary>Takes places, as seen from the eye, to pixels and to the depth at which the sun sees them.</summary>
    public Matrix4x4 ToPicture { get; private set; }

    public void Draw(Camera camera, SolidRenderer solids)
    {
        if (Daylight.Sun.Y <= 0)
            return;
        Vector3 ground = Daylight.Ground - camera.Transform.Position;
        Vector3 wanted = Vector3.Normalize(camera.Transform.Forward with { Y = 1e-6f }) * Ahead - ground;
        float moved = Vector3.Distance(wanted, middle);
        bool late = ++age > lifetime || !(moved < Stride);
        if (Vector3.Dot(Daylight.Sun, sun) < Step)
            (sun, late) = (Vector3.Normalize(Daylight.Sun), true);
        Quaternion rotation = Rotation();
        // A low sun sees the ground from the side, so a narrow picture holds it all.
        Vector2 size = new(Side, sun.Y * Side + MathF.Sqrt(1 - sun.Y * sun.Y) * Height);
        if (late)
            (middle, age, lifetime) = (WholePixels(wanted, rotation, size / Pixels), 0, moved < Jump ? Math.Min(2 * lifetime, Lifetime) : Soon);
        Frustum frustum = new(middle + ground, rotation, size, Depth, Pixels);
        ToPicture = frustum.ToScreen * Matrix4x4.CreateScale(Pixels / 2f, Pixels / 2f, 0.5f) * Matrix4x4.CreateTranslation(Pixels / 2f, Pixels / 2f, 0.5f);
        if (late)
        {
            land.Begin();
            solids.Draw(camera, frustum, shader, Group.Land);
        }
        vehicles.Begin();
        solids.Draw(camera, frustum, shader, Group.Vehicles);
        DepthTexture.End();
    }

    public void Show(int landLocation, int vehiclesLocation)
    {
        land.Show(landLocation, 1);
        vehicles.Show(vehiclesLocation, 2);
    }

    /// <summary>The picture moves over the ground by whole pixels, so that the shadows' edges lie still.</summary>
    static Vector3 WholePixels(Vector3 place, Quaternion rotation, Vector2 pixel)
    {
        Vector3 seen = Vector3.Transform(place, Quaternion.Inverse(rotation));
        Vector3 whole = new(MathF.Round(seen.X / pixel.X) * pixel.X, MathF.Round(seen.Y / pixel.Y) * pixel.Y, seen.Z);
        return place + Vector3.Transform(whole - seen, rotation);
    }

    /// <summary>Looks along the sun's light.</summary>
    Quaternion Rotation()
    {
        Vector3 right = Vector3.Normalize(Vector3.Cross(sun, Vector3.UnitY));
        Vector3 up = Vector3.Cross(right, sun);
        return Quaternion.CreateFromRotationMatrix(new(
            right.X, right.Y, right.Z, 0, up.X, up.Y, up.Z, 0, -sun.X, -sun.Y, -sun.Z, 0, 0, 0, 0, 1));
    }
}
