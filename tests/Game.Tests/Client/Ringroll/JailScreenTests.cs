using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.Jail;
using Client.Gameplay.Ringroll.Jail.Chains;
using Client.Gameplay.Ringroll.Jail.Screens;
using Client.Gameplay.Ringroll.Roll;
using Content.Ringroll.Screens;
using Core.Audio;
using Core.Common;
using Core.Coroutines;
using Core.GameTime;
using Core.Logging;
using Core.Patterns.Chains;
using Core.UI.Popups;
using Core.UI.Tooltips;
using Engine;
using Gameplay.Currencies;
using Gameplay.Currencies.Purchases;

namespace Game.Tests.Client.Ringroll;

public sealed class JailScreenTests : IDisposable
{
    const string Gold = GameCurrencyConsts.GOLD;

    readonly RunningGame _game = new();
    readonly Jail _jail = new();
    readonly List<string> _heard = [];
    readonly JailScreenViewModel _model;

    public JailScreenTests()
    {
        var currencies = _game.Get<IGameCurrencyService>();
        currencies.ChangeBalance(new(Gold, 1000 - Balance, BalanceChangeTypeEnum.Deposit, "test"));

        var logs = _game.Get<ILogsService>();
        _model = new(
            _jail, logs, _game.Get<IGameTimeService>(), _game.Get<ICoroutineService>(), _game.Get<IAutoskipFactory>(), _game.Get<IAudioService>(),
            new PurchaseButtonViewModel(currencies, _game.Get<ITooltipsService>(), logs, new JailPenaltyDescriptionProvider(), new(), "JailExit"));
        Canvas.Make("screen").Holding(JailScreen.Build()).Find("jail")!.Get<JailScreenView>()!.Init(_model);
    }

    int Balance => _game.Balance(Gold);

    public void Dispose() => _game.Dispose();

    /// <param name="throws">For each throw whether it is a double.</param>
    /// <param name="taps">Whether the player presses the buttons or lets the countdowns do it.</param>
    [Theory]
    [InlineData("D", true, "free out", 1)]
    [InlineData("xxD", false, "free out", 3)]
    [InlineData("xxx", true, "fee out", 3)]
    [InlineData("xxx", false, "fee out", 3)]
    [InlineData("x!", true, "out", 2)]
    public void AVisitEndsWithADoubleOrWithTheFee(string throws, bool taps, string heard, int thrown)
    {
        Enter(throws);
        Assert.Equal("3/3", _game.Text("tries left"));
        for (int i = 0; i < thrown; i++)
        {
            if (taps) _game.Host.Tap("jail_roll");
            _game.Host.Run(taps ? 0.5f : 8.5f);
        }
        if (heard.StartsWith("fee") && taps) _game.Host.Tap("jail_pay");
        _game.Host.Run(4);
        Assert.Equal(heard, string.Join(' ', _heard));
        Assert.Equal(thrown, _jail.Thrown);
        Assert.Equal(heard.StartsWith("fee") ? 850 : 1000, Balance);
        // The next visit has all its throws.
        Enter(throws);
        Assert.Equal("3/3", _game.Text("tries left"));
    }

    [Fact]
    public void ThePanelComesOnlyWhenThereIsSomethingOnIt()
    {
        _model.SetVisible(new(true, isAnimated: true, 1));
        _game.Host.Run(0.6f);
        Assert.True(_game.Host.Element("paper")!.RectTransform!.ScreenRect.MaxY <= 0);
        _model.Start();
        _game.Host.Run(0.6f);
        Assert.True(_game.Host.Element("paper")!.RectTransform!.ScreenRect.Y > 0);
        Assert.Equal(1, _game.Host.Element("progress")!.Get<CanvasGroup>()!.Alpha);

        // One visit may follow the other.
        _model.SetVisible(new(false, isAnimated: true, 1));
        _model.SetVisible(new(true, isAnimated: true, 1));
        _game.Host.Run(0.6f);
        _model.Start();
        _game.Host.Run(0.6f);
        Assert.True(_game.Host.Element("paper")?.RectTransform!.ScreenRect.Y > 0);
    }

    [Fact]
    public void NobodyWaitsForEverForAVisitWhoseScreenIsTakenAway()
    {
        Enter("x");
        _model.SetVisible(new(false));
        Assert.Equal(["out"], _heard);
        _game.Host.Run(20);
        Assert.Equal(["out"], _heard);
        Assert.Equal(1000, Balance);
    }

    void Enter(string throws)
    {
        _jail.Throws = throws;
        _model.SetVisible(new(true, isAnimated: true, 1));
        _model.Succeed += () => _heard.Add("free");
        _model.Failed += () => _heard.Add("fee");
        _model.Exited += () => _heard.Add("out");
        _model.Start();
        _game.Host.Run(1);
    }

    sealed class Jail : IJailService
    {
        public string Throws { get; set; } = "";
        public int Thrown { get; private set; }
        public JailConfig Config { get; } = new();
        public int JailTriesCount => Config.TriesCount;

        public void StartJail(Callback callback) => throw new NotSupportedException();
        public void TryFreeExit(Callback callback) => throw new NotSupportedException();

        public ChainWrapper<CallbackChainParams> CreateRollChain()
        {
            char result = Throws[Thrown++];
            if (result == '!') throw new InvalidOperationException("The dice are lost.");
            var chain = new ChainWrapper<CallbackChainParams>();
            var roll = new DiceRollInfo([4, result == 'D' ? 4 : 5], [20], default, null, "", SlotTypeEnum.Jail, SlotTypeEnum.Jail);
            chain.AppendLast(new JailCheckExitChainHandler(roll, new Services.RecordedLogs()));
            return chain;
        }
    }
}
