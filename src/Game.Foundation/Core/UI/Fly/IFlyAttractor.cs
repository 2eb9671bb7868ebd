namespace Core.UI.Fly;

/// <summary>A counter that flying rewards go to.</summary>
public interface IFlyAttractor
{
    bool IsActive { get; }

    /// <summary>Name of a <see cref="FlyAttractorTypeEnum"/> value.</summary>
    string AttractorType { get; }

    string Id { get; }
    Transform? AttractorTransform { get; }
    void OnOneItemArrived(FlyItemArriveInfo info);

    /// <summary>So much more is there already, but not to be seen before it flies here; so much less, below 0.</summary>
    void HoldBack(int delta);

    /// <summary>The counter steps back by what is about to arrive.</summary>
    void DoBeforeFly(int count);

    void EndArrival();
}
