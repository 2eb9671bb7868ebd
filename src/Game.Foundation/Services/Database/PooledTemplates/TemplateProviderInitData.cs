using Services.Database.PooledTemplates.Lifecycle;

namespace Services.Database.PooledTemplates;

/// <summary>Which templates a pool serves and how its idle instances are parked. The sizes are hints: pools fill as they are used.</summary>
public sealed record TemplateProviderInitData(
    int MaxPoolSize, int StartPoolSize, IReadOnlyList<string> Labels, string MergeMode, IPoolObjectLifecycle? PoolObjectLifecycle = null)
{
    static readonly DefaultPoolObjectLifecycle DefaultLifecycle = new();

    public TemplateProviderInitData(params IReadOnlyList<string> labels) : this(10, 10, labels, nameof(DbContext.MergeMode.Intersection)) { }

    public IPoolObjectLifecycle PoolObjectLifecycle { get; init; } = PoolObjectLifecycle ?? DefaultLifecycle;
}
