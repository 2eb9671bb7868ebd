using System.Numerics;

namespace Core.UI.Tooltips;

public interface ITooltipView : ITransformView
{
    bool IsVisible { get; }

    /// <param name="size">As it is shown, which may differ from what was asked for.</param>
    /// <param name="canvasPosition">In units of the canvas, from its lower left corner.</param>
    /// <param name="ended">Run with the view's scene object when its time is up.</param>
    void Show(TooltipShowParams args, float size, Vector2 canvasPosition, OneTimeCallback<SceneObject> ended);

    void Hide();
}
