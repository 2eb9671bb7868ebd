using System.Numerics;
using System.Text.RegularExpressions;
using Client.Gameplay;
using Core.UI.Localization;
using Core.UI.Popups;
using Core.UI.Tooltips;
using Core.Utilities;
using Features.Offers;
using Features.PiggyBank;
using Gameplay.Conditions;
using Gameplay.Currencies;
using Gameplay.Currencies.Purchases;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;

namespace Features.Shop.NotEnough;

/// <summary>
/// Leads a player who could not pay to where the currency can be earned or bought, by the rules for this kind of player. Without a matching rule
/// nothing happens.
/// </summary>
public sealed class SoftPurchaseErrorHandler(IRegs regs, IConfigProxy<SoftPurchaseErrorsConditioned> config, ILogsService logsService)
    : ISoftPurchaseErrorHandler
{
    static readonly CommandRunParams Once = new(AddRule: CommandAddRuleEnum.SkipIfExists);

    IGameCurrencyService Currencies => field ??= regs.Need<IGameCurrencyService>();
    IShopService Shop => field ??= regs.Need<IShopService>();
    IServerService Server => field ??= regs.Need<IServerService>();
    IPopupsService Popups => field ??= regs.Need<IPopupsService>();
    ITooltipsService Tooltips => field ??= regs.Need<ITooltipsService>();
    ILocalizationService Localization => field ??= regs.Need<ILocalizationService>();
    IPiggyBankService? PiggyBank => field ??= regs.Resolve<IPiggyBankService>();
    IOffersService? Offers => field ??= regs.Resolve<IOffersService>();
    IGameConditionsService Conditions => field ??= regs.Need<IGameConditionsService>();

    /// <summary>Created only when a purchase fails for the first time: its conditions need features that start later.</summary>
    ConditionedConfigModel<SoftPurchaseErrorHandlerConfig> Rules =>
        field ??= Conditions.GetConditionedConfigModel<SoftPurchaseErrorHandlerConfig>(
        () => config.Config.ConditionedConfig.ConfigNames, config.EventWrapper, config.Config.ConditionedConfig.RollbackConfigName);

    public void HandleError(string requestPoint, string productId, PurchaseFailArgs failArgs, Callback? callback)
    {
        foreach (var rule in Rules.GetConfig().Config.Cases ?? [])
            try
            {
                if (!rule.IsFor(requestPoint, productId, failArgs.ReasonType)) continue;
                Follow(rule, requestPoint, failArgs, callback);
                return;
            }
            catch (Exception error) when (error is ArgumentException or RegexMatchTimeoutException)
            {
                logsService.Error($"A rule for purchases that can't be paid is left out: {rule}: {error.Message}");
            }
    }

    void Follow(PurchaseErrorCase rule, string requestPoint, PurchaseFailArgs failArgs, Callback? callback)
    {
        switch (rule.HandleType)
        {
            case PurchaseErrorHandleTypeEnum.OpenShop:
                OpenShop();
                break;
            case PurchaseErrorHandleTypeEnum.ShowErrorPopup:
                ShowTooltip(ShopLocalizationConsts.PURCHASE_NOT_ENOUGH, TooltipTypeEnum.reward, ScreenUtils.CenterCoords);
                ShowInfo(Localize(ShopLocalizationConsts.PURCHASE_NOT_ENOUGH));
                break;
            case PurchaseErrorHandleTypeEnum.ShowInfoPopup:
                ShowInfo(failArgs.Reason ?? "");
                break;
            case PurchaseErrorHandleTypeEnum.SwitchToRingrollWithTooltip:
                ShowTooltip(LocalizationConsts.ROOM_COLLECT_TO_UNLOCK_TOOLTIP, TooltipTypeEnum.label, ScreenUtils.ScreenXCenterYQuartFromBottom);
                SwitchToRingroll();
                break;
            case PurchaseErrorHandleTypeEnum.SwitchToRingroll:
            case PurchaseErrorHandleTypeEnum.SwitchToRingrollIfHaveDiceOrShop
                when Currencies.GetBalanceValue(GameCurrencyConsts.DICE) > 0:
                SwitchToRingroll();
                break;
            case PurchaseErrorHandleTypeEnum.SwitchToRingrollIfHaveDiceOrShop:
                OpenShop();
                break;
            case PurchaseErrorHandleTypeEnum.PiggyThenOffersThenShop:
                // They wait for each other in the command queue.
                OfferBargains($"NotEnough: {rule.ProductIdRegexString}");
                OpenShop();
                break;
        }

        void OpenShop() => Shop.TryOpenShop(requestPoint, Once, callback);
    }

    void OfferBargains(string showPoint)
    {
        if (PiggyBank is { IsPiggyBankAvailable: true }) PiggyBank.ScheduleOpenPiggyBankPopup(showPoint, Once);
        if (Offers is not { } offers) return;
        foreach (var (id, offer) in offers.ActiveOfferModels)
        {
            if (offer?.State is not (OfferStateEnum.Running or OfferStateEnum.RewardReadyToReceive)) continue;
            if (!id.Equals(nameof(OfferIdEnum.StarterPack), StringComparison.OrdinalIgnoreCase)) continue;
            offers.RequestOpenOfferPopup(id, showPoint, Once);
            return;
        }
    }

    void SwitchToRingroll() => Server.SwitchMode(GameplayStateCommandEnum.SwitchToRingroll);

    void ShowInfo(string text) => Popups.OpenPopupByServerRequest(
        new InfoPopupId(), new InfoPopupOpenParams(text, Localize(ShopLocalizationConsts.PURCHASE_BUTTON_OK)), Once, uid: "");

    void ShowTooltip(string textKey, TooltipTypeEnum type, Vector3 coords) => Tooltips.ShowTooltip(
        new TextOnlyTooltipShowParams(Localize(textKey), type, coords, size: 2, duration: 2, hideOtherSameType: true));

    string Localize(string key) => Localization.Get(key);
}

public sealed class NotEnoughInitializer(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(NotEnoughConsts.DEFAULT_CONFIGS);
        regs.Need<IGameCurrencyService>().SoftPurchaseErrorHandler = new SoftPurchaseErrorHandler(
            regs, regs.Config<SoftPurchaseErrorsConditioned>(GameCurrenciesProjectConfigKeyEnum.PurchaseErrorHandling), LogsService);
    }
}
