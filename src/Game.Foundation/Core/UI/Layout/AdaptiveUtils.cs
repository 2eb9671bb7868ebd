using System.Reflection;
using Core.Utilities;

namespace Core.UI.Layout;

public static class AdaptiveUtils
{
    /// <summary>Makes the target look like the source. Between things of different classes nothing is copied.</summary>
    public static void CopyComponent(EngineObject? source, EngineObject? target, bool searchInBaseClass, IReadOnlyList<string> adaptableProperties)
    {
        if (source is RectTransform rect && target is RectTransform targetRect) CopyPlace(rect, targetRect);
        else if (source is Label label && target is Label targetLabel) CopyText(label, targetLabel);
        else
            source.CopyFieldsAndPropertiesTo(
                target, searchInBaseClass, adaptableProperties, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic);
    }

    static void CopyPlace(RectTransform source, RectTransform target)
    {
        target.Pivot = source.Pivot;
        (target.AnchorMin, target.AnchorMax) = (source.AnchorMin, source.AnchorMax);
        (target.SizeDelta, target.AnchoredPosition) = (source.SizeDelta, source.AnchoredPosition);
        (target.LocalRotation, target.LocalScale) = (source.LocalRotation, source.LocalScale);
    }

    /// <summary>All but the words.</summary>
    static void CopyText(Label source, Label target)
    {
        (target.Size, target.Align, target.Wraps) = (source.Size, source.Align, source.Wraps);
        (target.Color, target.Style) = (source.Color, source.Style);
    }
}
