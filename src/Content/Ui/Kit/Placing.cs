namespace Content.Ui.Kit;

/// <summary>Puts elements into their parents, in templates written as one expression. Units are those of the canvas, y runs up.</summary>
public static class Placing
{
    /// <summary>By its middle, from the middle of the parent.</summary>
    public static SceneObject At(this SceneObject element, float x, float y, float width, float height) => element.At(0.5f, 0.5f, x, y, width, height);

    /// <summary>By its middle, from a point of the parent: (0, 0) is the lower left corner, (1, 1) the upper right.</summary>
    public static SceneObject At(this SceneObject element, float anchorX, float anchorY, float x, float y, float width, float height)
    {
        element.RectTransform!.Place(anchorX, anchorY, x, y, width, height);
        return element;
    }

    /// <summary>As large as the parent, less these margins.</summary>
    public static SceneObject Filling(this SceneObject element, float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        element.RectTransform!.Fill(left, bottom, right, top);
        return element;
    }

    /// <summary>Lies where it is put, though its parent lays out the others.</summary>
    public static SceneObject Apart(this SceneObject element) => element.With(new LayoutElement { IsIgnored = true });

    /// <summary>For elements that a layout places.</summary>
    public static SceneObject Sized(this SceneObject element, float width, float height) => element.At(0, 0, width, height);
}
