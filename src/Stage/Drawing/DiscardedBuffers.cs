using System.Collections.Concurrent;
using System.Diagnostics;
using static Stage.Drawing.GraphicsCard;

namespace Stage.Drawing;

/// <summary>What meshes have left on the graphics card, until the thread that draws clears it away.</summary>
sealed class DiscardedBuffers
{
    /// <summary>How much of a picture's time may go into it: a whole landscape at once would stop the game for seconds.</summary>
    static readonly TimeSpan share = TimeSpan.FromMilliseconds(1);

    readonly ConcurrentQueue<(uint Array, uint Buffer)> pieces = new();

    public void Add(uint array, uint buffer) => pieces.Enqueue((array, buffer));

    public void Clear()
    {
        long start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start) < share && pieces.TryDequeue(out (uint Array, uint Buffer) piece))
        {
            if (piece.Array != 0)
                Gl.DeleteVertexArray(piece.Array);
            Gl.DeleteBuffer(piece.Buffer);
        }
    }
}
