namespace Services.Configuration;

/// <summary>A typed view of one configuration that follows its updates.</summary>
public interface IConfigProxy<T>
{
    /// <summary>Empty when the key has never had a value.</summary>
    T Config { get; }

    /// <summary>Whether remote values have been loaded, not whether this key has one.</summary>
    bool IsInited { get; }

    /// <summary>A request to read again, no proof that something differs.</summary>
    event Action? Updated;

    T Reload();

    EventWrapper EventWrapper { get; }
}
