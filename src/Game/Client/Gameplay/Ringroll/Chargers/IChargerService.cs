namespace Client.Gameplay.Ringroll.Chargers;

/// <summary>Marks the service of the chargers, which others take by its class.</summary>
public interface IChargerService;

public readonly record struct ChargerProgressInfo(int CompletedCount, int TotalCount);
