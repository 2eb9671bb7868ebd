using Core.UI.Popups;
using Gameplay.Conditions;
using Services.Commands;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;
using Services.Profile;
using Services.Store;
using Services.Store.Products;

namespace Features.PiggyBank;

public sealed class PiggyBankIniter(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoPreInstall()
    {
        ProfileComponentRegistry.Register<PiggyBankProfileComponent>();
        ConditionRegistry.Register<PiggyBankRewardCountReachedConditionConfig>(
            PiggyBankConditionTypeEnum.PiggyBankRewardCountReached,
            regs => new PiggyBankRewardCountReachedConditionFactory(regs.Need<IPiggyBankService>(), LogsService));
    }

    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(PiggyBankConsts.DEFAULT_CONFIGS);
        var piggyBank = new PiggyBankService(regs, serviceInitParams, LogsService);
        regs.Bind<IPiggyBankService>(piggyBank);

        var store = regs.Need<IIAPService>();
        var products = regs.Config<IAPProductConfigsCollection>(PiggyBankProjectConfigKeyEnum.Economy_PiggyBankProductConfig).Config;
        store.RegisterProducts(products);
        string[] ids = [.. (products.Configs ?? []).OfType<IAPProductConfig>().Select(static product => product.Id), PiggyBankConsts.PIGGYBANK_PRODUCT_ID];
        foreach (string id in ids) store.RegisterIAPRewardApplier(id, piggyBank);

        regs.Need<IPopupsService>().RegisterPopupTypes([new PiggyBankPopupId()]);
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_PiggyBank(piggyBank));
    }
}

public sealed class DebugPanelConfigurer_PiggyBank(IPiggyBankService piggyBankService) : DebugPanelConfigurer
{
    protected override string ROOT => "PiggyBank/";

    protected override void AddPanelToConsole(IDebugConsole console) => console.AddAction(
        ROOT, "OpenPiggyBankPopup", static () => "Open PiggyBank Popup",
        () => piggyBankService.ScheduleOpenPiggyBankPopup("debug", new(CommandOrderGroupEnum.GameFlow, AddRule: CommandAddRuleEnum.SkipIfExists)));
}
