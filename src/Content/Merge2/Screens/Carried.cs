using Content.Ui.Kit;

namespace Content.Merge2.Screens;

/// <summary>The item that the player is dragging, drawn over the parts of the screen that would cover it.</summary>
sealed class Carried : Component
{
    /// <summary>The same size, and the same distance above the pointer, as over the field.</summary>
    const float Size = 176, Lift = 50;

    readonly Image _picture = new() { GoesBeyondScreen = true };

    public Carried()
    {
        Element = SceneObject.Ui("carried").With(this).At(0, 0, 0, 0).Holding(SceneObject.Ui("item").With(_picture).At(0, Lift, Size, Size));
        Element.SetActive(false);
    }

    public SceneObject Element { get; }

    /// <param name="item">Null when the player has let go of it.</param>
    public void Show(string? item)
    {
        if (item is not null) _picture.Sprite = EngineHost.Current.Sprites.Find(item);
        Element.SetActive(item is not null);
    }

    protected override void OnEnabled() => Follow();
    protected override void OnLateUpdate(float delta) => Follow();

    void Follow() => Transform.Position = new(EngineHost.Current.Input.Pointer, 0);
}
