using Services.JsonSerialization;

namespace Services.Storage.Runtime;

/// <summary>Base class of the data that a storage keeps.</summary>
public abstract class BaseData
{
    /// <summary>There is nothing in it worth keeping.</summary>
    public abstract bool IsEmpty { get; }

    /// <summary>Takes over the content of another copy; this object itself stays, because features hold on to it.</summary>
    public abstract void ReplaceByNewData(BaseData data);

    /// <summary>Some of it could not be read.</summary>
    public virtual bool IsDamaged => false;

    /// <summary>As <see cref="IsDamaged"/>, but for one cloud entry.</summary>
    public virtual bool IsDamagedAt(string key) => false;

    /// <summary>Replaces what could not be read with the content of the previous copy.</summary>
    public virtual void Mend(BaseData before, IJsonParserService jsonConverter) { }

    /// <summary>Replaces what is missing, or could not be read, with the data of a new player: the game can't be played without it.</summary>
    public virtual void Complete(BaseData newPlayer) { }

    /// <summary>What goes to the cloud save, entry by entry.</summary>
    public abstract Dictionary<string, object> GetAsRemote(IJsonParserService jsonConverter);

    /// <summary>Takes over cloud entries, and returns the keys of those that this build can't read: they must not be overwritten.</summary>
    public abstract IReadOnlyCollection<string> UpdateByRemote(
        IReadOnlyDictionary<string, string> data, IJsonParserService jsonConverter, ILogsService logsService);
}

/// <summary>Where a copy of stored data came from.</summary>
public enum DataSourceEnum
{
    New = 0,
    FromConfig = 1,
    Current = 2,
    Local = 3,
    Merged = 4,
    Remote = 5,
}

/// <summary>A loaded copy and where it came from.</summary>
public sealed record DataResponse<T>(T? Data, DataSourceEnum Source) where T : BaseData
{
    /// <summary>This device saved the copy, and no other device has saved since. So there is nothing to merge: the newer state wins.</summary>
    public bool IsOwn { get; init; }

    public bool IsEmpty => Data is null or { IsEmpty: true };
    public bool HasData => !IsEmpty;
}

/// <summary>One request to save: why, and where to.</summary>
public sealed record ProfileSaveParams(string Location, bool SaveLocal, bool SaveRemote, bool IsTryToReconnect)
{
    /// <summary>The caller waits until the file lies on the disk: the program may end at any moment, or money has been paid.</summary>
    public bool IsUrgent { get; init; }

    public override string ToString() => $"Location: {Location}, SaveLocal: {SaveLocal}, SaveRemote: {SaveRemote}, IsTryToReconnect: {IsTryToReconnect}";
}
