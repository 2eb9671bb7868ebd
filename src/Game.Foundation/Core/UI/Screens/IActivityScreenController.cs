using Core.UI.Visibility;

namespace Core.UI.Screens;

public interface IActivityScreenController<out T>
{
    /// <summary>Null until the controller has been initialised.</summary>
    T? View { get; }

    void SetViewState(string stateName);
    void SetInteractive(bool isInteractive);
    void SetVisible(VisibilityParams visibility);

    /// <summary>Refreshes the screen from the mode's models.</summary>
    void Actualize();
}
