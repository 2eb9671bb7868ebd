namespace Core.UI.Popups;

/// <summary>Lets a popup ask whether its animations are being skipped.</summary>
public sealed class AnimationSkipCondition(Func<bool> isSkipping)
{
    public bool IsSkipping => isSkipping();
}
