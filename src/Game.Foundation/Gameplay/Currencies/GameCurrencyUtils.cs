namespace Gameplay.Currencies;

/// <summary>The currencies that have a balance, as the built-in list names them.</summary>
public static class GameCurrencyUtils
{
    const string ListPath = "Currencies/all_currencies_list";
    const string NotFound = "not found";

    static string[]? _allBalanceTypes;
    static HashSet<string>? _allCurrencyTypesHashSet;

    static GameCurrencyUtils() => TestReset.Register(static () =>
    {
        _allBalanceTypes = null;
        _allCurrencyTypesHashSet = null;
    });

    public static IReadOnlyList<string> AllBalanceTypes => _allBalanceTypes ??= Load();
    public static IReadOnlySet<string> AllCurrencyTypesHashSet => _allCurrencyTypesHashSet ??= [.. AllBalanceTypes];

    /// <summary>Maps each id to itself.</summary>
    public static IReadOnlyDictionary<string, string> AllCurrenciesDict => AllBalanceTypes.ToDictionary(static id => id);

    public static bool IsExist(string id) => AllCurrencyTypesHashSet.Contains(id);
    public static string GetCurrencyType(string id) => IsExist(id) ? id : NotFound;

    static string[] Load()
    {
        string text = Resources.Load<string>(ListPath) ?? "";
        if (text.Length == 0) EngineConsole.Warning($"Could not load currencies from Resources. Check if '/{ListPath}' exists.");
        return [.. text.Split(['\n', '\r'], StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Distinct()];
    }
}
