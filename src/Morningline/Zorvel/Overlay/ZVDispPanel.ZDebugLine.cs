using Stage.Device;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Zorvel;

public sealed partial class ZVDispPanel
{
    /// <summary>One line of the overlay, which fades unless its messages go on.</summary>
    public sealed class ZDebugLine(Text widget)
    {
        const float MessageLife = 1.5f;

        /// <summary>A timed line waits for its second message.</summary>
        const float TimedLife = 100_000;

        const float LifeASecond = 0.15f;
        const float ShareASecond = 6;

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
                point = MessageLife;
            else
                TakeOver(key, sortOrder, calcTime);
            text = sh.String(this.calcTime ? $"{message} {Clock.Now - startTime:F2}" : $"{message}");
            this.color = color == Color.Clear ? Color.White : color;
        }

        public void Update(float y)
        {
            point -= Clock.Delta * LifeASecond;
            UiRect rect = widget.Object.Rect;
            Vector3 place = rect.LocalPosition with { Y = y };
            rect.LocalPosition = init ? place : Vector3.Lerp(rect.LocalPosition, place, Math.Min(Clock.Delta * ShareASecond, 1));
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
            point = calcTime ? TimedLife : MessageLife;
            init = true;
        }
    }
}
