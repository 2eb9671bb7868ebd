using System.Reflection;
using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.Roll;
using Client.Gameplay.Ringroll.RollMultiplier;
using Client.Gameplay.Ringroll.Screens;
using Client.Gameplay.Ringroll.Screens.Navbar;
using Client.Gameplay.Ringroll.Statuses;
using Client.Gameplay.Ringroll.Statuses.Presentation.StatusPanel;
using Client.Gameplay.RoomBuild.Room;
using Content.Models;
using Content.Ringroll.Screens;
using Content.Ui.Kit;
using Core.Common;
using Core.GameTime;
using Core.Patterns.Mediators;
using Core.Registry;
using Core.UI.Screens;
using Engine;
using Features.GameTasks;
using Game.Tests.Gameplay;
using Gameplay.Conditions;
using Gameplay.Conditions.Kinds;
using Gameplay.Currencies;
using Services.Attention;
using Services.Configuration;
using Key = Client.Gameplay.Ringroll.Configuration.RingrollProjectConfigKeyEnum;

namespace Game.Tests.Client.Ringroll;

/// <summary>The board's real screen in front of a board that only writes down what it is asked for.</summary>
public sealed class BoardScreenTests : IDisposable
{
    readonly EconomyGame _game = new();
    readonly Rolls _rolls = new();
    readonly Board _board;
    readonly MultiplierService _multipliers;
    readonly RingrollActivityScreenView _screen;

    public BoardScreenTests()
    {
        SpriteCatalogue.Register(_game.Host.Engine.Sprites);
        var regs = _game.Regs;
        GlobalRegs.Regs.SetParentDeps(regs);
        regs.Bind<IGameUIService>(new GameUIService());
        regs.Bind<IAttentionService>(new AttentionService(_game.Conditions, null!, _game.Logs, regs.Need<IEngineLifecycle>()));
        regs.Bind(DispatchProxy.Create<IRoomService, Quiet>());
        regs.Bind(DispatchProxy.Create<IGameTasksService, Quiet>());
        _game.Configuration.RegisterDefaultValues(GameTasksConsts.DEFAULT_CONFIGS);
        _multipliers = new(Config<DiceMultiplierConfig>(Key.Economy_DiceMultipliers), _game.Currencies, _game.Profile, _game.Inventory);
        var board = DispatchProxy.Create<IRingrollActivity, Board>();
        _board = (Board)(object)board;
        _board.DiceRollService = _rolls;

        _screen = Canvas.Make("screen").Holding(BoardScreen.Build()).Find("board screen")!.Get<RingrollActivityScreenView>()!;
        foreach (var part in (SceneObject[])[_screen.JailView.SceneObject, _screen.CatapultScreenView.SceneObject]) part.SetActive(false);
        new RingrollNavbarViewModel(
            regs, _game.Screen, _multipliers, board, Config<RingrollUIConfig>(Key.RingrollUIConfig),
            Config<AttentionConfig>(Key.GoToBuildButtonAttentionConfig), _game.Currencies, _screen.NavbarView).Init(new Nobody());
        _game.Host.Run(0.5f);
    }

    TestHost Host => _game.Host;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void TheRollButtonRollsWhenPressedAndHoldingItLetsTheDiceRollByThemselves()
    {
        Host.Press(Host.Element("roll_dice")!.RectTransform!.ScreenRect.Center);
        Assert.Equal(["DiceRollManually"], _board.Asked);

        _rolls.IsRolling = true;
        Host.Run(1.1f);
        Assert.False(_rolls.IsAutorollLocked);
        Host.Run(0.2f);
        Assert.True(_rolls.IsAutorollLocked);
        Assert.Equal(["DiceRollManually", "DiceAutoroll"], _board.Asked);
        Host.Run(3);
        Host.Release();
        Assert.True(_rolls.IsAutorollLocked);
        Assert.Null(Host.Element("board_roll_hold"));

        Host.Tap("roll_dice");
        Assert.False(_rolls.IsAutorollLocked);
        Host.Tap("roll_dice");
        Assert.Equal(2, _board.Asked.Count);
        Assert.NotNull(Host.Element("board_roll_hold"));
    }

    /// <summary>However long a frame is.</summary>
    [Theory]
    [InlineData(1 / 60f), InlineData(0.125f), InlineData(2)]
    public void WhoeverLetsGoAsSoonAsTheDiceRollByThemselvesCanStopThemAtOnce(float pace)
    {
        Host.Pace = pace;
        var button = Host.Element("roll_dice")!.RectTransform!.ScreenRect.Center;
        Host.TapAt(button);
        Assert.False(_rolls.IsAutorollLocked);
        Host.Press(button);
        Host.Until(() => _rolls.IsAutorollLocked, "they never do");
        Host.Release();
        Assert.Equal((true, 0), (_rolls.IsAutorollLocked, Host.Element("hold ring")!.Get<Ring>()!.Share));
        Host.TapAt(button);
        Assert.False(_rolls.IsAutorollLocked);
    }

    [Fact]
    public void DiceThatCoverNoRollNeverRollByThemselves()
    {
        _rolls.IsRollLockAvailable = false;
        Host.Press(Host.Element("roll_dice")!.RectTransform!.ScreenRect.Center);
        Host.Run(3);
        Assert.False(_rolls.IsAutorollLocked);

        _rolls.SetRollLocked(true, null);
        _game.Give(GameCurrencyConsts.DICE, -_game.Currencies.GetBalanceValue(GameCurrencyConsts.DICE));
        Assert.False(_rolls.IsAutorollLocked);
    }

    [Fact]
    public void WhileARollRunsOnlyTheRollButtonAndTheMultiplierAnswer()
    {
        bool IsMarked() => _screen.NavbarView.GoToBuildButton.GetInChildren<Badge>() is not null;
        Assert.True(IsMarked());
        _rolls.IsRolling = true;
        _rolls.SetRollLocked(true, null);
        Host.Run(0.1f);
        Assert.False(IsMarked());
        foreach (string deaf in (string[])["go_build", "open_settings", "gold"]) Host.Tap(deaf);
        Assert.Empty(_game.Screen.Seen);
        _game.Give(GameCurrencyConsts.DICE, 50);
        Host.Tap("roll_multiplier");
        Assert.False(_rolls.IsAutorollLocked);
        Assert.Equal("x2", Host.Element("multiplier")!.Get<Label>()!.Text);

        _rolls.IsRolling = false;
        Host.Tap("open_settings");
        Assert.StartsWith("ShowPopup Settings", _game.Screen.Seen[^1]);
        Host.Tap("go_build");
        Assert.Equal("SwitchGameplayState SwitchToBuild", _game.Screen.Seen[^1]);
        Host.Run(1);
        Assert.True(IsMarked());
    }

    [Fact]
    public void WhileNothingHappensTheScreenAllocatesNothingButTheTimeOfEachSecond()
    {
        Host.Run(5);
        // The least of five times, because now and then something else happens too.
        Assert.InRange(Enumerable.Range(0, 5).Min(_ => AllocatedIn(frames: 30)), 0, 100);

        long AllocatedIn(int frames)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            Host.Frames(frames);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    [Fact]
    public void BoostersAreShownWhileTheyLastAndMultiplyRewardsOnceEach()
    {
        var statuses = new StatusesService(_game.Inventory, _multipliers);
        new StatusPanelViewModel(
            statuses, Config<StatusPanelConfig>(Key.StatusPanelConfig), _screen.StatusPanelView,
            _game.Screen, _game.Screen, _game.Inventory).Init(new Nobody());
        Assert.Null(Host.Element("x4"));

        Change("x2", 1);
        Change("shield", 1);
        Assert.Equal("2", Host.Element("x2")!.GetInChildren<Label>()!.Text);
        Assert.Equal(2, _multipliers.GetCurrentMultiplierInfo().TotalMultiplier);
        Change("x4", 1);
        Assert.Equal(8, _multipliers.GetCurrentMultiplierInfo().TotalMultiplier);
        Host.Tap("x4");
        Assert.Equal("tooltip STATUS_TOOLTIP_X4", _game.Screen.Seen[^1]);

        Change("x4", -1);
        Host.Run(0.1f);
        Assert.Null(Host.Element("x4"));
        Assert.Equal(2, _multipliers.GetCurrentMultiplierInfo().TotalMultiplier);
    }

    [Fact]
    public void AnAttentionMarkFollowsItsConditionTwoFramesLater()
    {
        var mark = _screen.NavbarView.GoToBuildButtonAttention;
        _game.Regs.Need<IAttentionService>().GetAttentionModel("test", mark, new()
        {
            Condition = new BalanceValueReachedConditionConfig("key", 3, CompareTypeEnum.GEQUAL),
        });
        _game.Give("key", 1);
        _game.Give("key", 2);
        Assert.Equal(0, mark.AttentionContainerCanvasGroup.Alpha);
        Host.Frames(3);
        Assert.Equal(1, mark.AttentionContainerCanvasGroup.Alpha);
        _game.Give("key", -1);
        Host.Frames(3);
        Assert.Equal(0, mark.AttentionContainerCanvasGroup.Alpha);
    }

    void Change(string item, int delta) => _game.Inventory.TryChangeItemCount(item, delta, out _, "test");

    KeyedConfigProxy<T> Config<T>(Key key) => new(key.ToString(), _game.Configuration);

    /// <summary>Stands in for services that the screen needs but these tests don't look at.</summary>
    public class Quiet : DispatchProxy
    {
        protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) =>
            targetMethod!.ReturnType is { IsValueType: true } type && type != typeof(void) ? Activator.CreateInstance(type) : null;
    }

    public class Board : Quiet
    {
        public List<string> Asked { get; } = [];
        public IDiceRollService? DiceRollService { get; set; }

        protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
        {
            if (targetMethod!.Name == nameof(IRingrollActivity.RequestRollDice)) Asked.Add((string)args![0]!);
            return targetMethod.Name == "get_" + nameof(DiceRollService) ? DiceRollService : base.Invoke(targetMethod, args);
        }
    }

    sealed class Nobody : IMediator
    {
        public void Notify(IMediatorComponent component, MediatorCommand data, MediatorComponentId? componentId) { }
    }

    sealed class Rolls : IDiceRollService
    {
        public event Action? RollLockStateChanged;
        public event Action? RollingStateChanged;
        public event Action? ActorArrivedAtDestination { add { } remove { } }
        public event Action<DiceRollInfo>? DiceRdollStarted { add { } remove { } }

        public bool IsRolling
        {
            get;
            set
            {
                field = value;
                RollingStateChanged?.Invoke();
            }
        }

        public bool IsAutorollLocked { get; private set; }
        public bool IsRollLockAvailable { get; set; } = true;

        public void SetRollLocked(bool isLocked, Callback? callback)
        {
            IsAutorollLocked = isLocked;
            RollLockStateChanged?.Invoke();
        }

        public void GiveBackBrokenOffRoll() { }
        public void PurchaseRollDice(string requestPoint, Callback callback) => throw new NotSupportedException();
        public void RequestRollDice(string point, SingleCallback<global::Services.Commands.CommandResult> callback) => throw new NotSupportedException();
        public void TryAutoroll(CallbackAction callback) => throw new NotSupportedException();
    }
}
