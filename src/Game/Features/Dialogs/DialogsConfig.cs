using Services.JsonSerialization;

namespace Features.Dialogs;

public enum DialogsProjectConfigKeyEnum
{
    Dialogs = 0,
}

public sealed class DialogsConfig
{
    public DialogConfig[] Dialogs { get; init; } = [];

    public DialogConfig? GetDialogConfig(string? dialogId) => Dialogs?.FirstOrDefault(dialog => dialog?.Id == dialogId);
}

public sealed class DialogConfig
{
    public string Id { get; init; } = "";

    /// <summary>The sentences in the order in which they are shown.</summary>
    public DialogStepConfig[] Steps { get; init; } = [];

    public override string ToString() => $"DialogConfig: {Id} with {Steps?.Length ?? 0} steps";
}

/// <summary>One sentence.</summary>
public sealed class DialogStepConfig
{
    public DialogActorsConfig? ActorsConfig { get; init; }

    /// <summary>Key of the speaker's name.</summary>
    public string? Title { get; init; }

    /// <summary>Key of what is said.</summary>
    public string? Message { get; init; }

    public bool ShowTitle { get; init; }
    public bool ShowMessage { get; init; }
}

/// <summary>The figure beside a sentence.</summary>
public sealed class DialogActorsConfig
{
    public DialogActorsConfig() { }

    public DialogActorsConfig(string actorId, bool isActorVisible, DialogActorSideEnum actorSide, ActorEmotionEnum emotion) =>
        (ActorId, IsActorVisible, ActorSideString, EmotionString) = (actorId, isActorVisible, actorSide.ToString(), emotion.ToString());

    /// <summary>Name of the figure's template.</summary>
    public string? ActorId { get; init; }

    public bool IsActorVisible { get; init; }
    public string? ActorSideString { get; init; }

    [JsonMember("emotion")] public string? EmotionString { get; init; }

    /// <summary>Without a valid side the figure stands on the left, like the clients.</summary>
    public DialogActorSideEnum ActorSide => Enum.TryParse(ActorSideString, out DialogActorSideEnum side) ? side : DialogActorSideEnum.Left;

    public ActorEmotionEnum Emotion => Enum.TryParse(EmotionString, out ActorEmotionEnum emotion) ? emotion : ActorEmotionEnum.Default;
}

[JsonByName]
public enum DialogActorSideEnum
{
    Right = 1,
    Left = 2,
}

[JsonByName]
public enum ActorEmotionEnum
{
    Default = 0,
    happy = 1,
}
