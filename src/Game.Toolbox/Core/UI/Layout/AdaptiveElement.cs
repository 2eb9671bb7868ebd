using System.Reflection;
using Core.Devices;
using Core.Utilities;

namespace Core.UI.Layout;

/// <summary>When an element takes the settings for its device.</summary>
public enum AdaptTypeEnum
{
    OnAwake = 0,
    OnStart = 1,
    Manually = 2,
}

/// <summary>Names of layout states that templates share.</summary>
public enum LayoutStateEnum
{
    Tablet = 1,
    Phone = 2,
    A = 10,
    B = 11,
    C = 12,
    D = 13,
    E = 14,
}

/// <param name="TargetComponent">Holds the settings of that state: a component, or the rectangle of an element.</param>
public sealed record AdaptiveComponentInfo(EngineObject TargetComponent, string State = "Default");

/// <summary>Gives a component the settings of a twin that was prepared for the device, or for a state.</summary>
public sealed class AdaptiveElement : Component
{
    public AdaptTypeEnum AdaptType { get; init; }

    /// <summary>Also copies properties that only a base class can set.</summary>
    public bool SearchInBaseClass { get; init; }

    /// <summary>The component that gets the settings.</summary>
    public required EngineObject Target { get; init; }

    public EngineObject? Phone { get; init; }
    public EngineObject? Tablet { get; init; }
    public IReadOnlyList<AdaptiveComponentInfo> AdaptiveComponents { get; init; } = [];

    /// <summary>If not empty, only these properties are copied. Rectangles and texts always take over all.</summary>
    public IReadOnlyList<string> AdaptableProperties { get; init; } = [];

    public void AdaptByDeviceType() => AdaptByDeviceType(DeviceUtils.IsTablet);

    public void AdaptByDeviceType(bool isTablet) => CopyFrom(isTablet ? Tablet : Phone);

    /// <summary>An unknown state changes nothing.</summary>
    public void AdaptByState(string state) => CopyFrom(AdaptiveComponents.FirstOrDefault(info => info.State == state)?.TargetComponent);

    protected override void OnCreated()
    {
        if (AdaptType == AdaptTypeEnum.OnAwake) AdaptByDeviceType();
    }

    protected override void OnStart()
    {
        if (AdaptType == AdaptTypeEnum.OnStart) AdaptByDeviceType();
    }

    void CopyFrom(EngineObject? twin) => AdaptiveUtils.CopyComponent(twin, Target, SearchInBaseClass, AdaptableProperties);
}

public sealed class AdaptiveRoot : Component
{
    public required IReadOnlyList<AdaptiveElement> Elements { get; init; }

    public void Adapt()
    {
        foreach (var element in Elements)
            if (element.Exists()) element.AdaptByDeviceType();
    }
}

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

    /// <summary>Copies everything except the text itself, and <see cref="Label.IsPlain"/>, which depends on where that comes from.</summary>
    static void CopyText(Label source, Label target)
    {
        (target.Size, target.Align, target.IsAtTop, target.Wraps) = (source.Size, source.Align, source.IsAtTop, source.Wraps);
        (target.Color, target.Style) = (source.Color, source.Style);
    }
}
