using Content.Sounds.Making;
using Core.Audio;

namespace Content.Sounds;

/// <summary>How loud a sound is beside the others, in decibels.</summary>
public enum Loudness
{
    Faint = -29,
    /// <summary>Heard all the time, noticed by nobody.</summary>
    Soft = -23,
    /// <summary>The answer to something the player did.</summary>
    Normal = -17,
    /// <summary>Something has happened.</summary>
    Strong = -14,
    /// <summary>Nothing else may be as loud.</summary>
    Loudest = -10,
}

/// <summary>The sound of one key.</summary>
/// <param name="Key">What the game asks for.</param>
/// <param name="Seconds">Its length.</param>
/// <param name="Loudness">Beside the others.</param>
/// <param name="Make">The sound, or its variant of this number.</param>
public sealed record SoundRecipe(string Key, float Seconds, Loudness Loudness, Func<int, Wave> Make)
{
    public SoundRecipe(string key, float seconds, Loudness loudness, Func<Wave> make) : this(key, seconds, loudness, _ => make()) { }

    /// <summary>
    /// A noise has no note that could be out of tune. So its pitch varies a little, because the same sound each time would soon seem mechanical.
    /// </summary>
    public bool IsNoise { get; init; }

    /// <summary>
    /// For notes, each variant is one step higher on the scale, and quick repetitions climb them. For noises, and with
    /// <see cref="IsShuffled"/>, a variant is chosen at random.
    /// </summary>
    public int Variants { get; init; } = 1;

    /// <summary>The variants are tunes of which any may come next, not steps of a scale.</summary>
    public bool IsShuffled { get; init; }

    /// <summary>A repetition within this time sounds one step higher.</summary>
    public float ClimbPause { get; init; } = AudioPreset.UsualClimbPause;

    /// <inheritdoc cref="AudioPreset.LeastPause"/>
    public float LeastPause { get; init; }

    public IEnumerable<SoundClip> Clips => Enumerable.Range(0, Variants).Select(variant =>
        new SoundClip(ClipId(variant), Seconds, () => Mastering.Finish(Make(variant), Seconds, (float)Loudness)));

    public AudioPreset Preset => new(Key, [.. Enumerable.Range(0, Variants).Select(ClipId)])
    {
        IsClimbing = Variants > 1 && !IsNoise && !IsShuffled,
        ClimbPause = ClimbPause,
        LeastPause = LeastPause,
        HushesMusic = Loudness >= Loudness.Strong && !IsNoise,
        VolumeRange = new(0.9f, 1),
        PitchRange = IsNoise ? new(0.97f, 1.03f) : new(1, 1),
    };

    string ClipId(int variant) => Variants == 1 ? Key : $"{Key}_{variant + 1}";
}
