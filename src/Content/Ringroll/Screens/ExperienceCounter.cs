using Content.Story.Tutorials;
using Content.Ui.Kit;
using Core.UI.Buttons;
using Core.UI.Fly;
using Core.UI.Texts;
using Features.PlayerLevels;
using Features.Tutorials;
using Gameplay.Currencies;
using Services.Attention;

namespace Content.Ringroll.Screens;

/// <summary>The next level on a star, and how far it is. When it is reached, the bar turns to gold and a present calls from its end.</summary>
public sealed class ExperienceCounter : Component
{
    public const float Width = 238;

    const float BarWidth = Width - 46;

    /// <inheritdoc cref="ExpBalanceView.LevelText"/>
    public required TextProxy Level { get; init; }

    /// <summary>Towards the next level.</summary>
    public required Bar Progress { get; init; }

    /// <summary>The present.</summary>
    public required AttentionMarkViewComponent Attention { get; init; }

    public void ShowReadyToGet() => Progress.Show(Palette.Gold);
    public void ShowInProgress() => Progress.Show(Palette.Go);

    public static SceneObject Make()
    {
        var number = Texts.White(36);
        var bar = Bar.Make("level progress", BarWidth, 54, Palette.Go).Holding(Texts.Amount("number", number).Filling(54, 0, 48));
        var level = Texts.Open("level", Texts.White(48, Palette.Go.Edge));
        var group = new CanvasGroup { Alpha = 0, BlocksPointer = false };
        var attention = new AttentionMarkViewComponent { AttentionContainerCanvasGroup = group };
        var button = new ButtonEx();
        button.ClickEvent.AddListener(Sound.Of("button"));
        var look = new ExperienceCounter { Level = level.Text(), Progress = bar.Get<Bar>()!, Attention = attention };
        var counter = SceneObject.Ui(GameCurrencyConsts.EXP).With(button, look)
            .Holding(
                Buttons.Whole(-10, -8, -30, -16), bar.Put(1, 0.5f, -BarWidth / 2, 0),
                Pictures.Of("exp").Holding(level.At(0, -4, 70, 60)).At(0, 0.5f, 50, 4, 112, 112),
                SceneObject.Ui("reward waits").With(group, attention)
                    .Holding(Pictures.Of("gift").With(new Beckoning()).Holding(Badge.Make("level reached", size: 48).At(22, 30, 48, 48)).At(0, 0, 80, 80))
                    .At(1, 0.5f, -20, 2, 0, 0))
            .ExplainedBy(TutorialFocusTargetTypeEnum.Tutorial_Focus_Ringroll_PlayerLevel).Sized(Width, 100);
        var view = new ExpBalanceView { CurrencyType = GameCurrencyConsts.EXP, OpenButton = button, AttentionMark = attention, LevelText = look.Level };
        view.NormalizedBalanceChanged.AddListener(share => look.Progress.Share = share);
        view.ReadyToGetReward.AddListener(look.ShowReadyToGet);
        view.InProgress.AddListener(look.ShowInProgress);
        return Counters.Counting(counter, view, number, FlyAttractorTypeEnum.exp);
    }
}
