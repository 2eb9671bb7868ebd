using System.Diagnostics.CodeAnalysis;
using Core.ServiceFramework;
using Services.Configuration;

namespace Game.Tests.Services.Profile;

/// <summary>The compiled defaults, with what a test puts over them.</summary>
sealed class FakeConfiguration() : Service(null, null), IProjectConfigService
{
    readonly Dictionary<string, object?> _defaults = [];

    public Dictionary<string, object?> Values { get; } = [];
    public bool IsRemoteConfigInited => true;
    public string ActiveAbTestsInfo => "";

    public event Action? Updated;

    /// <summary>A remote value arrives while the game runs.</summary>
    public void Update(string key, object? value)
    {
        Values[key] = value;
        Updated?.Invoke();
    }

    public bool TryGet<T>(string key, [MaybeNullWhen(false)] out T result, T? rollbackValue = default)
    {
        bool isFound = Values.TryGetValue(key, out object? value) || _defaults.TryGetValue(key, out value);
        result = isFound ? (T)value! : rollbackValue;
        return isFound;
    }

    public void RegisterDefaultValues(IReadOnlyDictionary<string, object?> defaultValues)
    {
        foreach (var (key, value) in defaultValues) _defaults.TryAdd(key, value);
    }

    public void WarnOfUnknownNames() { }

    protected override Task InitAsyncInternal() => Task.CompletedTask;
}
