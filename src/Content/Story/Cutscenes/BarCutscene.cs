namespace Content.Story.Cutscenes;

/// <summary>The youngest of the neighbours does business with whoever comes.</summary>
public static class BarCutscene
{
    public static SceneObject Build() => StoryPage.Make(
        "ROOM_NAME_BAR",
        new StoryPanel("CUTSCENE_BAR_1", Bar())
            .Show("piece bar lemonade tap", -330, 250, 330, isBehind: true)
            .Show("dialog_actor_lemonader", 30, 330, 330, isBehind: true).Alive().Rises(0.4f)
            .Show("counter", 30, 178, 620, isBehind: true)
            .Show("cherry5", -170, 335, 140)
            .Show("gold", 235, 255, 110).Arrives(1.2f, 3, fromRight: true),
        new StoryPanel("CUTSCENE_BAR_2", Bar())
            .Show("dialog_actor_rockstar", 372, 275, 310, isBehind: true).Arrives(0.4f, 3, fromRight: true)
            .Show("guitar", 390, 140, 300, isBehind: true).Tilted(62).Arrives(0.4f, 3, fromRight: true)
            .Show("piece bar ice freezer", 150, 165, 410, isBehind: true)
            .Show("dialog_actor_lemonader_happy", -250, 205, 330).Alive()
            .ShowMany(4, static (panel, i) => panel.Show("gold", -80, 90 + 34 * i, 100).Slides(1.3f + 0.3f * i, 0.3f, 250, 180).Pops(1.2f + 0.3f * i, 0.15f)),
        new StoryPanel("CUTSCENE_BAR_3", Backdrops.Table(0x58A8C0, 0xFFD0B0))
            .ShowBreaking("room bar", -190, 280, 590, at: 1)
            .Show("note", 45, 415, 170).Alive().Glides(0.4f, 0.6f, fromRight: true)
            .Show("dialog_actor_lemonader", 200, 200, 320).Arrives(1.7f, 4)
            .Show("gold", 430, 130, 120).Arrives(1.5f, 4)
            .ShowQuessa(-420, at: 2.6f));

    static SceneObject Bar() => Backdrops.Indoors(0xFFE28E, 0x7ED8C8, 0xF2913D);
}
