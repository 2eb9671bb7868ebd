using Core.Audio;
using static Content.Sounds.Making.Voices;
using static Content.Sounds.Making.Wave;

namespace Content.Sounds.Recipes;

static class RoomSounds
{
    public static readonly IReadOnlyList<SoundRecipe> All =
    [
        new(AudioConsts.SFX_ROOM_ITEM_UPGRADE, 1.1f, Loudness.Normal, () => Crunch() * 0.6f + Knock(140).After(0.2f) + Glitter().After(0.3f)),
        new("room_item_show", 0.3f, Loudness.Soft, static variant =>
            Knock(128 + 13 * variant) + Pop(235 + 25 * variant, 660 - 40 * variant).After(0.042f + 0.008f * variant)) { IsNoise = true, Variants = 3 },
        new(AudioConstsClient.Room_CompleteAnimation, 2.4f, Loudness.Strong, Fanfares.Solemn),
        new("lock_click", 0.35f, Loudness.Soft, () => InTurn(0.09f, Latch(), Latch() * 0.7f)) { IsNoise = true },
        new("hidden_prize_open1", 0.8f, Loudness.Normal, () => Whoosh(300, 2600, 0.7f)) { IsNoise = true },
        new("hidden_prize_open_boom", 1.1f, Loudness.Strong, () => Drum() + Crunch() * 0.3f + Glitter().After(0.05f)),
        // The loud note with which the story begins. According to the dialogs it was an E flat.
        new("loud_note", 1.6f, Loudness.Loudest, static () =>
            (Pluck("Eb2", 1.5f) * 0.3f + Pluck("Eb3", 1.5f) * 0.8f + Pluck("Eb4", 1.5f) + Pluck("Eb5", 1.4f) * 0.8f + Drum(120) * 0.3f).Pressed(5)
            + Crunch().After(0.12f) * 0.5f),
    ];

    static Making.Wave Latch() => Bell(880, 0.12f) * 0.4f + Knock(330);
}
