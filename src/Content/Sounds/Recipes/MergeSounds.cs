using Content.Sounds.Making;
using Core.Audio;
using static Content.Sounds.Making.Voices;
using static Content.Sounds.Making.Wave;

namespace Content.Sounds.Recipes;

static class MergeSounds
{
    /// <summary>Levels of the merge items.</summary>
    const int Levels = 12;

    public static readonly IReadOnlyList<SoundRecipe> All =
    [
        new(AudioConstsClient.Merge2_screen_enter, 0.7f, Loudness.Soft, () => Whoosh() * 0.5f + InTurn(0.08f, Mallet("C5"), Mallet("G5")).After(0.09f)),
        new(AudioConstsClient.Merge2_screen_exit, 0.6f, Loudness.Soft, () => Whoosh(2000, 400) * 0.5f + InTurn(0.08f, Mallet("G5"), Mallet("C5")).After(0.05f)),

        new(AudioConstsClient.Merge2_cell_select, 0.35f, Loudness.Soft, () => Mallet("G4")),
        new(AudioConstsClient.Merge2_block_clicked, 0.2f, Loudness.Soft, () => Knock(100).Below(700)) { IsNoise = true },
        new(AudioConstsClient.Merge2_content_drag_begin, 0.15f, Loudness.Soft, () => Pop(320, 760)) { IsNoise = true },
        new(AudioConstsClient.Merge2_MoveContent, 0.2f, Loudness.Soft, () => Knock()) { IsNoise = true },
        new(AudioConstsClient.Merge2_SwapContent, 0.3f, Loudness.Soft, () => InTurn(0.08f, Pop(300, 560), Pop(400, 760))) { IsNoise = true },
        new(AudioConstsClient.Merge2_RemoveContent, 0.2f, Loudness.Soft, () => Pop(700, 240)) { IsNoise = true },
        new(AudioConstsClient.Merge2_AddContentToFreeSlot, 0.4f, Loudness.Soft, () => Pop() + Mallet("C5").After(0.05f)),
        new(AudioConstsClient.Merge2_CancelDrop, 0.6f, Loudness.Soft, () => InTurn(0.1f, Mallet("F4"), Mallet("C4"))),

        // One clip for each level: the game asks for that of the new item.
        new(AudioConstsClient.Merge2_MergeContent, 0.8f, Loudness.Normal, static step =>
            Pop() + InTurn(0.025f, Tone(step), Tone(step + 2), Tone(step + 5)).After(0.04f)
            + Bell(Notes.MergeStep(step + 5), 0.7f).After(0.09f) * 0.25f) { Variants = Levels },
        new(AudioConstsClient.Merge2_BrokeBlock, 0.35f, Loudness.Normal, () => Crunch() + Pop().After(0.08f)) { IsNoise = true },

        // The bell on a shop's counter.
        new("merge2_order_ready", 0.8f, Loudness.Soft, () => InTurn(0.12f, Bell("F6"), Bell("C6"))),

        new(AudioConstsClient.Merge2_content_info_open, 0.6f, Loudness.Soft, () => InTurn(0.08f, Pluck("G4"), Pluck("C5"))),
        new(AudioConstsClient.Merge2_content_info_close, 0.6f, Loudness.Soft, () => InTurn(0.08f, Pluck("C5"), Pluck("G4"))),
    ];

    static Making.Wave Tone(int step) => Mallet(Notes.MergeStep(step), 0.6f);
}
