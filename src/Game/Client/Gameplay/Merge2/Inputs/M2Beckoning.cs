using Client.Gameplay.Merge2.Lifecycle;
using Client.Gameplay.Merge2.Merge2Field;
using Core.Input;
using Services.Commands;

namespace Client.Gameplay.Merge2.Inputs;

/// <summary>
/// Gives hints without words. While the player drags an item, those that it can merge with wink. When the player hesitates, an item moves a little
/// towards one that it can merge with. Without such a pair, an item in the stock draws attention.
/// </summary>
public sealed class M2Beckoning
{
    /// <summary>Seconds between two winks; the first one comes sooner.</summary>
    const float WinkInterval = 0.8f, FirstWinkAfter = 0.15f;

    /// <summary>Seconds without input before the next hint. Beginners need it sooner.</summary>
    const float Patience = 12, PatienceWithBeginners = 2.5f;

    const int MergesOfBeginners = 5;

    readonly IM2Activity _activity;
    M2CellModel? _held;
    float _untilWink, _rest;

    public M2Beckoning(IMerge2Lifecycle lifecycle, IM2Activity activity)
    {
        _activity = activity;
        lifecycle.InputTick += OnInputTick;
        lifecycle.AnimationTick += OnAnimationTick;
    }

    float PatienceNow => _activity.RegistryProfileComponent.GetInt(nameof(M2RegistryKeyEnum.M2MergesDoneInt), 0) < MergesOfBeginners
        ? PatienceWithBeginners : Patience;

    /// <summary>Something covers the field or is about to: an explanation, a popup or a tutorial.</summary>
    bool IsCovered => _activity.ActivityScreenController.IsExplaining
        || _activity.Regs.Need<IGameCommandsService>().AllCommands.Any(static one => one.State == CommandStateEnum.Running || one.CanComeNow);

    void OnInputTick(InputData input)
    {
        if (!_activity.IsActive || input.AnyButtonHold || _activity.CommandsProcessor.HasActiveCommands) _rest = 0;
    }

    void OnAnimationTick(float delta)
    {
        var held = _activity.Input.HoldingItem;
        if (held != _held) (_held, _untilWink) = (held, FirstWinkAfter);
        if (held is not null) CallPartners(held, delta);
        else if ((_rest += delta) >= PatienceNow)
        {
            _rest = 0;
            if (!IsCovered) ShowWay();
        }
    }

    void CallPartners(M2CellModel held, float delta)
    {
        if ((_untilWink -= delta) > 0) return;
        _untilWink = WinkInterval;
        foreach (var cell in _activity.FieldController.CellsModels)
            if (M2InputService.GetDropResult(held, cell) is M2DropResultEnum.MergeContent or M2DropResultEnum.BrokeBlockAndMergeContent) Wink(cell);
    }

    void ShowWay()
    {
        if (_activity.TryFindPair(out var from, out var to))
        {
            from.ShowWay(to.CellCenterWorldCoords - from.CellCenterWorldCoords);
            Wink(to);
        }
        else if (_activity.FieldController.HasEmptyCells) OfferFromStock();
    }

    /// <summary>Prefers an item that can merge with one on the field.</summary>
    void OfferFromStock()
    {
        var twins = _activity.FieldController.AllMergeableContentOnField;
        var offered = _activity.DropsController.AvailableDropTypes.Keys.OrderByDescending(twins.ContainsKey).FirstOrDefault();
        _activity.ActivityScreenController.View!.DropsPanelView.GetDropItemView(offered.ToString())?.PlayDropStart();
    }

    static void Wink(M2CellModel cell)
    {
        cell.ShowContentAttention();
        if (cell.IsBlocked) cell.ShowClickAttention(M2BlockGroupEnum.Blocked);
    }
}
