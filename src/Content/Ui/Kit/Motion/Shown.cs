using Core.UI.Visibility;

namespace Content.Ui.Kit;

public static class Shown
{
    /// <summary>Lets requests to show and hide switch a thing on and off.</summary>
    public static SimpleVisibilityComponent Of(SceneObject thing)
    {
        var visibility = new SimpleVisibilityComponent();
        visibility.ShownImmediate.AddListener(() => thing.SetActive(true));
        visibility.HiddenImmediate.AddListener(() => thing.SetActive(false));
        return visibility;
    }
}
