using Content.Sounds.Music;
using Content.Sounds.Recipes;
using Core.Audio;

namespace Content.Sounds;

/// <summary>Everything that can be heard. Nothing is recorded: the clips are worked out from their recipes in the background.</summary>
public static class SoundLibrary
{
    /// <summary>In the order in which a player hears them.</summary>
    static readonly IReadOnlyList<(string Name, IReadOnlyList<SoundRecipe> Recipes)> Effects =
    [
        ("interface", InterfaceSounds.All), ("board", BoardSounds.All), ("rooms", RoomSounds.All), ("merge", MergeSounds.All),
        ("challenges", ChallengeSounds.All),
    ];

    /// <summary>Of music, in decibels: well below the effects.</summary>
    const float MusicLoudness = -24.5f;

    static readonly IReadOnlyList<SoundClip> Music =
    [
        Loop("music_loop_01", BoardMusic.Bars, BoardMusic.BeatsPerMinute, BoardMusic.Make),
        Loop("music_loop_02", MergeMusic.Bars, MergeMusic.BeatsPerMinute, MergeMusic.Make),
        Loop("music_fight", FightMusic.Bars, FightMusic.BeatsPerMinute, FightMusic.Make),
    ];

    /// <summary>In the order in which they are worked out: the board's music takes long, and is wanted as soon as the game has loaded.</summary>
    public static IEnumerable<SoundClip> Clips => [.. ClipsOf(Effects.Take(2)), Music[0], .. ClipsOf(Effects.Skip(2)), .. Music.Skip(1)];

    public static void Register()
    {
        foreach (var clip in Clips) EngineHost.Current.Catalogue.Add(new($"sounds/{clip.Name}", ["audio"], typeof(SoundClip), () => clip));
        Resources.Register("Audio/AudioHelper", static () => new Template(
            "audiohelper", static () => new SceneObject("audiohelper").With(new SoundSource(), new AudioHelper())));
        Resources.Register("Audio/AudioSettings", static () => new AudioSettings(
            [
                .. Effects.Select(static group => new AudioPresetCollection(group.Name, [.. group.Recipes.Select(static recipe => recipe.Preset)])),
                new("music", [.. Music.Select(static clip => new AudioPreset(clip.Name, clip.Name))]),
            ]));
    }

    static IEnumerable<SoundClip> ClipsOf(IEnumerable<(string Name, IReadOnlyList<SoundRecipe> Recipes)> groups) =>
        groups.SelectMany(static group => group.Recipes).SelectMany(static recipe => recipe.Clips);

    static SoundClip Loop(string name, int bars, float beatsPerMinute, Func<float, short[]> make) =>
        new(name, bars * 4 * 60 / beatsPerMinute, () => make(MusicLoudness), channels: 2);
}
