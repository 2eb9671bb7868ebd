using Core.Utilities;

namespace Core.UI.Visibility;

/// <summary>
/// Changes only after the duration of an animated request, so that other animations can finish. A later request doesn't cancel an earlier one: the
/// last one to come due decides.
/// </summary>
public sealed class DelayVisibilityComponent : VisibilityComponent
{
    protected override void DoSetVisible(VisibilityApplyParams visibility)
    {
        var wanted = visibility.VisibilityParams;
        if (wanted.IsAnimated) this.YieldAction(() => SetVisibleImmediate(wanted.IsVisible), wanted.AnimationLength);
        else SetVisibleImmediate(wanted.IsVisible);
    }
}
