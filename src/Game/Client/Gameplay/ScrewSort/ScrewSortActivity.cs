using System.Numerics;
using Client.Gameplay.Tower;
using Core.Coroutines;
using Core.Patterns.StateMachines;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;

namespace Client.Gameplay.ScrewSort;

/// <summary>No command leads here.</summary>
public sealed class ScrewSortGameplayState : BaseStateImpl
{
    public ScrewSortGameplayState(IStateCommandSwitcher<GameplayStateCommandEnum> commandSwitcher, IScrewSortActivity activity) =>
        activity.ExitCalled += () => commandSwitcher.TryDoCommand(GameplayStateCommandEnum.SwitchToRingroll, null);
}

/// <summary>The frame of a third challenge: its place among the modes, its settings and its start-up. The game itself is not decided yet.</summary>
public sealed class ScrewSortActivity : ActivitySingleton<ScrewSortActivity>, IScrewSortActivity
{
    public event Action? ExitCalled;

    public IScrewSortUIController? UIController { get; set; }
    public IScrewSortGameplayController? GameplayController { get; set; }
    public Vector3 CameraFocusPosition => Vector3.Zero;

    protected override string ScopeName => nameof(GameLocationEnum.ScrewSort);

    public void SetInteractive(bool isInteractive) { }
    public void Exit() => ExitCalled?.Invoke();
    public void ReceiveRewards(TowerProgressInfo result, Action callback) => throw new NotSupportedException();
    public void Click() => throw new NotSupportedException();

    protected override async Task TryInitAsync(Callback? initCallback)
    {
        Regs.Need<IEnabledService>().Register(this);
        Regs.Bind<IActivityRoot>(this);
        Regs.Need<IProjectConfigService>().RegisterDefaultValues(ScrewSortConsts.DEFAULT_CONFIGS);
        GameplayController = new ScrewSortGameplayController();
        Regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_ScrewSort());

        await new ChainOfHandlers(
        [
            new ScrewSortUIIniter(Regs, this, Transform, LogsService),
            new FramesDelayChainHandler(Regs.Need<ICoroutineService>(), 1, LogsService),
        ], LogsService).RunAsync();
        initCallback?.Success();
    }

    protected override Task OnEnterAsync(Action afterEnter, Action afterEnterAnimationCompleted) => Task.CompletedTask;
    protected override Task OnExitAsync(Action afterExit) => Task.CompletedTask;
}

public interface IScrewSortGameplayController;

public sealed class ScrewSortGameplayController : IScrewSortGameplayController;

public sealed class DebugPanelConfigurer_ScrewSort : DebugPanelConfigurer
{
    protected override string ROOT => "ScrewSort/";

    protected override void AddPanelToConsole(IDebugConsole console) { }
}
