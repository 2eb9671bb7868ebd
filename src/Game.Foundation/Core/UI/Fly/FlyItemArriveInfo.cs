namespace Core.UI.Fly;

/// <param name="ObjectIndex">Number of the icon that arrived, from 1.</param>
/// <param name="AlreadyArrivedCount">The amount that has arrived so far, with this icon.</param>
/// <param name="CountCarriedByOneFlyObject">The amount this icon carried.</param>
public readonly record struct FlyItemArriveInfo(int ObjectIndex, int AlreadyArrivedCount, int CountCarriedByOneFlyObject, int TotalCountInReceiveAnimation)
{
    public int Elapsed => TotalCountInReceiveAnimation - AlreadyArrivedCount;
}
