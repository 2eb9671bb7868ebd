using System.Collections.Concurrent;
using Content.Ui.Kit;

namespace Content.Debugging;

/// <summary>Shows the latest log messages, only the first line of each.</summary>
sealed class LastLogLines : Component
{
    public const int Shown = 12, LineHeight = 32;

    /// <summary>Longer lines are cut, as they would not be legible.</summary>
    const int Longest = 80;

    readonly ConcurrentQueue<(ConsoleLevel Level, string Text)> _written = new();

    protected override void OnCreated() => EngineConsole.Written += Keep;
    protected override void OnDestroyed() => EngineConsole.Written -= Keep;

    protected override void OnUpdate(float delta)
    {
        while (_written.TryDequeue(out var entry))
        {
            uint colour = entry.Level switch { ConsoleLevel.Error => Palette.TooDear, ConsoleLevel.Warning => Palette.Gold.Light, _ => Palette.White };
            var line = Texts.White(30, colour: colour);
            (line.Text, line.IsPlain, line.Align) = (entry.Text, true, TextAlign.Left);
            SceneObject.Holding(SceneObject.Ui("line").With(line).Sized(0, LineHeight));
            if (Transform.Children.Count > Shown) Transform.Children[0].SceneObject.Destroy();
        }
    }

    /// <summary>Logs come from any thread.</summary>
    void Keep(ConsoleLevel level, string text)
    {
        int end = text.IndexOf('\n');
        _written.Enqueue((level, text[..Math.Min(end < 0 ? text.Length : end, Longest)]));
    }
}
