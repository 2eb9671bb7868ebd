using Client.Gameplay.LuckyBox;
using Content.Ui.Kit;
using Core.Patterns.Mediators;
using Core.UI.Fly;
using Gameplay.Currencies;
using Gameplay.Currencies.Views;

namespace Content.Challenges.Screens;

/// <summary>The lucky box's screen: the call above the nest, and below it a place for each gift.</summary>
static class LuckyBoxScreen
{
    const int Gifts = 3;

    public static SceneObject Build()
    {
        SceneObject gold = ChallengeParts.Gold(), help = ChallengeParts.Help(), opened = Texts.Open("opened", Texts.White(46));
        var timeLeft = Countdown.Make(130, out var countdown).Put(0.5f, 1, 0, -392);
        var info = new LuckyBoxInfoPanelView { ProgressInfoText = opened.Text() };
        var rewards = Rewards();
        var view = new LuckyBoxActivityScreenView
        {
            GoldBalanceView = gold.Get<BalanceView>()!, HelpButtonView = help.Add(new ButtonMediatorComponent()), InfoPanelView = info,
            RewardsPanelView = rewards, AutoskipView = countdown,
        };
        var coming = new Sliding((gold, new(0, 300)), (help, new(0, 300)), (rewards.SceneObject, new(0, -800)));
        coming.ComeWith(view);

        Popping call = new(), count = new(), tick = new();
        // This screen has no counters for these rewards: they fly into a chest, which appears only for them.
        var chest = Pictures.Of("chest").At(0, 1, 96, -ChallengeParts.Top, 150, 150).Add(new Popping());
        var screen = SceneObject.Ui("lucky box screen")
            .With(coming, TakenBy(FlyAttractorTypeEnum.dice, GameCurrencyConsts.DICE, chest), TakenBy(FlyAttractorTypeEnum.inventory, "", chest), view)
            .Filling().Holding(
                Twilight.Behind(coming, Twilight.Above(420), Twilight.Below(600)),
                ChallengeParts.Call("LUCKYBOX_PICK", Palette.No).With(call).At(0.5f, 1, 0, -262, 960, 120),
                SceneObject.Ui("info").With(new Panel { Style = Plates.Night with { Radius = 40 } }, count, info).At(0.5f, 0, 0, 78, 210, 78)
                    .Holding(Pictures.Of("egg").At(0, 0.5f, 16, 4, 96, 96), opened.Filling(50, 0, 10)),
                SceneObject.Ui("complete").With(new Panel { Style = Plates.Tag(Palette.Yes, 59) }, tick).At(0.5f, 0, 0, 82, 118, 118)
                    .Holding(Pictures.Of("tick_white").At(0, 2, 88, 88)),
                rewards.SceneObject, gold, help, timeLeft, chest.SceneObject);

        view.CompletedChanged.AddListener(isCompleted =>
        {
            // If the player has opened no egg, the count stays and no tick appears.
            bool isWon = isCompleted && LuckyCell.ClearEmpty(rewards.SceneObject);
            Show(isCalling: !isCompleted, isCounting: !isWon, isWon: isWon);
            if (isCompleted) Sound.Play(isWon ? "luckybox_won" : "slot_loss");
        });
        view.ExitStarted.AddListener(() => Show());
        Show();
        return screen;

        void Show(bool isCalling = false, bool isCounting = false, bool isWon = false)
        {
            call.SetVisible(new(new(isCalling)));
            count.SetVisible(new(new(isCounting)));
            tick.SetVisible(new(new(isWon)));
            chest.SetVisible(new(new(false)));
        }
    }

    static LuckyBoxRewardsPanelView Rewards()
    {
        var cells = new SceneObject[Gifts];
        for (int i = 0; i < Gifts; i++) cells[i] = SceneObject.Repeatable(LuckyCell.Make);
        var factor = ChallengeParts.Factor(out var factorText).Put(1, 0, -84, 0);
        var container = SceneObject.Ui("container").Filling().Holding(
            SceneObject.Ui("paper").With(new Panel { Style = Plates.Paper }).Filling(),
            SceneObject.Ui("gifts").With(new HorizontalLayout { Spacing = new(14, 0), Align = new(0.5f, 0.5f) }).Filling().Holding(cells),
            factor);
        return SceneObject.Ui("rewards").Holding(container).At(0.5f, 0, 0, 330, 760, 356).Add(new LuckyBoxRewardsPanelView
        {
            RewardItemViews = [.. cells.Select(static cell => cell.Get<LuckyBoxRewardItemView>()!)], Container = container.Transform,
            MultiplierTextView = factorText,
        });
    }

    static FlyAttractorComponent TakenBy(FlyAttractorTypeEnum type, string id, Popping chest)
    {
        var target = new FlyAttractorComponent { Type = type, Id = id, Target = chest.Transform };
        target.BeforeFly.AddListener(_ => chest.SetVisible(new(new(true))));
        target.CoinArrived.AddListener(_ => chest.SceneObject.Hop());
        target.FirstFlyObjectArrived.AddListener(Sound.Of("reward_arrive"));
        return target;
    }
}
