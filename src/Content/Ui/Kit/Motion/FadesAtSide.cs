namespace Content.Ui.Kit;

/// <summary>
/// Fades as it leaves over a side of the screen, or of the area that cuts it off. In a wide window the world goes on there, and half a button would look
/// like a mistake.
/// </summary>
public sealed class FadesAtSide : Component
{
    CanvasGroup _group = null!;

    protected override void OnCreated() => _group = SceneObject.GetOrAdd<CanvasGroup>();

    protected override void OnLateUpdate(float delta)
    {
        var seen = RectTransform!.ScreenRect;
        var room = SceneObject.GetInParents<ClipArea>()?.ScreenRect ?? new(0, 0, Screen.Width, Screen.Height);
        float beyond = MathF.Max(room.X - seen.X, seen.MaxX - room.MaxX);
        _group.Alpha = 1 - Math.Clamp(beyond / seen.Width, 0, 1);
    }
}
