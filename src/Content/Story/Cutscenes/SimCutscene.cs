namespace Content.Story.Cutscenes;

/// <summary>An office where even a catastrophe is a good meeting.</summary>
public static class SimCutscene
{
    /// <summary>Where the balls lie in the end, from the middle of the pit.</summary>
    static readonly (float X, float Y)[] Balls = [(-215, -60), (-190, 240), (-60, 280), (150, 250), (235, -50), (310, -90)];

    public static SceneObject Build() => StoryPage.Make(
        "ROOM_NAME_SIM",
        new StoryPanel("CUTSCENE_SIM_1", Office())
            .Show("piece sim whiteboard", 110, 250, 460, isBehind: true)
            .Show("dialog_actor_cartoonboss_happy", -200, 215, 390, isBehind: true).Alive().Pops(0.4f)
            .Show("piece sim robot", 360, 185, 290).Pops(0.9f),
        new StoryPanel(null, Office())
            .Show("piece sim slide", 200, 265, 530)
            .Show("note", -200, 312, 200).Slides(0.9f, 0.7f, 490, 150).Pops(0.4f)
            .Show("piece sim ball pit", -200, 140, 420)
            .ShowMany(Balls.Length, static (panel, i) => panel
                .Show($"ball {i}", -200 + Balls[i].X, 150 + Balls[i].Y, 50).Slides(1.6f, 0.35f, -Balls[i].X, -Balls[i].Y).Pops(1.55f, 0.1f)),
        new StoryPanel("CUTSCENE_SIM_3", Backdrops.Table(0x9A8AE8, 0xFFE0A0))
            .ShowBreaking("room sim", 210, 275, 560, at: 0.4f)
            .Show("dialog_actor_cartoonboss_happy", -230, 312, 330, isBehind: true).Rises(1.1f).Jumps(1.8f, 2, 48)
            .Show("piece sim ball pit", -240, 140, 440)
            .ShowQuessa(390, at: 2));

    static SceneObject Office() => Backdrops.Indoors(0x9ADCF4, 0xA8E08A, 0xFFFFFF);
}
