using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.UIs;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Roll;
using Client.Gameplay.Ringroll.RollMultiplier;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.UIs;
using Core.Patterns.Mediators;
using Core.UI.Localization;
using Core.UI.Tooltips;
using Core.UI.Visibility;
using Features.GameTasks;
using Features.Settings;
using Gameplay.Conditions;
using Gameplay.Currencies;
using Services.Attention;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.Profile;

namespace Client.Gameplay.Ringroll.Screens.Navbar;

/// <summary>Turns presses on the bar into rolls and requests, and shows the state of the rolls.</summary>
public sealed class RingrollNavbarViewModel(
    IRegs regs, IServerService serverService, IRollMultiplierService multiplierService, IRingrollActivity activity, IConfigProxy<RingrollUIConfig> config,
    IConfigProxy<AttentionConfig> goToBuildAttentionConfig, IGameCurrencyService currencyService, RingrollNavbarView view)
    : VisiblilitySwitcher, IMediator
{
    int _shownSeconds = -1;
    bool? _isRechargeShown;

    public IRollMultiplierService RingrollMultiplier => multiplierService;
    public IDiceRollService DiceRollService { get; } = activity.DiceRollService;

    /// <summary>Whether the dice cover a roll.</summary>
    public bool IsRollLockAvailable => DiceRollService.IsRollLockAvailable;

    public IMediator? ParentMediator { get; private set; }

    IAttentionService Attention => field ??= regs.Need<IAttentionService>();
    IRoomService Rooms => field ??= regs.Need<IRoomService>();
    IProfileService Profile => field ??= regs.Need<IProfileService>();
    IGameConditionsService Conditions => field ??= regs.Need<IGameConditionsService>();
    ITooltipsService Tooltips => field ??= regs.Need<ITooltipsService>();
    ILocalizationService Localization => field ??= regs.Need<ILocalizationService>();
    IGameTasksService Tasks => field ??= regs.Need<IGameTasksService>();

    public void Init(IMediator parentMediator)
    {
        ParentMediator = parentMediator;
        view.Init(this, null);
        Attention.GetAttentionModel(
            nameof(AttentionIdEnum.GoToBuildButtonAttention), view.GoToBuildButtonAttention, goToBuildAttentionConfig.Config);
        _ = new GoToBuildButtonMediatorViewModel(
            this, view.GoToBuildButton.Get<IGoToBuildButtonView>()!, Rooms, new(MediatorConsts.GoToBuildButtonId));
        FollowMergeBoard();
        _ = new NavButtonMediatorViewModel(this, view.SettingsButton.Get<INavButtonView>()!, new(MediatorConsts.OpenSettingsButtonId));
        FollowTasks();
        view.RollButton.Init(this, new(MediatorConsts.RollDiceButtonId));
        view.MultiplierText.Init(this, null);
        view.RechargeText.Init(this, null);
        view.MultiplierButton.Init(this, new(MediatorConsts.RollMultiplierButtonId));

        multiplierService.MultiplierValueChanged += ShowMultiplier;
        ShowMultiplier();

        var dice = currencyService.GetBalanceModel(GameCurrencyConsts.DICE)!;
        if (dice.BalanceRecharger is { } recharger) Follow(recharger);
        DiceRollService.RollLockStateChanged += OnRollLockStateChanged;
        OnRollLockStateChanged();
        DiceRollService.RollingStateChanged += OnRollingStateChanged;
        OnRollingStateChanged();
        dice.Changed += OnDiceChanged;
    }

    public void Notify(IMediatorComponent component, MediatorCommand data, MediatorComponentId? componentId)
    {
        if (componentId?.StringId == MediatorConsts.RollDiceButtonId) OnRollButton(data);
        else if (data.Is(MediatorCommandType.ButtonClicked)) OnClicked(componentId?.StringId);
    }

    protected override void DoOnVisibilityChanged(VisibilityParams visibility) => view.SetVisible(visibility);

    void FollowTasks()
    {
        Attention.GetAttentionModel(
            nameof(AttentionIdEnum.GameTasksButtonAttention), view.TasksButtonAttention,
            regs.Config<AttentionConfig>(RingrollProjectConfigKeyEnum.GameTasksButtonAttentionConfig).Config);
        _ = new GameTasksButtonViewModel(
            this, view.TasksButton, regs,
            regs.Config<GameTasksAvailabilityConfig>(GameTasksProjectConfigKeyEnum.GameTasksAvailabilityConfig),
            new(MediatorConsts.OpenGameTasksId));
    }

    void FollowMergeBoard()
    {
        // The game goes on without a mode that could not be built.
        if (regs.Resolve<IM2Activity>() is null)
        {
            view.GoToMerge2Button.SetActive(false);
            return;
        }
        Attention.GetAttentionModel(
            nameof(AttentionIdEnum.GoToMerge2ButtonAttention), view.GoToMerge2ButtonAttention,
            regs.Config<AttentionConfig>(RingrollProjectConfigKeyEnum.GoToM2ButtonAttentionConfig).Config);
        _ = new Merge2OpenButtonViewModel(
            this, new(MediatorConsts.GoToMerge2ButtonId), view.GoToMerge2Button.Get<IGoToMerge2NavBarButtonView>()!, Profile,
            Conditions, regs.Config<M2Config>(M2ProjectConfigKeyEnum.M2Config), Tooltips, Localization);
    }

    // ---- rolling ---------------------------------------------------------------------------

    void OnRollButton(MediatorCommand command)
    {
        if (command.Is(MediatorCommandType.ButtonDown))
        {
            view.SetWaitForLockNormalizedProgress(0);
            DoRollDiceButtonDown();
        }
        else if (command is HoldMediatorCommand hold) DoRollDiceButtonHold(hold.HoldDuration);
        else if (command.Is(MediatorCommandType.ButtonUp)) view.SetWaitForLockNormalizedProgress(0);
    }

    /// <summary>A press starts a roll at once, or stops automatic rolling.</summary>
    void DoRollDiceButtonDown()
    {
        if (DiceRollService.IsAutorollLocked) DiceRollService.SetRollLocked(false, null);
        else if (!DiceRollService.IsRolling)
        {
            // A roll that took the last dice leaves the multiplier as it is. Those that have come since may not be enough for it.
            multiplierService.CheckThresholds();
            activity.RequestRollDice(nameof(DiceRollPointEnum.DiceRollManually), new());
        }
    }

    void DoRollDiceButtonHold(float holdDuration)
    {
        if (DiceRollService.IsAutorollLocked) return;
        float threshold = config.Config.RollLockButtonHoldThreshold, visibleFrom = config.Config.RollLockPressVisibleThresholdSec;
        if (holdDuration > threshold && IsRollLockAvailable)
        {
            DiceRollService.SetRollLocked(true, null);
            activity.RequestRollDice(nameof(DiceRollPointEnum.DiceAutoroll), new());
        }
        view.SetWaitForLockNormalizedProgress(MathF.Max(holdDuration - visibleFrom, 0) / (threshold - visibleFrom));
    }

    void OnRollLockStateChanged()
    {
        bool isLocked = DiceRollService.IsAutorollLocked;
        view.UnHoldTextView.SetVisible(new(new(isLocked)));
        view.HoldTextView.SetVisible(new(new(!isLocked)));
        view.RollButton.SetLocked(isLocked);
        view.RollButton.SetPressed(DiceRollService.IsRolling);
    }

    void OnRollingStateChanged()
    {
        view.RollButton.SetPressed(DiceRollService.IsRolling);
        view.SetBlocked(DiceRollService.IsRolling);
    }

    void OnDiceChanged(BalanceChangeInfo change)
    {
        if (change.BalanceType != GameCurrencyConsts.DICE || currencyService.GetBalanceValue(GameCurrencyConsts.DICE) >= 1) return;
        view.RollButton.SetPressed(false);
        DiceRollService.SetRollLocked(false, null);
    }

    // ---- the other buttons -----------------------------------------------------------------

    void OnClicked(string? componentId)
    {
        switch (componentId)
        {
            case MediatorConsts.GoToBuildButtonId:
                serverService.SwitchMode(GameplayStateCommandEnum.SwitchToBuild);
                break;
            case MediatorConsts.GoToMerge2ButtonId:
                serverService.SwitchMode(GameplayStateCommandEnum.SwitchToMerge2);
                break;
            case MediatorConsts.OpenGameTasksId:
                Tasks.OpenTasksPopup();
                break;
            case MediatorConsts.OpenSettingsButtonId:
                Request(GameCommandEnum.ShowPopup, CommandAddRuleEnum.SkipIfExists, new()
                {
                    [nameof(CommandParamEnum.PopupTypeString)] = new SettingsPopupId().PopupId,
                    [nameof(CommandParamEnum.PopupOpenParamsObject)] = new SettingsPopupOpenParams(),
                    [nameof(CommandParamEnum.PopupUidString)] = "",
                });
                break;
            case MediatorConsts.RollMultiplierButtonId:
                DiceRollService.SetRollLocked(false, null);
                multiplierService.IncrementMultiplier();
                break;
        }
    }

    void Request(GameCommandEnum command, CommandAddRuleEnum addRule, Dictionary<string, object?> parameters) => serverService.TryRequest(
        new DefaultServerCommandRequest(command.ToString(), new(AddRule: addRule), new(), parameters));

    // ---- texts -----------------------------------------------------------------------------

    void ShowMultiplier() => view.MultiplierText.SetText($"x{multiplierService.GetCurrentMultiplierInfo().BaseMultiplier}");

    void Follow(BalanceRechargerModel recharger)
    {
        recharger.ElapsedChanged += ShowRechargeTime;
        ShowRechargeTime(recharger.ElapsedInSec);
        recharger.MaxedOut += OnMaxedOut;
        OnMaxedOut(recharger.IsMaxedOut);
    }

    // Called every frame, so the text is made only when the second changes.
    void ShowRechargeTime(float seconds)
    {
        int whole = (int)seconds;
        if (whole == _shownSeconds) return;
        _shownSeconds = whole;
        view.RechargeText.SetText(TimeSpan.FromSeconds(whole).ToString(@"m\:ss"));
    }

    void OnMaxedOut(bool isMaxedOut)
    {
        if (_isRechargeShown == !isMaxedOut) return;
        _isRechargeShown = !isMaxedOut;
        view.RechargeText.SetVisible(new(!isMaxedOut));
    }
}
