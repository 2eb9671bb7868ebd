using System.Numerics;
using Client.Gameplay.Tower;
using Core.UI.Screens;

namespace Client.Gameplay.ScrewSort;

public interface IScrewSortActivity : IActivity, IInteractableSetter
{
    IScrewSortUIController? UIController { get; set; }
    IScrewSortGameplayController? GameplayController { get; set; }
    Vector3 CameraFocusPosition { get; }

    /// <summary>The mode asks to be left.</summary>
    event Action? ExitCalled;

    void ReceiveRewards(TowerProgressInfo result, Action callback);
    void Exit();
    void Click();
}
