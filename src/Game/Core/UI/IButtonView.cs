namespace Core.UI;

public interface IButtonView
{
    event Action? Clicked;
}
