namespace Core.UI.Tooltips;

/// <summary>Shows short-lived labels over the game.</summary>
public interface ITooltipsService
{
    void ShowTooltip(TooltipShowParams args);
}
