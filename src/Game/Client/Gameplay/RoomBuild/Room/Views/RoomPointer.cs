using System.Numerics;
using Core.UI;
using Services.Configuration;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.RoomBuild.Room.StepPointer;

/// <summary>Shows where the next step will be built.</summary>
public interface IRoomPointer : IAsyncInitializer
{
    void UpdatePointer(Vector3 coords);
    void SetVisible(bool isVisible);
}

/// <summary>Moves the one pointer: it shrinks away, jumps and grows again. A newer request ends the wait of an older one.</summary>
public sealed class RoomPointer : IRoomPointer
{
    readonly IConfigProxy<RoomPointerConfig> _config;
    readonly ITemplatesPool _viewProvider;
    PointerStateEnum _loopState, _stateAfterWait;
    float _waitLeft;
    Vector3 _coords;
    IRoomPointerView? _pointerView;

    public RoomPointer(IConfigProxy<RoomPointerConfig> config, ITemplatesPool viewProvider, IEngineLifecycle lifecycle)
    {
        (_config, _viewProvider) = (config, viewProvider);
        lifecycle.FrameTick += OnFrameTick;
    }

    enum PointerStateEnum
    {
        None = 0,
        SwitchStarted = 1,
        SwitchHideStarted = 2,
        SwitchHideWaiting = 3,
        SwitchAppearStarted = 4,
        SwitchAppearWaiting = 5,
        HideStarted = 6,
        HideWaiting = 7,
        AppearStarted = 8,
        AppearWaiting = 9,
        IdleStarted = 12,
        IdleWaiting = 13,
    }

    /// <summary>Without a template of that name the rooms go on without a pointer.</summary>
    public async Task InitAsync()
    {
        var pointer = await _viewProvider.GetInstanceAsync(_config.Config.PointerViewName);
        if (pointer?.Get<IRoomPointerView>() is not { } view)
        {
            EngineConsole.Error($"There is no room pointer \"{_config.Config.PointerViewName}\".");
            return;
        }
        pointer.Transform.LocalPosition = Vector3.Zero;
        view.SetVisible(false);
        _pointerView = view;
    }

    public void UpdatePointer(Vector3 coords)
    {
        _coords = coords;
        _loopState = PointerStateEnum.SwitchStarted;
    }

    public void SetVisible(bool isVisible)
    {
        _pointerView?.SetVisible(isVisible);
        _loopState = isVisible ? PointerStateEnum.AppearStarted : PointerStateEnum.HideStarted;
    }

    void OnFrameTick(float delta)
    {
        switch (_loopState)
        {
            case PointerStateEnum.SwitchStarted:
                _loopState = PointerStateEnum.SwitchHideStarted;
                break;
            case PointerStateEnum.SwitchHideStarted:
                Hide(PointerStateEnum.SwitchHideWaiting, PointerStateEnum.SwitchAppearStarted);
                break;
            case PointerStateEnum.SwitchAppearStarted:
                Show(PointerStateEnum.SwitchAppearWaiting);
                break;
            case PointerStateEnum.HideStarted:
                Hide(PointerStateEnum.HideWaiting, PointerStateEnum.IdleStarted);
                break;
            case PointerStateEnum.AppearStarted:
                Show(PointerStateEnum.AppearWaiting);
                break;
            case PointerStateEnum.IdleStarted:
                _loopState = PointerStateEnum.IdleWaiting;
                break;
            case PointerStateEnum.SwitchHideWaiting or PointerStateEnum.SwitchAppearWaiting or PointerStateEnum.HideWaiting or PointerStateEnum.AppearWaiting:
                _waitLeft -= delta;
                if (_waitLeft <= 0) _loopState = _stateAfterWait;
                break;
        }
    }

    void Hide(PointerStateEnum waiting, PointerStateEnum next)
    {
        float length = _config.Config.HideDurationSec;
        _pointerView?.Hide(length);
        Wait(waiting, length, next);
    }

    void Show(PointerStateEnum waiting)
    {
        float length = _config.Config.AppearDurationSec;
        _pointerView?.Show(_coords, length);
        Wait(waiting, length, PointerStateEnum.IdleStarted);
    }

    void Wait(PointerStateEnum waiting, float seconds, PointerStateEnum next) => (_loopState, _waitLeft, _stateAfterWait) = (waiting, seconds, next);
}

public sealed record RoomPointerConfig
{
    /// <summary>The pointer's template.</summary>
    public string PointerViewName { get; init; } = "room_pointer_cross";

    public float HideDurationSec { get; init; } = 0.24f;
    public float AppearDurationSec { get; init; } = 0.4f;
}

public interface IRoomPointerView
{
    /// <summary>Grows at this place of the world.</summary>
    void Show(Vector3 coords, float animationLength);

    void Hide(float animationLength);

    /// <summary>At once.</summary>
    void SetVisible(bool isVisible);
}

public sealed class RoomPointerView : SceneBehaviourEx, IRoomPointerView
{
    /// <summary>The rest of the time it stands still.</summary>
    const float ShareOfMotion = 0.67f;

    Sequence? _currentAnimationTween;

    public void Show(Vector3 coords, float animationLength)
    {
        Transform.Position = coords;
        Scale(0, 1, animationLength);
    }

    /// <summary>Shrinks from the size that it has: in a room that has just been entered, it has not grown yet.</summary>
    public void Hide(float animationLength) => Scale(Transform.LocalScale.X, 0, animationLength);

    public void SetVisible(bool isVisible)
    {
        if (isVisible && !SceneObject.ActiveSelf)
        {
            // It grows a frame later. Until then nobody should see it where it was last.
            _currentAnimationTween?.Kill();
            Transform.LocalScale = Vector3.Zero;
        }
        SceneObject.SetActive(isVisible);
    }

    void Scale(float from, float to, float length)
    {
        _currentAnimationTween?.Kill();
        _currentAnimationTween = new Sequence(Transform).AppendInterval(length)
            .Insert(0, Transform.ScaleTo(to, length * ShareOfMotion).From(new(from)).SetEase(Ease.InOutSine));
    }
}
