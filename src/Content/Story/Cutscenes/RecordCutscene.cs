using Content.Ui.Kit;

namespace Content.Story.Cutscenes;

/// <summary>The first page again, from the other side of the wall.</summary>
public static class RecordCutscene
{
    /// <summary>In the order in which the note comes by. On that Tuesday, the winter cabin had no guest yet.</summary>
    static readonly (uint Colour, string Name)[] Neighbours =
    [
        (0x4FB4E8, "dialog_actor_islander"), (0xC8404E, "piece christmas snowman"), (0xF2A03D, "dialog_actor_lemonader"),
        (0x9A6BE6, "dialog_actor_cartoonboss"), (0x4F6FB8, "dialog_actor_newyorker"), (0x6FB5A5, "dialog_actor_halvena"),
        (0x8A90B8, "dialog_actor_castlelord"), (0xE0568E, "dialog_actor_dorvi"),
    ];

    public static SceneObject Build() => StoryPage.Make(
        "ROOM_NAME_RECORD",
        new StoryPanel("CUTSCENE_RECORD_1", Backdrops.Table(0x3A2E78, 0xF08AC8))
            .Show("room record", 205, 270, 610)
            .Show("dialog_actor_rockstar_happy", -320, 221, 450, isBehind: true).Rises(0.4f)
            .Show("cup", -130, 165, 210, isBehind: true).Alive().Rises(0.4f),
        new StoryPanel("CUTSCENE_RECORD_2", Backdrops.Table(0x4A3A98, 0xE878C0), width: 0.5f, height: 1.1f)
            .ShowMany(11, static (panel, i) => panel
                .Show("loudspeaker", (i % 2 == 0 ? -1 : 1) * (200 - i * 10), 465 - i * 25, 120 + i * 9).Pops(0.5f + 0.12f * i, 0.3f))
            .Show("dialog_actor_rockstar", 0, 200, 300).Alive(),
        new StoryPanel(null, Backdrops.Table(0xB0708A, 0xF0B898), width: 0.5f, height: 1.1f)
            .ShowMany(Neighbours.Length, static (panel, i) =>
            {
                float at = 0.6f + 0.7f * (i / 3) + 0.15f * (i % 3);
                ShowWindow(Neighbours[i].Name.Replace("dialog_actor_", "startled ")).Tilted(i % 2 == 0 ? 5 : -5).Fades(at, 0).Shakes(at);
                ShowWindow(Neighbours[i].Name).Clears(at, 0).Shakes(at);

                StoryPanel ShowWindow(string who) => panel
                    .Show(LitWindow.Make(Neighbours[i].Colour, who, 136), 155 - i % 3 * 155, 414 - i / 3 * 160, isBehind: true);
            })
            .Show(LitWindow.Make(0xF27A8A, Quessa.Make(116, isHappy: true), 136), -155, 94, isBehind: true)
            .ShowMany(3, static (panel, row) => panel
                .Show("note", 0, 414 - row * 160, 130, isBehind: true).Glides(0.5f + 0.7f * row, 0.35f, fromRight: true).Leaves(0.85f + 0.7f * row, 0.35f)),
        new StoryPanel("CUTSCENE_RECORD_4", Backdrops.Table(0x3A2E78, 0xF08AC8))
            .Show("room record old", 255, 235, 500)
            .Show("dialog_actor_rockstar_talking", -320, 221, 450, isBehind: true).Alive()
            .ShowMany(5, static (panel, i) => panel.Show(DarkStar(), -155 + 78 * i, 450).Pops(0.8f + 0.2f * i)));

    static SceneObject DarkStar() =>
        SceneObject.Ui("star").With(new Image { Sprite = StoryPictures.Of("star_empty", 76), Color = Color.Of(0x54448C) }).At(0, 0, 76, 76);
}
