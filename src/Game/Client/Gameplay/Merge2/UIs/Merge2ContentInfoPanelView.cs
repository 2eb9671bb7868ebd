using Core.Patterns.Mediators;

namespace Client.Gameplay.Merge2.UIs;

/// <summary>The overview of a whole chain.</summary>
public sealed class Merge2ContentInfoPanelView : VisibleBaseMediatorComponent
{
    /// <summary>Whether it was to be seen before.</summary>
    public bool TryHide() => TrySetVisible(false);
}
