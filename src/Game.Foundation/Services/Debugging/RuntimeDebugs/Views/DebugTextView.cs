using Core.UI.Texts;

namespace Services.Debugging.RuntimeDebugs.Views;

/// <summary>A line of text that is read anew every frame: the label of a button, or a line of its own.</summary>
public sealed class DebugTextView : Component
{
    public required ITextHandler NameTextView { get; init; }

    public Func<string>? TextGetter { get; set; }

    protected override void OnUpdate(float delta) => NameTextView.SetText(TextGetter?.Invoke() ?? "");
}
