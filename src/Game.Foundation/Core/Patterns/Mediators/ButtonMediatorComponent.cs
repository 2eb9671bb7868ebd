using Core.UI.Buttons;

namespace Core.Patterns.Mediators;

public class ButtonMediatorComponent : VisibleBaseMediatorComponent
{
    /// <summary>The one on the same object, unless the template sets another.</summary>
    public BaseButtonEx? Button { get => field ??= SceneObject.Get<BaseButtonEx>(); set; }

    protected override void OnEnabled()
    {
        if (Button is not { } button) return;
        button.Clicked += Click;
        button.PointerDown += Press;
        button.PointerUp += Release;
    }

    protected override void OnDisabled()
    {
        if (Button is not { } button) return;
        button.Clicked -= Click;
        button.PointerDown -= Press;
        button.PointerUp -= Release;
    }

    protected virtual void DoBeforeClick() { }

    void Click()
    {
        DoBeforeClick();
        Notify(MediatorCommandType.ButtonClicked);
    }

    void Press() => Notify(MediatorCommandType.ButtonDown);
    void Release() => Notify(MediatorCommandType.ButtonUp);
    void Notify(MediatorCommandType type) => Mediator?.Notify(this, new(type), ComponentId);
}

public sealed class CloseButtonMediatorComponent : ButtonMediatorComponent;

public sealed class HelpButtonMediatorComponent : ButtonMediatorComponent;
