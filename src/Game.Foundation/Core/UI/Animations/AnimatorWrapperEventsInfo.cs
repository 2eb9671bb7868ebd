namespace Core.UI.Animations;

/// <summary>What happens when an animator enters, leaves or stays in a state, by the state's name.</summary>
public sealed class AnimatorWrapperEventsInfo
{
    readonly List<AnimationEventInfo> _events = [];

    public AnimationEventInfo? GetEvent(string stateName)
    {
        foreach (var info in _events)
            if (info.StateName == stateName) return info;
        return null;
    }

    public void AddEvent(AnimationEventInfo info) => _events.Add(info);
}

public sealed class AnimationEventInfo(string stateName)
{
    public string StateName { get; } = stateName;
    public AnimationEventsGroup Actions { get; } = new();
}

public sealed class AnimationEventsGroup
{
    public EngineEvent EnterAction { get; } = new();
    public EngineEvent ExitAction { get; } = new();
    public EngineEvent UpdateAction { get; } = new();
}
