using Client.Gameplay.Ringroll.Multipliers;
using Client.Gameplay.Ringroll.Screens.Navbar;
using Client.Gameplay.Ringroll.Statuses;
using Client.Gameplay.Ringroll.Statuses.Presentation.StatusPanel;
using Core.Coroutines;
using Core.Patterns.Mediators;
using Core.UI.Localization;
using Core.UI.Screens;
using Core.UI.Tooltips;
using Core.UI.Visibility;
using Gameplay.Currencies;
using Gameplay.Currencies.Views;
using Services.Attention;
using Services.Commands.Server;
using Services.Configuration;
using Services.Database.PooledTemplates;
using Services.Profile.Inventory;
using Key = Client.Gameplay.Ringroll.Configuration.RingrollProjectConfigKeyEnum;

namespace Client.Gameplay.Ringroll.Screens;

/// <summary>The board's screen: counters, boosters, offers and the navigation bar. What is to be seen of it follows its view state.</summary>
public class RingrollActivityScreenController(
    IRegs regs, ITemplatesPool templatesPool, UIRootComponent? uiRoot, string templateName, ICoroutineService coroutineService)
    : ActivityScreenController<IRingrollActivityView>(regs, templatesPool, uiRoot, templateName, coroutineService), IMediator
{
    const float AnimationLength = 1;

    BalanceViewModel? _goldBalance, _experience;
    RingrollNavbarViewModel? _navbar;

    /// <summary>The status panel reports here; nothing follows from it.</summary>
    public void Notify(IMediatorComponent component, MediatorCommand data, MediatorComponentId? componentId) { }

    protected override void AfterInit(IRingrollActivityView view)
    {
        var configs = Regs.Resolve<IProjectConfigService>()!;
        _navbar = new(
            Regs, Regs.Resolve<IServerService>()!, Regs.Resolve<IRollMultiplierService>()!, Regs.Resolve<IRingrollActivity>()!,
            new KeyedConfigProxy<RingrollUIConfig>(nameof(Key.RingrollUIConfig), configs),
            new KeyedConfigProxy<AttentionConfig>(nameof(Key.GoToBuildButtonAttentionConfig), configs),
            Regs.Resolve<IGameCurrencyService>()!, view.NavbarView);
        _navbar.Init(this);

        new StatusPanelViewModel(
            Regs.Resolve<IStatusesService>()!, new KeyedConfigProxy<StatusPanelConfig>(nameof(Key.StatusPanelConfig), configs), view.StatusPanelView,
            Regs.Resolve<ILocalizationService>()!, Regs.Resolve<ITooltipsService>()!, Regs.Resolve<IInventoryService>()!).Init(this);

        _goldBalance = view.GoldBalanceView.ViewModel;
        _experience = view.ExperienceView.ViewModel;
    }

    protected override void OnViewStateSwitched(string stateName)
    {
        if (View is not { } view || !Enum.TryParse(stateName, ignoreCase: true, out RingrollViewStateEnum state) || !Enum.IsDefined(state)) return;

        VisibilityParams shown = new(true, isAnimated: true, AnimationLength), hidden = new(false, isAnimated: true, AnimationLength);
        var counters = state == RingrollViewStateEnum.catapult ? new VisibilityParams(true, isAnimated: false, AnimationLength) : shown;
        view.GoldBalanceViewVisibilityComponent.SetVisible(new(counters));
        view.KeysBalanceViewVisibilityComponent.SetVisible(new(counters));
        view.OffersRightPanel.SetVisible(new(counters));

        var bar = state == RingrollViewStateEnum.idle ? shown : hidden;
        _experience?.SetVisible(bar);
        _navbar?.SetVisible(bar);
    }

    protected override void DoOnVisibilityChanged(VisibilityParams visibility)
    {
        base.DoOnVisibilityChanged(visibility);
        _goldBalance?.SetVisible(visibility);
        _experience?.SetVisible(visibility);
        _navbar?.SetVisible(visibility);
        View?.KeysBalanceViewVisibilityComponent.SetVisible(new(visibility));
        View?.OffersRightPanel.SetVisible(new(visibility));
    }
}
