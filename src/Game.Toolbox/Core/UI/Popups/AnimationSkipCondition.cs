namespace Core.UI.Popups;

/// <summary>Lets a popup ask whether its animations are passed over just now.</summary>
public sealed class AnimationSkipCondition(Func<bool> isSkipping)
{
    public bool IsSkipping => isSkipping();
}
