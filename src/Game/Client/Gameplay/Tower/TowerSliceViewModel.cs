using System.Numerics;
using Core.UI;
using Core.Utilities;
using Services.Configuration;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.Tower;

/// <summary>What holds a slice, lets it fall and carries its look.</summary>
public sealed class TowerSliceContainerView : SceneBehaviourEx
{
    public required BoxCollider BoxCollider { get; init; }
    public required Transform Container { get; init; }
    public required FallingBody Body { get; init; }
}

/// <summary>The look of a slice, for every size.</summary>
public sealed class TowerSliceView : SceneBehaviourEx
{
    /// <summary>Output for the template, which builds the slice.</summary>
    public EngineEvent<Vector3> SizeChanged { get; } = new();

    public void Init(Transform container, Vector3 size)
    {
        SetParent(container);
        (Transform.LocalPosition, Transform.LocalScale, Transform.LocalRotation) = (Vector3.Zero, Vector3.One, Quaternion.Identity);
        SizeChanged.Invoke(size);
    }
}

/// <summary>One slice: takes what it needs from the pools and gives it back at its end.</summary>
/// <param name="coords">Inside the root: the middle of the slice's lower side.</param>
public sealed class TowerSliceViewModel(
    Transform root, Vector3 coords, Vector3 size, ITemplatesPool containersProvider, ITemplatesPool sliceViewProvider, IConfigProxy<TowerGameplayConfig> config)
{
    const string ContainerTemplate = "tower_slice_container";

    /// <summary>Degrees a second for each unit a second that a piece is pushed.</summary>
    const float Tumble = 130;

    /// <summary>The height from which a slice grows. At 0 its upper side would be drawn grey.</summary>
    const float Flat = 0.01f;

    TowerSliceContainerView? _container;
    TowerSliceView? _sliceView;
    bool _isDisposed;

    /// <summary>Ends when the slice can be seen. A look that can't be made leaves it invisible; the game goes on.</summary>
    public async Task InitAsync()
    {
        var container = await containersProvider.GetInstanceAsync(ContainerTemplate)
            ?? throw new InvalidOperationException($"There is no template \"{ContainerTemplate}\".");
        var look = await sliceViewProvider.GetInstanceAsync(config.Config.SlicePrefabName);
        if (_isDisposed)
        {
            containersProvider.ReturnInstanceToPool(container);
            sliceViewProvider.ReturnInstanceToPool(look);
            return;
        }
        _container = container.Get<TowerSliceContainerView>()!;
        _container.SetParent(root);
        SetPhysicsEnabled(false);
        (_container.BoxCollider.Center, _container.BoxCollider.Size) = (new(0, size.Y * 0.5f, 0), size);
        var place = _container.Transform;
        (place.LocalPosition, place.LocalScale, place.LocalRotation) = (coords, Vector3.One, Quaternion.Identity);
        _sliceView = look?.Get<TowerSliceView>();
        _sliceView?.Init(_container.Container, size);
    }

    public void SetPosition(Vector3 position) => _container?.Transform.Position = position;

    public void ShowAppearAnimation(float duration) => _container?.Transform.ScaleTo(1, duration).From(new(1, Flat, 1));

    /// <summary>Grows for a moment.</summary>
    public void ShowAttentionAnimation(float duration, Vector3 amount) => _container?.Transform.PunchScale(amount, duration).SetEase(Ease.InOutQuad);

    /// <param name="spin">Degrees a second; by default it follows from the velocity.</param>
    public void SetPhysicsEnabled(bool isOn, Vector3? velocity = null, Vector3? spin = null)
    {
        if (_container is not { Body: var body }) return;
        PhysicsUtils.SetRagdollEnabled(_container.SceneObject, isOn, dragMove: 0);
        if (!isOn) return;
        var push = velocity ?? Vector3.Zero;
        (body.Velocity, body.Spin) = (push, spin ?? new Vector3(push.Z, 0, -push.X) * Tumble);
    }

    /// <summary>Shrinks to nothing and is gone. It sinks at the same pace, so that a tower stays in one piece.</summary>
    public void Hide(float duration)
    {
        if (_container is null)
        {
            Dispose();
            return;
        }
        _container.Transform.MoveLocalYTo(0, duration).SetEase(Ease.InBack);
        _container.Transform.ScaleTo(0, duration).SetEase(Ease.InBack).OnComplete(Dispose);
    }

    public void Dispose()
    {
        if (_isDisposed) return;
        _isDisposed = true;
        SetPhysicsEnabled(false);
        sliceViewProvider.ReturnInstanceToPool(_sliceView?.SceneObject);
        containersProvider.ReturnInstanceToPool(_container?.SceneObject);
        (_sliceView, _container) = (null, null);
    }
}
