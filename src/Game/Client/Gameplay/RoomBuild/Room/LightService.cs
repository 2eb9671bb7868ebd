using System.Numerics;
using Core.UI;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.RoomBuild.Room.Lights;

/// <summary>Keeps the one light of the room that is shown.</summary>
public interface ILightService : IService
{
    ILightView? CurrentLightView { get; }

    /// <summary>The transform of the current light.</summary>
    Transform? Container { get; }

    /// <summary>Takes the present light away and puts another one there.</summary>
    Task SwitchLightAsync(string lightId, Transform lightContainer);
}

public sealed class LightService(ITemplatesPool lightsPool, ILogsService logsService, ServiceInitParams? serviceInitParams)
    : Service(serviceInitParams, logsService), ILightService
{
    int _lastRequest;

    public ILightView? CurrentLightView { get; private set; }
    public Transform? Container => CurrentLightView?.ThisTransform;

    public async Task SwitchLightAsync(string lightId, Transform lightContainer)
    {
        int request = ++_lastRequest;
        lightsPool.ReturnInstanceToPool(CurrentLightView?.ThisSceneObject);
        CurrentLightView = null;

        var light = await lightsPool.GetInstanceAsync(lightId);
        if (light is null)
        {
            LogsService.Verbose($"[lightId = {lightId}] have not been found in the database.");
            return;
        }
        if (request != _lastRequest)
        {
            // Another light was asked for meanwhile; two must not shine at once.
            lightsPool.ReturnInstanceToPool(light);
            return;
        }
        CurrentLightView = light.Get<ILightView>();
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

public interface ILightView : ITransformView
{
    /// <summary>Inside the light: what shines.</summary>
    Transform Container { get; }

    /// <summary>Puts what shines at this height above the light's own place, in units of the world.</summary>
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

public sealed class LightIntializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var pool = regs.TemplatesPool(LogsService, "light");
        regs.Bind<ILightService>(new LightService(pool, LogsService, serviceInitParams));
    }
}
