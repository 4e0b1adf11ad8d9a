using System.Collections.Concurrent;
using System.Diagnostics;
using static Stage.Drawing.GraphicsCard;

namespace Stage.Drawing;

/// <summary>What meshes have left on the graphics card, until the thread that draws clears it away.</summary>
sealed class DiscardedBuffers
{
    /// <summary>A whole landscape at once would stop the game for seconds.</summary>
    static readonly TimeSpan timeAPicture = TimeSpan.FromMilliseconds(1);

    readonly ConcurrentQueue<(uint Array, uint Buffer)> waiting = new();

    public void Add(uint array, uint buffer) => waiting.Enqueue((array, buffer));

    public void DeleteSome()
    {
        long start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start) < timeAPicture && waiting.TryDequeue(out (uint Array, uint Buffer) piece))
        {
            if (piece.Array != 0)
                Gl.DeleteVertexArray(piece.Array);
            Gl.DeleteBuffer(piece.Buffer);
        }
    }
}
