using Services.Configuration;
using Services.JsonSerialization;

namespace Services.Storage.Runtime;

/// <summary>What a new player starts with. Each answer is a copy: playing must not change the configuration.</summary>
public sealed class FromConfigRepository<T>(IConfigProxy<T> defaultPlayerConfig, IJsonParserService jsonParserService, ILogsService logsService)
    : ISynchronousRepository<T> where T : BaseData, new()
{
    public DataResponse<T> Load()
    {
        if (defaultPlayerConfig.Config is { } config && jsonParserService.TryDeserialize<T>(jsonParserService.Serialize(config), out var copy))
            return new(copy, DataSourceEnum.FromConfig);
        logsService.Error($"There is no default {typeof(T).Name} in the configuration");
        return new(new(), DataSourceEnum.FromConfig);
    }

    public Task<DataResponse<T>> LoadAsync() => Task.FromResult(Load());
    public void SaveData(T value, ProfileSaveParams args) { }
    public Task SaveDataAsync(T value, ProfileSaveParams args) => Task.CompletedTask;
    public void DeleteData() { }
}
