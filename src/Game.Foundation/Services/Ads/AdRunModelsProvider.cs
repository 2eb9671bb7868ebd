using System.Diagnostics.CodeAnalysis;
using Gameplay.Conditions;
using Services.Configuration;

namespace Services.Ads;

/// <summary>A rule for advertisements, with its live condition.</summary>
public sealed class AdRunModel(AdConfig config, IGameConditionsService gameConditionsService) : IDisposable
{
    readonly ConditionRuntime _condition =
        config.Condition is null ? new AlwaysTrueConditionRuntime() : gameConditionsService.CreateConditionModel(config.Condition);

    public AdUnitTypeEnum AdUnitType { get; } = Enum.Parse<AdUnitTypeEnum>(config.AdType);
    public DoOfflineEnum OfflineBehaviourType { get; } = string.IsNullOrEmpty(config.DoOffline) ? default : Enum.Parse<DoOfflineEnum>(config.DoOffline);
    public bool IsReadyToShow => config.IsOn && _condition.IsPassed;

    public void Dispose() => _condition.Dispose();
}

public interface IAdRunModelsProvider : IAsyncInitializer
{
    bool IsEnabled { get; }

    /// <param name="id">Name of the location.</param>
    bool TryGetAdModel(string id, [NotNullWhen(true)] out AdRunModel? model);
}

/// <summary>Rebuilds the rules when the configuration changes. Without a configuration, advertisements are on and have no rules.</summary>
public sealed class AdRunModelsProvider : IAdRunModelsProvider
{
    readonly IConfigProxy<AdsConfig?> _config;
    readonly IGameConditionsService _gameConditionsService;
    readonly ILogsService _logsService;
    readonly Dictionary<string, AdRunModel> _models = [];

    public AdRunModelsProvider(IConfigProxy<AdsConfig?> config, IGameConditionsService gameConditionsService, ILogsService logsService)
    {
        (_config, _gameConditionsService, _logsService) = (config, gameConditionsService, logsService);
        config.Updated += Reload;
        Reload();
    }

    public bool IsEnabled => _config.Config?.IsEnabled ?? true;

    public bool TryGetAdModel(string id, [NotNullWhen(true)] out AdRunModel? model) => _models.TryGetValue(id, out model);

    public Task InitAsync()
    {
        Reload();
        return Task.CompletedTask;
    }

    /// <summary>Of several rules for a location the first one counts.</summary>
    void Reload()
    {
        foreach (var model in _models.Values) model.Dispose();
        _models.Clear();
        foreach (var config in _config.Config?.Configs ?? [])
            try
            {
                if (!_models.ContainsKey(config.Location)) _models[config.Location] = new(config, _gameConditionsService);
            }
            catch (ArgumentException error)
            {
                _logsService.Error($"A rule for advertisements is left out: {config}: {error.Message}");
            }
    }
}
