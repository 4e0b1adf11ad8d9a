using Stage.Scene;

namespace Morningline.Zorvel;

public sealed partial class ZVDispPanel
{
    /// <summary>Gives each message a line, and keeps the lines in order.</summary>
    public sealed class Brain(ZVDispPanel panel)
    {
        readonly ZDebugLine[] lines = [.. panel.texts.Select(text => new ZDebugLine(text))];
        readonly List<ZDebugLine> shown = [];
        bool state = true;

        /// <summary>A message without a line of its own takes the first free one; without a free one it is dropped.</summary>
        public void Log<T>(string key, T message, Color color, int sortOrder, bool calcTime)
        {
            ZDebugLine? line = Array.Find(lines, line => line.key == key);
            if (line is null)
            {
                line = Array.Find(lines, line => !line.alive);
                state = line is not null;
            }
            line?.Set(key, message, color, sortOrder, calcTime);
        }

        public void Update()
        {
            shown.Clear();
            foreach (ZDebugLine line in lines)
                if (line.alive)
                    shown.Insert(PlaceOf(line), line);
            for (int i = 0; i < shown.Count; i++)
                shown[i].Update(panel.positions[i]);
            panel.state = state || shown.Count < lines.Length;
        }

        int PlaceOf(ZDebugLine line)
        {
            int place = shown.Count;
            while (place > 0 && shown[place - 1].sortOrder > line.sortOrder)
                place--;
            return place;
        }
    }
}
