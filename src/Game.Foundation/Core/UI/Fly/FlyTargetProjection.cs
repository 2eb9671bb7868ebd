using System.Numerics;

namespace Core.UI.Fly;

/// <summary>Stands on the fly canvas where a thing of the world is seen, so that icons can fly to it.</summary>
public sealed class FlyTargetProjection : SceneBehaviourEx
{
    /// <summary>The thing of the world.</summary>
    public required Transform Attractor { get; init; }

    public required Func<Vector3, Vector2> WorldToCanvasCoordsConverter { get; init; }

    protected override void OnCreated() => Follow();

    /// <summary>After the camera has moved.</summary>
    protected override void OnLateUpdate(float delta) => Follow();

    void Follow()
    {
        if (Attractor.Exists()) RectTransform!.AnchoredPosition = WorldToCanvasCoordsConverter(Attractor.Position);
        else SceneObject.SetActive(false);
    }
}
