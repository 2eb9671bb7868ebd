using Client.Gameplay.RoomBuild.Room.HiddenPrizes;
using Content.Ui.Kit;

namespace Content.RoomBuild;

/// <summary>
/// Now and then a present hides in a finished room. A ring shows the time until the next one is there; then a button helps to find it.
/// </summary>
static class HiddenPrizePanel
{
    public const float Width = 216, Height = 232;

    static readonly ButtonShape Shape = new(Width, 200, 58, 15, 44);

    public static SceneObject Make()
    {
        var (waiting, ready) = (new CanvasGroup(), new CanvasGroup { Alpha = 0 });
        SceneObject ring = Ring.Make("ring", 150, 18), time = Texts.Open("time", Texts.White(36));
        var clock = SceneObject.Ui("waiting").With(waiting).Filling().Holding(
            SceneObject.Ui("plate").With(new Panel { Style = Plates.Night with { Radius = 85, RimWidth = 6 } })
                .Holding(Ring.Make("track", 150, 18, Palette.NightLight).Put(0, 0), ring.Put(0, 0), Pictures.Of("gift").At(0, 0, 92, 92))
                .At(0.5f, 1, 0, -85, 170, 170),
            SceneObject.Ui("tag").With(new Panel { Style = Plates.Night with { Radius = 27 } }).Holding(time.Filling(10, 0, 10)).At(0.5f, 0, 0, 34, 190, 54));
        var find = Buttons.Make(
            "find_prize", Shape, Palette.Gold, Pictures.Of("gift").With(new Beckoning()).At(0, 42, 164, 164),
            Texts.Fixed("ROOM_PRIZE_SEARCH", Texts.White(Shape.TextSize, Palette.Gold.Outline)).At(0, -60, 196, 60),
            Buttons.Whole(top: -32));
        var view = new HiddenPrizeUIView { WaitingContainer = waiting, ReadyContainer = ready, CooldownTimerText = time.Text(), MainButton = find.Button() };
        view.NormalizedProgressChanged.AddListener(left => ring.Get<Ring>()!.Share = left);
        return SceneObject.Ui("hidden prize").With(view)
            .Holding(clock, SceneObject.Ui("ready").With(ready).Filling()
                .Holding(SceneObject.Ui("shine").With(new Sunburst()).At(0, 10, 420, 420), find.Put(0, 8)))
            .Sized(Width, Height);
    }
}
