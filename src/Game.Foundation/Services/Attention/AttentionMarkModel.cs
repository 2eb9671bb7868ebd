using Gameplay.Conditions;

namespace Services.Attention;

/// <summary>Shows a mark while its condition passes. It lives by its subscriptions; until the first check the mark keeps the look of its template.</summary>
public sealed class AttentionMarkModel
{
    readonly IAttentionMarkView _view;
    readonly ConditionRuntime _conditionModel;
    readonly EndOfFrameOneActionBuffer _frameBuffer;

    public AttentionMarkModel(string attentionId, IAttentionMarkView view, ConditionRuntime conditionModel, IFrameTickEvents frames)
    {
        (AttentionId, _view, _conditionModel) = (attentionId, view, conditionModel);
        _frameBuffer = new(frames, framesToSkip: 1);
        conditionModel.Checked += OnConditionCheck;
    }

    public string AttentionId { get; }

    // One event of the game may check several parts of a condition.
    void OnConditionCheck() => _frameBuffer.ReplaceAction(CheckCondition);

    void CheckCondition()
    {
        _view.SetAttentionVisible(_conditionModel.IsPassed);
        _view.SetActionsCount(1);
    }
}
