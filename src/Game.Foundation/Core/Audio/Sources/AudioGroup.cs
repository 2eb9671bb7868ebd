namespace Core.Audio.Sources;

/// <summary>The sources of one key, one for each of its clips.</summary>
public sealed class AudioGroup(string key) : IDisposable
{
    readonly Dictionary<string, IAudioHelper> _helpers = [];

    public string Key { get; } = key;

    public void Add(string clipId, IAudioHelper helper) => _helpers[clipId] = helper;
    public IAudioHelper? TryGetValue(string clipId) => _helpers.GetValueOrDefault(clipId);

    public void Stop()
    {
        foreach (var helper in _helpers.Values)
            if (helper.IsLooped) helper.FadeSoundOut(destroyAfterFade: false, onFadeComplete: static faded => faded.StopSound());
            else helper.StopSound();
    }

    /// <summary>Loops fade with the switch; a sound that ends by itself is left to its end.</summary>
    public void SetState(bool isOn)
    {
        foreach (var helper in _helpers.Values)
        {
            if (!helper.IsLooped) continue;
            if (isOn) helper.FadeSoundIn();
            else helper.FadeSoundOut(destroyAfterFade: false);
        }
    }

    public void FadeSoundOut()
    {
        foreach (var helper in _helpers.Values) helper.FadeSoundOut(destroyAfterFade: false);
    }

    public void Dispose()
    {
        foreach (var helper in _helpers.Values) helper.Dispose();
    }
}
