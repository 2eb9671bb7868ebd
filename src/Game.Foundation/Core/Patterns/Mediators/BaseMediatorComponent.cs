using Core.UI;
using Core.UI.Texts;
using Core.UI.Visibility;

namespace Core.Patterns.Mediators;

/// <summary>A screen's controller: its components report to it and know nothing of the game.</summary>
public interface IMediator
{
    void Notify(IMediatorComponent component, MediatorCommand data, MediatorComponentId? componentId);
}

public interface IMediatorComponent
{
    MediatorComponentId? ComponentId { get; }
    void Init(IMediator mediator, MediatorComponentId? componentId);

    /// <summary>Sends a command from the mediator to this component.</summary>
    void NotifyComponent(MediatorCommand command);
}

public interface IAvailable
{
    void SetAvailable(bool isAvailable);
}

/// <summary>Named components have a text id; entries of a list have a number.</summary>
public sealed record MediatorComponentId
{
    public MediatorComponentId(string stringId) => StringId = stringId;
    public MediatorComponentId(int intId) => IntId = intId;

    public int IntId { get; }
    public string StringId { get; } = "";
}

/// <summary>A part of a screen that tells its mediator what the player did. It does nothing before the mediator has initialised it.</summary>
public abstract class BaseMediatorComponent : SceneBehaviourEx, IMediatorComponent
{
    /// <summary>The id that the template gives, for when the mediator gives none.</summary>
    public string ComponentStringId { get; set; } = "";

    public MediatorComponentId? ComponentId { get; private set; }

    protected IMediator? Mediator { get; private set; }

    public void Init(IMediator mediator, MediatorComponentId? componentId)
    {
        ComponentId = componentId ?? (ComponentStringId.Length > 0 ? new(ComponentStringId) : null);
        Mediator = mediator;
        AfterInit(mediator, componentId);
    }

    public virtual void NotifyComponent(MediatorCommand command) { }

    /// <param name="mediator">The mediator.</param>
    /// <param name="componentId">The id as the mediator gave it.</param>
    protected virtual void AfterInit(IMediator mediator, MediatorComponentId? componentId) { }
}

public abstract class VisibleBaseMediatorComponent : BaseMediatorComponent, IVisibility
{
    VisibilityParams? _lastVisibilityParams;

    /// <summary>Does the showing and hiding, if the template has one.</summary>
    public VisibilityComponent? VisibilityComponent { get; set; }

    public bool IsVisible => _lastVisibilityParams is { IsVisible: true };

    /// <summary>Does nothing if it gets the same object twice in a row.</summary>
    public void SetVisible(VisibilityParams visibilityParams)
    {
        if (ReferenceEquals(visibilityParams, _lastVisibilityParams)) return;
        _lastVisibilityParams = visibilityParams;
        VisibilityComponent.OrNull()?.SetVisible(new(visibilityParams));
        DoAfterSetVisible(visibilityParams);
    }

    /// <summary>False if the last request has already asked for the same.</summary>
    public bool TrySetVisible(bool isVisible)
    {
        if (_lastVisibilityParams?.IsVisible == isVisible) return false;
        SetVisible(new(isVisible, isAnimated: false, animationLength: 1));
        return true;
    }

    protected virtual void DoAfterSetVisible(VisibilityParams visibilityParams) { }
}

public class TextMediatorComponent : VisibleBaseMediatorComponent
{
    /// <summary>The one on the same object, unless the template sets another.</summary>
    public TextProxy? TextProxy { get => field ??= SceneObject.Get<TextProxy>(); set; }

    public void SetText(string text) => TextProxy?.SetText(text);

    protected override void OnEnabled() => TextProxy?.Changed += OnChanged;

    protected override void OnDisabled() => TextProxy?.Changed -= OnChanged;

    void OnChanged(string text) => Mediator?.Notify(this, new TextChangeMediatorCommand(nameof(MediatorCommandType.TextChanged), text), null);
}
