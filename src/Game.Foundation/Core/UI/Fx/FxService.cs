using Services.Database.PooledTemplates;

namespace Core.UI.Fx;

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
