using Core.Patterns.Mediators;
using Core.UI.Screens;

namespace Client.Gameplay.Merge2.UIs;

public interface IM2ActivityScreenController : IActivityScreenController<IMerge2ActivityScreenView>, IMediator
{
    /// <summary>Opens the overview of the item's chain.</summary>
    void ShowContentInfoPanel(M2ContentEnum item);

    Merge2MissionPanelViewModel Merge2MissionPanelViewModel { get; }
}
