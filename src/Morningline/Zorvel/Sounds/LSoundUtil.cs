using Stage.Sound;

namespace Morningline.Zorvel;

/// <summary>Makes sound sources from templates.</summary>
public static class LSoundUtil
{
    /// <summary>A copy of the template, with its own clip unless another is given, added to a list of sources if there is one. Null without a template.</summary>
    public static AudioSource? AudioSource(AudioSource? template, Clip? clip, AudioParam? param = null, IList<AudioSource>? list = null)
    {
        if (template is null)
            return null;
        AudioSource source = ZVGameObject.Instantiate(template, parent: null);
        source.Enabled = false;
        source.Clip = clip ?? source.Clip;
        if (param is not null)
        {
            source.Loop = param.loop;
            source.PlayOnAwake = param.playOnAwake;
        }
        // Only now does it begin to act, and perhaps to play, with all that it was given.
        source.Enabled = true;
        list?.Add(source);
        return source;
    }
}
