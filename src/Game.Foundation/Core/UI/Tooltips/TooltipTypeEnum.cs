namespace Core.UI.Tooltips;

/// <summary>The template of a tooltip is "tooltip_" followed by the name of its type.</summary>
public enum TooltipTypeEnum
{
    label = 0,
    reward = 1,
    charger = 2,
    sprite = 3,
}
