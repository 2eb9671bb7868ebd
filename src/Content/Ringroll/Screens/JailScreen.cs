using Client.Gameplay.Ringroll.Jail.Screens;
using Content.Ui.Kit;
using Core.Animations.State;
using Core.UI.Elements;

namespace Content.Ringroll.Screens;

/// <summary>The part of the board's screen that is shown in jail: throws, fee and freedom on one paper.</summary>
public static class JailScreen
{
    const float Width = 900, Height = 560;

    /// <summary>How many pictures stand for the throws. If a visit has more or fewer throws, each picture stands for a share of them.</summary>
    const int Throws = 3;

    public static SceneObject Build()
    {
        var roll = Buttons.Main("jail_roll", "JAIL_THROW", Palette.Play);
        var fee = PurchaseButton.Make("jail_pay", ButtonShape.Main, Palette.Gold, Pictures.Of("gold").At(0, 0.5f, 84, 4, 104, 104));
        var tries = SceneObject.Ui("tries");
        var left = Texts.Open("tries left", Texts.Ink(56));
        var progress = Panel("progress", "JAIL_ROLL_A_DOUBLE", Palette.No, tries.At(0, 36, 0, 0), left.At(306, 36, 160, 72), roll.Put(-86, -138));
        var price = PriceLine.Make("JAIL_PAY_TO_LEAVE", out var amount);
        var fail = Panel("fail", "JAIL_NO_LUCK", Palette.No, price.At(0, 44, Width - 80, 56), fee.Put(-86, -138));

        var tick = Pictures.Of("tick").At(0, -56, 260, 260);
        var checkmark = new AnimatorProxy();
        var stars = new UiParticles { Sprite = EngineHost.Current.Sprites.Find("star"), Size = 72, Spread = 380, Life = new(0.6f, 0.9f) };
        var complete = Panel(
            "complete", "JAIL_FREE", Palette.Yes, SceneObject.Ui("shine").With(new Sunburst()).At(0, -56, 440, 440),
            SceneObject.Ui("stars").With(stars).At(0, -56, 10, 10),
            tick.With(checkmark, new Animator().State(new AnimationClip("Show").Do(0.2f, () => stars.Play(12))
                .Scale(tick.Transform, 0, 1, Ease.OutBack, end: 0.7f).Turn(tick.Transform, new(0, 0, 40), default, Ease.OutBack, end: 0.7f))));

        var countdown = Countdown.Make(150, out var autoskip);
        var paper = SceneObject.Ui("paper").With(new Panel { Style = Plates.Paper, IsPointerTarget = true })
            .Holding(progress, fail, complete, countdown.Put(306, -138)).At(0.5f, 0, 0, 430, Width, Height);
        var shadow = new CanvasGroup { Alpha = 0 };
        var whole = SceneObject.Ui("jail").Filling();
        // The panel waits until the bars have closed.
        var visibility = new RisingPanel { Panel = paper.RectTransform!, Whole = whole, WaitsBelow = true };

        var view = new JailScreenView
        {
            ProgressView = progress.Get<UIViewElement>()!, FailView = fail.Get<UIViewElement>()!, CompleteView = complete.Get<UIViewElement>()!,
            VisibilityComponent = visibility,
            CheckmarkAnimator = checkmark, RollButton = roll.Button(), PenaltyButton = fee.Purchase(), BackgroundShadowCanvasGroup = shadow,
            AutoskipView = autoskip,
        };
        view.ElapsedInfoChanged.AddListener(left.Text().SetText);
        view.FeeInfoChanged.AddListener(amount.SetText);
        view.BackgroundPictureFillChanged.AddListener(ShowThrows(tries, view.BackgroundFillStartOffset));
        view.BackPictureShown.AddListener(visibility.Rise);
        view.BackPictureShown.AddListener(Sound.Of("ui_window_open"));
        // Switched on only now, the fee button counts as new: it ignores a finger that is still tapping the throw button in the same place.
        view.FailView.BeforeAppear.AddListener(() => fee.SetActive(true));
        view.FailView.AfterHide.AddListener(() => fee.SetActive(false));

        // The player can throw while the countdown runs. After that, the button stays down until the dice have rolled.
        view.BackPictureShown.AddListener(() => HoldDown(false));
        autoskip.SwitchedOn.AddListener(() => HoldDown(false));
        autoskip.SwitchedOff.AddListener(() => HoldDown(true));
        return whole.With(view, visibility).Holding(Shade().With(shadow), paper);

        void HoldDown(bool isDown)
        {
            roll.Get<ButtonLook>()!.IsHeldDown = isDown;
            roll.Get<Breathing>()!.Enabled = !isDown;
        }
    }

    static SceneObject Panel(string name, string titleKey, Tone tone, params ReadOnlySpan<SceneObject?> content)
    {
        var group = new CanvasGroup { Alpha = 0 };
        return SceneObject.Ui(name).With(group, new UIViewElement { CanvasGroup = group })
            .Holding(Texts.Fixed(titleKey, Texts.White(80, tone.Outline)).At(0, 184, Width - 80, 110)).Holding(content).Filling();
    }

    static SceneObject Shade() => SceneObject.Ui("shadow")
        .With(new Panel { Style = Plates.Wash(Palette.Shade, Palette.Shade, 0.45f, 0.45f), GoesBeyondScreen = true }).Filling();

    /// <summary>The picture of a used throw turns pale.</summary>
    static Action<float> ShowThrows(SceneObject row, float emptyFill)
    {
        var cells = new CanvasGroup[Throws];
        for (int i = 0; i < Throws; i++)
        {
            cells[i] = new();
            row.Holding(SceneObject.Ui("try").With(cells[i], new Panel { Style = Plates.Cell(0xFFE9A8) with { Radius = 34 } })
                .Holding(Pictures.Of("dice").At(-32, 6, 84, 84), Pictures.Of("dice").At(34, -4, 84, 84)).At((i - (Throws - 1) / 2f) * 196 - 86, 0, 168, 124));
        }
        return fill =>
        {
            for (int i = 0; i < Throws; i++)
            {
                float alpha = fill > emptyFill + (1 - emptyFill) * (i + 0.5f) / Throws ? 0.3f : 1;
                if (cells[i].Alpha == alpha) continue;
                cells[i].Alpha = alpha;
                cells[i].SceneObject.Hop();
            }
        };
    }
}
