using System.Numerics;
using Content.Ui.Kit;
using Core.Animations.State;
using Core.UI.Buttons;
using Core.UI.Texts;

namespace Content.Ui.Tasks;

/// <summary>One task: what to do, how far it is, and what it gives. What can be taken turns into a green button in the same place.</summary>
public sealed class TaskRow : Component
{
    public const float Width = 820, Height = 178;

    internal const float RewardPlace = -126;

    static readonly PlateStyle Ready = Plates.Card with { Bottom = Color.Of(0xE2F7CF), Rim = Color.Of(Palette.Yes.Light), RimWidth = 7, Shadow = 0.14f };

    public required Image Icon { get; init; }
    public required TextProxy Title { get; init; }
    public required Bar Progress { get; init; }

    /// <summary>"3/10", on the bar.</summary>
    public required TextProxy ProgressText { get; init; }

    /// <summary>What it gives, with its picture.</summary>
    public required TextProxy Reward { get; init; }

    public required ButtonEx TakeButton { get; init; }

    /// <summary>Plays "inprogress", "readytotake" and "taken".</summary>
    public required AnimatorProxy Animator { get; init; }

    /// <summary>The tick: at the picture while the reward waits, in place of the reward afterwards.</summary>
    public required SceneObject Checkmark { get; init; }

    public static SceneObject Make()
    {
        var (plate, icon, group) = (new Panel { Style = Plates.Card }, new Image(), new CanvasGroup());
        var text = Texts.Amount("progress text", Texts.White(30));
        var title = Texts.Open("title", new Label { Size = 42, Color = Color.Of(Palette.Ink), Align = TextAlign.Left });
        SceneObject bar = Bar.Make("progress", 376, 42, Palette.Go, text), reward = Texts.Amount("reward", Texts.White(48));
        var take = Buttons.Make("take", new(196, 124, 44, 12, 42), Palette.Yes,
            Texts.Fixed("REWARDS_COLLECT", Texts.White(42, Palette.Yes.Edge)).At(0, 28, 170, 54));
        var well = SceneObject.Ui("well").With(new Panel { Style = Plates.Well with { Radius = 40 } }).At(1, 0.5f, RewardPlace, 0, 176, 92);
        var tick = Pictures.Of("tick").At(0, 0.5f, 0, 0, 76, 76);
        var proxy = new AnimatorProxy();
        RectTransform mark = tick.RectTransform!, amount = reward.RectTransform!;
        Vector2 atPicture = new(142, -46), atEnd = new(Width + RewardPlace, 0);

        var animator = new Animator()
            .State(Look("inprogress", Plates.Card, hasWell: true).Slide(amount, new(RewardPlace, 0), new(RewardPlace, 0)), isDefault: true)
            .State(Look("readytotake", Ready, hasWell: false).Slide(amount, new(RewardPlace, 0), new(RewardPlace, -28), Ease.OutBack, end: 0.3f)
                .Slide(mark, atPicture, atPicture).Pop(tick.Transform, 0, 0.35f))
            .State(Look("taken", Plates.Card, hasWell: false).Scale(amount, 0, 0)
                .Slide(mark, atPicture, atEnd, Ease.InOutQuad, end: 0.3f).Scale(tick.Transform, 1, 1.35f, Ease.OutBack, 0.25f, 0.55f));
        return SceneObject.Ui("task")
            .With(group, plate, animator, proxy, new TaskRow
            {
                Icon = icon, Title = title.Text(), Progress = bar.Get<Bar>()!, ProgressText = text.Text(), Reward = reward.Text(), TakeButton = take.Button(),
                Animator = proxy, Checkmark = tick,
            })
            .Holding(
                SceneObject.Ui("ground").With(new Panel { Style = Plates.Cell(0xD6EEFF) with { Radius = 36, RimWidth = 6 } })
                    .Holding(SceneObject.Ui("icon").With(icon).At(0, 0, 112, 112)).At(0, 0.5f, 93, 0, 138, 138),
                title.At(0, 0.5f, 190 + 188, 32, 376, 56), bar.Put(0, 0.5f, 190 + 188, -34), well, take.With(new Breathing()).Put(1, 0.5f, RewardPlace, 4),
                reward.At(1, 0.5f, RewardPlace, 0, 180, 60), tick)
            .Sized(Width, Height);

        AnimationClip Look(string name, PlateStyle style, bool hasWell) => new AnimationClip(name).Do(0, () =>
        {
            plate.Style = style;
            well.SetActive(hasWell);
        }).Scale(amount, 1, 1);
    }
}
