namespace Client.Gameplay.Ringroll.Statuses;

public sealed record StatusPanelConfig
{
    /// <summary>Seconds.</summary>
    public float ItemTooltipDuration { get; init; }
}
