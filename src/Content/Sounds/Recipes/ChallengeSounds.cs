using Content.Sounds.Making;
using Core.Audio;
using static Content.Sounds.Making.Voices;
using static Content.Sounds.Making.Wave;

namespace Content.Sounds.Recipes;

/// <summary>The sounds of the tower and the lucky box.</summary>
static class ChallengeSounds
{
    public static readonly IReadOnlyList<SoundRecipe> All =
    [
        new("slice_cut", 0.3f, Loudness.Normal, () => Knock(120) + Crunch() * 0.4f) { IsNoise = true },
        new("slice_perfect", 0.9f, Loudness.Normal, () => Knock(120) + Bell("G5") * 0.7f + Bell("C6").After(0.07f)),
        new("slice_miss", 0.6f, Loudness.Normal, () => Whoosh(1400, 250, 0.4f) + Knock(90).After(0.35f)) { IsNoise = true },
        new(AudioConstsClient.TowerLevelUp, 0.7f, Loudness.Normal, static step =>
            InTurn(0.07f, Mallet(Notes.Step(step + 2)), Mallet(Notes.Step(step + 4), 0.6f))) { Variants = 10, ClimbPause = 8 },
        new(AudioConstsClient.TowerCompleted, 0.8f, Loudness.Soft, Over),
        new("tower_finished", 2.4f, Loudness.Strong, Fanfares.Climbing),

        new("luckybox_egg_touch", 0.2f, Loudness.Soft, () => Knock(270)) { IsNoise = true },
        new("luckybox_egg_rattle", 0.3f, Loudness.Normal, () => Knock(330) * 0.7f + Knock(270).After(0.09f)) { IsNoise = true, LeastPause = 0.6f },
        new("luckybox_egg_crack", 0.9f, Loudness.Normal, () => Crunch() + Glitter().After(0.1f)),
        new("luckybox_lucky", 1.2f, Loudness.Normal, () => InTurn(0.07f, Bell("G5"), Bell("C6"), Bell("E6")) + Glitter(10).After(0.2f) * 0.6f),
        new("luckybox_completed", 0.8f, Loudness.Soft, Over),
        new("luckybox_won", 2.4f, Loudness.Strong, Fanfares.Playful),
    ];

    /// <summary>One note that fits what sounds with it: a fanfare, or the tune of a loss.</summary>
    static Wave Over() => Mallet("C4", 0.8f);
}
