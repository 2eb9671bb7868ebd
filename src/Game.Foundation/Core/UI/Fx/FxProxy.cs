using Services.Database.PooledTemplates;

namespace Core.UI.Fx;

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
