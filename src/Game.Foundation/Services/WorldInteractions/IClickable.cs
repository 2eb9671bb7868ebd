namespace Services.WorldInteractions;

/// <summary>A thing in the world that a tap reaches.</summary>
public interface IClickable
{
    event Action ClickedEvent;
    void Click();
    void SetInteractive(bool isInteractive);
}
