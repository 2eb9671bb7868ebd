using Client.Gameplay.Tower;
using Core.Coroutines;
using Core.Patterns.Mediators;
using Core.UI.Popups;
using Core.UI.Screens;
using Core.UI.Visibility;
using Gameplay.Currencies.Views;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.ScrewSort;

public interface IScrewSortUIController : IInteractableSetter, IVisibility
{
    void StartAutoskip();
    void CancelAutoskip();
    void SetViewState(string stateName);
}

public interface IScrewSortActivityScreenView : IActivityScreenView
{
    BalanceView GoldBalanceView { get; }
    VisibleBaseMediatorComponent HelpButtonView { get; }
    TowerRewardView RewardView { get; }
    IAutoSkipView AutoskipView { get; }
    TowerInfoPanelView InfoPanelView { get; }
}

public sealed class ScrewSortUIIniter(IRegs regs, IScrewSortActivity activity, Transform root, ILogsService logsService)
    : ModeScreenInitializer<IScrewSortActivityScreenView>(regs, root, "screwsort_ui", "ScrewSortUI", logsService)
{
    protected override ActivityScreenController<IScrewSortActivityScreenView> Create(
        ITemplatesPool templatesPool, UIRootComponent? uiRoot, string templateName, ICoroutineService coroutineService)
    {
        var screen = new ScrewSortActivityScreenController(Regs, templatesPool, uiRoot, templateName, coroutineService);
        activity.UIController = screen;
        return screen;
    }
}

/// <summary>Not implemented, because the game itself is not decided yet.</summary>
public sealed class ScrewSortActivityScreenController(
    IRegs regs, ITemplatesPool provider, UIRootComponent? rootCanvas, string templateName, ICoroutineService coroutineService)
    : ActivityScreenController<IScrewSortActivityScreenView>(regs, provider, rootCanvas, templateName, coroutineService), IScrewSortUIController
{
    public void StartAutoskip() => throw new NotSupportedException();
    public void CancelAutoskip() => throw new NotSupportedException();
    protected override void AfterInit(IScrewSortActivityScreenView view) => throw new NotSupportedException();
    protected override void OnViewStateSwitched(string stateName) => throw new NotSupportedException();
}

public sealed class ScrewSortActivityScreenView : ActivityScreenView, IScrewSortActivityScreenView
{
    public required BalanceView GoldBalanceView { get; init; }
    public required VisibleBaseMediatorComponent HelpButtonView { get; init; }
    public required TowerRewardView RewardView { get; init; }
    public required IAutoSkipView AutoskipView { get; init; }
    public required TowerInfoPanelView InfoPanelView { get; init; }

    protected override void DoSetVisible(VisibilityParams visibility)
    {
        HelpButtonView.SetVisible(visibility);
        RewardView.SetVisible(visibility);
    }
}

/// <summary>Shows nothing so far.</summary>
public interface IScrewSortInfoPanelView;

public sealed class ScrewSortInfoPanelView : IScrewSortInfoPanelView;
