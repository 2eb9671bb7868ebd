namespace Content.Ui;

/// <summary>Hides parts of the loading picture that a window in front of them would cut in half.</summary>
/// <param name="parts">By their names.</param>
sealed class ClearsLoadingPicture(params string[] parts) : Component
{
    readonly List<SceneObject> _hidden = [];

    protected override void OnEnabled()
    {
        if (EngineHost.Current.Scene.Find(LoadingPicture.Template.Name) is not { } picture) return;
        foreach (string part in parts)
            if (picture.Find(part) is { ActiveSelf: true } found) _hidden.Add(found);
        foreach (var part in _hidden) part.SetActive(false);
    }

    protected override void OnDisabled()
    {
        foreach (var part in _hidden) part.SetActive(true);
        _hidden.Clear();
    }
}
