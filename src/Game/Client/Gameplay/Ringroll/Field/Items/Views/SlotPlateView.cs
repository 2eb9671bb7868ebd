namespace Client.Gameplay.Ringroll.Field.Items.Views;

public sealed class SlotPlateView : Component
{
    public EngineEvent Focused { get; } = new();
    public EngineEvent Unfocused { get; } = new();

    public void SetFocused(bool isFocused) => (isFocused ? Focused : Unfocused).Invoke();
}
