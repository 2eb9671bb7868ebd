namespace Core.UI.Screens;

public interface IUIRootProvider
{
    UIRootComponent UIRoot { get; }
}
