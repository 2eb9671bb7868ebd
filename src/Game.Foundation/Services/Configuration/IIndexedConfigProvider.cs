using System.Diagnostics.CodeAnalysis;

namespace Services.Configuration;

/// <summary>Configurations numbered by an index: one per level, for example.</summary>
public interface IIndexedConfigProvider<in R, T>
{
    /// <param name="isFallback">The index has no configuration of its own and got another one's.</param>
    bool TryGetConfig(R key, [MaybeNullWhen(false)] out T config, out bool isFallback);
}
