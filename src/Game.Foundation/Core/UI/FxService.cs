using System.Numerics;
using Services.Database.DbContext;
using Services.Database.PooledTemplates;

namespace Core.UI;

/// <summary>Plays particle effects by the names of their templates.</summary>
public interface IFxService : IService
{
    void Play(FxParams args);

    /// <summary>Always the same proxy for the same effect, even if that has no template.</summary>
    FxProxy GetFx(string effectId);
}

/// <param name="Coords">Place in the world.</param>
public readonly record struct FxPlayParams(Vector3 Coords, Vector3 Scale);

/// <param name="Id">Name of the effect's template.</param>
public readonly record struct FxParams(string Id, FxPlayParams PlayArgs);

public sealed class FxService(ITemplatesPool templatesPool, ServiceInitParams? serviceInitArgs, ILogsService logsService)
    : Service(serviceInitArgs, logsService), IFxService
{
    readonly Dictionary<string, FxProxy> _effects = [];

    public void Play(FxParams args) => GetFx(args.Id).Play(args.PlayArgs);

    public FxProxy GetFx(string effectId)
    {
        if (!_effects.TryGetValue(effectId, out var effect)) _effects[effectId] = effect = new(templatesPool, effectId);
        return effect;
    }

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}

/// <summary>One effect. Its single instance is taken when it first plays, and moved and started again each later time.</summary>
public sealed class FxProxy(ITemplatesPool templatesPool, string effectId)
{
    Task? _loading;

    /// <summary>Null until the effect has first played.</summary>
    public Particles? FX { get; private set; }

    public void Play(FxPlayParams args) => PlayAsync(args).Forget();

    async Task PlayAsync(FxPlayParams args)
    {
        // Calls during the load share it, so that no second instance is left lying in the scene.
        if (!FX.Exists())
        {
            if (_loading is null or { IsCompleted: true }) _loading = LoadAsync();
            await _loading;
        }
        if (!FX.Exists()) return;
        FX.Transform.Position = args.Coords;
        FX.Transform.LocalScale = args.Scale;
        FX.Play();
    }

    async Task LoadAsync()
    {
        var instance = await templatesPool.GetInstanceAsync(effectId)
            ?? throw new InvalidOperationException($"There is no effect template \"{effectId}\".");
        FX = instance.Get<Particles>()
            ?? throw new InvalidOperationException($"The effect template \"{effectId}\" has no particles.");
    }
}

public sealed class FxInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var pool = new ContentCatalogTemplatesPool(new(1, 1, ["fx"], nameof(MergeMode.Intersection)), regs.Need<IDatabaseService>(), LogsService);
        regs.Bind<IFxService>(new FxService(pool, serviceInitArgs, LogsService));
    }
}
