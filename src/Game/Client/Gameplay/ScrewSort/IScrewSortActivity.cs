using Core.UI.Screens;

namespace Client.Gameplay.ScrewSort;

public interface IScrewSortActivity : IActivity, IInteractableSetter
{
}
