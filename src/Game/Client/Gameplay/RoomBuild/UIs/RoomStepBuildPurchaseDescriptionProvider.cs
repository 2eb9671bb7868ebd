using Client.Gameplay.RoomBuild.Room;
using Gameplay.Currencies;
using Gameplay.Currencies.PurchaseButtons;

namespace Client.Gameplay.RoomBuild.UIs;

/// <summary>For an ordinary purchase button that sells the next step.</summary>
public sealed class RoomStepBuildPurchaseDescriptionProvider(IRoomService roomService, string runPoint) : IPurchaseDescriptionProvider
{
    public PurchaseRequestDescription? GetDescription() => roomService.GetCurrentRoomNextBuildStepPurchaseDescription(runPoint);
}
