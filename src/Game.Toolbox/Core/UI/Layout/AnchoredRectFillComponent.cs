using System.Numerics;

namespace Core.UI.Layout;

/// <summary>Lets its rectangle grow with a share of the parent.</summary>
public sealed class AnchoredRectFillComponent : SceneBehaviourEx
{
    /// <summary>From the left; 0 to 1.</summary>
    public void SetFillValue(float value)
    {
        var rect = RectTransform!;
        rect.AnchorMin = rect.AnchorMin with { X = 0 };
        rect.AnchorMax = rect.AnchorMax with { X = Math.Clamp(value, 0, 1) };
        rect.OffsetMin = rect.OffsetMin with { X = 0 };
        rect.OffsetMax = rect.OffsetMax with { X = 0 };
    }

    /// <summary>Upwards from the lower anchor of the template; 0 to 1.</summary>
    public void SetBottomToUpFillValue(float value)
    {
        var rect = RectTransform!;
        rect.AnchorMin = rect.AnchorMin with { X = 0 };
        rect.AnchorMax = new Vector2(1, Math.Clamp(value, 0, 1));
        rect.OffsetMin = rect.OffsetMin with { Y = 0 };
        rect.OffsetMax = rect.OffsetMax with { Y = 0 };
    }
}

/// <summary>Moves a mark along a bar.</summary>
public sealed class AnchoredRectPositionComponent : SceneBehaviourEx
{
    /// <summary>As a share of the parent's width.</summary>
    public void SetPosition(float position)
    {
        var rect = RectTransform!;
        rect.AnchorMin = rect.AnchorMin with { X = position };
        rect.AnchorMax = rect.AnchorMax with { X = position };
    }
}
