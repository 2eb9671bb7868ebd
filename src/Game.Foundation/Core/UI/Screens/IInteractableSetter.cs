namespace Core.UI.Screens;

public interface IInteractableSetter
{
    void SetInteractive(bool isInteractive);
}
