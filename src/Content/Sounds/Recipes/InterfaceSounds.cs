using Content.Sounds.Making;
using static Content.Sounds.Making.Voices;
using static Content.Sounds.Making.Wave;

namespace Content.Sounds.Recipes;

static class InterfaceSounds
{
    public static readonly IReadOnlyList<SoundRecipe> All =
    [
        new("button", 0.2f, Loudness.Soft, static variant =>
            Knock(176 + 14 * variant) * (0.8f - 0.1f * variant) + Pop(280 + 20 * variant, 760 - 60 * variant).After(0.009f + 0.003f * variant))
            { IsNoise = true, Variants = 3 },
        new("toggle", 0.2f, Loudness.Soft, () => Knock(240) * 0.7f + Pop(420, 560).After(0.012f)) { IsNoise = true },
        new("empty_tap", 0.15f, Loudness.Faint, () => Knock(130)) { IsNoise = true },
        new("not_possible", 0.3f, Loudness.Soft, () => InTurn(0.1f, Knock(110), Knock(95) * 0.8f)) { IsNoise = true },
        new("tooltip", 0.15f, Loudness.Faint, () => Pop(450, 800)) { IsNoise = true },

        new("ui_window_open", 0.6f, Loudness.Soft, () => Whoosh() * 0.5f + InTurn(0.08f, Mallet("C5"), Mallet("G5")).After(0.09f)),
        new("ui_window_close", 0.5f, Loudness.Soft, () => Whoosh(2000, 400) * 0.4f + InTurn(0.08f, Mallet("G5"), Mallet("C5")).After(0.03f)),
        new("notification", 1.2f, Loudness.Soft, () => InTurn(0.16f, Bell("G5") * 0.8f, Bell("D6"))),
        new("dialog_next", 0.3f, Loudness.Soft, () => Whoosh(900, 2400, 0.16f) * 0.6f + Knock(150).After(0.1f) * 0.5f) { IsNoise = true },

        new("reward_get", 0.9f, Loudness.Soft, static variant => InTurn(0.08f, Bell(Notes.Step(12 - variant)) * 0.8f, Bell(Notes.Step(14 - variant))))
            { Variants = 3, IsShuffled = true, LeastPause = 0.09f },
        new("reward_arrive", 0.5f, Loudness.Soft, static step => Bell(Notes.Step(step + 6), 0.5f) + Pop(500, 900) * 0.3f)
            { Variants = 10, ClimbPause = 0.5f, LeastPause = 0.06f },
        new("task_done", 1.1f, Loudness.Normal, () => InTurn(0.09f, Bell("G5"), Bell("C6"), Bell("E6"))),
        new("purchase", 1.2f, Loudness.Normal, () =>
            InTurn(0.055f, Bell("E6", 0.3f), Bell("G6", 0.3f), Bell("D6", 0.3f), Bell("A6", 0.3f), Bell("E6", 0.3f), Bell("G6", 0.3f)) * 0.5f
            + (Bell("C5") + Bell("G5") + Bell("E6")).After(0.36f)),
        new("piggy", 0.5f, Loudness.Soft, () => InTurn(0.07f, Knock(420), Bell("E6", 0.2f) * 0.3f, Knock(360) * 0.7f, Bell("G6", 0.2f) * 0.2f)),
        new("level_up", 2, Loudness.Strong, Fanfares.Short),
        new("win_0", 2.4f, Loudness.Strong, Fanfares.Solemn),
    ];
}
