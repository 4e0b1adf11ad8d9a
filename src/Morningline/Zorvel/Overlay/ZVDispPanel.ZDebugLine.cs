using Stage.Device;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Zorvel;

public sealed partial class ZVDispPanel
{
    /// <summary>One line of the overlay, which fades unless its messages go on.</summary>
    public sealed class ZDebugLine(Text widget)
    {
        /// <summary>The life that a message gives, and how much of it a second takes: ten seconds.</summary>
        const float Life = 1.5f;
        const float Fading = 0.15f;

        /// <summary>A timed line waits this long for its second message.</summary>
        const float Patience = 100_000;

        /// <summary>How much of the way to its place a line goes in a second.</summary>
        const float Pace = 6;

        readonly ZVStringWithHeader<string> sh = new();
        readonly CanvasGroup? canvasGroup = widget.Object.Get<CanvasGroup>();
        string text = "";
        Color color;
        float point;
        bool init;
        bool calcTime;
        double startTime;

        public string? key { get; private set; }

        public int sortOrder { get; private set; }

        public bool alive => point > 0;

        public void Set<T>(string key, T message, Color color, int sortOrder, bool calcTime)
        {
            if (alive)
                point = Life;
            else
                TakeOver(key, sortOrder, calcTime);
            text = sh.String(this.calcTime ? $"{message} {Clock.Now - startTime:F2}" : $"{message}");
            this.color = color == Color.Clear ? Color.White : color;
        }

        public void Update(float y)
        {
            point -= Clock.Delta * Fading;
            UiRect rect = widget.Object.Rect;
            Vector3 place = rect.LocalPosition with { Y = y };
            rect.LocalPosition = init ? place : Vector3.Lerp(rect.LocalPosition, place, Math.Min(Clock.Delta * Pace, 1));
            init = false;
            widget.Value = text;
            widget.Color = color;
            canvasGroup?.Alpha = Math.Clamp(point, 0, 1);
        }

        void TakeOver(string key, int sortOrder, bool calcTime)
        {
            this.key = key;
            this.sortOrder = sortOrder;
            this.calcTime = calcTime;
            sh.header = $"[{key}] ";
            startTime = Clock.Now;
            point = calcTime ? Patience : Life;
            init = true;
        }
    }
}
