namespace Services.ATT;

/// <summary>What the player is told before the system asks about tracking.</summary>
public interface IATTViewProvider
{
    void Show(Action? accepted, Action? completed);
}

/// <summary>Has nothing to tell and takes it as accepted.</summary>
public sealed class ATTViewProviderPopup : IATTViewProvider
{
    public void Show(Action? accepted, Action? completed)
    {
        accepted?.Invoke();
        completed?.Invoke();
    }
}
