namespace Content.Story.Cutscenes;

/// <summary>Halvena can sleep through anything, and wakes to find one more biscuit.</summary>
public static class VintageCutscene
{
    public static SceneObject Build() => StoryPage.Make(
        "ROOM_NAME_VINTAGE",
        new StoryPanel("CUTSCENE_VINTAGE_1", Parlour())
            .Show("piece vintage lamp", -350, 250, 430, isBehind: true)
            .Show("piece vintage armchair", -30, 260, 490)
            .Show("sleeper", -50, 245, 330).Alive()
            .Show("piece vintage tea table", 350, 165, 290)
            .Show(Shout.Make("CUTSCENE_VINTAGE_2", 90), 190, 400).Tilted(12).Alive().Pops(0.8f),
        new StoryPanel(null, Backdrops.Table(0x78B0B8, 0xF8D8C0), height: 1.15f)
            .ShowBreaking("room vintage", 215, 270, 570, at: 2)
            .Show("sleeper", -290, 225, 480, isBehind: true).Alive()
            .Show(Shout.Make("CUTSCENE_VINTAGE_2", 90), -110, 440).Tilted(12).Alive()
            .Show("note", -60, 215, 90).Arrives(0.4f, 4, fromRight: true).Vanishes(1.7f)
            .Show("note", 60, 300, 640).Pops(1.8f, 0.25f).Shakes(2).Vanishes(2.7f)
            .Show("note", -60, 130, 190).Alive().Pops(2.7f),
        new StoryPanel("CUTSCENE_VINTAGE_3", Parlour())
            .Show("piece vintage armchair old", -110, 270, 480)
            .Show("dialog_actor_halvena_happy", -110, 245, 350).Alive().Pops(0.4f)
            .Show("pick", 262, 380, 130).Tilted(-14).Drops(1)
            .Show("cookie8", 260, 195, 350)
            .ShowQuessa(-410, at: 2));

    static SceneObject Parlour() => Backdrops.Indoors(0xCFE6D6, 0xE8B4B4, 0xFFF6E6);
}
