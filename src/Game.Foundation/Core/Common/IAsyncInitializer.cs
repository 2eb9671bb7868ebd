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
