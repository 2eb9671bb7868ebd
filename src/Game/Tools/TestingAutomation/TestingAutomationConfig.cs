namespace Tools.TestingAutomation;

public enum TestingAutomationProjectConfigKeyEnum
{
    TestingAutomataConfig = 0,
    AutomatonsConfig = 1,
}

public sealed record TestingAutomataConfig
{
    /// <summary>Whether there are automatons. None starts by itself.</summary>
    public bool IsOn { get; init; } = true;
}

public sealed record TestingAutomatonsConfig
{
    public IReadOnlyList<TestingAutomatonConfig> DefaultAutomatonConfigs { get; init; } = [];
}

/// <param name="IsOnByDefault">The value of <see cref="ITestAutomaton.IsOn"/> before the automaton is first started.</param>
/// <param name="ActionInterval">Seconds between two steps.</param>
/// <param name="DiceMultiplierMode">A <see cref="DiceMultiplierModeEnum"/>.</param>
public sealed record TestingAutomatonConfig(bool IsOnByDefault, float ActionInterval, string DiceMultiplierMode, string Name);

/// <summary>The multiplier with which an automaton rolls the dice.</summary>
public enum DiceMultiplierModeEnum
{
    /// <summary>Leaves the multiplier as it is.</summary>
    None = 0,

    MultMax = 1,
    MultIndex0 = 2,
    MultIndex1 = 3,
    MultIndex2 = 4,
    MultIndex3 = 5,
    MultIndex4 = 6,
    MultIndex5 = 7,
    MultIndex6 = 8,
    MultIndex7 = 9,
}

public static class TestingAutomationConsts
{
    public static readonly IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS = new Dictionary<string, object?>
    {
        [nameof(TestingAutomationProjectConfigKeyEnum.TestingAutomataConfig)] = new TestingAutomataConfig(),
        [nameof(TestingAutomationProjectConfigKeyEnum.AutomatonsConfig)] = new TestingAutomatonsConfig
        {
            DefaultAutomatonConfigs =
            [
                new(false, 0.4f, nameof(DiceMultiplierModeEnum.MultMax), "DiceMultMax_"),
                .. Enumerable.Range(0, 6).Select(static index => new TestingAutomatonConfig(false, 0.4f, $"MultIndex{index}", $"DiceMult{index}_")),
            ],
        },
    };
}
