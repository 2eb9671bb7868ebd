using Client.Gameplay.Ringroll.Challenges;
using Core.Coroutines;
using Core.Patterns.Mediators;
using Core.UI.Popups;
using Core.UI.Screens;
using Core.UI.Tooltips;
using Core.UI.Visibility;
using Services.Commands;
using Services.Configuration;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.Tower;

public interface ITowerActivityScreen : IActivityScreenController<ITowerActivityScreenView>
{
    /// <summary>Ends the run after a while, unless the player taps.</summary>
    void StartAutoskip();

    void CancelAutoskip();
}

public enum TowerViewStateEnum
{
    Play = 0,
    Completed = 1,
}

public sealed class TowerUIInitializer(IRegs regs, ITowerActivity activity, Transform root, ILogsService logsService)
    : ModeScreenInitializer<ITowerActivityScreenView>(regs, root, "tower_ui", "TowerUI", logsService)
{
    protected override ActivityScreenController<ITowerActivityScreenView> Create(
        ITemplatesPool templatesPool, UIRootComponent? uiRoot, string templateName, ICoroutineService coroutineService)
    {
        var screen = new TowerActivityScreenController(
            activity, Regs, templatesPool, uiRoot, templateName, coroutineService,
            Regs.Config<TowerConfig>(TowerProjectConfigKeyEnum.TowerConfig),
            Regs.Need<IAutoskipFactory>());
        activity.ActivityScreen = screen;
        return screen;
    }
}

public sealed class TowerActivityScreenController(
    ITowerActivity activity, IRegs regs, ITemplatesPool provider, UIRootComponent? rootCanvas, string templateName, ICoroutineService coroutineService,
    IConfigProxy<TowerConfig> towerConfig, IAutoskipFactory autoskipFactory)
    : ChallengeScreenController<ITowerActivityScreenView>("TOWER_HELP", regs, provider, rootCanvas, templateName, coroutineService), ITowerActivityScreen
{
    const float AnimationLength = 1, TooltipSize = 2, TooltipDuration = 0.9f;

    AutoskipModel? _autoskipModel;

    public void StartAutoskip()
    {
        CancelAutoskip();
        _autoskipModel = autoskipFactory.Create();
        if (towerConfig.Config.AutoskipDelay <= 0) return;
        View?.AutoskipView.Run(_autoskipModel);
        _autoskipModel.StartIfNotNull(towerConfig.Config.AutoskipDelay, activity.GameplayController!.Complete, () => activity.IsCovered);
    }

    public override void CancelAutoskip()
    {
        _autoskipModel?.Stop();
        _autoskipModel = null;
    }

    protected override void AfterInit(ITowerActivityScreenView view)
    {
        view.HelpButtonView.Init(this, new(MediatorConsts.HelpButtonId));
        view.SliceButtonView.Init(this, new(MediatorConsts.TowerDoSlice));
        activity.GameplayController!.LevelChanged += OnLevelChanged;
    }

    protected override void OnButtonClicked(string? buttonId)
    {
        if (buttonId == MediatorConsts.TowerDoSlice && !activity.GameplayController!.IsTapTooMany) activity.Click();
    }

    protected override void DoOnVisibilityChanged(VisibilityParams visibility)
    {
        base.DoOnVisibilityChanged(visibility);
        if (visibility.IsVisible) ShowProgress();
    }

    protected override void OnViewStateSwitched(string stateName)
    {
        if (!Enum.TryParse<TowerViewStateEnum>(stateName, ignoreCase: true, out var state)) return;
        bool isPlayed = state == TowerViewStateEnum.Play;
        View?.SliceButtonView.SetVisible(new(isPlayed, isAnimated: isPlayed, AnimationLength));
        View?.SetState(state.ToString());
    }

    void OnLevelChanged(TowerLevelChangeResult result)
    {
        ShowProgress();
        // The tooltip would cover an open lesson. A lesson that is still to come waits until the tooltip has gone.
        if (activity.IsCovered) return;
        Regs.Need<IGameCommandsService>().LetLook(TooltipDuration);
        int earned = (int)MathF.Round(result.Precision * activity.RewardCountStep);
        ShowTooltip($"+{earned} ({result.PrecisionPercentBeautyString})", TooltipTypeEnum.reward, TooltipSize, TooltipDuration);
    }

    void ShowProgress()
    {
        if (View is not { } view) return;
        view.InfoPanelView.PrecisionChanged.Invoke(activity.PrecisionRegistry.PercentString);
        view.InfoPanelView.MaxRecordChanged.Invoke(activity.PrecisionRegistry.MaxRecordString);
        view.InfoPanelView.ProgressChanged.Invoke(activity.GameplayController!.ProgressInfo.InfoText);
        view.RewardView.RewardInfoChanged.Invoke(activity.RewardInfoString);
        if (activity.RewardMultiplier is not { } multiplier) return;
        view.RewardView.MultiplierTextView.SetText(multiplier.MultiplierValueText);
        view.RewardView.MultiplierTextView.SetVisible(new(multiplier.MultiplierValue > 1));
    }
}
