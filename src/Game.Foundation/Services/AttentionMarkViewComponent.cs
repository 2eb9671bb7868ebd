using Core.UI;
using Core.UI.Texts;

namespace Services.Attention;

public interface IAttentionMarkView
{
    void SetAttentionVisible(bool isVisible);
    void SetActionsCount(int actionsCount);
}

/// <summary>The small badge on a button.</summary>
public sealed class AttentionMarkViewComponent : SceneBehaviourEx, IAttentionMarkView
{
    public required CanvasGroup AttentionContainerCanvasGroup { get; init; }
    public TextProxy? CountTextView { get; init; }

    // Outputs for the template.
    public EngineEvent AttentionMarkEnabled { get; } = new();
    public EngineEvent AttentionMarkDisabled { get; } = new();

    public void SetAttentionVisible(bool isVisible)
    {
        AttentionContainerCanvasGroup.Alpha = isVisible ? 1 : 0;
        (isVisible ? AttentionMarkEnabled : AttentionMarkDisabled).Invoke();
    }

    public void SetActionsCount(int actionsCount) => CountTextView?.SetText($"{actionsCount}");
}
