namespace Core.Audio.Presets;

/// <summary>All that can be heard, by key. Built-in resource "Audio/AudioSettings".</summary>
public sealed class AudioSettings(params IReadOnlyList<AudioPresetCollection> presetCollections)
{
    public IReadOnlyList<AudioPresetCollection> PresetCollections => presetCollections;

    /// <summary>Of two presets with the same key, the later one counts.</summary>
    public IReadOnlyDictionary<string, AudioPreset> AllAudioPresets => field ??= Index();

    public AudioPreset? GetPreset(string key) => AllAudioPresets.GetValueOrDefault(key);

    /// <summary>Any clip of this key.</summary>
    public string? GetClipId(string key)
    {
        if (GetPreset(key) is { } preset) return preset.GetRandomId();
        EngineConsole.Error($"key = {key} not found in AllAudioPresets");
        return null;
    }

    Dictionary<string, AudioPreset> Index()
    {
        var presets = new Dictionary<string, AudioPreset>();
        foreach (var preset in presetCollections.SelectMany(static collection => collection.Presets)) presets[preset.Key] = preset;
        return presets;
    }
}
