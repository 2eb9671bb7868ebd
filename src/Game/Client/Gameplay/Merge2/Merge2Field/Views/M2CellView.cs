using System.Numerics;
using Core.UI;

namespace Client.Gameplay.Merge2.Merge2Field.Views;

/// <summary>One cell of the field. A new one is hidden until it is opened.</summary>
public sealed class M2CellView : SceneBehaviourEx
{
    static readonly Vector3 HiddenFrame = new(0, -0.123f, 0), HiddenBlock = new(0, -2.4f, 0), HiddenContent = new(0, -1.24f, 0);
    static readonly Vector3 SelectionOutOfSight = new(0, 100, 0);

    /// <summary>
    /// To show a possible merge, an item moves this far towards its partner, at this height above the others. It never leaves its cell, where the player
    /// reaches for it.
    /// </summary>
    const float ShownWay = 0.3f, WayHeight = 0.35f;

    Tween? _show, _hide, _contentAttention, _blockAttention, _way;

    public required Transform SelectionMark { get; init; }
    public required Transform RootContainer { get; init; }
    public required Transform ContentContainer { get; init; }
    public required Transform BlockContainer { get; init; }
    public required Transform FrameContainer { get; init; }
    public float HideDuration { get; init; } = 0.9f;
    public required float ShowDuration { get; init; }

    // Outputs for the template.
    public EngineEvent Selected { get; } = new();
    public EngineEvent Deselected { get; } = new();
    public EngineEvent ContentAttention { get; } = new();
    public EngineEvent BlockAttention { get; } = new();
    public EngineEvent Merged { get; } = new();

    /// <summary>The item or the block of the cell has changed. Carries the level of its block.</summary>
    public EngineEvent<M2CellBlockLevelEnum> Furnished { get; } = new();

    public int Index { get; set; }
    public int X { get; set; }
    public int Z { get; set; }

    public void SetSelected(bool isSelected)
    {
        if (!isSelected) Deselected.Invoke();
        SelectionMark.LocalPosition = isSelected ? Vector3.Zero : SelectionOutOfSight;
        SelectionMark.LocalScale = Vector3.One;
        if (isSelected) Selected.Invoke();
    }

    public void PlayOpenAnimation() => Play(_show, _hide);
    public void PlayHideAnimation() => Play(_hide, _show);
    public void PlayMergeAnimation() => Merged.Invoke();

    public void ShowContentAttention()
    {
        ContentAttention.Invoke();
        _contentAttention?.Restart();
    }

    public void ShowBlockAttention()
    {
        BlockAttention.Invoke();
        _blockAttention?.Restart();
    }

    public void ShowWay(Vector3 way)
    {
        const float oneWay = 0.45f;
        _way?.Complete();
        _way = ContentContainer.MoveLocalTo(Vector3.Normalize(way) * ShownWay + Vector3.UnitY * WayHeight, oneWay)
            .From(Vector3.Zero).SetEase(Ease.InOutSine).SetLoops(4, yoyo: true);
    }

    protected override void OnCreated()
    {
        // A hint that is still shown was about the item before.
        Furnished.AddListener(_ => _way?.Complete());
        _contentAttention = ContentContainer.ScaleTo(1.2f, 0.1f).From(Vector3.One).SetEase(Ease.InOutBounce).SetLoops(2, yoyo: true)
            .OnComplete(() => ContentContainer.LocalScale = Vector3.One).KeptWhenDone().Paused();
        _blockAttention = BlockContainer.MoveLocalTo(new(0, -0.15f, 0), 0.15f).From(Vector3.Zero).SetEase(Ease.InOutBounce).SetLoops(2, yoyo: true)
            .OnComplete(() => BlockContainer.LocalPosition = Vector3.Zero).KeptWhenDone().Paused();

        const float part = 0.6f;
        _hide = new Sequence(RootContainer)
            .Insert(0, Move(BlockContainer, Vector3.Zero, HiddenBlock, HideDuration * part))
            .Insert(0, Move(ContentContainer, Vector3.Zero, HiddenContent, HideDuration * part))
            .Insert(0, Move(FrameContainer, Vector3.Zero, HiddenFrame, HideDuration * part))
            .InsertCallback(HideDuration * part, () => SetRootVisible(false)).KeptWhenDone().Paused();
        // Built last: every motion sets its first pose when it is built, and a new cell must look like the start of this one.
        _show = new Sequence(RootContainer)
            .InsertCallback(0, () => SetRootVisible(true))
            .Insert(ShowDuration * (1 - part), Move(ContentContainer, HiddenContent, Vector3.Zero, ShowDuration * part))
            .Insert(ShowDuration * (1 - part), Move(BlockContainer, HiddenBlock, Vector3.Zero, ShowDuration * part))
            .Insert(ShowDuration * (1 - part), Move(FrameContainer, HiddenFrame, Vector3.Zero, ShowDuration * part)).KeptWhenDone().Paused();
        SetRootVisible(false);
        SelectionMark.LocalPosition = SelectionOutOfSight;
    }

    void Play(Tween? wanted, Tween? other)
    {
        // A running attention animation would pull its container back into view.
        _contentAttention?.Complete();
        _blockAttention?.Complete();
        _way?.Complete();
        other?.Complete();
        wanted?.Restart();
    }

    void SetRootVisible(bool isVisible)
    {
        RootContainer.LocalScale = isVisible ? Vector3.One : Vector3.Zero;
        // Saves the items from turning towards a camera that doesn't see them.
        RootContainer.SceneObject.SetActive(isVisible);
    }

    static ValueTween<Vector3> Move(Transform what, Vector3 from, Vector3 to, float seconds) => what.MoveLocalTo(to, seconds).From(from).SetEase(Ease.OutQuad);
}

/// <summary>Marks the template of a block.</summary>
public sealed class M2BlockView : SceneBehaviourEx;
