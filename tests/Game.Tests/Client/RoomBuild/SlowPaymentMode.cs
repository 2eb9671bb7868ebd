using System.Numerics;
using Client.Gameplay;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.UIs;
using Client.Gameplay.States;
using Core.Common;
using Core.Modes;
using Core.Registry;

namespace Game.Tests.Client.RoomBuild;

/// <summary>A building mode in which a payment takes its time.</summary>
sealed class SlowPaymentMode : ActivitySingleton<SlowPaymentMode>, IRoomBuildActivity
{
    public static GameplaySetup Setup => new()
    {
        Modes = [new(GameplayStateEnum.RoomBuild, static () => Instance, static (switcher, regs) => new RoomBuildGameplayState(switcher, regs, Instance))],
    };

    /// <summary>Tells that the payment has succeeded.</summary>
    public Action? Paid { get; private set; }

    public IRoomService RoomService => Regs.Need<IRoomService>();
    public IRoomBuildActivityScreen? ActivityScreen => null;

    protected override string ScopeName => nameof(GameLocationEnum.Build);

    public void TryPurchaseBuildStep(Callback callback) => RoomService.GetCurrentRoomNextStepPurchaseStrategy("test")!.Purchase(new(
        RoomService.GetCurrentRoomNextBuildStepPurchaseDescription("test"), new(() => Paid = callback.Success)));

    public void CompleteRoom(Callback? callback) { }
    public void ReceiveRoomRewards(Callback? callback) { }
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
