using Stage.Scene;
using Stage.Sound;
using Stage.Ui;

namespace Morningline.Zorvel;

/// <summary>The sounds of a control. They follow its pointer handler, its button's own listener, or plain clicks, whichever it has.</summary>
public sealed class ZVPointerEventSound : Component, IPointerClick
{
    ZVPointerHandler? hander;
    Button? button;

    /// <summary>The sounds to choose from; templates among them are copied when the control awakes.</summary>
    public AudioSource?[] audios { get; set; } = [];

    /// <summary>The sound to play next; a negative one is silent.</summary>
    public int index { get; set; }

    protected override void Awake()
    {
        for (int i = 0; i < audios.Length; i++)
            ZVGameObject.TryLoadPrefab(ref audios[i], Transform);
        hander = Object.Get<ZVPointerHandler>();
        button = Object.Get<Button>();
        if (button is { LayoutClick: not null })
            button.Clicked += Play;
    }

    public void Play() => Play(index);

    public void Play(int i)
    {
        if (i >= 0 && i < audios.Length)
            audios[i]?.Play();
    }

    public void PointerClick(Pointer pointer)
    {
        if (Enabled && hander is null && button is not { LayoutClick: not null })
            Play();
    }
}
