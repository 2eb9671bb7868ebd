namespace Core.UI.Containers;

/// <summary>A place on the screen into which features put their buttons.</summary>
public interface IContainerView
{
    Transform ContentRoot { get; }

    /// <summary>Arranges at once what was added.</summary>
    void RebuildLayout();
}
