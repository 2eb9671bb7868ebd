using Core.UI;

namespace Client.Gameplay.RoomBuild.Room.Lights;

public interface ILightView : ITransformView
{
    /// <summary>Inside the light: what shines.</summary>
    Transform Container { get; }

    /// <summary>Lifts what shines so many units of the world.</summary>
    void SetElevation(float y);
}

public sealed class StaticLightView : SceneBehaviourEx, ILightView
{
    public required Transform Container { get; init; }

    public void SetElevation(float y) => Container.LocalPosition = Container.LocalPosition with { Y = y / Container.WorldScale.Y };
}

/// <summary>Shines on the whole tower, however high it grows.</summary>
public sealed class TowerLightView : SceneBehaviourEx, ILightView
{
    public required Transform Container { get; init; }

    public void SetElevation(float y) { }
}
