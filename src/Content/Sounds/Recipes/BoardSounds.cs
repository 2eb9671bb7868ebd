using Content.Sounds.Making;
using Core.Audio;
using static Content.Sounds.Making.Voices;
using static Content.Sounds.Making.Wave;

namespace Content.Sounds.Recipes;

static class BoardSounds
{
    public static readonly IReadOnlyList<SoundRecipe> All =
    [
        // The sounds of a die, softer with each bounce.
        new("dice", 0.2f, Loudness.Normal, static variant => Die(235 + 15 * variant, variant)) { IsNoise = true, Variants = 3 },
        new("dice_bounce", 0.2f, Loudness.Soft, static variant => Die(260 + 15 * variant, variant)) { IsNoise = true, Variants = 3 },
        new("dice_rest", 0.2f, Loudness.Faint, static variant => Die(285 + 15 * variant, variant)) { IsNoise = true, Variants = 3 },
        new(AudioConstsClient.RollDiceNotEnough, 0.6f, Loudness.Soft, () => InTurn(0.12f, Mallet("E4"), Mallet("C4"))),

        new("slot_actor_arrive", 0.35f, Loudness.Soft, static step => Mallet(Notes.Step(step)) + Knock(170) * 0.3f) { Variants = 12, ClimbPause = 0.6f },
        new("slot_actor_arrive_challenge", 0.8f, Loudness.Normal, () =>
            InTurn(0.03f, Mallet("C5", 0.7f), Mallet("E5", 0.7f), Mallet("G5", 0.7f), Mallet("C6", 0.7f))),
        // Heard after nearly every roll, so it must not always be the same tune.
        new("slot_reward", 1.1f, Loudness.Soft, static variant => RewardTune(variant) + Glitter(10).After(0.5f) * 0.5f) { Variants = 4, IsShuffled = true },
        new("slot_shock_wave_0", 0.6f, Loudness.Strong, () => Drum()) { IsNoise = true },
        new("slot_shock_wave_1", 0.2f, Loudness.Normal, () => Knock(130)) { IsNoise = true },
        new("slot_shock_wave_2", 0.2f, Loudness.Soft, () => Knock(165)) { IsNoise = true },
        new("slot_shock_wave_3", 0.2f, Loudness.Faint, () => Knock(210)) { IsNoise = true },

        new("tile_tap", 0.4f, Loudness.Soft, static step => Pop() + Mallet(Notes.Step(step + 5)) * 0.6f) { Variants = 6 },
        new("house_show", 0.3f, Loudness.Soft, () => Knock() + Pop(260, 620).After(0.06f)) { IsNoise = true },
        new("house_complete", 1.3f, Loudness.Normal, () =>
            Knock() + InTurn(0.08f, Mallet("C5"), Mallet("E5"), Mallet("G5"), Mallet("C6", 0.7f)).After(0.04f) + Glitter().After(0.4f) * 0.6f),
        new("house_hide", 0.3f, Loudness.Soft, () => Pop(620, 260) + Knock(120).After(0.08f)) { IsNoise = true },
        new("slot_loss", 0.7f, Loudness.Soft, () => Knock(95) + InTurn(0.08f, Mallet("A4", 0.4f), Mallet("E4", 0.5f), Mallet("C4", 0.6f))),
        new("catapult_wind", 0.9f, Loudness.Soft, () => Knock(180) + Knock(205).After(0.26f) + Knock(235).After(0.52f)) { IsNoise = true },
        new("catapult", 0.6f, Loudness.Normal, () => Knock(110) + Whoosh(300, 2600, 0.45f).After(0.03f)) { IsNoise = true },
        new("catapult_pass", 1.3f, Loudness.Faint, () => Whoosh(300, 900, 1.3f)) { IsNoise = true },
        new("catapult_fall", 0.62f, Loudness.Soft, () => Whistle(0.62f)),
        new("card_turn", 0.5f, Loudness.Soft, () => Whoosh(700, 2200, 0.18f) + Mallet("E5").After(0.14f)),
        new("charger_full", 0.9f, Loudness.Normal, () => InTurn(0.07f, Mallet("E5"), Mallet("G5"), Mallet("C6", 0.7f))),

        new(AudioConstsClient.PenaltyProtected, 1.2f, Loudness.Normal, () => InTurn(0.09f, Bell("C5"), Bell("G5"), Bell("C6"))),
        new("jail_bars", 0.7f, Loudness.Normal, () => InTurn(0.05f, Clang(), Clang() * 0.6f, Clang() * 0.4f) + Drum(70) * 0.5f) { IsNoise = true },
        new(AudioConstsClient.JailSuccess, 1.4f, Loudness.Normal, () => InTurn(0.09f, Bell("C5"), Bell("G5"), Bell("C6")) + Glitter(12).After(0.25f)),
        new(AudioConstsClient.JailFail, 0.7f, Loudness.Soft, () => InTurn(0.16f, Mallet("E4", 0.5f), Mallet("C4", 0.6f))),
    ];

    static Wave RewardTune(int variant) => variant switch
    {
        0 => InTurn(0.16f, Won("G4"), Won("C5"), Won("E5"), Won("G5")),
        1 => InTurn(0.16f, Won("E4"), Won("G4"), Won("C5"), Won("E5")),
        2 => InTurn(0.16f, Won("C5"), Won("G4"), Won("E5"), Won("C5")),
        _ => InTurn(0.16f, Won("G4"), Won("E5"), Won("D5"), Won("G5")),
    };

    /// <summary>A bell rings along, as in the fanfares. A mallet alone would sound like one more step of the token.</summary>
    static Wave Won(string note) => Mallet(note) + Bell(2 * Notes.Hertz(note), 0.6f) * 0.7f;

    /// <summary>An edge first, and then a side.</summary>
    static Wave Die(float hertz, int variant) => (Knock(hertz) + Knock(1.7f * hertz).After(0.011f + 0.006f * variant) * 0.5f).Pressed(1.6f);

    /// <summary>Of something that falls from high up.</summary>
    static Wave Whistle(float seconds) =>
        Sine(seconds, time => 1500 - 900 * time / seconds).Shaped(time => MathF.Sin(MathF.PI * MathF.Pow(time / seconds, 2)));

    static Wave Clang() => Bell(310, 0.4f) * 0.5f + Knock(280);
}
