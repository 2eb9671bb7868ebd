namespace Core.UI.Elements;

public sealed class UIImageViewElement : Component
{
    public required Image Image { get; init; }

    /// <summary>0 is black, 1 the picture as it is.</summary>
    public void SetBrightness(float brightness) => Image.Color = new(brightness, brightness, brightness, Image.Color.A);
}
