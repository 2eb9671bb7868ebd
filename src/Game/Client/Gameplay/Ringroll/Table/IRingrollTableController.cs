namespace Client.Gameplay.Ringroll.Table;

public interface IRingrollTableController
{
    Task InitAsync();
    void SetVisible(bool isVisible);
}
