namespace Client.Gameplay.Ringroll.Field;

public interface IRingrollFieldView
{
    Transform Container { get; }
    Transform TableContainer { get; }
    void SetVisible(bool isVisible);
}
