using System.Diagnostics.CodeAnalysis;

namespace Core.Animations.State;

public interface IAnimatorProxy
{
    Animator? Animator { get; }

    void Play(AnimationRunParams run);

    // Called on the animator's events.
    void AnimationStateEnter(string stateName);
    void AnimationStateComplete(string stateName);
    void AnimationStateUpdate(string stateName);

    void AddOnStateEnter(string stateName, Action action);
    void StopAll();

    /// <summary>False when the animator lacks the state.</summary>
    bool TryPlayAnimation(AnimationRunParams run);
}

/// <summary>
/// Drives an animator for a view: plays states by name and length, and reports when a state is entered or left. A request that comes while the
/// animator is switched off is played as soon as it is on again.
/// </summary>
public class AnimatorProxy : Component, IAnimatorProxy
{
    AnimationRunParams? _waitingRun;
    string _delayedTrigger = "";
    float? _delay;

    /// <summary>The one on the same object, unless the template sets another.</summary>
    public Animator? Animator
    {
        get
        {
            if (field is null && SceneObject.Get<Animator>() is { } own) Animator = own;
            return field.OrNull();
        }
        set
        {
            if (field == value) return;
            if (field is not null) Unsubscribe(field);
            field = value;
            if (value is not null) Subscribe(value);
        }
    }

    public AnimatorWrapperEventsInfo EventsInfo { get; } = new();

    public float Speed { set => Animator?.Speed = value; }

    // ---- playing ---------------------------------------------------------------------------

    public void Play(AnimationRunParams run)
    {
        if (Animator is not { } animator) return;
        animator.Enabled = true;
        if (!HasAnimation(run)) return;
        if (!animator.IsActiveAndEnabled)
        {
            _waitingRun = run;
            return;
        }
        _waitingRun = null;
        SetSpeed(1);
        // One second is the default and means that no length was given: the clip then keeps its own.
        float? length = run.LengthSec == 1 ? null : run.LengthSec;
        animator.Play(run.AnimationName, run.Layer, run.LengthSec > 0 ? run.StartTime : 1, length);
    }

    /// <summary>Plays a state that is given as text: its name, or name.layer.start.milliseconds.</summary>
    public void Play(string animationName)
    {
        AnimationExtensions.TrySplitAnimationName(animationName, out var run);
        Play(run);
    }

    public bool TryPlayAnimation(AnimationRunParams run)
    {
        if (!HasAnimation(run)) return false;
        Play(run);
        return true;
    }

    public void CrossFade(string stateName, float duration) => Animator?.CrossFade(stateName, duration);

    public void StopAll() => Animator?.Stop();

    public void Pause() => Speed = 0;
    public void SetSpeed(float speed) => Speed = speed;

    public void SetEnabled(bool isEnabled) => Animator?.Enabled = isEnabled;

    public void SetTrigger(string triggerName) => Animator?.SetTrigger(triggerName);

    public void SetBoolTrue(string name) => Animator?.SetBool(name, true);
    public void SetBoolFalse(string name) => Animator?.SetBool(name, false);

    /// <summary>Only one trigger waits at a time: a new one takes its place.</summary>
    public void SetTriggerWithDelay(string triggerName, float? delay)
    {
        if (delay is null)
        {
            SetTrigger(triggerName);
            return;
        }
        _delayedTrigger = triggerName;
        _delay = delay;
    }

    // ---- asking ----------------------------------------------------------------------------

    public bool HasAnimation(AnimationRunParams run) => HasAnimation(run.AnimationName, run.Layer);

    public bool HasAnimation(string stateName, int layer = 0) => Animator?.HasState(stateName, layer) ?? false;

    public bool TryGetAnimationClip(string animationName, [NotNullWhen(true)] out AnimationClip? clip) => Animator.TryGetClip(animationName, out clip);

    /// <summary>Length in seconds, at the current speed, of the last clip whose name contains <paramref name="name"/>; 0 if there is none.</summary>
    public float GetAnimationLength(string name)
    {
        if (Animator is not { } animator) return 0;
        float length = 0;
        foreach (var clip in animator.Clips)
            if (clip.Name.Contains(name, StringComparison.Ordinal)) length = clip.Length / animator.Speed;
        return length;
    }

    // ---- states ----------------------------------------------------------------------------

    public void AddOnStateEnter(string stateName, Action action) => ActionsOf(stateName).EnterAction.AddListener(action);
    public void RemoveOnStateEnter(string stateName, Action action) => ActionsOf(stateName).EnterAction.RemoveListener(action);
    public void AddOnStateExit(string stateName, Action action) => ActionsOf(stateName).ExitAction.AddListener(action);
    public void RemoveOnStateExit(string stateName, Action action) => ActionsOf(stateName).ExitAction.RemoveListener(action);

    public void AnimationStateEnter(string stateName) => EventsInfo.GetEvent(stateName)?.Actions.EnterAction.Invoke();
    public void AnimationStateComplete(string stateName) => EventsInfo.GetEvent(stateName)?.Actions.ExitAction.Invoke();
    public void AnimationStateUpdate(string stateName) => EventsInfo.GetEvent(stateName)?.Actions.UpdateAction.Invoke();

    protected override void OnEnabled() => PlayWaiting();

    protected override void OnUpdate(float delta)
    {
        PlayWaiting();
        if (_delay is not { } left) return;
        if (left >= 0)
        {
            _delay = left - delta;
            return;
        }
        string trigger = _delayedTrigger;
        (_delay, _delayedTrigger) = (null, "");
        SetTrigger(trigger);
    }

    protected override void OnDestroyed() => Animator = null;

    void PlayWaiting()
    {
        if (_waitingRun is { } run && Animator is { IsActiveAndEnabled: true }) Play(run);
    }

    AnimationEventsGroup ActionsOf(string stateName)
    {
        if (EventsInfo.GetEvent(stateName) is { } known) return known.Actions;
        var made = new AnimationEventInfo(stateName);
        EventsInfo.AddEvent(made);
        return made.Actions;
    }

    void Subscribe(Animator animator)
    {
        animator.StateEntered += OnStateEntered;
        animator.StateExited += OnStateExited;
        animator.StateUpdated += OnStateUpdated;
    }

    void Unsubscribe(Animator animator)
    {
        animator.StateEntered -= OnStateEntered;
        animator.StateExited -= OnStateExited;
        animator.StateUpdated -= OnStateUpdated;
    }

    void OnStateEntered(int layer, string stateName) => AnimationStateEnter(stateName);
    void OnStateExited(int layer, string stateName) => AnimationStateComplete(stateName);
    void OnStateUpdated(int layer, string stateName) => AnimationStateUpdate(stateName);
}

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
