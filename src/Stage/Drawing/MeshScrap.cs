using System.Collections.Concurrent;
using Rlgl = Raylib_cs.Rlgl;

namespace Stage.Drawing;

/// <summary>What meshes have left on the graphics card, until the thread that draws clears it away.</summary>
sealed class MeshScrap
{
    readonly ConcurrentQueue<(uint Array, uint Buffer)> pieces = new();

    public void Add(uint array, uint buffer) => pieces.Enqueue((array, buffer));

    public void Clear()
    {
        while (pieces.TryDequeue(out (uint Array, uint Buffer) piece))
        {
            if (piece.Array != 0)
                Rlgl.UnloadVertexArray(piece.Array);
            Rlgl.UnloadVertexBuffer(piece.Buffer);
        }
    }
}
