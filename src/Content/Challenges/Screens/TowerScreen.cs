using Client.Gameplay.Tower;
using Content.Ui.Kit;
using Core.Patterns.Mediators;
using Core.UI.Buttons;
using Gameplay.Currencies.Views;

namespace Content.Challenges.Screens;

/// <summary>The tower's screen: a tap anywhere drops the slice. What the run is worth lies below, where the eye rests between two taps.</summary>
static class TowerScreen
{
    public static SceneObject Build()
    {
        SceneObject gold = ChallengeParts.Gold(), help = ChallengeParts.Help(), focusPoint = SceneObject.Ui("focus point").At(0, 60, 0, 0);
        var timeLeft = Countdown.Make(130, out var countdown).Put(0.5f, 0, 0, 486);
        Label floorsText = Texts.White(54), precisionText = Texts.White(50), bestText = Texts.White(34);
        var floors = ChallengeParts.Fact("floors", "tower", "TOWER_FLOORS", floorsText).With(new FadesAtSide()).Put(0, 1, 182, -246);
        var precision = ChallengeParts.Fact("precision", "star", "TOWER_PRECISION", precisionText).With(new FadesAtSide()).Put(1, 1, -182, -246);
        precision.Holding(SceneObject.Ui("record").With(new Panel { Style = Plates.Tag(Palette.Gold, 26) }).At(0.5f, 0, 12, -36, 262, 52).Holding(
            Pictures.Of("task_arriveatslotchallenge").At(0, 0.5f, 18, 2, 60, 60),
            Texts.Fixed("TOWER_BEST", Texts.White(30)).At(0, 0.5f, 84, 0, 70, 40), Texts.Open("best", bestText).Filling(120, 0, 12)));
        var info = new TowerInfoPanelView();
        info.ProgressChanged.AddListener(text => floorsText.Text = text);
        info.PrecisionChanged.AddListener(text => precisionText.Text = text);
        info.MaxRecordChanged.AddListener(text => bestText.Text = text);

        // As large as the screen. Both the button and the call to tap disappear at the end of the run.
        var call = new CanvasGroup { Alpha = 0 };
        var slice = SceneObject.Ui("start").With(new TouchArea(), new QuickButton(), call).Filling()
            .Holding(SceneObject.Ui("call").With(new Panel { Style = Plates.Night with { Radius = 60 } }).At(0.5f, 0, 0, 166, 560, 120)
                .Holding(ChallengeParts.Call("TOWER_TAP", Palette.Play).Filling()));
        var reward = Reward(focusPoint);
        var view = new TowerActivityScreenView
        {
            GoldBalanceView = gold.Get<BalanceView>()!, HelpButtonView = help.Add(new ButtonMediatorComponent()),
            SliceButtonView = slice.Add(new ButtonMediatorComponent { VisibilityComponent = Shown.Of(slice) }), RewardView = reward, AutoskipView = countdown,
            InfoPanelView = info,
        };
        view.EnterStarted.AddListener(() => call.Alpha = 0);
        view.StateChanged.AddListener(state =>
        {
            if (state == nameof(TowerViewStateEnum.Play)) call.FadeTo(1, 0.3f);
        });

        var coming = new Sliding(
            (gold, new(0, 300)), (help, new(0, 300)), (floors, new(-500, 0)), (precision, new(500, 0)), (reward.SceneObject, new(0, -600)));
        coming.ComeWith(view);
        return SceneObject.Ui("tower screen").With(coming, view).Filling().Holding(
            Twilight.Behind(coming, Twilight.Above(360), Twilight.Below()), slice, SceneObject.Ui("info").With(info).Filling().Holding(floors, precision),
            reward.SceneObject, focusPoint, gold, help, timeLeft);
    }

    /// <summary>What the run is worth. It jumps to the focus point when it is collected.</summary>
    static TowerRewardView Reward(SceneObject focusPoint)
    {
        var worth = Texts.Amount("worth", Texts.Ink(72));
        var factor = ChallengeParts.Factor(out var factorText).Put(1, 1, -50, 4);
        var plate = SceneObject.Ui("plate").With(new Panel { Style = Plates.Paper with { Radius = 64 } }).Filling()
            .Holding(worth.Filling(30, 0, 30), factor);
        var view = new TowerRewardView
        {
            Container = plate.Transform, GetRewardFocusPoint = focusPoint.Transform, VisibilityComponent = Shown.Of(plate),
            MultiplierTextView = factorText,
        };
        view.RewardInfoChanged.AddListener(text =>
        {
            worth.Text().SetText(text);
            plate.Hop(1.12f);
        });
        return SceneObject.Ui("reward").At(0.5f, 0, 0, 330, 420, 128).Holding(plate).Add(view);
    }

    /// <summary>Reacts when the finger comes down, not when it is lifted: by then the slice has moved on.</summary>
    sealed class QuickButton : ButtonEx
    {
        public override void OnPointerDown(PointerEvent pointer)
        {
            base.OnPointerDown(pointer);
            if (IsInteractive) ExternalClick();
        }

        public override void OnPointerClick(PointerEvent pointer) { }
    }
}
