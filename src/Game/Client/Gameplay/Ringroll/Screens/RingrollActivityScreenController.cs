using Client.Gameplay.Ringroll.Catapult.Screens;
using Client.Gameplay.Ringroll.Jail;
using Client.Gameplay.Ringroll.Jail.Screens;
using Client.Gameplay.Ringroll.RollMultiplier;
using Client.Gameplay.Ringroll.Screens.Navbar;
using Client.Gameplay.Ringroll.Statuses;
using Client.Gameplay.Ringroll.Statuses.Presentation.StatusPanel;
using Core.Audio;
using Core.Coroutines;
using Core.Patterns.Mediators;
using Core.UI.Localization;
using Core.UI.Popups;
using Core.UI.Screens;
using Core.UI.Tooltips;
using Core.UI.Visibility;
using Gameplay.Currencies;
using Gameplay.Currencies.Purchases;
using Gameplay.Currencies.Views;
using Services.Ads;
using Services.Attention;
using Services.Commands.Server;
using Services.Configuration;
using Services.Database.PooledTemplates;
using Services.Profile.Inventory;
using Key = Client.Gameplay.Ringroll.Configuration.RingrollProjectConfigKeyEnum;

namespace Client.Gameplay.Ringroll.Screens;

/// <summary>The board's screen: counters, boosters, offers and the navigation bar. Its view state decides which parts are visible.</summary>
public sealed class RingrollActivityScreenController(
    IRegs regs, ITemplatesPool templatesPool, UIRootComponent? uiRoot, string templateName, ICoroutineService coroutineService)
    : ActivityScreenController<IRingrollActivityView>(regs, templatesPool, uiRoot, templateName, coroutineService), IMediator
{
    const float AnimationLength = 1;

    BalanceViewModel? _goldBalance, _experience;
    RingrollNavbarViewModel? _navbar;

    public JailScreenViewModel? JailViewModel { get; private set; }
    public CatapultScreenViewModel? CatapultViewModel { get; private set; }

    IServerService Server => field ??= Regs.Need<IServerService>();
    IRollMultiplierService Multipliers => field ??= Regs.Need<IRollMultiplierService>();
    IRingrollActivity Board => field ??= Regs.Need<IRingrollActivity>();
    IGameCurrencyService Currencies => field ??= Regs.Need<IGameCurrencyService>();
    IStatusesService Statuses => field ??= Regs.Need<IStatusesService>();
    ILocalizationService Localization => field ??= Regs.Need<ILocalizationService>();
    ITooltipsService Tooltips => field ??= Regs.Need<ITooltipsService>();
    IInventoryService Inventory => field ??= Regs.Need<IInventoryService>();
    IJailService Jail => field ??= Regs.Need<IJailService>();
    ILogsService Logs => field ??= Regs.Need<ILogsService>();
    IEngineLifecycle Lifecycle => field ??= Regs.Need<IEngineLifecycle>();
    IAutoskipFactory Autoskips => field ??= Regs.Need<IAutoskipFactory>();
    IAudioService Audio => field ??= Regs.Need<IAudioService>();

    /// <summary>The status panel reports here; nothing follows from it.</summary>
    public void Notify(IMediatorComponent component, MediatorCommand data, MediatorComponentId? componentId) { }

    protected override void AfterInit(IRingrollActivityView view)
    {
        _navbar = new(
            Regs, Server, Multipliers, Board, Regs.Config<RingrollUIConfig>(Key.RingrollUIConfig),
            Regs.Config<AttentionConfig>(Key.GoToBuildButtonAttentionConfig), Currencies, view.NavbarView);
        _navbar.Init(this);

        new StatusPanelViewModel(
            Statuses, Regs.Config<StatusPanelConfig>(Key.StatusPanelConfig), view.StatusPanelView, Localization, Tooltips, Inventory).Init(this);

        JailViewModel = new(
            Jail, Logs, Lifecycle, CoroutineService, Autoskips, Audio,
            new PurchaseButtonViewModel(
                Currencies, Tooltips, Logs, new JailPenaltyDescriptionProvider(), new(), nameof(AdLocationClientEnum.JailExit)));
        view.JailView.Init(JailViewModel);
        JailViewModel.VisibilityChanged += visibility =>
        {
            if (visibility.IsVisible) ShowJailFee();
        };
        // The fee is a share of the gold, and some may come in during the visit. While the panel leaves, it still says what the player has just paid.
        Currencies.BalanceChanged += change =>
        {
            if (change.PointId != RingrollProductConsts.PRODUCT_ID_JAILPENALTY) ShowJailFee();
        };
        CatapultViewModel = new(Regs, view.CatapultScreenView);
        CatapultViewModel.Init(this, null);

        _goldBalance = view.GoldBalanceView.ViewModel;
        _experience = view.ExperienceView.ViewModel;

        void ShowJailFee() => view.JailView.FeeInfoChanged.Invoke(Currencies.DescribeShare(new JailPenaltyPurchaseRequestDescription()));
    }

    protected override void OnViewStateSwitched(string stateName)
    {
        if (View is not { } view || !Enum.TryParse(stateName, ignoreCase: true, out RingrollViewStateEnum state) || !Enum.IsDefined(state)) return;

        VisibilityParams shown = new(true, isAnimated: true, AnimationLength), hidden = new(false, isAnimated: true, AnimationLength);
        VisibilityParams shownAtOnce = new(true), hiddenAtOnce = new(false);
        var (counters, bar, jail, catapult) = state switch
        {
            RingrollViewStateEnum.jail => (shown, hidden, shown, hiddenAtOnce),
            RingrollViewStateEnum.catapult => (shownAtOnce, hidden, hiddenAtOnce, shown),
            _ => (shown, shown, hidden, hidden),
        };
        view.GoldBalanceViewVisibilityComponent.SetVisible(new(counters));
        view.KeysBalanceViewVisibilityComponent.SetVisible(new(counters));
        view.OffersRightPanel.SetVisible(new(counters));
        _experience?.SetVisible(bar);
        _navbar?.SetVisible(bar);
        JailViewModel?.SetVisible(jail);
        CatapultViewModel?.SetVisible(catapult);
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

/// <summary>What the board's screen shows. Passed by name.</summary>
public enum RingrollViewStateEnum
{
    jail = 2,
    idle = 4,
    catapult = 8,
}

public sealed record RingrollUIConfig : ICheckedConfig
{
    /// <summary>Seconds for which the roll button has to be held until the dice roll by themselves.</summary>
    public float RollLockButtonHoldThreshold { get; init; }

    /// <summary>Seconds after which the button begins to show that it is being held.</summary>
    public float RollLockPressVisibleThresholdSec { get; init; }

    public string? Fault => RollLockButtonHoldThreshold > RollLockPressVisibleThresholdSec ? null : "locks the dice before the button shows it";
}

public sealed class RingrollUIInitializer(IRegs regs, IRingrollActivity activity, Transform root, ILogsService logsService)
    : ModeScreenInitializer<IRingrollActivityView>(regs, root, "ringroll_ui", "RingrollUI", logsService)
{
    protected override ActivityScreenController<IRingrollActivityView> Create(
        ITemplatesPool templatesPool, UIRootComponent? uiRoot, string templateName, ICoroutineService coroutineService) =>
        activity.ActivityScreenController = new(Regs, templatesPool, uiRoot, templateName, coroutineService);
}
