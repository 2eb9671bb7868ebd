using System.Numerics;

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

public sealed class SessionDataStorage : ISessionDataStorage
{
    readonly Dictionary<string, bool> _bools = [];
    readonly Dictionary<string, int> _ints = [];
    readonly Dictionary<string, string> _strings = [];
    readonly Dictionary<string, float> _floats = [];
    readonly Dictionary<string, Vector3> _vectors = [];

    public event Action<string, int>? IntChanged;
    public event Action<string, float>? FloatChanged;
    public event Action<string, string>? StringChanged;
    public event Action<string, Vector3>? VectorChanged;
    public event Action<string, bool>? BoolChanged;

    public void IncrementValue<T>(string key, T delta, out object? outputValue)
    {
        outputValue = delta switch
        {
            int value => _ints.GetValueOrDefault(key) + value,
            string value => _strings.GetValueOrDefault(key) + value,
            float value => _floats.GetValueOrDefault(key) + value,
            Vector3 value => _vectors.GetValueOrDefault(key) + value,
            bool value => _bools.GetValueOrDefault(key) | value,
            _ => null,
        };
        SetValue(key, outputValue);
    }

    /// <summary>The kind of the value decides where it lies: one key may hold one value of each kind.</summary>
    public void SetValue<T>(string key, T value)
    {
        switch (value)
        {
            case int number: Set(_ints, IntChanged, key, number); break;
            case string text: Set(_strings, StringChanged, key, text); break;
            case float number: Set(_floats, FloatChanged, key, number); break;
            case Vector3 vector: Set(_vectors, VectorChanged, key, vector); break;
            case bool flag: Set(_bools, BoolChanged, key, flag); break;
        }
    }

    public bool TryGetValue<T>(string key, out T? value)
    {
        value = default;
        if (ValuesOf<T>() is not { } values) return false;
        return values.TryGetValue(key, out value);
    }

    public bool TryGetBool(string key, out bool value) => _bools.TryGetValue(key, out value);
    public bool TryGetInt(string key, out int value) => _ints.TryGetValue(key, out value);
    public bool TryGetString(string key, out string? value) => _strings.TryGetValue(key, out value);
    public bool TryGetFloat(string key, out float value) => _floats.TryGetValue(key, out value);
    public bool TryGetVector(string key, out Vector3 value) => _vectors.TryGetValue(key, out value);

    Dictionary<string, T>? ValuesOf<T>() => _ints as Dictionary<string, T> ?? _strings as Dictionary<string, T>
        ?? _floats as Dictionary<string, T> ?? _vectors as Dictionary<string, T> ?? _bools as Dictionary<string, T>;

    static void Set<T>(Dictionary<string, T> values, Action<string, T>? changed, string key, T value)
    {
        values[key] = value;
        changed?.Invoke(key, value);
    }
}
