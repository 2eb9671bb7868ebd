using Gameplay.Currencies;

namespace Client.Gameplay.RoomBuild.Room;

/// <summary>Asks to buy one step of a room. Its price follows the room's index and how much of the room is built.</summary>
public sealed class RoomStepPurchaseRequestDescription(
    string productId, int roomIndex, int roomStep, int maxRoomStep, int buildStep, string runRequestPoint)
    : ParametricPurchaseRequestDescription(runRequestPoint)
{
    public override int Index => roomIndex;
    public override float NormalizedCurrentToMax => (float)roomStep / maxRoomStep;

    public override string GetProductId() => productId;
    public override int GetProductLevel() => buildStep;
}
