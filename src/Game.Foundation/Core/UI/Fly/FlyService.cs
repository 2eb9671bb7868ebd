using System.Numerics;
using Core.Animations.State;
using Core.Cameras;
using Core.Devices;
using Core.Utilities;
using Services.Configuration;
using Services.Database.PooledTemplates;

namespace Core.UI.Fly;

/// <summary>Lets icons fly from where a reward appeared to the counter that holds it.</summary>
public interface IFlyService : IAsyncInitializer
{
    void Fly(FlyParams args);

    /// <summary>A later counter of the same type and id takes the place of an earlier one.</summary>
    void Register(IFlyAttractor attractor);

    /// <summary>
    /// The counter with this id if its screen is shown, otherwise the first active one of this type. If none is active: the one with this id, or else
    /// the first.
    /// </summary>
    IFlyAttractor? GetRegisteredFlyAttractor(string attractorType, string? attractorId);

    /// <summary>Seconds.</summary>
    float GetDefaultFlyDuration();
}

public sealed class FlyService(
    ITemplatesPool templatesPool, IConfigProxy<FlyConfig> config, IConfigProxy<FlySizeConfig> sizeConfig, ICameraService? cameraService,
    IAnimationService animationService, ILogsService logsService, string canvasTemplateName = "FlyCanvas", string flyObjectNameLayout = "fly_{0}") : IFlyService
{
    readonly Dictionary<string, OrderedDictionary<string, IFlyAttractor>> _attractors = [];
    readonly Dictionary<Transform, FlyTargetProjection> _projections = [];
    Task<FlyCanvasView?>? _canvas;
    double _lastArrival;

    public bool IsAnythingFlying => EngineTime.Now < _lastArrival;

    /// <summary>Loads the canvas, once. Rewards that fly earlier wait for it.</summary>
    public Task InitAsync() => InitCanvasAsync();

    public void Fly(FlyParams args) => FlyAsync(args).Forget();

    public float GetDefaultFlyDuration() => config.Config.DefaultFlyDuration;

    // ---- counters --------------------------------------------------------------------------

    public void Register(IFlyAttractor attractor)
    {
        if (!_attractors.TryGetValue(attractor.AttractorType, out var ofType)) _attractors[attractor.AttractorType] = ofType = [];
        ofType[attractor.Id] = attractor;
    }

    public IFlyAttractor? GetRegisteredFlyAttractor(string attractorType, string? attractorId)
    {
        if (!_attractors.TryGetValue(attractorType, out var ofType)) return null;
        var own = attractorId is null ? null : ofType.GetValueOrDefault(attractorId);
        if (own is { IsOnScreen: true }) return own;
        return ofType.Values.FirstOrDefault(static attractor => attractor.IsActive) ?? own ?? ofType.Values.FirstOrDefault();
    }

    // ---- flying ----------------------------------------------------------------------------

    async Task FlyAsync(FlyParams args)
    {
        var attractor = GetRegisteredFlyAttractor(args.AttractorType, args.AttractorId);
        attractor?.DoBeforeFly(args.Count);

        if (await InitCanvasAsync() is not { } canvas || await GetFlyObjectAsync(args.FlyTemplateType, canvas) is not { } flyObject)
        {
            // Nothing can fly, but the counter has already lowered its number and must raise it again.
            attractor?.OnOneItemArrived(new(1, args.Count, args.Count, args.Count));
            attractor?.EndArrival();
            args.Callback?.RiseFlyEnd();
            return;
        }

        int iconsCount = GetIconsCount(args.Count);
        float duration = args.Duration ?? GetDefaultFlyDuration();
        args.Callback?.RiseBeforeFly(args);
        var registration = animationService.RegisterAnimation(AnimationGroupEnum.Fly, args.FlyAnimationId, duration);
        _lastArrival = Math.Max(_lastArrival, EngineTime.Now + duration);
        flyObject.Run(new(
            duration * config.Config.MinDurationMult, duration, GetSize(args), args.Count, iconsCount, args.Count / Math.Max(iconsCount, 1),
            GetTarget(attractor is null ? args.AttractorTransform : attractor.AttractorTransform, canvas), args.Origin,
            info =>
            {
                attractor?.OnOneItemArrived(info);
                args.Callback?.RiseOneItemArrived();
            },
            new(() =>
            {
                args.Callback?.RiseFlyEnd();
                templatesPool.ReturnInstanceToPool(flyObject.ThisSceneObject);
                attractor?.EndArrival();
                registration.Complete();
            }),
            args.CustomSpriteId ?? ""));
    }

    /// <summary>One icon for each unit of a small amount, a fixed handful for any larger one.</summary>
    int GetIconsCount(int total)
    {
        var settings = config.Config;
        int count = total;
        if (total > settings.FlyDivideStart)
        {
            float share = Math.Clamp((MathF.Log(total) * 0.01f + settings.FlyDivideStart) / settings.FlyMaxCount, 0, 1);
            count = Math.Min(total, (int)MathF.Round((settings.FlyMaxCount - settings.FlyDivideStart) * share + settings.FlyDivideStart));
        }
        return count < settings.FlyMinCount ? settings.FlyMinCount : Math.Min(count, settings.FlyMaxCount);
    }

    float GetSize(FlyParams args)
    {
        var settings = sizeConfig.Config;
        return settings.DefaultSize * (DeviceUtils.IsTablet ? settings.SizeMultiplierTablet : settings.SizeMultiplierPhone)
            * args.SizeMultiplier * settings.SizeMultipliers.GetValueOrDefault(args.FlyAnimationId, 1);
    }

    // ---- the canvas ------------------------------------------------------------------------

    Task<FlyCanvasView?> InitCanvasAsync() => _canvas ??= LoadCanvasAsync();

    async Task<FlyCanvasView?> LoadCanvasAsync()
    {
        var canvas = await templatesPool.GetInstanceAsync(canvasTemplateName);
        if (canvas?.Get<FlyCanvasView>() is { } view) return view;
        logsService.Error($"There is no canvas {canvasTemplateName} for flying rewards.");
        return null;
    }

    async Task<FlyObject?> GetFlyObjectAsync(string? templateType, FlyCanvasView canvas)
    {
        string name = flyObjectNameLayout.FormatWith(templateType);
        var instance = await templatesPool.GetInstanceAsync(name);
        if (instance?.Get<FlyObject>() is not { } flyObject)
        {
            logsService.Error($"There is nothing to fly for {name}.");
            templatesPool.ReturnInstanceToPool(instance);
            return null;
        }
        instance.Transform.SetParent(canvas.Container);
        instance.Transform.LocalScale = Vector3.One;
        return flyObject;
    }

    /// <summary>For a target in the game world, an element on the canvas that follows it.</summary>
    RectTransform? GetTarget(Transform? target, FlyCanvasView canvas)
    {
        if (!target.Exists()) return null;
        if (target is RectTransform element) return element;
        if (_projections.TryGetValue(target, out var known)) return known.ThisRectTransform;

        foreach (var gone in _projections.Where(static pair => pair.Key.IsDestroyed).ToArray())
        {
            _projections.Remove(gone.Key);
            gone.Value.ThisSceneObject?.Destroy();
        }
        var projection = SceneObject.Ui("AttractorProjection");
        projection.Transform.SetParent(canvas.Container);
        projection.RectTransform!.Place(0, 0, 0, 0, 0, 0);
        return (_projections[target] = projection.Add(new FlyTargetProjection
        {
            Attractor = target,
            WorldToCanvasCoordsConverter = ToCanvas,
        })).ThisRectTransform;
    }

    Vector2 ToCanvas(Vector3 worldPoint) =>
        (cameraService?.ActiveCamera?.CameraInst ?? Camera.Active)?.WorldToScreen(worldPoint).ToVector2XY() * Canvas.UnitsPerPixel ?? Vector2.Zero;
}

/// <summary>The canvas on which rewards fly.</summary>
public sealed class FlyCanvasView : SceneBehaviourEx
{
    public required Transform Container { get; init; }
}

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
