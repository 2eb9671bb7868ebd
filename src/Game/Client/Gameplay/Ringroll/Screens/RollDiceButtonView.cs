using Core.Animations.State;
using Core.Coroutines;
using Core.Patterns.Mediators;
using Core.UI.Buttons;

namespace Client.Gameplay.Ringroll.Screens.Navbar;

/// <summary>The roll button: "pressed" while a roll runs, "locked" while the dice roll by themselves.</summary>
public sealed class RollDiceButtonView : BaseMediatorComponent
{
    const int LockFrames = 2;

    bool _cachedLocked, _cachedPressed, _isLocked;

    public required BaseButtonEx Button { get; init; }
    public required AnimatorProxy AnimatorProxy { get; init; }

    // Outputs for the template.
    public EngineEvent Locked { get; } = new();
    public EngineEvent Unlocked { get; } = new();
    public EngineEvent Pressed { get; } = new();
    public EngineEvent Unpressed { get; } = new();

    public string NormalStateName => _isLocked ? "normal_locked" : "normal";
    public string PressedStateName => _isLocked ? "pressed_locked" : "pressed";

    public void SetPressed(bool isPressed)
    {
        if (isPressed != _cachedPressed)
        {
            _cachedPressed = isPressed;
            (isPressed ? Pressed : Unpressed).Invoke();
        }
        AnimatorProxy.Play(isPressed ? PressedStateName : NormalStateName);
    }

    public void SetLocked(bool isLocked)
    {
        _isLocked = isLocked;
        if (isLocked)
        {
            Button.IsInteractive = false;
            GlobalRegs.Regs.Need<ICoroutineService>().DelayFramesAction(() => Button.IsInteractive = true, LockFrames);
        }
        else Notify(new(MediatorCommandType.ButtonUp));

        if (isLocked == _cachedLocked) return;
        _cachedLocked = isLocked;
        (isLocked ? Locked : Unlocked).Invoke();
    }

    protected override void OnCreated()
    {
        Button.PointerDown += () => Notify(new(MediatorCommandType.ButtonDown));
        Button.PointerUp += () => Notify(new(MediatorCommandType.ButtonUp));
        Button.PointerHold += seconds => Notify(new HoldMediatorCommand(nameof(MediatorCommandType.ButtonHold), seconds));
    }

    protected override void OnUpdate(float delta)
    {
        // A button that is switched off does not report that the player lets go of it.
        if (!Button.IsInteractive && !EngineHost.Current.Input.IsDown()) Notify(new(MediatorCommandType.ButtonUp));
    }

    void Notify(MediatorCommand command) => Mediator?.Notify(this, command, ComponentId);
}
