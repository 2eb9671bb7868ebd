using System.Numerics;
using Services.Database.PooledTemplates;

namespace Core.UI.Popups;

/// <summary>Shows one of several inner views within a popup.</summary>
/// <param name="templatesPool">Where the inner views come from.</param>
/// <param name="contentRoot">Under which they are placed.</param>
/// <param name="hide">Takes the current one out of sight.</param>
public sealed class PopupNestedViewModel(ITemplatesPool templatesPool, Transform contentRoot, Action<SceneObject> hide)
{
    string? _viewId;
    bool _isShowRequested;

    public event Action? ViewCreated;

    public SceneObject? CurrentView { get; private set; }

    /// <summary>If this is already the current view, the callback runs at once.</summary>
    public async Task CreateViewAsync(string innerViewId, Action? onCreated = null)
    {
        if (_viewId == innerViewId && CurrentView.Exists())
        {
            Tell(onCreated);
            return;
        }
        templatesPool.ReturnInstanceToPool(CurrentView);
        (CurrentView, _viewId, _isShowRequested) = (null, innerViewId, true);
        var view = await templatesPool.GetInstanceAsync(innerViewId);
        if (view is null) return;
        // Meanwhile the popup may have been closed, or another view asked for.
        if (!_isShowRequested || _viewId != innerViewId || CurrentView.Exists())
        {
            templatesPool.ReturnInstanceToPool(view);
            return;
        }
        CurrentView = view;
        view.Transform.SetParent(contentRoot);
        view.Transform.LocalPosition = Vector3.Zero;
        Tell(onCreated);
    }

    public void Hide()
    {
        _isShowRequested = false;
        if (CurrentView.Exists()) hide(CurrentView);
    }

    void Tell(Action? onCreated)
    {
        onCreated?.Invoke();
        ViewCreated?.Invoke();
    }
}
