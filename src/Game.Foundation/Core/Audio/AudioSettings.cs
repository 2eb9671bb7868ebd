using Core.CoreMath;

namespace Core.Audio;

/// <summary>The presets of all sounds and music, by key. Built-in resource "Audio/AudioSettings".</summary>
public sealed class AudioSettings(params IReadOnlyList<AudioPresetCollection> presetCollections)
{
    public IReadOnlyList<AudioPresetCollection> PresetCollections => presetCollections;

    /// <summary>Of two presets with the same key, the later one counts.</summary>
    public IReadOnlyDictionary<string, AudioPreset> AllAudioPresets => field ??= Index();

    public AudioPreset? GetPreset(string key) => AllAudioPresets.GetValueOrDefault(key);

    /// <summary>A random clip of this key.</summary>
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

/// <summary>How the sound of one key is played: one of its clips, at a volume and pitch that differ a little each time.</summary>
public sealed class AudioPreset(string key, params string[] clipIds)
{
    public const float UsualClimbPause = 1.5f;

    double _lastPlayed = double.NegativeInfinity;
    int _step;

    public string Key { get; } = key;
    public IReadOnlyList<string> ClipIds { get; } = clipIds;

    public FloatRange VolumeRange { get; init; } = new(1, 1);
    public FloatRange PitchRange { get; init; } = new(1, 1);

    /// <summary>The clips are the steps of a scale: played in quick succession, each sounds one step above the last.</summary>
    public bool IsClimbing { get; init; }

    /// <summary>Seconds after which a climbing sound begins at the bottom again.</summary>
    public float ClimbPause { get; init; } = UsualClimbPause;

    /// <summary>The shortest time between two plays, in seconds. Earlier requests are skipped: notes that follow more closely are noise.</summary>
    public float LeastPause { get; init; }

    /// <summary>While it plays, the music is quieter.</summary>
    public bool HushesMusic { get; init; }

    public bool IsTooEarly => EngineTime.RealNow - _lastPlayed < LeastPause;

    /// <summary>A new random value at each call, like the pitch.</summary>
    public float Volume => RandomSource.Float(VolumeRange.Min, VolumeRange.Max);

    public float Pitch => RandomSource.Float(PitchRange.Min, PitchRange.Max);

    /// <summary>The clip to play if the caller doesn't choose one.</summary>
    public int GetNextIndex()
    {
        double pause = EngineTime.RealNow - _lastPlayed;
        _lastPlayed = EngineTime.RealNow;
        if (!IsClimbing) return GetRandomIndex();
        return _step = pause < ClimbPause ? Math.Min(_step + 1, ClipIds.Count - 1) : 0;
    }

    public int GetRandomIndex() => RandomSource.Int(0, ClipIds.Count);

    /// <summary>If there is no clip at this index, a random one; null if the preset has no clips.</summary>
    public string? GetClipById(int index) => index >= 0 && index < ClipIds.Count ? ClipIds[index] : GetRandomId();

    public string? GetRandomId() => ClipIds.Random();
}

public sealed record AudioPresetCollection(string Key, IReadOnlyList<AudioPreset> Presets);
