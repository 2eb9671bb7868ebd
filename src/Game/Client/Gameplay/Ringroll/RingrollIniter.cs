using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Dices;
using Client.Gameplay.Ringroll.Field.Items;
using Client.Gameplay.Ringroll.Profile;
using Gameplay.Currencies;
using Gameplay.Currencies.PriceTables;
using Services.Configuration;
using Services.JsonSerialization;
using Services.Profile;

namespace Client.Gameplay.Ringroll;

/// <summary>Makes the board's records, defaults and prices known before the board itself exists: the wallet and the shop need them too.</summary>
public sealed class RingrollIniter(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoPreInstall()
    {
        regs.Resolve<IJsonParserService>()!.RegisterConverter<RingrollSlotConfig>(new SlotTypeConverter());
        ProfileComponentRegistry.Register<RingrollProfileComponent>();
        ProfileComponentRegistry.Register<RingrollActorProfileComponent>();
        ProfileComponentRegistry.Register<DiceProfileComponent>();
    }

    protected override void DoInstallStep0()
    {
        var configs = regs.Resolve<IProjectConfigService>()!;
        configs.RegisterDefaultValues(RingrollConsts.DEFAULT_CONFIGS);
        regs.Resolve<IGameCurrencyService>()!.RegisterPrices(
            new KeyedConfigProxy<LeveledPricesConfig>(nameof(RingrollProjectConfigKeyEnum.Economy_RingrollPrices), configs));
    }
}
