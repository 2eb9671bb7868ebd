using Client.Gameplay.LuckyBox;
using Content.Ui.Kit;
using Core.Patterns.Mediators;
using Core.UI.Fly;
using Core.UI.Popups;
using Gameplay.Currencies;
using Gameplay.Currencies.Views;

namespace Content.Challenges.Screens;

/// <summary>The lucky box's screen: the call above the nest, and below it a place for each gift.</summary>
public sealed class LuckyBoxScreen
{
    const int Gifts = 3;

    readonly SceneObject _gold = ChallengeParts.Gold(), _help = ChallengeParts.Help(), _call, _info, _checkmark, _rewards, _container, _multiplier,
        _chest;
    readonly SceneObject[] _cells = new SceneObject[Gifts];
    readonly AutoskipView _countdown;
    readonly Sliding _coming;

    public LuckyBoxScreen()
    {
        var timeLeft = Countdown.Make(130, out _countdown).Put(0.5f, 1, 0, -392);
        _chest = Pictures.Of("chest").At(0, 1, 96, -ChallengeParts.Top, 150, 150);
        for (int i = 0; i < Gifts; i++) _cells[i] = SceneObject.Repeatable(LuckyCell.Make);

        _multiplier = SceneObject.Ui("multiplier").With(new Panel { Style = Plates.Tag(Palette.Play, 50) })
            .Holding(Texts.Open("times", Texts.White(56, Palette.Play.Edge)).Filling()).At(1, 0, -44, -6, 124, 96);
        _multiplier.Transform.LocalEuler = new(0, 0, -8);
        _container = SceneObject.Ui("container").Filling().Holding(
            SceneObject.Ui("paper").With(new Panel { Style = Plates.Paper }).Filling(),
            SceneObject.Ui("gifts").With(new HorizontalLayout { Spacing = new(14, 0), Align = new(0.5f, 0.5f) }).Filling().Holding(_cells),
            _multiplier);
        _rewards = SceneObject.Ui("rewards").Holding(_container).At(0.5f, 0, 0, 330, 760, 356);

        _info = SceneObject.Ui("info").With(new Panel { Style = Plates.Night with { Radius = 40 } }).Holding(
            Pictures.Of("egg").At(0, 0.5f, 16, 4, 96, 96), Texts.Open("opened", Texts.White(46)).Filling(50, 0, 10)).At(0.5f, 0, 0, 78, 210, 78);
        _checkmark = SceneObject.Ui("complete").With(new Panel { Style = Plates.Tag(Palette.Yes, 59) }).Holding(Pictures.Of("tick_white").At(0, 2, 88, 88))
            .At(0.5f, 0, 0, 82, 118, 118);
        _call = ChallengeParts.Call("LUCKYBOX_PICK", Palette.No).At(0.5f, 1, 0, -262, 960, 120);
        _coming = new((_gold, new(0, 300)), (_help, new(0, 300)), (_rewards, new(0, -800)));
        Element = SceneObject.Ui("lucky box screen").With(_coming).Filling()
            .Holding(Twilight.Behind(_coming, Twilight.Above(420), Twilight.Below(600)), _call, _info, _checkmark, _rewards, _gold, _help, timeLeft, _chest);
        Element.Add(Connect());
    }

    public SceneObject Element { get; }

    /// <summary>Makes the view through which the game uses this screen.</summary>
    LuckyBoxActivityScreenView Connect()
    {
        var (call, info) = (_call.Add(new Popping()), _info.Add(new Popping()));
        var (checkmark, chest) = (_checkmark.Add(new Popping()), _chest.Add(new Popping()));
        // This screen has no counters for these rewards: they fly into a chest, which appears only for them.
        Element.With(TakenBy(FlyAttractorTypeEnum.dice, GameCurrencyConsts.DICE, chest), TakenBy(FlyAttractorTypeEnum.inventory, "", chest));

        var view = new LuckyBoxActivityScreenView
        {
            GoldBalanceView = _gold.Get<BalanceView>()!, HelpButtonView = _help.Add(new ButtonMediatorComponent()),
            InfoPanelView = _info.Add(new LuckyBoxInfoPanelView { ProgressInfoText = _info.Find("opened")!.Text() }),
            RewardsPanelView = _rewards.Add(new LuckyBoxRewardsPanelView
            {
                RewardItemViews = [.. _cells.Select(static cell => cell.Get<LuckyBoxRewardItemView>()!)], Container = _container.Transform,
                MultiplierTextView = _multiplier.Add(new TextMediatorComponent { TextProxy = _multiplier.Find("times")!.Text() }),
            }),
            AutoskipView = _countdown,
        };
        view.CompletedChanged.AddListener(isCompleted =>
        {
            // If the player has opened no egg, the count stays and no tick appears.
            bool isWon = isCompleted && LuckyCell.ClearEmpty(_rewards);
            Show(isCalling: !isCompleted, isCounting: !isWon, isWon: isWon);
            if (isCompleted) Sound.Play(isWon ? "luckybox_won" : "slot_loss");
        });
        view.ExitStarted.AddListener(() => Show());
        _coming.ComeWith(view);
        Show();
        return view;

        void Show(bool isCalling = false, bool isCounting = false, bool isWon = false)
        {
            call.SetVisible(new(new(isCalling)));
            info.SetVisible(new(new(isCounting)));
            checkmark.SetVisible(new(new(isWon)));
            chest.SetVisible(new(new(false)));
        }
    }

    FlyAttractorComponent TakenBy(FlyAttractorTypeEnum type, string id, Popping chest)
    {
        var target = new FlyAttractorComponent { Type = type, Id = id, Target = _chest.Transform };
        target.BeforeFly.AddListener(_ => chest.SetVisible(new(new(true))));
        target.CoinArrived.AddListener(_ => _chest.Hop());
        target.FirstFlyObjectArrived.AddListener(Sound.Of("reward_arrive"));
        return target;
    }
}
