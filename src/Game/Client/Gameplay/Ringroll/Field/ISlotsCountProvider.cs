namespace Client.Gameplay.Ringroll.Field;

public interface ISlotsCountProvider
{
    int SlotsCount { get; }
}
