namespace Core.Common;

public interface IAsyncInitializer
{
    Task InitAsync();
}

public interface IAsyncInitializer<T>
{
    Task<T> InitAsync();
}

public interface IAsyncTaskAsyncInitializer<T> : IAsyncInitializer<T>;

/// <summary>Initialises on demand; each class decides what a repeated call does.</summary>
public interface IInitializable
{
    void TryInit();
}
