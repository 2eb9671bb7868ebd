using Client.Gameplay;
using Services.Commands;
using Services.Commands.Server;

namespace Services.GameControllers;

public sealed class GameRoot : IGameRoot, IGameCommandExecutor
{
    public bool IsInited => Gameplay.IsInited;

    static ILogsService LogsService => GlobalRegs.Regs.Need<ILogsService>();

    IGameplayActivity Gameplay => field ??= GameplayActivity.Instance;

    public void Init() =>
        GlobalRegs.Regs.Need<IGameCommandsService>().RegisterExecutor(nameof(GameCommandEnum.SetControllerVisible), this);

    public T? GetScope<T>() where T : class => (T?)GetControllerByLocation(GameLocationEnum.Gameplay);

    public IActivity? GetControllerByLocation(GameLocationEnum locationType) => locationType switch
    {
        GameLocationEnum.Tower => Gameplay.TowerActivityInst,
        GameLocationEnum.Build => Gameplay.RoomBuildActivity,
        GameLocationEnum.Merge2 => Gameplay.Merge2ScopeInst,
        GameLocationEnum.Ringroll => Gameplay.RingrollActivityInst,
        GameLocationEnum.Gameplay => Gameplay,
        GameLocationEnum.ScrewSort => Gameplay.ScrewSortActivityInst,
        GameLocationEnum.LuckyBox => Gameplay.LuckyBoxActivityInst,
        _ => throw new ArgumentOutOfRangeException(nameof(locationType), locationType, null),
    };

    public void SetGameInteractive(bool isInteractive) => Gameplay.SetGameplayInteractive(isInteractive);

    public void ExecuteCommand(CommandExecutionParams args)
    {
        if (args is SetActivityVisibleCommandExecutionParams { CommandName: nameof(GameCommandEnum.SetControllerVisible) } visibility)
            SetControllerVisible(visibility.ControllerName, visibility.IsVisible, args.Callback);
        else
            args.Callback.Done(CommandResult.Fail);
    }

    void SetControllerVisible(string controllerName, bool isVisible, SingleCallback<CommandResult> callback)
    {
        if (!controllerName.Equals(nameof(GameplayActivity), StringComparison.OrdinalIgnoreCase))
        {
            LogsService.Warning($"There is no controller \"{controllerName}\" to show or hide");
            callback.Done(CommandResult.Fail);
            return;
        }

        Gameplay.SetActive(isVisible);
        callback.Done(CommandResult.Success);
    }
}
