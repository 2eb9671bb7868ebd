namespace Core.UI;

/// <summary>Lets a template colour a model.</summary>
public sealed class MaterialWrapper : SceneBehaviourEx
{
    public ModelView? Renderer { get; set; }

    public void SetMainColor(Color color)
    {
        if (ThisSceneObject.Exists() && Renderer.Exists()) Renderer.Tint = color;
    }
}
