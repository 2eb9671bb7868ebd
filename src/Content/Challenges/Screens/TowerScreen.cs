using Client.Gameplay.Tower;
using Content.Ui.Kit;
using Core.Patterns.Mediators;
using Core.UI.Buttons;
using Core.UI.Popups;
using Gameplay.Currencies.Views;

namespace Content.Challenges.Screens;

/// <summary>The tower's screen: a tap anywhere drops the slice. What the run is worth lies below, where the eye rests between two taps.</summary>
public sealed class TowerScreen
{
    readonly Label _floors = Texts.White(54), _precision = Texts.White(50), _best = Texts.White(34, Palette.Gold.Outline);
    readonly SceneObject _reward = Texts.Amount("worth", Texts.Ink(72));
    readonly AutoskipView _countdown;
    readonly Sliding _coming;

    public TowerScreen()
    {
        Gold = ChallengeParts.Gold();
        Help = ChallengeParts.Help();
        var timeLeft = Countdown.Make(130, out _countdown).Put(0.5f, 0, 0, 486);
        SceneObject floors = ChallengeParts.Fact("floors", "tower", "TOWER_FLOORS", _floors).With(new FadesAtSide()).Put(0, 1, 182, -246);
        SceneObject precision = ChallengeParts.Fact("precision", "star", "TOWER_PRECISION", _precision).With(new FadesAtSide()).Put(1, 1, -182, -246);
        precision.Holding(SceneObject.Ui("record").With(new Panel { Style = Plates.Tag(Palette.Gold, 26) }).At(0.5f, 0, 12, -36, 262, 52).Holding(
            Pictures.Of("task_arriveatslotchallenge").At(0, 0.5f, 18, 2, 60, 60),
            Texts.Fixed("TOWER_BEST", Texts.White(30, Palette.Gold.Outline)).At(0, 0.5f, 84, 0, 70, 40), Texts.Open("best", _best).Filling(120, 0, 12)));
        Info = SceneObject.Ui("info").Filling().Holding(floors, precision);

        Multiplier = SceneObject.Ui("multiplier").With(new Panel { Style = Plates.Tag(Palette.Play, 44) })
            .Holding(Texts.Open("times", Texts.White(50, Palette.Play.Edge)).Filling()).At(1, 1, -8, -6, 104, 88);
        Multiplier.Transform.LocalEuler = new(0, 0, -8);
        Reward = SceneObject.Ui("reward").At(0.5f, 0, 0, 330, 420, 128)
            .Holding(SceneObject.Ui("plate").With(new Panel { Style = Plates.Paper with { Radius = 64 } }).Filling()
                .Holding(_reward.Filling(30, 0, 30), Multiplier));
        FocusPoint = SceneObject.Ui("focus point").At(0, 60, 0, 0);
        Slice = SceneObject.Ui("start").With(new TouchArea(), new QuickButton()).Filling()
            .Holding(SceneObject.Ui("call").With(new Panel { Style = Plates.Night with { Radius = 60 } }).At(0.5f, 0, 0, 166, 560, 120)
                .Holding(ChallengeParts.Call("TOWER_TAP", Palette.Play).Filling()));
        _coming = new((Gold, new(0, 300)), (Help, new(0, 300)), (floors, new(-500, 0)), (precision, new(500, 0)), (Reward, new(0, -600)));
        Element = SceneObject.Ui("tower screen").With(_coming).Filling()
            .Holding(Twilight.Behind(_coming, Twilight.Above(360), Twilight.Below()), Slice, Info, Reward, FocusPoint, Gold, Help, timeLeft);
        Element.Add(Connect());
    }

    public SceneObject Element { get; }
    public SceneObject Gold { get; }
    public SceneObject Help { get; }
    public SceneObject Info { get; }

    /// <summary>The button that drops the slice, as large as the screen, with the call to tap. Both disappear at the end of the run.</summary>
    public SceneObject Slice { get; }

    /// <summary>Jumps to the focus point when it is collected.</summary>
    public SceneObject Reward { get; }

    public SceneObject FocusPoint { get; }
    public SceneObject Multiplier { get; }

    /// <summary>Makes the view through which the game uses this screen.</summary>
    TowerActivityScreenView Connect()
    {
        var plate = Reward.Find("plate")!;
        var multiplier = Multiplier.Add(new TextMediatorComponent { TextProxy = Multiplier.Find("times")!.Text(), VisibilityComponent = Shown.Of(Multiplier) });
        var reward = Reward.Add(new TowerRewardView
        {
            Container = plate.Transform, GetRewardFocusPoint = FocusPoint.Transform, MultiplierTextView = multiplier, VisibilityComponent = Shown.Of(plate),
        });
        reward.RewardInfoChanged.AddListener(ShowReward);
        var info = Info.Add(new TowerInfoPanelView());
        info.PrecisionChanged.AddListener(ShowPrecision);
        info.MaxRecordChanged.AddListener(ShowBest);
        info.ProgressChanged.AddListener(ShowFloors);

        var view = new TowerActivityScreenView
        {
            GoldBalanceView = Gold.Get<BalanceView>()!, HelpButtonView = Help.Add(new ButtonMediatorComponent()),
            SliceButtonView = Slice.Add(new ButtonMediatorComponent { VisibilityComponent = Shown.Of(Slice) }), RewardView = reward, AutoskipView = _countdown,
            InfoPanelView = info,
        };
        var call = Slice.Add(new CanvasGroup { Alpha = 0 });
        view.EnterStarted.AddListener(() => call.Alpha = 0);
        view.StateChanged.AddListener(state =>
        {
            if (state == nameof(TowerViewStateEnum.Play)) call.FadeTo(1, 0.3f);
        });
        _coming.ComeWith(view);
        return view;
    }

    public void ShowReward(string worth)
    {
        _reward.Text().SetText(worth);
        Reward.Find("plate")!.Hop(1.12f);
    }

    public void ShowFloors(string floors) => _floors.Text = floors;
    public void ShowPrecision(string precision) => _precision.Text = precision;
    public void ShowBest(string precision) => _best.Text = precision;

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
