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
        // Whatever lay over the world when the press began was meant, even if it has gone since.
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
