namespace Core.UI.Buttons;

public interface IButtonView
{
    event Action? Clicked;
}
