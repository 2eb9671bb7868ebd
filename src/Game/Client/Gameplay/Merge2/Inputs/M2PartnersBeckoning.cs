using Client.Gameplay.Merge2.Lifecycle;
using Client.Gameplay.Merge2.Merge2Field;

namespace Client.Gameplay.Merge2.Inputs;

/// <summary>While an item is in the hand, those that it can merge with wink at the player.</summary>
public sealed class M2PartnersBeckoning
{
    /// <summary>Seconds; the first time comes sooner.</summary>
    const float Interval = 0.8f, FirstAfter = 0.15f;

    readonly IM2Activity _merge2Controller;
    M2CellModel? _held;
    float _left;

    public M2PartnersBeckoning(IMerge2Lifecycle lifecycle, IM2Activity merge2Controller)
    {
        _merge2Controller = merge2Controller;
        lifecycle.AnimationTick += OnAnimationTick;
    }

    void OnAnimationTick(float delta)
    {
        var held = _merge2Controller.Input.HoldingItem;
        if (held != _held) (_held, _left) = (held, FirstAfter);
        if (held is null || (_left -= delta) > 0) return;
        _left = Interval;
        foreach (var cell in _merge2Controller.FieldController!.CellsModels)
        {
            var result = M2InputService.GetDropResult(held, cell);
            if (result is not (M2DropResultEnum.MergeContent or M2DropResultEnum.BrokeBlockAndMergeContent)) continue;
            cell.ShowContentAttention();
            if (cell.IsBlocked) cell.ShowClickAttention(M2BlockGroupEnum.Blocked);
        }
    }
}
