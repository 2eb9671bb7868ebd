using Content.Ui.Kit;
using Core.UI.Buttons;
using Core.UI.Texts;

namespace Content.Ui.DailyBonus;

/// <summary>A day of the calendar: closed, today's, or ticked off. A wide one is the grand prize, with treasure on both sides.</summary>
public sealed class DayTile : Component
{
    const float WideFrom = 400;

    static readonly Tone Paper = new(0xFFFFFF, 0xFFF1D6, 0xE2BE92), Grand = new(0xFFF6CC, 0xFFD25A, 0xDB951E);
    static readonly PlateStyle Frame = new()
    {
        Radius = 56, Top = Color.Of(Palette.Yes.Light), Bottom = Color.Of(Palette.Yes.Base), RimWidth = 6, Shadow = 0.35f,
    };

    bool _isWide;
    Tone _paper = Paper;

    public required ButtonEx Button { get; init; }

    /// <summary>"Today", "Tomorrow" or a date.</summary>
    public required TextProxy Day { get; init; }
    public required CanvasGroup DayGroup { get; init; }

    public required Image Icon { get; init; }

    /// <summary>The same picture, pale, behind the tick.</summary>
    public required Image Taken { get; init; }

    public required TextProxy Count { get; init; }
    public required SceneObject Reward { get; init; }

    /// <summary>Around today's tile.</summary>
    public required SceneObject ReadyFrame { get; init; }

    public required SceneObject ClaimedMark { get; init; }
    public required CanvasGroup Group { get; init; }
    public required SceneObject Treasure { get; init; }

    public static SceneObject Make()
    {
        var (group, dayGroup) = (new CanvasGroup(), new CanvasGroup());
        Image icon = new(), taken = new() { Color = Color.White.WithAlpha(0.5f) };
        SceneObject day = Texts.Open("date", Texts.Ink(32)), count = Texts.Amount("count", Texts.White(44));
        var button = Buttons.Make("day", new(100, 100, 44, 10, 40), Paper);
        button.Get<ButtonLook>()!.GreysOut = false;
        var treasure = SceneObject.Ui("treasure").Filling()
            .Holding(Pictures.Of("treasure").At(0, 0.5f, 152, 16, 260, 260), Pictures.Of("prize2").At(1, 0.5f, -150, 4, 230, 230));
        var reward = SceneObject.Ui("reward").Holding(SceneObject.Ui("icon").With(icon).At(0, 4, 124, 124), count.At(0.5f, 0, 0, 40, 184, 56)).Filling();
        var claimed = SceneObject.Ui("claimed").Filling().Holding(
            SceneObject.Ui("plate").With(new Panel { Style = Plates.Well with { Radius = 46 } }).Filling(0, -10),
            SceneObject.Ui("taken").With(taken).At(0, 14, 132, 132), Pictures.Of("tick").At(32, -48, 104, 104));
        var frame = SceneObject.Ui("ready frame").With(new Panel { Style = Frame }, new Breathing()).Filling(-13, -23, -13, -13);
        return SceneObject.Ui("day tile")
            .With(group, new DayTile
            {
                Button = button.Button(), Day = day.Text(), DayGroup = dayGroup, Icon = icon, Taken = taken, Count = count.Text(), Reward = reward,
                ReadyFrame = frame, ClaimedMark = claimed, Group = group, Treasure = treasure,
            })
            .Holding(
                frame, button.Filling(), treasure, reward, claimed,
                SceneObject.Ui("caption").With(dayGroup).Holding(day.At(0.5f, 1, 0, -34, 176, 42)).Filling())
            .Sized(190, 240);
    }

    /// <summary>Shows the reward, on the background colour that it has on all screens.</summary>
    public void Show(string reward)
    {
        Icon.Sprite = Taken.Sprite = EngineHost.Current.Sprites.Find(reward);
        uint tint = Rewards.RewardCell.TintOf(reward);
        _paper = new(0xFFFFFF, tint, Palette.Mix(tint, 0x8A5A6A, 0.3f));
        if (!_isWide) Button.SceneObject.Get<ButtonLook>()!.Show(_paper);
    }

    protected override void OnLateUpdate(float delta)
    {
        bool isWide = RectTransform!.Size.X > WideFrom;
        Treasure.SetActive(isWide && Reward.ActiveSelf);
        // A day that has been claimed has no frame.
        ReadyFrame.Get<Panel>()!.Enabled = !ClaimedMark.ActiveSelf;
        if (_isWide == isWide) return;
        _isWide = isWide;
        Reward.RectTransform!.Fill(bottom: isWide ? 30 : 0);
        Reward.Transform.LocalScale = new(isWide ? 1.15f : 1);
        Button.SceneObject.Get<ButtonLook>()!.Show(isWide ? Grand : _paper);
    }
}
