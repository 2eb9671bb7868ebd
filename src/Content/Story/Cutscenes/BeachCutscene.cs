using Content.Ui.Kit;

namespace Content.Story.Cutscenes;

/// <summary>The sea takes its time, and so does Nalu.</summary>
public static class BeachCutscene
{
    public static SceneObject Build() => StoryPage.Make(
        "ROOM_NAME_BEACH",
        new StoryPanel("CUTSCENE_BEACH_1", Shore())
            .Show("dialog_actor_islander_happy", 45, 300, 290).Alive()
            .Show("piece beach hammock", 0, 248, 510),
        new StoryPanel("CUTSCENE_BEACH_2", Backdrops.Outdoors(0x5FB4E8, 0xFFE4C0, 0x5AC8E0, 0x2F9CD0))
            .Show("bottle", 0, 240, 420, isBehind: true).Arrives(0.4f, 5, fromRight: true)
            .Show("note", -10, 215, 130, isBehind: true).Arrives(0.4f, 5, fromRight: true)
            .ShowMany(5, static (panel, i) => panel.Show(Wave(), -480 + 240 * i, -66 + i % 2 * 20, isBehind: true).Alive()),
        new StoryPanel("CUTSCENE_BEACH_3", Shore(), height: 1.1f)
            .ShowBreaking("piece beach palm", -290, 280, 430, at: 1.1f)
            .ShowBreaking("piece beach parasol", 335, 215, 290, at: 1.4f)
            .ShowBreaking("piece beach sandcastle", 360, 140, 240, at: 1.7f)
            .Show("dialog_actor_islander", 60, 300, 280).Alive()
            .Show("piece beach hammock", 20, 247, 495)
            .Show("note", 0, 330, 480).Pops(0.5f, 0.5f).Vanishes(1.9f)
            .ShowQuessa(-420, at: 2.4f));

    static SceneObject Wave() => SceneObject.Ui("wave")
        .With(new Panel { Style = new() { Radius = 160, Top = Color.Of(0x6FD0EC), Bottom = Color.Of(0x2F9CD0) } }).At(0, 0, 380, 320);

    static SceneObject Shore() => Backdrops.Outdoors(0x5FB4E8, 0xFFE4C0, 0x4FC0DC, 0xF8DFA8, height: 205);
}
