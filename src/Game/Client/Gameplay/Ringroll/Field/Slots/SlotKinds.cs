using Client.Gameplay.Ringroll.Challenges;
using Client.Gameplay.Ringroll.Chargers;
using Client.Gameplay.Ringroll.Market;
using Client.Gameplay.Ringroll.Rent;
using Gameplay.Currencies;
using Services.Configuration;
using Services.Database.PooledTemplates;
using Services.JsonSerialization;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Field.Slots;

public enum SlotTypeEnum
{
    Go = 1,
    Market = 2,
    Jail = 3,
    Challenge = 4,
    Rent = 5,
    Charger = 6,
    Chance = 7,
    Percent = 12,
    Catapult = 13,
}

/// <summary>Every kind of slot: the class of its configuration, and how its view model is created.</summary>
static class SlotKinds
{
    public static readonly IReadOnlyDictionary<SlotTypeEnum, SlotKind> All = new Dictionary<SlotTypeEnum, SlotKind>
    {
        [SlotTypeEnum.Go] = SlotKind.Of<GoRingrollSlotConfig>(static (config, its) => new GoSlotViewModel(
            config, its.Container, its.Services, its.Regs.Config<GoConfig>(ProjectConfigKeyEnum.Economy_GoConfig))),
        [SlotTypeEnum.Market] = SlotKind.Of<MarketRingrollSlotConfig>(static (config, its) => new MarketSlotViewModel(
            config, its.Container, its.Services, its.Regs.Need<IMarketService>())),
        [SlotTypeEnum.Jail] = SlotKind.Of<JailRingrollSlotConfig>(static (config, its) => new JailSlotViewModel(
            config, its.Container, its.Services, its.Regs.Need<IInventoryService>())),
        [SlotTypeEnum.Challenge] = SlotKind.Of<ChallengeRingrollSlotConfig>(static (config, its) => new ChallengeSlotViewModel(
            config, its.Container, its.Services, its.Regs.Need<IChallengeService>())),
        [SlotTypeEnum.Rent] = SlotKind.Of<RentRingrollSlotConfig>(static (config, its) => new RentSlotViewModel(
            config, its.Container, its.Services, its.Regs.Need<IRentAreaColorProvider>(), its.Regs.Need<IRentService>(), its.Houses)),
        [SlotTypeEnum.Charger] = SlotKind.Of<ChargerRingrollSlotConfig>(static (config, its) => new ChargerSlotViewModel(
            config, its.Container, its.Services, its.Regs.Need<ChargerService>())),
        [SlotTypeEnum.Chance] = SlotKind.Of<ChanceRingrollSlotConfig>(static (config, its) => new ChanceSlotViewModel(
            config, its.Container, its.Services, "SLOT_CHANCE_TITLE")),
        [SlotTypeEnum.Percent] = SlotKind.Of<PercentRingrollSlotConfig>(static (config, its) => new PercentSlotViewModel(
            config, its.Container, its.Services, its.Regs.Need<IInventoryService>(), its.Regs.Need<IGameCurrencyService>(), its.Board)),
        [SlotTypeEnum.Catapult] = SlotKind.Of<CatapultRingrollSlotConfig>(static (config, its) => new CatapultSlotViewModel(
            config, its.Container, its.Services, its.Regs.Need<IInventoryService>())),
    };
}

sealed record SlotKind(Func<RingrollSlotConfig> CreateConfig, Func<RingrollSlotConfig, SlotSurroundings, BaseSlotViewModel> CreateViewModel)
{
    public static SlotKind Of<T>(Func<T, SlotSurroundings, BaseSlotViewModel> createViewModel) where T : RingrollSlotConfig, new() =>
        new(static () => new T(), (config, its) => createViewModel((T)config, its));
}

/// <summary>What is needed to create the view model of a slot.</summary>
/// <param name="Houses">The templates of the houses that are built on slots.</param>
sealed record SlotSurroundings(SlotContainerViewModel Container, SlotServices Services, IRegs Regs, IRingrollActivity Board, ITemplatesPool Houses);

/// <summary>Reads each slot record as the class of its "slotType".</summary>
public sealed class SlotTypeConverter : JsonCreationConverter<RingrollSlotConfig>
{
    protected override RingrollSlotConfig? Create(Type objectType, JsonRecord record) =>
        Enum.TryParse<SlotTypeEnum>(record.Text("slotType"), ignoreCase: true, out var slotType)
            ? SlotKinds.All.GetValueOrDefault(slotType)?.CreateConfig()
            : null;
}

public interface ISlotViewModelFactory
{
    BaseSlotViewModel CreateSlotViewModel(RingrollSlotConfig slotConfig, SlotContainerViewModel containerViewModel);
}

/// <summary>Makes the slot that a record describes.</summary>
public sealed class SlotViewModelFactory(IRegs regs, IRingrollActivity board, SlotServices services, ITemplatesPool houses) : ISlotViewModelFactory
{
    public BaseSlotViewModel CreateSlotViewModel(RingrollSlotConfig slotConfig, SlotContainerViewModel containerViewModel) =>
        SlotKinds.All[slotConfig.SlotType].CreateViewModel(slotConfig, new(containerViewModel, services, regs, board, houses));
}
