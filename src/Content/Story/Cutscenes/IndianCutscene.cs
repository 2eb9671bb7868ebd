namespace Content.Story.Cutscenes;

/// <summary>The elephant of the palace hears the note, and faints on the palace.</summary>
public static class IndianCutscene
{
    public static SceneObject Build() => StoryPage.Make(
        "ROOM_NAME_INDIAN",
        new StoryPanel("CUTSCENE_INDIAN_1", Hall(), width: 0.5f)
            .Show("dialog_actor_dorvi_happy", 50, 472, 230).Pops(1.3f)
            .Show("piece indian elephant", 0, 245, 420).Swells(0.5f, 0.8f, from: 0.25f),
        new StoryPanel(null, Hall(), width: 0.5f)
            .Show("piece indian elephant", 150, 175, 760, isBehind: true).Shakes(2.2f)
            .Show("note", -5, 470, 150).Alive().Arrives(0.5f, 4, fromRight: true).Shakes(2.2f),
        new StoryPanel("CUTSCENE_INDIAN_3", Backdrops.Table(0x4FA8B8, 0xF7B9D0), height: 1.4f)
            .ShowBreaking("room indian", 0, 420, 960, at: 0.9f)
            .Show("fainted elephant", 10, 340, 680).Drops(0.5f)
            .ShowMany(3, static (panel, i) => panel.Show("star", -390 + 62 * i, 300 - 70 * i, 70).Alive().Pops(1.5f + 0.15f * i))
            .ShowQuessa(-400, at: 1.8f));

    static SceneObject Hall() => Backdrops.Indoors(0xFFC766, 0xE8784E, 0xD8326E);
}
