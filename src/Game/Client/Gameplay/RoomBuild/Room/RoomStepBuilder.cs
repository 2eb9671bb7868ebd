using System.Numerics;
using Core.Cameras;
using Core.UI.Fly;
using Gameplay.Currencies.Purchases;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Services.Commands;
using Services.Commands.Server;

namespace Client.Gameplay.RoomBuild.Room;

/// <summary>
/// Buys the next step and builds it in one go, with its rewards: whenever the game is closed, either all of it is saved or nothing. Only the flight of the
/// rewards comes later.
/// </summary>
public sealed class RoomStepBuilder(IRoomService roomService, RoomRecords rooms, RoomStepPrices prices, IRegs regs)
{
    const float FlyDuration = 1.2f, WaitedShareOfFly = 0.3f;

    (RoomIdEnum Room, int Step)? _requested;
    ChainWrapper<CallbackChainParams>? _flights;

    public IRoomBuildActivity? Activity => Hub.RoomBuildActivity;

    IGameplayActivity Hub => field ??= regs.Need<IGameplayActivity>();
    IServerService Server => field ??= regs.Need<IServerService>();
    ICameraService Cameras => field ??= regs.Need<ICameraService>();
    IRewardsService Rewards => field ??= regs.Need<IRewardsService>();

    (RoomIdEnum Room, int Step) Next => (rooms.CurrentId, rooms.Current.BuildStep + 1);

    /// <summary>A second request is dropped while one is queued.</summary>
    public void Request(PurchaseCallback callback)
    {
        var next = Next;
        bool isAccepted = Server.TryRequest(new DefaultServerCommandRequest(
            nameof(GameCommandEnum.TryBuildRoomStep), new(AddRule: CommandAddRuleEnum.SkipIfExists), new(result =>
            {
                var flights = _flights;
                _flights = null;
                if (result == CommandResult.Success && flights is not null) flights.Run(new(new(callback.Success)));
                else callback.Failed(new CommonFailArgs(FailReasonEnum.Unknown));
            })));
        if (isAccepted) _requested = next;
    }

    /// <summary>The command's work. The player may have gone to another room since the request: then nothing is bought.</summary>
    public void Purchase(SingleCallback<CommandResult> callback)
    {
        var wanted = _requested ?? Next;
        _requested = null;
        if (wanted != Next || !roomService.IsNextBuildStepAvailable || Activity is not { } activity)
        {
            callback.Done(CommandResult.Fail);
            return;
        }

        var price = roomService.GetCurrentRoomNextStepPrice();
        activity.TryPurchaseBuildStep(new(() =>
        {
            // Some ways to pay take time, and meanwhile another room may have been entered.
            _flights = wanted == Next ? TryBuild() : null;
            if (_flights is null) prices.GiveBack(price, nameof(GameCommandEnum.TryBuildRoomStep));
            callback.Done(_flights is null ? CommandResult.Fail : CommandResult.Success);
        }, _ => callback.Done(CommandResult.Fail)));
    }

    /// <inheritdoc cref="IRoomService.BuildRoomStep"/>
    public void Build(Callback callback)
    {
        if (TryBuild() is { } flights) flights.Run(new(new(callback.Success)));
        else callback.Error(new CommonFailArgs(FailReasonEnum.Custom, "Failed to change room step"));
    }

    /// <summary>Null when no step can be built now.</summary>
    ChainWrapper<CallbackChainParams>? TryBuild()
    {
        if (!roomService.TryChangeRoomStep(1)) return null;
        var (room, step) = (rooms.CurrentId, rooms.Current.BuildStep);
        var flights = new ChainWrapper<CallbackChainParams>();
        if (rooms.GetConfig(room)?.GetStepConfig(step)?.Rewards is not { Length: > 0 } rewards) return flights;

        var fly = new ApplyRewardFlyParams(
            new RoomItemFlyOriginProvider(roomService, Cameras, room, step), FlyDuration, EndWaitingDurationMultiplier: WaitedShareOfFly);
        flights.AppendLast(Rewards.ReceiveAndShow(rewards, nameof(RewardRequestPointEnum.RoomBuildStep), fly));
        return flights;
    }
}

/// <summary>Rewards of a step fly from what was built.</summary>
public sealed class RoomItemFlyOriginProvider(
    IRoomService roomService, ICameraService cameraService, RoomIdEnum roomId, int itemIndex, Vector3 offset = default) : IFlyOriginProvider
{
    public Vector3 GetStartCoords(RewardApplyFlyParams args) =>
        roomService.TryGetRoomStepViewModel(roomId, itemIndex, out var step) && cameraService.ActiveCamera is { } camera
            ? camera.CameraInst.WorldToScreen(step.WorldCoordsOfView + offset)
            : Vector3.Zero;
}
