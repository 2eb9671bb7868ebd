using System.Numerics;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.RoomBuild.Room.Lights;

public sealed class LightService(ITemplatesPool lightsPool, ILogsService logsService, ServiceInitParams? serviceInitParams)
    : Service(serviceInitParams, logsService), ILightService
{
    readonly ILogsService _logsService = logsService;
    int _lastRequest;

    public ILightView? CurrentLightView { get; private set; }
    public Transform? Container => CurrentLightView?.ThisTransform;

    public async Task SwitchLightAsync(string lightId, Transform lightContainer)
    {
        int request = ++_lastRequest;
        if (CurrentLightView?.ThisSceneObject is { } previous)
        {
            previous.SetActive(false);
            lightsPool.ReturnInstanceToPool(previous);
        }
        CurrentLightView = null;

        var light = await lightsPool.GetInstanceAsync(lightId);
        if (light is null)
        {
            _logsService.Verbose($"[lightId = {lightId}] have not been found in the database.");
            return;
        }
        if (request != _lastRequest)
        {
            // Another light was asked for meanwhile; two must not shine at once.
            light.SetActive(false);
            lightsPool.ReturnInstanceToPool(light);
            return;
        }
        CurrentLightView = light.Get<ILightView>();
        light.SetActive(true);
        light.Transform.SetParent(lightContainer);
        light.Transform.LocalScale = Vector3.One;
        light.Transform.LocalPosition = Vector3.Zero;
    }

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}
