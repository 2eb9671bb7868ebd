using Core.UI.Screens;

namespace Client.Gameplay.Merge2.UIs;

public interface IMerge2ActivityScreenView : IActivityScreenView
{
    /// <summary>The part of the screen that shows the field.</summary>
    RectTransform GameplayAreaView { get; }
}
