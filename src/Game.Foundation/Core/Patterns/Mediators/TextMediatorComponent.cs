using Core.UI.Texts;

namespace Core.Patterns.Mediators;

public class TextMediatorComponent : VisibleBaseMediatorComponent
{
    /// <summary>The one of the same object unless the template names another one.</summary>
    public TextProxy? TextProxy { get => field ??= SceneObject.Get<TextProxy>(); set; }

    public void SetText(string text) => TextProxy?.SetText(text);

    protected override void OnEnabled()
    {
        if (TextProxy is { } proxy) proxy.Changed += OnChanged;
    }

    protected override void OnDisabled()
    {
        if (TextProxy is { } proxy) proxy.Changed -= OnChanged;
    }

    void OnChanged(string text) => Mediator?.Notify(this, new TextChangeMediatorCommand(nameof(MediatorCommandType.TextChanged), text), null);
}
