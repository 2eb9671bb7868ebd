using Core.UI;
using Core.UI.Buttons;
using Core.UI.Texts;
using Services.Attention;

namespace Client.Gameplay.RoomBuild.UIs;

public interface IGoToBuildButtonView : IButtonView
{
    /// <param name="info">Empty or null for none.</param>
    void SetProgressInfo(string? info);

    void SetProgressNormalized(float progress);
    void SetCurrentRoomIndex(int roomIndex);
}

/// <summary>The board's button to room building.</summary>
public sealed class GoToBuildButtonView : BasicButtonView, IGoToBuildButtonView
{
    public required AttentionMarkViewComponent AttentionMark { get; init; }
    public required TextProxy RoomIndexText { get; init; }
    public required SceneObject ProgressPanel { get; init; }

    /// <summary>Output for the template: the share of the room that is built.</summary>
    public EngineEventFloat ProgressNormalizedChanged { get; } = new();

    public void SetProgressInfo(string? info)
    {
        RoomIndexText.SetText(info ?? "");
        ProgressPanel.SetActive(!string.IsNullOrEmpty(info));
    }

    public void SetProgressNormalized(float progress) => ProgressNormalizedChanged.Invoke(progress);
    public void SetCurrentRoomIndex(int roomIndex) { }
}
