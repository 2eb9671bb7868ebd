using Core.Events;
using Core.GameTime;
using Core.RandomValues;
using Core.ServiceFramework;
using Core.Startup;
using Core.UI.Animations;
using Engine;
using Game.Tests.Services;
using Game.Tests.Services.Profile;
using Gameplay.Conditions;
using Services.DateTimes;
using Services.JsonSerialization;
using Services.Profile;
using Services.Profile.Inventory;
using Services.Storage.LocalDatabase;
using Services.Storage.Runtime.Repository;

namespace Game.Tests.Gameplay;

/// <summary>One run of the game as far as the economy goes: the real start-up handlers over a folder that outlives it.</summary>
sealed class EconomyGame : IDisposable
{
    readonly SavedGame _game;

    public EconomyGame(IDataFolder? folder = null)
    {
        _game = new(folder ?? new MemoryFolder(), configuration: Configuration, features: CreateFeatures);
        LocalDatabase = _game.Regs.Resolve<ILocalDatabaseService>()!;
        Conditions = _game.Regs.Resolve<IGameConditionsService>()!;
    }

    public FakeConfiguration Configuration { get; } = new();
    public AnimationService Animations { get; } = new();
    public ILocalDatabaseService LocalDatabase { get; }
    public IGameConditionsService Conditions { get; }
    public IJsonParserService Json => _game.Regs.Resolve<IJsonParserService>()!;
    public IProfileService Profile => _game.Profile;
    public IInventoryService Inventory => _game.Inventory;
    public RegistryProfileComponent Registry => _game.Registry;
    public EventBus Events => _game.Events;
    public RecordedLogs Logs => _game.Logs;
    public TestHost Host => _game.Host;

    public void BeginFirstSession() =>
        Profile.GetProfileComponent<CommonProfileComponent>().FirstSessionTimestamp = (int)_game.Regs.Resolve<IDateTimeService>()!.NowTimestamp;

    public void Dispose() => _game.Dispose();

    InitHandler[] CreateFeatures(SavedGame game)
    {
        var regs = game.Regs;
        regs.Bind<IGameTimeService>(new GameTimeService(regs.Resolve<IEngineLifecycle>()!));
        regs.Bind<IRandomService>(new RandomService());
        regs.Bind<IDateTimeService>(new DeviceDateTime());
        regs.Bind<IAnimationService>(Animations);
        regs.Bind<ILocalDatabaseService>(new SaveToFileLocalDatabaseService(regs.Resolve<IJsonParserService>()!, regs.Resolve<IFileIOService>()!,
            new ConstDatabaseKeyProvider("local_database"), game.Params(ServiceTypeEnum.LocalDatabase), game.Logs));
        return [new GameConditionsInitializer(regs, game.Logs, game.Params(ServiceTypeEnum.GameConditions, ServiceTypeEnum.Profile, ServiceTypeEnum.Inventory))];
    }
}
