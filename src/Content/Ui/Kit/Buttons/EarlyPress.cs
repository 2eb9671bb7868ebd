using Core.UI.Buttons;

namespace Content.Ui.Kit;

/// <summary>A press on a button that is still deaf, as while its window opens, counts as soon as the button listens.</summary>
public sealed class EarlyPress : Component, IPointerClick
{
    readonly ButtonEx _button;
    bool _isWaiting;

    public EarlyPress(ButtonEx button)
    {
        _button = button;
        button.BecameNonInteractive.AddListener(() => _isWaiting = false);
        button.BecameInteractive.AddListener(() =>
        {
            if (!_isWaiting) return;
            _isWaiting = false;
            button.ExternalClick();
        });
    }

    public void OnPointerClick(PointerEvent pointer) => _isWaiting = !_button.IsInteractive;
}
