using Core.UI.Visibility;

namespace Core.UI.Motion;

/// <summary>Shows and hides by motions; at once when none is asked for, or there are none.</summary>
public sealed class TweenVisibilityComponent(params TweenComponent[] switchers) : VisibilityComponent
{
    protected override void DoSetVisible(VisibilityApplyParams visibility)
    {
        var wanted = visibility.VisibilityParams;
        if (!wanted.IsAnimated || switchers.Length == 0)
        {
            SetVisibleImmediate(wanted.IsVisible);
            return;
        }
        foreach (var switcher in switchers)
            if (wanted.IsVisible) switcher.Switch(true, DoBeforeEnabledWithAnimation, DoAfterEnabledWithAnimation, wanted.AnimationLength);
            else switcher.Switch(false, DoBeforeDisabledWithAnimation, DoAfterDisabledWithAnimation, wanted.AnimationLength);
    }
}
