namespace Content.Story.Cutscenes;

/// <summary>The first thing that a new player sees: one loud note, what is left of the tea house, and how to build it again.</summary>
public static class IntroCutscene
{
    public static SceneObject Build() => StoryPage.Make(
        "ROOM_NAME_JAPAN",
        new StoryPanel("CUTSCENE_INTRO_1", Backdrops.Table(0x7F8DE8, 0xFFC9B8))
            .Show("room japan", 205, 270, 610)
            .Show(Quessa.Make(450, isHappy: true), -320, 221, isBehind: true).Rises(0.4f)
            .Show("steam", -138, 236, 92).Alive().Fades(1.1f, 0.5f),
        new StoryPanel("CUTSCENE_INTRO_2", Backdrops.Table(0x6A6FD0, 0xF2A0C0), width: 0.5f, height: 1.1f)
            .ShowBreaking("room japan", 50, 300, 470, at: 1.3f)
            .Show(Quessa.Make(230, isHappy: false), -150, 142)
            .Show(Quessa.Make(230, isHappy: true), -150, 142).Clears(1.3f, 0.1f)
            .Show("note", 122, 178, 230).Alive().Pops(0.4f, 0.9f).Arrives(0.4f, 3, fromRight: true),
        new StoryPanel("CUTSCENE_INTRO_3", Backdrops.Indoors(0xE8C2A8, 0xC9C58E, 0x8E5240), width: 0.5f, height: 1.1f)
            .Show("dialog_actor_hero", 100, 380, 270).Alive().Pops(1.4f)
            .Show("hammer", 200, 330, 130).Pops(1.6f)
            .Show("dice board", 0, 215, 430)
            .Show("king", -95, 310, 190).Alive().Jumps(0.5f, 2)
            .Show("gold", 40, 230, 110).Pops(1.1f).Jumps(1.1f, 1),
        new StoryPanel("CUTSCENE_INTRO_4", Backdrops.Table(0x8B6BD8, 0xFFB8A0))
            .Show("room japan old", 225, 280, 560).Clears(2, 0.2f)
            .Show("room japan", 225, 280, 560).Fades(1.8f, 0.2f).Shakes(1.8f)
            .Show("dices", -350, 205, 300).Arrives(0.3f, 2)
            .Show("gold", -150, 170, 170).Pops(0.8f).Jumps(0.8f, 1)
            // It strikes at the moment in which the room becomes whole.
            .Show("hammer", 40, 330, 250).Pops(1.15f, 0.3f).Jumps(1.45f, 1)
            .Show("cup", 410, 140, 190).Glides(2, 1));
}
