using Client.Gameplay.RoomBuild.Room;
using Gameplay.Currencies;
using Services.JsonSerialization;
using Services.Profile;

namespace Features.GameTasks;

/// <summary>Every kind of task: the class of its configuration, and the watcher that counts it. A new kind adds its row here.</summary>
static class GameTaskKinds
{
    static readonly Dictionary<GameTaskTypeEnum, GameTaskKind> Kinds = new()
    {
        [GameTaskTypeEnum.CollectCurrency] = Kind<CollectCurrencyTaskConfig>(
            static (task, regs) => new CollectCurrencyTaskWatcher(task.CurrencyParsed, regs.Need<IGameCurrencyService>())),
        [GameTaskTypeEnum.ArriveAtSlot] = Kind<ArriveAtSlotTaskConfig>(
            static (task, regs) => new ArriveAtSlotTaskWatcher(task.SlotTypeParsed, regs.Need<IEventBus>())),
        [GameTaskTypeEnum.RoomBuildStep] = Kind<BuildRoomStepTaskConfig>(static (_, regs) => new BuildRoomStepTaskWatcher(regs.Need<IRoomService>())),
        [GameTaskTypeEnum.M2MergeItem] = Kind<M2MergeItemTaskConfig>(static (_, regs) => new M2MergeItemTaskWatcher(regs.Need<IEventBus>())),
        [GameTaskTypeEnum.M2SellItem] = Kind<M2SellItemTaskConfig>(static (_, regs) => new M2SellItemTaskWatcher(regs.Need<IEventBus>())),
        [GameTaskTypeEnum.M2CompleteOrder] = Kind<M2CompleteOrderTaskConfig>(
            static (_, regs) => new M2CompleteOrderTaskWatcher(regs.Need<IEventBus>(), regs.Need<IProfileService>())),
        [GameTaskTypeEnum.ReachTowerHeight] = Kind<ReachTowerHeightTaskConfig>(
            static (task, regs) => new TowerReachHeightTaskWatcher(task.TargetHeight, regs.Need<IEventBus>())),
    };

    /// <exception cref="ArgumentOutOfRangeException">The kind has no row.</exception>
    public static GameTaskKind Get(GameTaskTypeEnum kind) =>
        Kinds.GetValueOrDefault(kind) ?? throw new ArgumentOutOfRangeException(nameof(kind), kind, "There is no such kind of task.");

    static GameTaskKind Kind<T>(Func<T, IRegs, GameTaskWatcher> watch) where T : GameTaskConfig, new() =>
        new(static () => new T(), (config, regs) => config is T task ? watch(task, regs) : null);
}

/// <param name="CreateConfig">An empty record, to be filled from JSON.</param>
/// <param name="Watch">Gives null for a record of another kind.</param>
sealed record GameTaskKind(Func<GameTaskConfig> CreateConfig, Func<GameTaskConfig, IRegs, GameTaskWatcher?> Watch);

public sealed class TaskConfigConverter : JsonCreationConverter<GameTaskConfig>
{
    protected override GameTaskConfig? Create(Type objectType, JsonRecord record) =>
        Enum.TryParse(record.Text("type"), ignoreCase: true, out GameTaskTypeEnum kind) ? GameTaskKinds.Get(kind).CreateConfig() : null;
}

public interface IGameTaskWatcherFactory
{
    /// <summary>Null when the task's record does not fit its kind.</summary>
    GameTaskWatcher? GetWatcher(GameTaskConfig config);
}

public sealed class GameTaskWatcherFactory(IRegs regs) : IGameTaskWatcherFactory
{
    public GameTaskWatcher? GetWatcher(GameTaskConfig config) => GameTaskKinds.Get(config.TypeParsed).Watch(config, regs);
}
