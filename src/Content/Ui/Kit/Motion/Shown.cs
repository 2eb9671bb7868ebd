using Core.UI.Visibility;

namespace Content.Ui.Kit;

public static class Shown
{
    /// <summary>Lets requests to show and hide switch things on and off.</summary>
    public static SimpleVisibilityComponent Of(params SceneObject[] things)
    {
        var visibility = new SimpleVisibilityComponent();
        visibility.ShownImmediate.AddListener(() => Switch(true));
        visibility.HiddenImmediate.AddListener(() => Switch(false));
        return visibility;

        void Switch(bool isOn)
        {
            foreach (var thing in things) thing.SetActive(isOn);
        }
    }
}
