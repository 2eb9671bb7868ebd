using System.Numerics;
using Client.Gameplay.Ringroll.Challenges;
using Core.Coroutines;
using Core.Patterns.Mediators;
using Core.UI.Screens;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.LuckyBox;

public interface ILuckyBoxActivityScreen : IActivityScreenController<ILuckyBoxActivityScreenView>
{
    /// <summary>Fills the cell of a box that was opened.</summary>
    /// <param name="from">Where on the screen the reward comes from.</param>
    void AddRewardView(LuckyBoxRewardDescription reward, int index, Vector3? from);

    /// <summary>On the screen.</summary>
    Vector3 GetRewardCoords(int index);

    /// <summary>The reward has left its cell.</summary>
    void HideReward(int index);
}

public enum LuckyBoxViewStateEnum
{
    Completed = 0,
    Play = 1,
}

public sealed class LuckyBoxUIIniter(IRegs regs, ILuckyBoxActivity activity, Transform root, ILogsService logsService)
    : ModeScreenInitializer<ILuckyBoxActivityScreenView>(regs, root, "luckybox_ui", "LuckyBoxUI", logsService)
{
    protected override ActivityScreenController<ILuckyBoxActivityScreenView> Create(
        ITemplatesPool templatesPool, UIRootComponent? uiRoot, string templateName, ICoroutineService coroutineService)
    {
        var screen = new LuckyBoxActivityScreenController(activity, Regs, templatesPool, uiRoot, templateName, coroutineService);
        activity.ActivityScreen = screen;
        return screen;
    }
}

public sealed class LuckyBoxActivityScreenController(
    ILuckyBoxActivity activity, IRegs regs, ITemplatesPool provider, UIRootComponent? rootCanvas, string templateName, ICoroutineService coroutineService)
    : ChallengeScreenController<ILuckyBoxActivityScreenView>("LUCKYBOX_HELP", regs, provider, rootCanvas, templateName, coroutineService),
        ILuckyBoxActivityScreen
{
    public void AddRewardView(LuckyBoxRewardDescription reward, int index, Vector3? from) => View?.RewardsPanelView.AddReward(index, reward, from);
    public Vector3 GetRewardCoords(int index) => View!.RewardsPanelView.GetRewardPosition(index);
    public void HideReward(int index) => View?.RewardsPanelView.HideReward(index);

    public override void CancelAutoskip() => activity.CancelAutoskip();

    protected override void AfterInit(ILuckyBoxActivityScreenView view) => view.HelpButtonView.Init(this, new(MediatorConsts.HelpButtonId));

    protected override void OnViewStateSwitched(string stateName)
    {
        if (Enum.TryParse<LuckyBoxViewStateEnum>(stateName, ignoreCase: true, out var state)) View?.SetCompleted(state == LuckyBoxViewStateEnum.Completed);
    }
}
