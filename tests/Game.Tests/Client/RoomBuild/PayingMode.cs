using System.Numerics;
using Client.Gameplay;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.UIs;
using Client.Gameplay.States;
using Core.Common;
using Core.Modes;
using Gameplay.Rewards;

namespace Game.Tests.Client.RoomBuild;

/// <summary>The building mode without camera and screen. A payment can take its time.</summary>
sealed class PayingMode : ActivitySingleton<PayingMode>, IRoomBuildActivity
{
    public static GameplaySetup Setup => new()
    {
        Modes = [new(GameplayStateEnum.RoomBuild, static () => Instance, static (switcher, regs) => new RoomBuildGameplayState(switcher, regs, Instance))],
    };

    /// <summary>The payment succeeded some time ago.</summary>
    public Action? Paid { get; private set; }

    public bool IsSlow { get; set; }
    public IRoomService RoomService => Regs.Resolve<IRoomService>()!;
    public IRoomBuildActivityScreen? ActivityScreen => null;

    protected override string ScopeName => nameof(GameLocationEnum.Build);

    public void TryPurchaseBuildStep(Callback callback) => RoomService.GetCurrentRoomNextStepPurchaseStrategy("test")!.Purchase(new(
        RoomService.GetCurrentRoomNextBuildStepPurchaseDescription("test"), new(() =>
        {
            if (IsSlow) Paid = callback.Success;
            else callback.Success();
        }, callback.Error)));

    public void CompleteRoom(Callback? callback) => RoomService.TryChangeCurrentRoomStateWithEventRise(RoomStateEnum.Done);
    public void ReceiveRoomRewards(Callback? callback) =>
        Regs.Resolve<IRewardsService>()!.Receive(new(RoomService.GetRoomRewards(RoomService.CurrentRoomId), "test"));

    public void FocusCameraOnBuildPoint() { }
    public void ResetCameraToDefaults(Vector3 coords) { }
    public void SetInteractive(bool isInteractive) { }

    protected override Task TryInitAsync(Callback? initCallback) => Task.CompletedTask;

    protected override Task OnEnterAsync(Action afterEnter, Action afterEnterAnimationCompleted)
    {
        afterEnter();
        return Task.CompletedTask;
    }

    protected override Task OnExitAsync(Action afterExit)
    {
        afterExit();
        return Task.CompletedTask;
    }
}
