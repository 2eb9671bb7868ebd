using System.Numerics;
using Client.Gameplay.Ringroll.Chargers;
using Client.Gameplay.Ringroll.Field.Slots;
using Core.Cameras;
using Core.Input;
using Core.UI.Tooltips;
using Core.Utilities;

namespace Client.Gameplay.Ringroll.Field;

/// <summary>Explains a slot when it is tapped, and a charger slot when the first charge is made, which gives nothing yet.</summary>
public sealed class SlotTooltips
{
    public const string Layer = "ringroll_slot";

    public const float Reach = 256;

    const float Size = 1.9f, Duration = 2;

    /// <summary>Height above the slot. The tooltip must not cover what stands there.</summary>
    const float Height = 1.9f;

    /// <summary>How a slot gives way when it is tapped.</summary>
    const float PushDepth = -0.08f, PushDuration = 0.2f;

    readonly RayHit[] _hits = new RayHit[32];
    readonly int _layerMask = Layers.Mask(Layer);
    readonly IRingrollActivity _board;
    readonly IRingrollFieldController _field;
    readonly ITooltipsService _tooltips;
    readonly ICameraService _cameras;

    public SlotTooltips(
        IRingrollActivity board, IRingrollFieldController field, IInputService input, ITooltipsService tooltips, ICameraService cameras,
        ChargerService charger)
    {
        (_board, _field, _tooltips, _cameras) = (board, field, tooltips, cameras);
        input.InputTick += OnInputTick;
        charger.Begun += Show;
    }

    void OnInputTick(InputData input)
    {
        // While a challenge is played on the board, a tap is not meant for the slots.
        if (!_board.IsActive || !input.IsSimpleClick || input.IsHoverOverUIElementOnButtonDown) return;
        if (PhysicsUtils.RaycastObjectsNonAlloc(input.LookPointRay, _hits, Reach, _layerMask) > 0
            && _hits[0].SceneObject?.GetInParents<SlotContainerView>() is { } slot)
            Show(slot.Index);
    }

    void Show(int slotIndex)
    {
        var slot = _field.GetSlotViewModel(slotIndex);
        if (slot.TooltipLocalized is not { Length: > 0 } text || _cameras.ActiveCamera is not { } camera || slot.ContainerTransform is not { } place) return;
        slot.Push(PushDuration, PushDepth);
        // Long texts need the whole width.
        var coords = camera.CameraInst.WorldToScreen(place.Position + Vector3.UnitY * Height) with { X = Screen.Width / 2f };
        _tooltips.ShowTooltip(new TextOnlyTooltipShowParams(text, TooltipTypeEnum.label, coords, Size, Duration, hideOtherSameType: true));
    }
}
