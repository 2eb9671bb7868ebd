using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.Jail;

/// <summary>
/// Sends the player to jail. The visit is a command of its own behind the roll that led there, so that nothing else happens meanwhile and automatic
/// rolling goes on after it.
/// </summary>
public sealed class JailService(IConfigProxy<JailConfig> config, JailPresenter presenter, IJailFreeExitStrategy freeExit, IServerService serverService)
    : IJailService, IRewardApplier, IGameCommandExecutor
{
    public JailConfig Config => config.Config;
    public int JailTriesCount => Config.TriesCount;

    public bool Apply(RewardEntity rewardEntity, string requestPoint)
    {
        if (rewardEntity is not CustomActionRewardData { ActionTypeParsed: RewardActionTypeEnum.GoToJail }) return false;
        GoToJail();
        rewardEntity.Callback?.Success();
        return true;
    }

    public void GoToJail() => serverService.TryRequest(new DefaultServerCommandRequest(nameof(GameCommandEnum.GoToJail), new()));

    public void ExecuteCommand(CommandExecutionParams args)
    {
        if (args.CommandName == nameof(GameCommandEnum.GoToJail)) StartJail(args.Callback.ToDefaultCallback(CommandResult.Success, CommandResult.Fail));
        else args.Callback.Done(CommandResult.Fail);
    }

    public void StartJail(Callback callback) => presenter.ShowVisit(Config, callback);

    public void TryFreeExit(Callback callback) => freeExit.Exit(callback);

    public ChainWrapper<CallbackChainParams> CreateRollChain() => presenter.CreateRollChain(Config);
}
