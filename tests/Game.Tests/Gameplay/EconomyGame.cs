using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.RoomBuild.Room.Profile;
using Content;
using Core.Animations.State;
using Core.Coroutines;
using Core.Events;
using Core.GameTime;
using Core.Probabilities;
using Core.RandomValues;
using Core.Registry;
using Core.ServiceFramework;
using Core.Startup;
using Core.UI.Fly;
using Core.UI.Localization;
using Core.UI.Popups;
using Core.UI.Tooltips;
using Engine;
using Features.Shop;
using Features.Shop.NotEnough;
using Game.Tests.Services;
using Game.Tests.Services.Profile;
using Gameplay.Conditions;
using Gameplay.Currencies;
using Gameplay.Currencies.PriceTables;
using Gameplay.Rewards;
using Infrastructure.Stores;
using Services.Commands.Server;
using Services.Configuration;
using Services.Connectivity;
using Services.DateTimes;
using Services.Debugging.RuntimeDebugs;
using Services.JsonSerialization;
using Services.Profile;
using Services.Profile.Inventory;
using Services.Storage.LocalDatabase;
using Services.Storage.Runtime;
using Services.Store;

namespace Game.Tests.Gameplay;

/// <summary>One run of the game as far as the economy goes: the real start-up handlers over a folder that outlives it.</summary>
sealed class EconomyGame : IDisposable
{
    readonly IDataFolder _folder;
    readonly SavedGame _game;

    /// <param name="now">The date on which the run begins.</param>
    /// <param name="store">In place of the one on this machine.</param>
    /// <param name="configuration">Remote values by key.</param>
    public EconomyGame(IDataFolder? folder = null, DateTime? now = null, IStoreLibrary? store = null, Dictionary<string, object?>? configuration = null)
    {
        foreach (var (key, value) in configuration ?? []) Configuration.Values[key] = value;
        _folder = folder ?? new MemoryFolder();
        Configuration.RegisterDefaultValues(RingrollConsts.DEFAULT_CONFIGS);
        _game = new(_folder, configuration: Configuration, features: game =>
        {
            if (now is { } date) game.Host.Clock.UtcNow = date;
            if (store is not null) game.Regs.Bind(store);
            return CreateFeatures(game);
        });
        LocalDatabase = _game.Regs.Need<ILocalDatabaseService>();
        Currencies = _game.Regs.Need<IGameCurrencyService>();
        Conditions = _game.Regs.Need<IGameConditionsService>();
        Rewards = _game.Regs.Need<IRewardsService>();
        Store = _game.Regs.Need<IIAPService>();
        Shop = _game.Regs.Need<IShopService>();
    }

    public FakeConfiguration Configuration { get; } = new();
    public AnimationService Animations { get; } = new();
    public RecordedScreen Screen { get; } = new();
    public ILocalDatabaseService LocalDatabase { get; }
    public IGameCurrencyService Currencies { get; }
    public IGameConditionsService Conditions { get; }
    public IRewardsService Rewards { get; }
    public IIAPService Store { get; }
    public IShopService Shop { get; }
    public IJsonParserService Json => _game.Regs.Need<IJsonParserService>();
    public IProfileService Profile => _game.Profile;
    public IInventoryService Inventory => _game.Inventory;
    public RegistryProfileComponent Registry => _game.Registry;
    public EventBus Events => _game.Events;
    public RecordedLogs Logs => _game.Logs;
    public RegsContainer Regs => _game.Regs;
    public TestHost Host => _game.Host;
    public FakeCloud Cloud => (FakeCloud)_game.Regs.Need<IConnectivityService>();

    public void Give(string currency, int amount) => Currencies.ChangeBalance(new(currency, amount, BalanceChangeTypeEnum.Deposit, "test"));

    public Price? GetPrice(string productId, int level, int multiplier = 1) =>
        Currencies.TryGetPrice(new GenericRequestDescription(productId, level, "test", multiplier), out var price) ? price : null;

    public void GoToRoom(int index) => Profile.GetProfileComponent<RoomProfileComponent>().Rooms[default] = new(default, index);

    public void BeginFirstSession() =>
        Profile.GetProfileComponent<CommonProfileComponent>().FirstSessionTimestamp = _game.Regs.Need<IDateTimeService>().NowTimestamp;

    public void RegisterBoardPrices() =>
        Currencies.RegisterPrices(new KeyedConfigProxy<LeveledPricesConfig>(nameof(RingrollProjectConfigKeyEnum.Economy_RingrollPrices), Configuration));

    /// <summary>Quits or dies, and starts again so many seconds later by the device's clock.</summary>
    public EconomyGame Restart(int secondsLater, bool isCrash = false)
    {
        if (!isCrash) Host.Engine.Quit();
        var quitAt = Host.Clock.UtcNow;
        Dispose();
        return new(_folder, quitAt.AddSeconds(secondsLater));
    }

    public void Dispose() => _game.Dispose();

    InitHandler[] CreateFeatures(SavedGame game)
    {
        var regs = game.Regs;
        regs.Bind<IGameTimeService>(new GameTimeService(regs.Need<IEngineLifecycle>()));
        var random = new RandomService();
        regs.Bind<IRandomService>(random);
        regs.Bind<IProbabilityService>(new ProbabilityService(random));
        regs.Bind<ICoroutineService>(new SceneObject("routines").Add<CoroutineService>());
        regs.Bind<IPopupsService>(Screen);
        regs.Bind<IFlyService>(Screen);
        regs.Bind<ITooltipsService>(Screen);
        regs.Bind<ILocalizationService>(Screen);
        regs.Bind<IServerService>(Screen);
        regs.Bind<IDateTimeService>(new DeviceDateTime());
        regs.Bind<IAnimationService>(Animations);
        regs.Bind<ILocalDatabaseService>(new SaveToFileLocalDatabaseService(regs.Need<IJsonParserService>(), regs.Need<IFileIOService>(),
            new ConstDatabaseKeyProvider("local_database"), game.Params(ServiceTypeEnum.LocalDatabase), game.Logs));
        BuiltInTexts.Register();
        return
        [
            new DebugsInitializer(regs, game.Logs, game.Params(ServiceTypeEnum.Debugs)),
            new GameCurrenciesInitializer(regs, game.Logs, [], [nameof(GameCurrenciesProjectConfigKeyEnum.Economy_ParametricPrices)],
                game.Params(ServiceTypeEnum.GameCurrencies, ServiceTypeEnum.Profile, ServiceTypeEnum.Inventory)),
            new GameConditionsInitializer(regs, game.Logs, game.Params(ServiceTypeEnum.GameConditions, ServiceTypeEnum.Profile, ServiceTypeEnum.Inventory)),
            new InternetStateCheckerInitializer(regs, game.Logs, game.Params(ServiceTypeEnum.InternetChecker)),
            new IAPIniter(regs, game.Logs, game.Params(ServiceTypeEnum.IAPStore, ServiceTypeEnum.Profile, ServiceTypeEnum.Inventory)),
            new RewardsInitializer(regs, game.Logs, game.Params(ServiceTypeEnum.Rewards, ServiceTypeEnum.Profile, ServiceTypeEnum.Inventory)),
            new ShopInitializer(regs, game.Logs, game.Params(ServiceTypeEnum.Shop, ServiceTypeEnum.IAPStore, ServiceTypeEnum.GameCurrencies)),
            new NotEnoughInitializer(regs, game.Logs),
        ];
    }
}
