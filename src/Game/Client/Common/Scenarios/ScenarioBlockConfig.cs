using Client.Gameplay;
using Core.Cameras;
using Features.Tutorials;
using Gameplay.Conditions;
using Services.JsonSerialization;

namespace Client.Common.Scenarios;

/// <summary>One step of the story. It runs when its condition first passes, at most once in each run of the game.</summary>
public abstract class ScenarioBlockConfig(ScenarioGroupEnum kind)
{
    /// <summary>A <see cref="ScenarioStepIdEnum"/> value's name; also that of the cutscene, dialog or tutorial which it shows.</summary>
    public string Id { get; init; } = "";

    public string Type { get; init; } = kind.ToString();
    public GameConditionConfig? ConditionConfig { get; init; }

    /// <summary>The lane of a tutorial. All else runs in the first one.</summary>
    public int CommandQueueIndex { get; init; }

    public ScenarioGroupEnum TypeParsed => Parse<ScenarioGroupEnum>(Type);

    /// <summary>False when a part of it can't be read. Such a block is left out: without a part of its condition it would run too early.</summary>
    internal bool IsWhole { get; set; } = true;

    public override string ToString() => $"{Type} {Id}";

    protected static T Parse<T>(string? name) where T : struct, Enum =>
        Enum.TryParse(name, ignoreCase: true, out T value) && Enum.IsDefined(value) ? value : default;
}

[JsonByName]
public enum ScenarioGroupEnum
{
    None = 0,
    Cutscene = 1,
    Dialog = 2,
    Tutorial = 3,
    GameplayCommand = 100,
    FocusCamera = 102,
}

public sealed class CutsceneScenarioBlockConfig() : ScenarioBlockConfig(ScenarioGroupEnum.Cutscene);

public sealed class DialogScenarioBlockConfig() : ScenarioBlockConfig(ScenarioGroupEnum.Dialog);

public sealed class TutorialScenarioBlockConfig() : ScenarioBlockConfig(ScenarioGroupEnum.Tutorial)
{
    [JsonMember("tutorialType")] string? TutorialTypeName { get; set; } = nameof(TutorialTypeEnum.OverlayFocus);

    public TutorialTypeEnum TutorialType
    {
        get => Parse<TutorialTypeEnum>(TutorialTypeName);
        init => TutorialTypeName = value.ToString();
    }
}

public sealed class GameplayCommandScenarioBlockConfig() : ScenarioBlockConfig(ScenarioGroupEnum.GameplayCommand)
{
    /// <summary>A <see cref="GameplayStateCommandEnum"/> value's name.</summary>
    public string GameplayLocationString { get; init; } = "";
}

public sealed class FocusCameraCommandScenarioBlockConfig() : ScenarioBlockConfig(ScenarioGroupEnum.FocusCamera)
{
    /// <summary>A <see cref="FocusCameraTargetIdEnum"/> value's name.</summary>
    public string TargetId { get; init; } = "";

    public float DurationSec { get; init; }
}

/// <summary>Reads each block as the class of its kind. A block that can't be read completely is left out, and the others stay.</summary>
public sealed class ScenarioStepConfigConverter(ILogsService logsService) : SavedRecordConverter<ScenarioBlockConfig>
{
    protected override string[] Head { get; } = ["type"];

    protected override ScenarioBlockConfig Create(Type objectType, JsonRecord record) =>
        Enum.TryParse(record.Text("type"), ignoreCase: true, out ScenarioGroupEnum kind) ? kind switch
        {
            ScenarioGroupEnum.Cutscene => new CutsceneScenarioBlockConfig(),
            ScenarioGroupEnum.Dialog => new DialogScenarioBlockConfig(),
            ScenarioGroupEnum.Tutorial => new TutorialScenarioBlockConfig(),
            ScenarioGroupEnum.GameplayCommand => new GameplayCommandScenarioBlockConfig(),
            ScenarioGroupEnum.FocusCamera => new FocusCameraCommandScenarioBlockConfig(),
            _ => throw new ArgumentOutOfRangeException(nameof(record), kind, "There are no such blocks."),
        } : throw new ArgumentException("It has no kind that exists.", nameof(record));

    protected override ScenarioBlockConfig Keep(JsonRecord record, Exception error)
    {
        logsService.Exception($"The story goes on without {record.Text("id") ?? "a block"}, which can't be read: {error.Message}", error);
        return new UnreadScenarioBlockConfig();
    }

    protected override void OnDamaged(ScenarioBlockConfig result, JsonRecord record, IReadOnlyCollection<string> losses)
    {
        logsService.Error($"The story goes on without {result}, of which this can't be read: {string.Join(", ", losses)}");
        result.IsWhole = false;
    }

    sealed class UnreadScenarioBlockConfig : ScenarioBlockConfig
    {
        public UnreadScenarioBlockConfig() : base(ScenarioGroupEnum.None) => IsWhole = false;
    }
}
