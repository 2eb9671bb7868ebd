namespace Client.Common.Scenarios;

public enum ScenariosProjectConfigKeyEnum
{
    ScenariosConfig = 0,
    ScenariosSettingsConfig = 1,
}

/// <summary>The whole story.</summary>
public sealed class ScenariosConfig(
    ScenarioBlockConfig[] commands, ScenarioBlockConfig[] dialog, ScenarioBlockConfig[] cutscene, ScenarioBlockConfig[] tutorial)
{
    public ScenariosConfig() : this([], [], [], []) { }

    public ScenarioBlockConfig[] Commands { get; private set; } = commands;
    public ScenarioBlockConfig[] Dialog { get; private set; } = dialog;
    public ScenarioBlockConfig[] Cutscene { get; private set; } = cutscene;
    public ScenarioBlockConfig[] Tutorial { get; private set; } = tutorial;

    /// <summary>In the order in which their conditions are first looked at.</summary>
    public IReadOnlyList<ScenarioBlockConfig> AllBlocks =>
    [
        .. ((ScenarioBlockConfig[]?[])[Commands, Dialog, Tutorial, Cutscene])
            .SelectMany(static list => list ?? [])
            .Where(static block => block is { IsWhole: true }),
    ];
}

public sealed class ScenariosSettingsConfig
{
    /// <summary>By the names of <see cref="ScenarioGroupEnum"/> values. Blocks of a kind that is off count as passed when their turn comes.</summary>
    public Dictionary<string, bool>? EnableFlags { get; init; }

    public bool IsScenarioTypeEnabled(string scenarioType) => EnableFlags?.GetValueOrDefault(scenarioType, true) ?? true;
}
