using System.Numerics;
using Client.Gameplay.Merge2.CellCommands;
using Client.Gameplay.Merge2.Inputs;
using Client.Gameplay.Merge2.Lifecycle;
using Client.Gameplay.Merge2.Merge2Field;
using Core.Cameras.Motion;
using Services.Configuration;

namespace Client.Gameplay.Merge2.Holding;

/// <summary>The copy of a dragged item that follows the pointer.</summary>
public interface IM2HoldItemRenderer
{
    void TryHideFlyObject();
}

/// <summary>The item itself stays visible in its cell until the copy has been loaded.</summary>
public sealed class M2HoldItemRenderer : IM2HoldItemRenderer
{
    /// <summary>The dragged item is a little larger, as if it were nearer.</summary>
    const float HeldScale = 1.2f, LiftLength = 0.15f;

    readonly IM2InputService _input;
    readonly IConfigProxy<M2FieldConfig> _config;
    readonly IMerge2CommandsProcessor _commandsProcessor;
    readonly IM2ContentItemProvider _flyItemProvider;
    readonly Transform _holdRoot, _holdContainer;
    readonly Lerper<Vector3> _lerper;
    SceneObject? _holdContentView;
    M2CellModel? _lifted;
    int _liftsCount;

    public M2HoldItemRenderer(
        IM2InputService input, IConfigProxy<M2FieldConfig> config, IMerge2CommandsProcessor commandsProcessor,
        IM2ContentItemProvider flyItemProvider, IEngineLifecycle engineLifecycle, IMerge2Lifecycle lifecycle, Transform root)
    {
        (_input, _config, _commandsProcessor, _flyItemProvider) = (input, config, commandsProcessor, flyItemProvider);
        _holdRoot = new SceneObject("merge2_hold_root").Transform;
        _holdRoot.SetParent(root);
        _holdContainer = new SceneObject("merge2_hold_container").Transform;
        _holdContainer.SetParent(_holdRoot);
        _lerper = new(
            engineLifecycle, () => config.Config.HoldItemLerpSpeed, () => config.Config.HoldItemLerpSpeed > 0, Lerper.Lerp,
            value => _holdRoot.Position = value);
        lifecycle.RenderTick += OnRenderTick;
    }

    public void TryHideFlyObject()
    {
        _lifted = null;
        _liftsCount++;
        _lerper.Stop();
        if (_holdContentView.Exists()) _flyItemProvider.PoolInstance(_holdContentView);
        _holdContentView = null;
    }

    void OnRenderTick(float delta)
    {
        var held = _input.HoldingItem;
        if (held != _lifted)
        {
            TryHideFlyObject();
            if (held is not null) LiftAsync(held).Forget();
        }
        if (_holdContentView is null) return;
        // Beside the field the UI covers the world, so the screen shows the item there.
        _holdContainer.SceneObject.SetActive(!_input.IsBesideField);
        if (!_commandsProcessor.HasActiveCommands) _lerper.Update(_holdRoot.Position, HandCoords);
    }

    Vector3 HandCoords => _input.CurrentInputWorldCoords + Vector3.UnitY * _config.Config.HoldItemHeight;

    async Task LiftAsync(M2CellModel cell)
    {
        _lifted = cell;
        int lift = _liftsCount;
        if (await _flyItemProvider.GetFlyItemInstanceAsync(cell.ContentId.ToString()) is not { } copy) return;
        if (lift != _liftsCount || _input.HoldingItem != cell)
        {
            // The player let go of the item while the copy was loading.
            _flyItemProvider.PoolInstance(copy);
            return;
        }
        _holdContentView = copy;
        // An item from the stock has not been seen in its cell, and begins in the player's hand.
        _holdRoot.Position = cell.IsContentHidden ? HandCoords : M2ContentItemFlyAnimator.GetItemCoords(cell);
        copy.Transform.SetParent(_holdContainer);
        copy.Transform.LocalPosition = Vector3.Zero;
        _holdContainer.ScaleTo(HeldScale, LiftLength).From(Vector3.One).SetEase(Ease.OutBack);
        cell.Hide();
    }
}
