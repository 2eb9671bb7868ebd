namespace Content.Ui.Kit;

public static class Pictures
{
    /// <summary>An icon of the catalogue of sprites.</summary>
    public static SceneObject Of(string sprite) => SceneObject.Ui("picture").With(new Image { Sprite = EngineHost.Current.Sprites.Find(sprite) });
}
