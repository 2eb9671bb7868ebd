using System.Diagnostics.CodeAnalysis;

namespace Services.Configuration;

/// <summary>All tunable game data by key: the defaults of each feature, overlaid by remote values.</summary>
public interface IProjectConfigService : IService, IABInfoProvider
{
    /// <summary>Whether remote values have been loaded.</summary>
    bool IsRemoteConfigInited { get; }

    /// <summary>Entries may have changed: read again what you use.</summary>
    event Action? Updated;

    /// <summary>False when there is nothing readable under the key; the result is then the rollback value.</summary>
    bool TryGet<T>(string key, [MaybeNullWhen(false)] out T result, T? rollbackValue = default);

    /// <summary>The first table to name a key wins.</summary>
    void RegisterDefaultValues(IReadOnlyDictionary<string, object?> defaultValues);
}
