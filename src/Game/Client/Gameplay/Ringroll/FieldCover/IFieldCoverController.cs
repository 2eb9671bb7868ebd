namespace Client.Gameplay.Ringroll.FieldCover;

/// <summary>The tiles that hide the merge board while the dice board is played.</summary>
public interface IFieldCoverController
{
    event Action<CoverClickContext>? CoverClicked;

    void SetVisible(bool isVisible, bool isInstant);
    void SetInteractive(bool isInteractive);
}
