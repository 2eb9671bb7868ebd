using Services.Storage.Runtime.Repository;

namespace Services.Storage.Runtime;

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
