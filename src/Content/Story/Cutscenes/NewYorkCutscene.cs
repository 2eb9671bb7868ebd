namespace Content.Story.Cutscenes;

/// <summary>Somebody with pink hair takes a taxi, and quite some luggage.</summary>
public static class NewYorkCutscene
{
    /// <summary>Where the loudspeakers stand, counted in loudspeakers.</summary>
    static readonly (float X, int Y)[] Tower = [(-1, 0), (0, 0), (1, 0), (-1, 1), (0, 1), (1, 1), (-0.5f, 2), (0.5f, 2), (-0.5f, 3), (0.5f, 3), (0, 4)];

    public static SceneObject Build() => StoryPage.Make(
        "ROOM_NAME_NEWYORK",
        new StoryPanel("CUTSCENE_NEWYORK_1", Street(), width: 0.5f, height: 1.5f)
            .Show("dialog_actor_rockstar_happy", 160, 350, 220, isBehind: true).Rises(2.3f, 0.4f)
            .Show("taxi", 18, 225, 440)
            .ShowMany(Tower.Length, static (panel, i) => panel.Show("loudspeaker", -12 + 68 * Tower[i].X, 385 + 110 * Tower[i].Y, 130).Drops(0.5f + 0.12f * i)),
        new StoryPanel(null, Street(), width: 0.5f, height: 1.5f)
            .Show("dialog_actor_rockstar", -165, 325, 220, isBehind: true).Arrives(0.5f, 4)
            .Show("taxi", 18, 185, 440, isBehind: true).Arrives(0.4f, 4)
            .ShowMany(Tower.Length, static (panel, i) => panel
                .Show("loudspeaker", -12 + 68 * Tower[i].X + 8 * Tower[i].Y * Tower[i].Y, 345 + 108 * Tower[i].Y, 130, isBehind: true).Tilted(-4 * Tower[i].Y)
                .Arrives(0.4f + 0.06f * Tower[i].Y, 4)),
        new StoryPanel("CUTSCENE_NEWYORK_3", Backdrops.Table(0x5A6CB8, 0xF7B070))
            .ShowBreaking("room newyork", 170, 280, 600, at: 1)
            .Show("note", -20, 425, 180).Alive().Glides(0.4f, 0.6f, fromRight: true)
            .Show("dialog_actor_newyorker_happy", -270, 215, 400).Alive().Glides(1.6f, 0.6f)
            .ShowQuessa(390, at: 2.2f));

    static SceneObject Street() => Backdrops.Outdoors(0x5A6CB8, 0xFFC08A, 0x7A6AA8, 0x5A5A78);
}
