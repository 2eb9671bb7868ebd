using Core.Utilities;

namespace Core.UI.Visibility;

/// <summary>
/// Gives others the time of an animated request to finish, and then changes. A later request does not take an earlier one back: the last one to
/// come due decides.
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
