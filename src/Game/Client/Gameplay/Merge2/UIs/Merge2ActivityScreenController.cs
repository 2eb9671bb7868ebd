using System.Numerics;
using Client.Gameplay.Merge2.CellCommands;
using Client.Gameplay.Merge2.Drops;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Merge2.Orders;
using Core.Audio;
using Core.Coroutines;
using Core.Patterns.Mediators;
using Core.UI.Localization;
using Core.UI.Screens;
using Core.UI.Visibility;
using Services.Attention;
using Services.Commands.Server;
using Services.Configuration;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.Merge2.UIs;

public interface IM2ActivityScreenController : IActivityScreenController<IMerge2ActivityScreenView>, IMediator
{
    /// <summary>Opens the overview of the item's chain.</summary>
    void ShowContentInfoPanel(M2ContentEnum item);

    /// <summary>Shows the cell's item leaving for the stock, from the player's hand if it is there.</summary>
    void ShowWayToStock(M2CellModel cell);

    /// <summary>Shows the cell's item leaving for the customer.</summary>
    void ShowWayToCustomer(M2CellModel cell, int orderSequenceIndex);

    /// <summary>The player reads something: the overview of a chain, or the goal in words.</summary>
    bool IsExplaining { get; }

    Merge2MissionPanelViewModel Merge2MissionPanelViewModel { get; }
}

/// <summary>The screen around the merge board: it shows level and selected item, and hands on what its buttons ask for.</summary>
public sealed class Merge2ActivityScreenController(
    IRegs regs, ITemplatesPool templatesPool, UIRootComponent? uiRoot, string templateName, ICoroutineService coroutineService, IM2Activity activity,
    IConfigProxy<AttentionConfig> contentInfoAttention)
    : ActivityScreenController<IMerge2ActivityScreenView>(regs, templatesPool, uiRoot, templateName, coroutineService), IM2ActivityScreenController
{
    bool? _levelDoneCache;
    string? _itemBesideField;

    public IM2Activity M2Activity => activity;
    public Merge2MissionPanelViewModel Merge2MissionPanelViewModel { get; private set; } = null!;

    public bool IsExplaining =>
        View is { ContentInfoPanelView.IsVisible: true } or { MissionPanelView.InfoBubbleVisibility.IsVisible: true };

    IServerService Server => field ??= Regs.Need<IServerService>();
    IAttentionService Attention => field ??= Regs.Need<IAttentionService>();
    ILocalizationService Localization => field ??= Regs.Need<ILocalizationService>();

    // ---- what the player asks for ----------------------------------------------------------

    public void Notify(IMediatorComponent component, MediatorCommand data, MediatorComponentId? componentId)
    {
        if (component is DropItemButtonMediatorComponent && data.Is(MediatorCommandType.ButtonHold))
            activity.TryTakeIntoHand(componentId!.StringId);
        if (!data.Is(MediatorCommandType.ButtonClicked)) return;
        switch (component)
        {
            case CloseButtonMediatorComponent:
                Leave();
                break;
            case GetOrderRewardButtonMediatorComponent when componentId is not null:
                activity.TryCompleteOrder(componentId.IntId);
                break;
            case DropItemButtonMediatorComponent when componentId is not null:
                activity.TryDropItemToField(componentId.StringId);
                break;
            case ButtonMediatorComponent:
                OnClicked(componentId?.StringId);
                break;
        }
    }

    void OnClicked(string? button)
    {
        if (Is(MediatorConsts.NextLevelButtonId)) activity.ScheduleSwitchToNextLevel();
        else if (Is(MediatorConsts.RemoveContentButtonId)) activity.ReturnSelectedContentFieldToDrop();
        else if (Is(MediatorConsts.SellContentButtonId)) activity.SellSelectedContent();
        else if (Is(MediatorConsts.OpenContentInfoButtonId)) SetContentInfoVisible(true);
        else if (Is(MediatorConsts.CloseContentInfoButtonId)) SetContentInfoVisible(false);
        else if (Is(MediatorConsts.M2MissionInfoBubbleShowButtonId)) SetMissionGoalVisible(true);
        else if (Is(MediatorConsts.M2MissionInfoBubbleHideButtonId)) SetMissionGoalVisible(false);
        else if (Is(MediatorConsts.GetRewardButtonId)) Merge2MissionPanelViewModel.TryGetMissionRewards();

        bool Is(string id) => string.Equals(button, id, StringComparison.OrdinalIgnoreCase);
    }

    void Leave() => Server.SwitchMode(GameplayStateCommandEnum.SwitchToRingroll);

    // ---- what it shows ---------------------------------------------------------------------

    public void ShowContentInfoPanel(M2ContentEnum item)
    {
        if (View?.ContentInfoPanelView is not { } panel) return;
        if (M2Utils.GetContentGroupTypes(item) is not { } chain) panel.TryHide();
        else if (panel.TryShow(item, chain, activity)) Play(AudioConstsClient.Merge2_content_info_open);
    }

    public void ShowWayToStock(M2CellModel cell)
    {
        string item = cell.ContentId.ToString();
        var stock = View!.DropsPanelView;
        ShowWay(cell, () => stock.ShowDropItemView(item)?.CenterCoords ?? stock.Transform.Position);
    }

    public void ShowWayToCustomer(M2CellModel cell, int orderSequenceIndex)
    {
        if (View!.OrdersPanelView.GetOrderView(orderSequenceIndex) is { } card) ShowWay(cell, () => card.Body.Position);
    }

    void ShowWay(M2CellModel cell, Func<Vector3> to)
    {
        var from = activity.Input.HoldingItem == cell ? activity.Input.CurrentScreenCoords : activity.GetScreenCoords(cell);
        View!.ItemLeft.Invoke(new(cell.ContentId.ToString(), from, to));
    }

    protected override void AfterInit(IMerge2ActivityScreenView view)
    {
        view.NextLevelButtonView.Init(this, new(MediatorConsts.NextLevelButtonId));
        view.LevelIndexView.Init(this, new(MediatorConsts.NextLevelButtonId));
        view.RemoveContentButtonView.Init(this, new(MediatorConsts.RemoveContentButtonId));
        view.SellContentButtonView.Init(this, new(MediatorConsts.SellContentButtonId));
        view.OpenContentInfoButtonView.Init(this, new(MediatorConsts.OpenContentInfoButtonId));
        Attention.GetAttentionModel(nameof(AttentionIdEnum.ContentDiscover), view.ContentInfoAttentionMarkView, contentInfoAttention.Config);
        view.CloseContentInfoButtonView.Init(this, new(MediatorConsts.CloseContentInfoButtonId));
        view.ExitButtonView.Init(this, new(MediatorConsts.CloseButtonId));
        view.HelpButtonView.Init(this, new(MediatorConsts.HelpButtonId));
        view.ContentInfoPanelView.Init(this, new(MediatorConsts.ContentInfoId));
        view.ContentInfoPanelView.TryHide();
        view.OrdersPanelView.Init(this, null);
        view.DropsPanelView.Init(this, null);
        FollowMissions(view.MissionPanelView);

        activity.FieldController.BlocksRecalculated += OnCellsChanged;
        activity.Selector.SelectionChanged += Actualize;
        activity.CommandsProcessor.CommandCompleted += OnCommandCompleted;
        activity.Lifecylcle.RenderTick += ShowItemBesideField;
        OnCellsChanged();
        Actualize();
    }

    protected override void DoActualize()
    {
        ShowState(View!);
        SetContentInfoVisible(false);
    }

    void ShowState(IMerge2ActivityScreenView view)
    {
        var selected = activity.Selector.SelectedCell is { HasContent: true } cell ? cell : null;
        Show(view.RemoveContentButtonView, selected is { IsUnblocked: true });
        Show(view.SellContentButtonView, selected is { IsUnblocked: true });
        Show(view.OpenContentInfoButtonView, selected is not null);
        view.SelectedItemChanged.Invoke(selected is null ? null : Describe(selected.ContentId));

        view.LevelIndexView.SetText($"{activity.CurrentLevelNumber}");
        view.LevelProgressTextView.SetText(activity.BlocksProgressInfoText);
        view.LevelProgressChanged.Invoke(activity.BlocksProgressNormalized);
        Show(view.LevelProgressVisibleComponent, !activity.IsCurrentLevelCompleted);
        // The orders are built after the screen.
        view.EverybodyServed.Invoke(activity.OrdersController is { IsEverybodyServed: true });
        OnCellsChanged();
    }

    protected override void OnViewStateSwitched(string stateName) { }

    protected override void DoOnVisibilityChanged(VisibilityParams visibility)
    {
        base.DoOnVisibilityChanged(visibility);
        View?.SetVisible(visibility);
    }

    void FollowMissions(Merge2MissionPanelView panel)
    {
        Merge2MissionPanelViewModel = new(activity);
        Merge2MissionPanelViewModel.Updated += Actualize;
        panel.Init(Merge2MissionPanelViewModel, this);
        panel.InfoBubbleShowButtonView.Init(this, new(MediatorConsts.M2MissionInfoBubbleShowButtonId));
        panel.InfoBubbleCloseButtonView.Init(this, new(MediatorConsts.M2MissionInfoBubbleHideButtonId));
        Show(panel.InfoBubbleVisibility, false);
    }

    void OnCellsChanged()
    {
        bool isDone = activity.IsCurrentLevelCompleted;
        if (_levelDoneCache != isDone) Show(View!.NextLevelButtonView, isDone);
        if (isDone && _levelDoneCache == false) Play("level_up");
        _levelDoneCache = isDone;
    }

    /// <summary>The overview stays open: several presents may wait in it.</summary>
    void OnCommandCompleted(object? sender, M2Command command) => ShowState(View!);

    void ShowItemBesideField(float delta)
    {
        string? item = activity.Input.IsBesideField ? activity.Input.HoldingItem?.ContentId.ToString() : null;
        if (item != _itemBesideField) View!.CarriedItemChanged.Invoke(_itemBesideField = item);
    }

    SelectedItemInfo Describe(M2ContentEnum item)
    {
        string id = item.ToString();
        string level = $"{M2Utils.GetContentLevel(item)} / {M2Utils.GetContentGroupTypes(item)!.Length}";
        return new(id, Localization.Get($"M2_ITEM_{id}"), level);
    }

    void SetContentInfoVisible(bool isVisible)
    {
        if (!isVisible)
        {
            if (View!.ContentInfoPanelView.TryHide()) Play(AudioConstsClient.Merge2_content_info_close);
        }
        else if (activity.Selector.SelectedCell is { } cell) ShowContentInfoPanel(cell.ContentId);
    }

    void SetMissionGoalVisible(bool isVisible)
    {
        Show(View!.MissionPanelView.InfoBubbleVisibility, isVisible);
        Play(isVisible ? AudioConstsClient.Merge2_content_info_open : AudioConstsClient.Merge2_content_info_close);
    }

    /// <summary>Silent while the mode is built in the background.</summary>
    void Play(string sound)
    {
        if (IsVisible) activity.AudioService.PlaySound(sound);
    }

    static void Show(VisibleBaseMediatorComponent part, bool isVisible) => part.SetVisible(new(isVisible, isAnimated: false, animationLength: 1));
}

public sealed class Merge2UIInitializer(IRegs regs, IM2Activity activity, Transform root, ILogsService logsService)
    : ModeScreenInitializer<IMerge2ActivityScreenView>(regs, root, "merge2_ui", "Merge2UI", logsService)
{
    protected override ActivityScreenController<IMerge2ActivityScreenView> Create(
        ITemplatesPool templatesPool, UIRootComponent? uiRoot, string templateName, ICoroutineService coroutineService)
    {
        var screen = new Merge2ActivityScreenController(
            Regs, templatesPool, uiRoot, templateName, coroutineService, activity,
            Regs.Config<AttentionConfig>(M2ProjectConfigKeyEnum.M2UIInfoButtonAttention));
        activity.ActivityScreenController = screen;
        return screen;
    }
}
