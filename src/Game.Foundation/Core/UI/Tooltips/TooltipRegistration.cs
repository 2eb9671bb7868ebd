namespace Core.UI.Tooltips;

/// <summary>A tooltip that is shown.</summary>
public sealed class TooltipRegistration(string tooltipTypeString, ITooltipView tooltipView)
{
    public string TooltipTypeString { get; } = tooltipTypeString;
    public ITooltipView TooltipView { get; } = tooltipView;
    public bool IsActive { get; private set; } = true;

    public void MarkDisabled() => IsActive = false;
}
