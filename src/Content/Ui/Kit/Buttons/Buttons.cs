using Core.UI.Buttons;

namespace Content.Ui.Kit;

/// <summary>Buttons. The tests find them by their names. Their place is that of the face; the edge hangs below.</summary>
public static class Buttons
{
    /// <summary>The one main action.</summary>
    public static SceneObject Main(string name, string textKey, Tone tone) =>
        Make(name, ButtonShape.Main, tone, Caption(textKey, ButtonShape.Main, tone).Filling(30, 0, 30)).With(new Breathing());

    /// <param name="picture">At its left end, sticking out a little.</param>
    public static SceneObject Normal(string name, string textKey, Tone tone, string? picture = null) =>
        Make(name, ButtonShape.Normal, tone, NormalFace(textKey, tone, picture));

    /// <summary>For what is done once: afterwards it stays down and says so, until it can be pressed again.</summary>
    public static SceneObject Once(string name, string textKey, string doneKey, Tone tone, string picture)
    {
        var before = SceneObject.Ui("before").Filling().Holding(NormalFace(textKey, tone, picture));
        var after = SceneObject.Ui("after").Filling().Holding(NormalFace(doneKey, tone, "tick"));
        var button = Make(name, ButtonShape.Normal, tone, before, after);
        var look = button.Get<ButtonLook>()!;
        look.GreysOut = false;
        after.SetActive(false);
        button.Button().BecameNonInteractive.AddListener(() => Show(isDone: true));
        button.Button().BecameInteractive.AddListener(() => Show(isDone: false));
        return button;

        void Show(bool isDone)
        {
            before.SetActive(!isDone);
            after.SetActive(isDone);
            look.IsHeldDown = isDone;
        }
    }

    public static SceneObject Small(string name, string picture, Tone? tone = null) =>
        Make(name, ButtonShape.Small, tone ?? Palette.Paper, Pictures.Of(picture).At(0, 1, 78, 78));

    /// <summary>To another mode of the game: a picture that breaks the upper rim, and a name.</summary>
    public static SceneObject Screen(string name, string picture, string textKey, Tone tone) => Make(
        name, ButtonShape.Screen, tone, Pictures.Of(picture).At(0, 42, 190, 190), Caption(textKey, ButtonShape.Screen, tone).At(0, -62, 220, 64));

    public static SceneObject Close(string name = "close") =>
        Make(name, ButtonShape.Close, Palette.No, Pictures.Of("close").At(0, 2, 50, 50));

    /// <summary>A button with anything on its face.</summary>
    public static SceneObject Make(string name, ButtonShape shape, Tone tone, params ReadOnlySpan<SceneObject?> onFace)
    {
        var edge = new Panel { Style = ButtonLook.EdgeOf(shape, tone), IsPointerTarget = true };
        var face = new Panel { Style = ButtonLook.FaceOf(shape, tone) };
        const float frame = ButtonLook.Frame;
        return SceneObject.Ui(name)
            .With(new ButtonEx(), new ButtonLook { Shape = shape, Tone = tone, Edge = edge, Face = face })
            .Holding(
                SceneObject.Ui("edge").With(edge).Filling(bottom: -shape.Edge),
                SceneObject.Ui("face").With(face).Holding(onFace).Filling(frame, frame, frame, frame))
            .Sized(shape.Width, shape.Height);
    }

    /// <summary>For an element whose pictures reach over its rim: they can be tapped there too, and a lesson leaves them bright.</summary>
    public static SceneObject Whole(float left = 0, float bottom = 0, float right = 0, float top = 0) =>
        SceneObject.Ui("whole").With(new TouchArea()).Filling(left, bottom, right, top);

    /// <summary>Puts a button where it belongs and keeps the size that it was made with.</summary>
    public static SceneObject Put(this SceneObject button, float x, float y) => button.Put(0.5f, 0.5f, x, y);

    /// <inheritdoc cref="Put(SceneObject, float, float)"/>
    public static SceneObject Put(this SceneObject button, float anchorX, float anchorY, float x, float y)
    {
        var size = button.RectTransform!.SizeDelta;
        return button.At(anchorX, anchorY, x, y, size.X, size.Y);
    }

    public static ButtonEx Button(this SceneObject element) => element.Get<ButtonEx>()!;

    static SceneObject?[] NormalFace(string textKey, Tone tone, string? picture) =>
    [
        Caption(textKey, ButtonShape.Normal, tone).Filling(picture is null ? 18 : 98, 0, 18),
        picture is null ? null : Pictures.Of(picture).At(0, 0.5f, 56, 6, 92, 92),
    ];

    static SceneObject Caption(string textKey, ButtonShape shape, Tone tone) => Texts.Fixed(textKey, Texts.White(shape.TextSize, tone.Outline));
}
