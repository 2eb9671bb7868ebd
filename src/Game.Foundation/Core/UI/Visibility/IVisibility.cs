namespace Core.UI.Visibility;

public interface IVisibility
{
    void SetVisible(VisibilityParams visibilityParams);
}
