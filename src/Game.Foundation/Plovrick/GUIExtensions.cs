using System.Numerics;

namespace Plovrick;

/// <summary>Larger things made of the engine's controls for developers.</summary>
public static class GUIExtensions
{
    const float Padding = 5, Gap = 2, LetterWidth = 7, ArrowWidth = 30;

    static readonly Rect CloseButton = new(4, 4, 11, 11);

    /// <summary>Buttons side by side.</summary>
    public static void Toolbar(Vector2 rectXY, Vector2 size, string[] texts, Action<int, Rect> onSelect, GuiStyle buttonStyle)
    {
        for (int i = 0; i < texts.Length; i++)
        {
            var place = new Rect(rectXY + new Vector2(i * size.X, 0), size);
            if (Gui.Button(place, texts[i], buttonStyle)) onSelect(i, place);
        }
    }

    /// <summary>A list of buttons on a panel.</summary>
    /// <param name="subArrows">Which of them open another list.</param>
    /// <returns>The place of the panel.</returns>
    public static Rect Dropdown(int id, Vector2 rectXY, Vector2 size, string[] texts, bool[] subArrows, Action<int> onSelect, GuiStyle buttonStyle)
    {
        float maxLabelWidth = texts.Max(static text => text.Length) * LetterWidth + Padding, step = size.Y + Gap;
        var place = new Rect(rectXY, new(maxLabelWidth + 2 * Padding + ArrowWidth, texts.Length * step - Gap + 2 * Padding));
        return Gui.Window(id, place, () =>
        {
            for (int i = 0; i < texts.Length; i++)
            {
                float top = Padding + step * i;
                if (Gui.Button(new(Padding, top, maxLabelWidth + ArrowWidth, size.Y), texts[i], buttonStyle)) onSelect(i);
                if (subArrows[i]) Gui.Label(new(maxLabelWidth - 4 + ArrowWidth, top, 20, size.Y), ">");
            }
        }, style: Gui.Skin["Menu Panel"]);
    }

    /// <summary>A window that can be moved and closed.</summary>
    /// <returns>Its place from now on.</returns>
    public static Rect Window(int id, string windowName, Rect rect, Action onDrawWindowContent, Action onCloseWindow) =>
        Gui.Window(id, rect, () => WindowContent(onCloseWindow, onDrawWindowContent), windowName);

    public static void WindowContent(Action onClose, Action onDraw)
    {
        if (Gui.Button(CloseButton, "", Gui.Skin["Close Button"])) onClose();
        onDraw();
        Gui.DragWindow();
    }
}
