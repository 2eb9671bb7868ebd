using System.Numerics;
using Core.Utilities;

namespace Core.UI.Tooltips;

/// <summary>One request for a tooltip.</summary>
/// <param name="coords">Where, in pixels of the screen.</param>
/// <param name="duration">Seconds.</param>
/// <param name="hideOtherSameType">Takes away the tooltips of the same type first.</param>
/// <param name="useOffsetByActiveTooltipsCount">Moves it towards the middle of the screen: the more tooltips are already shown, the further.</param>
public abstract class TooltipShowParams(
    TooltipTypeEnum tooltipType,
    Vector3 coords,
    float size,
    float duration,
    bool hideOtherSameType = false,
    bool useOffsetByActiveTooltipsCount = false,
    CallbackAction? showCallback = null,
    CallbackAction? endCallback = null)
{
    public TooltipTypeEnum TooltipType { get; } = tooltipType;
    public string TooltipTypeString => TooltipType.ToString();
    public Vector3 Coords { get; } = coords;
    public float Size { get; set; } = size;
    public float Duration { get; } = duration;
    public bool HideOtherSameType { get; } = hideOtherSameType;
    public bool UseOffsetByActiveTooltipsCount { get; } = useOffsetByActiveTooltipsCount;

    public void TooltipStart() => showCallback?.Done();
    public void TooltipEnd() => endCallback?.Done();
}

public sealed class TextOnlyTooltipShowParams(
    string text,
    TooltipTypeEnum tooltipType,
    Vector3 coords,
    float size,
    float duration,
    bool hideOtherSameType = false,
    bool useOffsetByActiveTooltipsCount = false,
    CallbackAction? showCallback = null,
    CallbackAction? endCallback = null)
    : TooltipShowParams(tooltipType, coords, size, duration, hideOtherSameType, useOffsetByActiveTooltipsCount, showCallback, endCallback)
{
    public string Text { get; } = text;
}

public sealed class SpriteOnlyTooltipShowParams(
    string spriteName,
    TooltipTypeEnum tooltipType,
    Vector3 coords,
    float size,
    float duration,
    bool hideOtherSameType = false,
    bool useOffsetByActiveTooltipsCount = false,
    CallbackAction? showCallback = null,
    CallbackAction? endCallback = null)
    : TooltipShowParams(tooltipType, coords, size, duration, hideOtherSameType, useOffsetByActiveTooltipsCount, showCallback, endCallback)
{
    public string SpriteName { get; } = spriteName;
}

public sealed class AnimationOnlyTooltipShowParams(
    TooltipTypeEnum tooltipType,
    Vector3 coords,
    float size,
    float duration,
    bool hideOtherSameType = false,
    bool useOffsetByActiveTooltipsCount = false,
    CallbackAction? showCallback = null,
    CallbackAction? endCallback = null)
    : TooltipShowParams(tooltipType, coords, size, duration, hideOtherSameType, useOffsetByActiveTooltipsCount, showCallback, endCallback);

public static class Sentences
{
    /// <summary>Shows the player a sentence, horizontally centred.</summary>
    /// <param name="height">From the bottom, as a share of the screen.</param>
    /// <param name="duration">Seconds.</param>
    /// <param name="isAlone">Removes earlier sentences first.</param>
    public static void Tell(this ITooltipsService tooltips, string text, float height, float duration, float size = 2, bool isAlone = false) =>
        tooltips.ShowTooltip(new TextOnlyTooltipShowParams(
            text, TooltipTypeEnum.label, new(ScreenUtils.RelativeScreenCoords(0.5f, height), 0), size, duration, isAlone));
}

/// <summary>The template of a tooltip is "tooltip_" followed by the name of its type.</summary>
public enum TooltipTypeEnum
{
    label = 0,
    reward = 1,
    charger = 2,
    sprite = 3,
}
