using Content.Ui.Kit;

namespace Content.Story.Cutscenes;

/// <summary>The lord of the castle takes a holiday from the dragon. The dragon knows where.</summary>
public static class ChristmasCutscene
{
    static readonly (uint Colour, string Neighbour)[] Doors = [
        (0x5FA595, "dialog_actor_halvena"), (0x3E6FB0, "dialog_actor_newyorker"), (0x9A5BE6, "dialog_actor_cartoonboss"),
        (0xF2913D, "dialog_actor_lemonader"), (0xC8283E, "prize1")];

    public static SceneObject Build() => StoryPage.Make(
        "ROOM_NAME_CHRISTMAS",
        new StoryPanel("CUTSCENE_CHRISTMAS_1", Backdrops.Indoors(0xFFE9C8, 0xC8906A, 0xFFE9C8))
            .ShowMany(Doors.Length, static (panel, i) => panel.Show(Door(i), -400 + 200 * i, 325, isBehind: true).Jumps(0.7f + 0.3f * i, 1, 24))
            .Show("piece medieval dragon", -150, 150, 230).Arrives(0.4f, 6)
            .Show("piece medieval chest", 80, 140, 210).Arrives(0.4f, 6)
            .Show("dialog_actor_castlelord_happy", 320, 175, 280).Arrives(0.4f, 6),
        new StoryPanel("CUTSCENE_CHRISTMAS_2", Backdrops.Table(0x3E5C9A, 0xC8D8F4))
            .Show("room christmas old", 190, 280, 600)
            .Show("dialog_actor_castlelord", -270, 210, 400).Fades(1.5f, 0.1f)
            .Show("dialog_actor_castlelord_happy", -270, 210, 400).Glides(0.4f, 0.6f).Clears(1.5f, 0.1f),
        new StoryPanel("CUTSCENE_CHRISTMAS_3", Backdrops.Indoors(0xC84050, 0xB87850, 0xFFF6EA))
            .Show("piece christmas fireplace", -190, 270, 470)
            .Show("dialog_actor_castlelord", 405, 260, 270).Pops(1.4f)
            .Show("piece christmas tree", 300, 235, 440)
            .Show("letter", 50, 245, 380).Drops(0.5f)
            .ShowQuessa(-410, at: 2.3f));

    static SceneObject Door(int i) => SceneObject.Ui("door")
        .With(new Panel { Style = new() { Radius = 34, Top = Color.Of(Doors[i].Colour), Bottom = Color.Of(Palette.Mix(Doors[i].Colour, 0x40204A, 0.3f)) } })
        .At(0, 0, 172, 300).Holding(LitWindow.Make(Palette.Mix(Doors[i].Colour, Palette.White, 0.4f), Doors[i].Neighbour, 136).Put(0, 56));
}
