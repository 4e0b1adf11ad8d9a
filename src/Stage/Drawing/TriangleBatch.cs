using Silk.NET.OpenGL;
using Stage.Device;
using Stage.Scene;
using Stage.Typesetting;
using static Stage.Drawing.GraphicsCard;

namespace Stage.Drawing;

/// <summary>Collects triangles and draws them in as few calls as their order and their view allow.</summary>
sealed unsafe class TriangleBatch
{
    const int MostVertices = 3 * 8192;

    readonly GlyphAtlas atlas;
    readonly Vertex[] vertices = new Vertex[MostVertices];
    readonly uint shader = PanelShader.Load();
    readonly uint array;
    readonly uint buffer;
    readonly int viewLocation;
    int count;

    public TriangleBatch(GlyphAtlas atlas)
    {
        this.atlas = atlas;
        viewLocation = Shader.Location(shader, "view");
        array = Gl.GenVertexArray();
        Gl.BindVertexArray(array);
        buffer = Gl.GenBuffer();
        Gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffer);
        Gl.BufferData(BufferTargetARB.ArrayBuffer, (nuint)(MostVertices * sizeof(Vertex)), null, BufferUsageARB.DynamicDraw);
        Shader.DescribeInput<Vertex>(0, 3, nameof(Vertex.Position));
        Shader.DescribeInput<Vertex>(1, 2, nameof(Vertex.Place));
        Shader.DescribeInput<Vertex>(2, 2, nameof(Vertex.HalfSize));
        Shader.DescribeInput<Vertex>(3, 2, nameof(Vertex.CornerRadius));
        Shader.DescribeInput<Vertex>(4, 4, nameof(Vertex.Color), bytes: true);
        Shader.DescribeInput<Vertex>(5, 4, nameof(Vertex.BorderColor), bytes: true);
        Gl.BindVertexArray(0);
    }

    /// <summary>Room for so many vertices, three a triangle, which the caller fills at once.</summary>
    public Span<Vertex> Add(int added)
    {
        if (count + added > MostVertices)
            Flush();
        count += added;
        return vertices.AsSpan(count - added, added);
    }

    /// <summary>Adds characters, moved to their place.</summary>
    public void AddText(ReadOnlySpan<TextVertex> characters, in Matrix4x4 place, Color32 color)
    {
        Vertex vertex = new() { Color = color };
        for (int i = 0; i < characters.Length; i += Typesetter.VerticesPerCharacter)
        {
            // Blanks have no picture.
            if (characters[i].Atlas == characters[i + 2].Atlas)
                continue;
            Span<Vertex> added = Add(Typesetter.VerticesPerCharacter);
            for (int j = 0; j < added.Length; j++)
            {
                vertex.Position = Vector3.Transform(new Vector3(characters[i + j].Position, 0), place);
                vertex.Place = characters[i + j].Atlas;
                added[j] = vertex;
            }
        }
    }

    /// <summary>Draws what follows as seen through a matrix from places to the screen, whose edges lie at -1 and 1.</summary>
    public void ViewThrough(Matrix4x4 matrix)
    {
        Flush();
        Gl.UseProgram(shader);
        Shader.SetMatrix(viewLocation, matrix);
    }

    /// <summary>Draws what follows at places in screen pixels from the lower left corner.</summary>
    public void ViewPixels() =>
        ViewThrough(Matrix4x4.CreateScale(2f / Display.Width, 2f / Display.Height, 0) * Matrix4x4.CreateTranslation(-1, -1, 0));

    /// <summary>Draws what has been collected. To be called before anything changes that all triangles share.</summary>
    public void Flush()
    {
        if (count == 0)
            return;
        Gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffer);
        fixed (Vertex* first = vertices)
            Gl.BufferSubData(BufferTargetARB.ArrayBuffer, 0, (nuint)(count * sizeof(Vertex)), first);
        Gl.UseProgram(shader);
        Gl.ActiveTexture(TextureUnit.Texture0);
        Gl.BindTexture(TextureTarget.Texture2D, atlas.Texture());
        Gl.BindVertexArray(array);
        Gl.DrawArrays(PrimitiveType.Triangles, 0, (uint)count);
        Gl.BindVertexArray(0);
        count = 0;
    }
}
