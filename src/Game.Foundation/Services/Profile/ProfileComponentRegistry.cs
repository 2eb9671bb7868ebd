namespace Services.Profile;

/// <summary>
/// The classes of the profile's components. Each feature registers its own before the profile is read, which is in its pre-install step;
/// a component without a class is kept as it is.
/// </summary>
public static class ProfileComponentRegistry
{
    static readonly Dictionary<string, Func<ProfileComponent>> Makers = new(StringComparer.OrdinalIgnoreCase);
    static readonly Dictionary<Type, string> Keys = [];

    static ProfileComponentRegistry() => TestReset.Register(() =>
    {
        Makers.Clear();
        Keys.Clear();
    });

    public static void Register<T>() where T : ProfileComponent, new()
    {
        string key = new T().Type;
        Makers[key] = () => new T();
        Keys[typeof(T)] = key;
    }

    public static string GetKey<T>() where T : ProfileComponent =>
        Keys.GetValueOrDefault(typeof(T)) ?? throw new ArgumentOutOfRangeException(null, $"Component type {typeof(T).Name} is not registered");

    internal static ProfileComponent? Create(string key) => Makers.GetValueOrDefault(key)?.Invoke();
}
