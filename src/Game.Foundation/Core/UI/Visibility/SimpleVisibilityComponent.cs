namespace Core.UI.Visibility;

/// <summary>Shows and hides at once, whatever animation is asked for.</summary>
public sealed class SimpleVisibilityComponent : VisibilityComponent
{
    protected override void DoSetVisible(VisibilityApplyParams visibility) => SetVisibleImmediate(visibility.VisibilityParams.IsVisible);
}
