using Core.Patterns.Mediators;
using Core.Patterns.Pools;

namespace Client.Gameplay.Merge2.UIs;

/// <summary>The overview of a whole chain.</summary>
public sealed class Merge2ContentInfoPanelView : VisibleBaseMediatorComponent
{
    readonly List<M2ContentInfoItemViewModel> _viewModels = [];

    /// <summary>The first one is cloned when more are needed.</summary>
    public required IReadOnlyList<Merge2ContentInfoItemView> ContentItemViews { get; init; }

    /// <summary>By the item's name.</summary>
    LocalPool<string, Merge2ContentInfoItemView> ItemViewPool =>
        field ??= new(ContentItemViews, () => ContentItemViews[0].SceneObject.Clone().Get<Merge2ContentInfoItemView>()!);

    /// <summary>Shows this chain in any case. Returns false when the panel was open already.</summary>
    public bool TryShow(M2ContentEnum selectedContentId, IReadOnlyList<M2ContentEnum> contentItemTypes, IM2Activity activity)
    {
        foreach (var row in _viewModels) row.Dispose();
        _viewModels.Clear();
        for (int i = 0; i < contentItemTypes.Count; i++)
            _viewModels.Add(new(i, contentItemTypes[i] == selectedContentId, i == contentItemTypes.Count - 1, contentItemTypes[i], ItemViewPool, activity));
        return TrySetVisible(true);
    }

    /// <summary>False when the panel was hidden already.</summary>
    public bool TryHide() => TrySetVisible(false);
}
