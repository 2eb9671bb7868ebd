namespace Services.Storage.Session;

/// <summary>Values that features share during one run; nothing is saved. A value is a whole number, a float, a text, a flag or a 3D vector.</summary>
public interface ISessionDataStorage
{
    event Action<string, int>? IntChanged;
    event Action<string, float>? FloatChanged;
    event Action<string, string>? StringChanged;

    /// <summary>Adds to what is there: a sum, a longer text, or a flag that stays set. Null comes out for any other kind of value.</summary>
    void IncrementValue<T>(string key, T delta, out object? outputValue);

    bool TryGetBool(string key, out bool value);
    bool TryGetInt(string key, out int value);
}
