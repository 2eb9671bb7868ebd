namespace Core.UI.Layout;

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
