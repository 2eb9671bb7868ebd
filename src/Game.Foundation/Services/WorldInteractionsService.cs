using System.Numerics;
using Core.Input;

namespace Services.WorldInteractions;

public interface IWorldInteractionsService : IService;

/// <summary>Hands a tap on the world to the nearest thing under the pointer. What lies behind it is never reached.</summary>
public sealed class WorldInteractionsService : Service, IWorldInteractionsService
{
    public WorldInteractionsService(IInputService inputService, ServiceInitParams serviceInitParams, ILogsService logsService)
        : base(serviceInitParams, logsService) => inputService.InputTick += OnInput;

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }

    static void OnInput(InputData input)
    {
        // If something lay over the world when the press began, the press was meant for that, even if it has gone since.
        if (input.IsHoverOverUIElement || input.IsHoverOverUIElementOnButtonDown || !input.IsSimpleClick || input.RaycastResult is not { } hits) return;
        SceneObject? nearest = null;
        float nearestDistance = float.PositiveInfinity;
        foreach (var hit in hits.AsSpan(0, input.RaycastResultCount))
        {
            float distance = Vector3.DistanceSquared(hit.Point, input.CameraBasedInput.CameraCoords);
            if (distance < nearestDistance && hit.SceneObject is { } found) (nearest, nearestDistance) = (found, distance);
        }
        nearest?.Get<IClickable>()?.Click();
    }
}

/// <summary>A thing in the world that a tap reaches.</summary>
public interface IClickable
{
    event Action ClickedEvent;
    void Click();
    void SetInteractive(bool isInteractive);
}

/// <summary>Makes an object with a collider tappable. Each tap also turns it on or off.</summary>
public sealed class InteractiveCollider : Component, IClickable
{
    bool _isOn;
    bool _isInteractive = true;

    public event Action? ClickedEvent;

    public EngineEvent Clicked { get; } = new();
    public EngineEvent On { get; } = new();
    public EngineEvent Off { get; } = new();

    /// <summary>On or off before the first tap.</summary>
    public bool DefaultState { get; set; }

    public void Click()
    {
        if (!_isInteractive) return;
        Clicked.Invoke();
        _isOn = !_isOn;
        (_isOn ? On : Off).Invoke();
        ClickedEvent?.Invoke();
    }

    /// <summary>Replaces the listeners that the template has connected.</summary>
    public void SetOnClicked(Action action)
    {
        Clicked.RemoveAllListeners();
        Clicked.AddListener(action);
    }

    public void SetInteractive(bool isInteractive) => _isInteractive = isInteractive;

    protected override void OnStart() => _isOn = DefaultState;
}
