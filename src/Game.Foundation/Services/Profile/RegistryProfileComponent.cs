using System.Runtime.InteropServices;

namespace Services.Profile;

/// <summary>Counters and flags of features that need no component of their own, by name.</summary>
public sealed class RegistryProfileComponent(Dictionary<string, int> ints, Dictionary<string, float> floats, Dictionary<string, bool> bools)
    : ProfileComponent(ProfileComponentTypeEnum.Registry)
{
    public RegistryProfileComponent() : this([], [], []) { }

    public event EventHandler<RegistryChangeInfo>? RegistryChanged;

    public Dictionary<string, int> Ints { get; } = ints;
    public Dictionary<string, float> Floats { get; } = floats;
    public Dictionary<string, bool> Bools { get; } = bools;

    /// <summary>A missing counter is stored with the rollback value.</summary>
    public int GetInt(string key, int rollbackValue)
    {
        if (Ints.TryGetValue(key, out int value)) return value;
        SetInt(key, rollbackValue);
        return rollbackValue;
    }

    public void SetInt(string key, int value)
    {
        Ints[key] = value;
        OnChanged(RegistryDataTypeEnum.Int, key);
    }

    public void ChangeInt(string key, int delta)
    {
        CollectionsMarshal.GetValueRefOrAddDefault(Ints, key, out _) += delta;
        OnChanged(RegistryDataTypeEnum.Int, key);
    }

    public void RemoveInt(string startValueKey) => Ints.Remove(startValueKey);

    /// <summary>A missing value is stored with the rollback value.</summary>
    public float GetFloat(string key, float rollbackValue)
    {
        if (Floats.TryGetValue(key, out float value)) return value;
        SetFloat(key, rollbackValue);
        return rollbackValue;
    }

    public void SetFloat(string key, float value)
    {
        Floats[key] = value;
        OnChanged(RegistryDataTypeEnum.Float, key);
    }

    /// <summary>A missing flag is stored with the rollback value.</summary>
    public bool GetBool(string key, bool rollbackValue)
    {
        if (Bools.TryGetValue(key, out bool value)) return value;
        SetBool(key, rollbackValue);
        return rollbackValue;
    }

    public void SetBool(string key, bool value)
    {
        Bools[key] = value;
        OnChanged(RegistryDataTypeEnum.Bool, key);
    }

    protected override ProfileComponent MergeData(ProfileComponentMergeParams args)
    {
        var (a, b) = ((RegistryProfileComponent)args.ComponentA, (RegistryProfileComponent)args.ComponentB);
        return new RegistryProfileComponent(
            Union(a.Ints, b.Ints, Math.Max), Union(a.Floats, b.Floats, MathF.Max), Union(a.Bools, b.Bools, static (x, y) => x || y));
    }

    protected override void ReplaceData(ProfileComponent otherComponent)
    {
        if (otherComponent is not RegistryProfileComponent other) return;
        foreach (var (key, value) in other.Ints) Ints[key] = value;
        foreach (var (key, value) in other.Floats) Floats[key] = value;
        foreach (var (key, value) in other.Bools) Bools[key] = value;
    }

    public override string ToString() =>
        $"[{nameof(RegistryProfileComponent)}: ints: {Entries(Ints)}, floats: {Entries(Floats)}, bools: {Entries(Bools)} {base.ToString()}]";

    /// <summary>What one side lacks counts as 0 there.</summary>
    static Dictionary<string, T> Union<T>(Dictionary<string, T> a, Dictionary<string, T> b, Func<T, T, T> choose) where T : struct =>
        a.Keys.Union(b.Keys).ToDictionary(key => key, key => choose(a.GetValueOrDefault(key), b.GetValueOrDefault(key)));

    static string Entries<T>(Dictionary<string, T> values) => string.Concat(values.Select(entry => $"[{entry.Key}:{entry.Value}]  |  "));

    void OnChanged(RegistryDataTypeEnum dataType, string key)
    {
        RegistryChanged?.Invoke(this, new(dataType, key));
        IncrementRevision();
    }
}

/// <summary>Names of counters and flags. Some features have lists of their own.</summary>
public enum RegistryKeyEnum
{
    None = 0,
    UserActionsCount = 2,
    ExpLevelInt = 4,
    TowerPrecisionMaxFloat = 5,
    RollMaxMultiplierDeltaInt = 10,
    DiceRechargeMaxIndexInt = 11,
    TowerHeightLevelInt = 12,
    BoardFullCyclesDoneInt = 20,
    RRRollsDoneInt = 21,
    TowerEntersInt = 52,
    BuildEntersInt = 53,
    BuildStepsDoneInt = 54,
    RoomsDoneInt = 55,
    HiddenPrizesFoundInt = 56,
    IsWelcomeModeEnd = 57,
    PlayerLevelViewEnabledBool = 60,
    LuckyBoxEntersInt = 61,
    HiddenPrizeCollected = 62,
}

public enum RegistryDataTypeEnum { Int = 0, Float = 1, Bool = 2 }

public readonly record struct RegistryChangeInfo(RegistryDataTypeEnum DataType, string Key);
