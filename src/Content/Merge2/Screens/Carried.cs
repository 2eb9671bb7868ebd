using Content.Ui.Kit;

namespace Content.Merge2.Screens;

/// <summary>An item in the hand, over the parts of the screen that would cover it.</summary>
sealed class Carried : Component
{
    /// <summary>As large and as high above the pointer as over the field.</summary>
    const float Size = 176, Lift = 50;

    readonly Image _picture = new() { GoesBeyondScreen = true };

    public Carried()
    {
        Element = SceneObject.Ui("carried").With(this).At(0, 0, 0, 0).Holding(SceneObject.Ui("item").With(_picture).At(0, Lift, Size, Size));
        Element.SetActive(false);
    }

    public SceneObject Element { get; }

    /// <param name="item">Null when there is none any more.</param>
    public void Show(string? item)
    {
        if (item is not null) _picture.Sprite = EngineHost.Current.Sprites.Find(item);
        Element.SetActive(item is not null);
    }

    protected override void OnEnabled() => Follow();
    protected override void OnLateUpdate(float delta) => Follow();

    void Follow() => Transform.Position = new(EngineHost.Current.Input.Pointer, 0);
}
