using System.Numerics;
using Client.Gameplay.Ringroll.Field.Items;
using Client.Gameplay.Ringroll.Rent;

namespace Client.Gameplay.Ringroll.Field;

/// <summary>The ring of slots. An index outside the ring is an error: wrap it first.</summary>
public interface IRingrollFieldController : IRingrollCoordsProvider, IRingrollItemConfigProvider, ISlotsCountProvider
{
    IRingrollFieldView? View { get; }

    /// <summary>In ring order.</summary>
    List<SlotContainerViewModel> SlotContainerViewModels { get; }

    /// <summary>The first slot of that kind, or null.</summary>
    T? GetSlotViewModel<T>(SlotTypeEnum slotType) where T : BaseSlotViewModel;

    T? GetSlotViewModel<T>(int index) where T : BaseSlotViewModel;
    BaseSlotViewModel GetSlotViewModel(int index);

    /// <summary>A slot can be seen now, and its surface is known.</summary>
    event Action<int>? SlotViewArrived;

    /// <summary>Where the token stands on the slot, relative to the board.</summary>
    Vector3 GetSlotViewSurfaceCoords(int slotIndex);

    void RunWaveAnimation(SlotWaveAnimationParams args);
    List<int> GetRentSlotIndexes(RentGroupEnum rentGroup);
    void SetFieldVisible(bool isVisible);
}
