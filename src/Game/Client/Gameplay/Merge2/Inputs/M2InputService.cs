using System.Numerics;
using Client.Gameplay.Merge2.Merge2Field;

namespace Client.Gameplay.Merge2.Inputs;

public interface IM2InputService
{
    /// <summary>The cell whose item is being dragged, or null.</summary>
    M2CellModel? HoldingItem { get; }

    Vector3 CurrentScreenCoords { get; }

    /// <summary>Where the pointer last met the field.</summary>
    Vector3 CurrentInputWorldCoords { get; }

    void SetActive(bool isActive);

    /// <summary>Lets go of what is held or about to be.</summary>
    void ResetState();
}
