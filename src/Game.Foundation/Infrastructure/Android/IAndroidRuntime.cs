namespace Infrastructure.Android;

/// <summary>The bridge to the Android platform's own classes.</summary>
public interface IAndroidRuntime
{
    IAndroidObject GetClass(string name);
    IAndroidObject GetCurrentActivity();

    /// <summary>The application's package name.</summary>
    string AppIdentifier { get; }
}

/// <summary>Stands for one class or object of the platform; to be released after use. What does not exist there throws.</summary>
public interface IAndroidObject : IDisposable
{
    /// <summary>Calls a method, a static one on a class. T is a plain value, a text or another <see cref="IAndroidObject"/>.</summary>
    T Call<T>(string method, params object[] args);

    T Get<T>(string field);
}
