using Client.Gameplay.Ringroll.Challenges;
using Client.Gameplay.Ringroll.Chargers;
using Client.Gameplay.Ringroll.Market;
using Client.Gameplay.Ringroll.Rent;
using Gameplay.Currencies;
using Services.Configuration;
using Services.Database.PooledTemplates;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Field.Slots;

public interface ISlotViewModelFactory
{
    BaseSlotViewModel CreateSlotViewModel(RingrollSlotConfig slotConfig, SlotContainerViewModel containerViewModel);
}

/// <summary>Makes the slot that a record describes.</summary>
public sealed class SlotViewModelFactory(IRegs regs, IRingrollActivity board, SlotServices services, ITemplatesPool houses) : ISlotViewModelFactory
{
    const string ChanceTitle = "SLOT_CHANCE_TITLE";

    readonly KeyedConfigProxy<GoConfig> _goConfig = new(nameof(ProjectConfigKeyEnum.Economy_GoConfig), regs.Need<IProjectConfigService>());

    IInventoryService Inventory => field ??= regs.Need<IInventoryService>();

    public BaseSlotViewModel CreateSlotViewModel(RingrollSlotConfig slotConfig, SlotContainerViewModel containerViewModel) => slotConfig switch
    {
        ChallengeRingrollSlotConfig challenge => new ChallengeSlotViewModel(challenge, containerViewModel, services, regs.Need<IChallengeService>()),
        RentRingrollSlotConfig rent => new RentSlotViewModel(
            rent, containerViewModel, services, regs.Need<IRentAreaColorProvider>(), regs.Need<IRentService>(), houses),
        ChargerRingrollSlotConfig => new ChargerSlotViewModel(slotConfig, containerViewModel, services, regs.Need<ChargerService>()),
        PercentRingrollSlotConfig percent => new PercentSlotViewModel(
            percent, containerViewModel, services, Inventory, regs.Need<IGameCurrencyService>(), board),
        ChanceRingrollSlotConfig => new ChanceSlotViewModel(slotConfig, containerViewModel, services, ChanceTitle),
        GoRingrollSlotConfig => new GoSlotViewModel(slotConfig, containerViewModel, services, _goConfig),
        CatapultRingrollSlotConfig => new CatapultSlotViewModel(slotConfig, containerViewModel, services, Inventory),
        MarketRingrollSlotConfig market => new MarketSlotViewModel(market, containerViewModel, services, regs.Need<IMarketService>()),
        JailRingrollSlotConfig jail => new JailSlotViewModel(jail, containerViewModel, services, Inventory),
        _ => throw new ArgumentOutOfRangeException(nameof(slotConfig), slotConfig, "There is no such slot."),
    };
}
