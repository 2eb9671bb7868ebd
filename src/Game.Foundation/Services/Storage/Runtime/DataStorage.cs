using Services.JsonSerialization;

namespace Services.Storage.Runtime;

/// <summary>Keeps one live object, fills it at start from its repositories, and saves it there.</summary>
public interface IDataStorage<T> where T : BaseData
{
    /// <summary>Always the same object. Before <see cref="Sync"/> it holds only the data of this device.</summary>
    T Data { get; }

    void Save(ProfileSaveParams? args);
    Task Sync();
    void DeleteLocalProfile();
}

public sealed class DataStorage<T>(
    ISynchronousRepository<T> localRepository,
    ISynchronousRepository<T>? fromConfigRepository,
    IRepository<T>? remoteRepository,
    IDataMerger<T> merger,
    ILogsService logsService) : IDataStorage<T> where T : BaseData
{
    /// <summary>After so many failed loads from the cloud, the game starts without it.</summary>
    const int RemoteLoadTries = 3;

    T? _data;
    DataSourceEnum _dataSource;
    int _failedRemoteLoads;
    bool _isRemoteMerged;

    public T Data => _data ??= Preload();

    public async Task Sync()
    {
        var remote = await LoadRemote();
        // If the data was read before, it holds the file's content and all changes since then.
        var loaded = merger.Merge(remote, _data is null ? localRepository.Load() : new(_data, _dataSource));
        if (loaded is not { HasData: true } && fromConfigRepository is not null) loaded = fromConfigRepository.Load();

        if (loaded?.Data is { } data)
        {
            if (_data is null) _data = data;
            else
            {
                logsService.Verbose($"[Data BEFORE = {LoggedText.Of(_data)}]");
                logsService.Verbose($"[Data AFTER = {LoggedText.Of(data)}]");
                _data.ReplaceByNewData(data);
            }
            Complete(_data);
            _dataSource = DataSourceEnum.Current;
        }
        _isRemoteMerged = remote?.Data is not null;
    }

    public void Save(ProfileSaveParams? args)
    {
        if (args is null) return;
        logsService.Verbose($"[args = {args}]");
        if (args.SaveLocal) localRepository.SaveData(Data, args);
        if (!args.SaveRemote || remoteRepository is null) return;
        // Saving would overwrite, unseen, what the player did on another device. The next start merges it.
        if (!_isRemoteMerged) logsService.Info("Nothing is saved to the cloud: its copy has not been merged yet");
        else remoteRepository.SaveData(Data, args);
    }

    public void DeleteLocalProfile() => localRepository.DeleteData();

    T Preload()
    {
        var response = localRepository.Load();
        if (!response.HasData && fromConfigRepository is not null) response = fromConfigRepository.Load();
        // An untouched default must yield to any real copy, so its source is remembered.
        _dataSource = response.Source == DataSourceEnum.FromConfig ? response.Source : DataSourceEnum.Current;
        var data = response.Data ?? throw new InvalidOperationException($"There is no {typeof(T).Name} to start with.");
        Complete(data);
        return data;
    }

    void Complete(T data)
    {
        if (fromConfigRepository?.Load().Data is { } newPlayer) data.Complete(newPlayer);
    }

    async Task<DataResponse<T>?> LoadRemote()
    {
        if (remoteRepository is null) return null;
        try { return await remoteRepository.LoadAsync() with { Source = DataSourceEnum.Remote }; }
        catch (Exception error) when (++_failedRemoteLoads >= RemoteLoadTries)
        {
            logsService.Exception($"The cloud copy can't be loaded, and the game goes on without it: {error.Message}", error);
            return null;
        }
    }
}

public sealed class StorageBuilder<T>(ILogsService logsService) where T : BaseData
{
    ISynchronousRepository<T>? _localRepository, _fromConfigRepository;
    IRepository<T>? _remoteRepository;
    IDataMerger<T> _dataMerger = new DefaultDataMerger<T>();

    public StorageBuilder<T> WithLocalRepository(ISynchronousRepository<T> deviceRepository)
    {
        _localRepository = deviceRepository;
        return this;
    }

    public StorageBuilder<T> WithRepositoryFromConfig(ISynchronousRepository<T> repositoryFromConfig)
    {
        _fromConfigRepository = repositoryFromConfig;
        return this;
    }

    public StorageBuilder<T> WithRemoteRepository(IRepository<T> remoteRepository)
    {
        _remoteRepository = remoteRepository;
        return this;
    }

    public StorageBuilder<T> SetMerger(IDataMerger<T> dataMerger)
    {
        _dataMerger = dataMerger;
        return this;
    }

    public IDataStorage<T> Build() => new DataStorage<T>(
        _localRepository ?? throw new InvalidOperationException("A storage needs a local repository."),
        _fromConfigRepository, _remoteRepository, _dataMerger, logsService);
}

public interface IDataMerger<T> where T : BaseData
{
    DataResponse<T>? Merge(DataResponse<T>? responseA, DataResponse<T>? responseB);
}

/// <summary>The second copy wins, unless it is empty.</summary>
public sealed class DefaultDataMerger<T> : IDataMerger<T> where T : BaseData
{
    public DataResponse<T>? Merge(DataResponse<T>? responseA, DataResponse<T>? responseB) =>
        responseA is null or { IsEmpty: true } || responseB is { HasData: true } ? responseB : responseA;
}
