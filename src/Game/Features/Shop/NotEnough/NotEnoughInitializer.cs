using Core.UI.Localization;
using Core.UI.Popups;
using Core.UI.Tooltips;
using Features.Offers;
using Features.PiggyBank;
using Gameplay.Conditions;
using Gameplay.Currencies;
using Services.Commands.Server;
using Services.Configuration;

namespace Features.Shop.NotEnough;

public sealed class NotEnoughInitializer(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var projectConfig = regs.Resolve<IProjectConfigService>()!;
        projectConfig.RegisterDefaultValues(NotEnoughConsts.DEFAULT_CONFIGS);
        var currencies = regs.Resolve<IGameCurrencyService>()!;
        currencies.SoftPurchaseErrorHandler = new SoftPurchaseErrorHandler(
            new KeyedConfigProxy<SoftPurchaseErrorsConditioned>(nameof(GameCurrenciesProjectConfigKeyEnum.PurchaseErrorHandling), projectConfig),
            regs.Resolve<IGameConditionsService>()!, regs.Resolve<IPopupsService>()!, regs.Resolve<ITooltipsService>()!, regs.Resolve<IServerService>()!,
            regs.Resolve<IShopService>()!, regs.Resolve<ILocalizationService>()!, regs.ResolveLazy<IOffersService>(), regs.ResolveLazy<IPiggyBankService>(),
            currencies, LogsService);
    }
}
