using System.Diagnostics.CodeAnalysis;
using Core.Utilities;

namespace Services.Configuration;

/// <summary>Configurations numbered by an index: one per level, for example.</summary>
public interface IIndexedConfigProvider<in R, T>
{
    /// <param name="isFallback">The index has no configuration of its own and got another one's.</param>
    bool TryGetConfig(R key, [MaybeNullWhen(false)] out T config, out bool isFallback);
}

/// <param name="configNameLayout">The key, with "{0}" in place of the index.</param>
/// <param name="fallbackKey">Its configuration serves every index that has none.</param>
public sealed class IndexedConfigProvider<R, T>(IProjectConfigService projectConfigService, string configNameLayout, R fallbackKey)
    : IIndexedConfigProvider<R, T> where R : notnull
{
    readonly Dictionary<R, IConfigProxy<T>> _configs = [];

    public bool TryGetConfig(R key, [MaybeNullWhen(false)] out T config, out bool isFallback)
    {
        isFallback = false;
        if (_configs.TryGetValue(key, out var known))
        {
            config = known.Config;
            return true;
        }

        string configKey = configNameLayout.FormatWith(key);
        // Proxies live as long as the store, so none is made for an index without a configuration.
        if (projectConfigService.TryGet<T>(configKey, out _))
        {
            config = (_configs[key] = new KeyedConfigProxy<T>(configKey, projectConfigService)).Config;
            return true;
        }

        config = default;
        if (EqualityComparer<R>.Default.Equals(key, fallbackKey)) return false;
        isFallback = true;
        return TryGetConfig(fallbackKey, out config, out _);
    }
}
