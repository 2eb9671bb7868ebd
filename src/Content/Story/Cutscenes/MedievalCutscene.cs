namespace Content.Story.Cutscenes;

/// <summary>A lord who fears nothing hears somebody count to two.</summary>
public static class MedievalCutscene
{
    public static SceneObject Build() => StoryPage.Make(
        "ROOM_NAME_MEDIEVAL",
        new StoryPanel("CUTSCENE_MEDIEVAL_1", Hall())
            .Show("piece medieval armour", -330, 250, 410, isBehind: true)
            .Show("piece medieval throne", 0, 290, 580)
            .Show("dialog_actor_castlelord_happy", -5, 205, 330).Alive().Pops(0.5f)
            .Show("piece medieval dragon", 330, 165, 290).Pops(1.2f),
        new StoryPanel(null, Backdrops.Table(0x7A86C8, 0xF0C8A0), height: 1.15f)
            .ShowBreaking("room medieval", -205, 265, 600, at: 1.2f)
            .Show(Shout.Make("CUTSCENE_MEDIEVAL_2", 176), 160, 270).Tilted(9).Swells(0.4f, 1, from: 0.1f).Shakes(1.4f),
        new StoryPanel("CUTSCENE_MEDIEVAL_3", Hall())
            .Show("piece medieval throne old", 370, 290, 430, isBehind: true)
            .Show("dialog_actor_castlelord", -50, 235, 360, isBehind: true).Rises(0.5f).Shakes(1.7f).Shakes(2.3f)
            .Show("piece medieval dragon", 180, 280, 280, isBehind: true).Rises(1.1f).Shakes(1.7f).Shakes(2.3f)
            .Show("quilt", 60, 130, 650)
            .ShowQuessa(-410, at: 2.4f));

    static SceneObject Hall() => Backdrops.Indoors(0xB4BAD6, 0x9496B4, 0x6A6E94);
}
