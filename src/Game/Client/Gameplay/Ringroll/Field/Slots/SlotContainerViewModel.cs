using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Client.Gameplay.Ringroll.InSlotItems;
using Core.Audio;
using Core.UI;

namespace Client.Gameplay.Ringroll.Field.Slots;

/// <summary>One place of the ring and the slot in it.</summary>
/// <param name="x">Column of the grid.</param>
/// <param name="y">Row of the grid, away from the viewer.</param>
/// <param name="direction">Points out of the board; its Y runs along the z axis.</param>
public sealed class SlotContainerViewModel(
    int x, int y, SideEnum side, Vector2 direction, IRingrollItemConfigProvider configs, IRingrollCoordsProvider places, IAudioService audio, ILogsService logs)
{
    readonly Dictionary<SideEnum, SlotContainerViewModel> _neighbours = [];
    Sequence? _wave;

    public int X => x;
    public int Y => y;
    public SideEnum Side => side;
    public Vector2 Direction => direction;

    /// <summary>In ring order.</summary>
    public int Index { get; private set; }

    public RingrollSlotConfig SlotConfig => configs.GetSlotConfig(Index);
    public SlotTypeEnum SlotType => SlotConfig.SlotType;
    public SlotFormTypeEnum SlotFormType => SlotConfig.FormType;
    public BaseSlotViewModel SlotViewModel { get; private set; } = null!;

    /// <summary>Relative to the board.</summary>
    public Vector3 Coords => places.GetSlotCoords(x, y, side);

    /// <summary>Width, height and depth.</summary>
    public Vector3 Scale => places.GetSlotSize(side);

    public ISlotContainerView? ContainerView { get; set; }

    /// <summary>The slot hangs under it.</summary>
    public Transform? SlotContainerTransform => ContainerView?.ContainerRoot;

    public IInSlotItemContainerView? InnerItemContainer => ContainerView?.InnerItemContainer;

    public void AddNeighbor(SideEnum neighbourSide, SlotContainerViewModel neighbour) => _neighbours[neighbourSide] = neighbour;

    public bool TryGetNeighbour(SideEnum neighbourSide, [NotNullWhen(true)] out SlotContainerViewModel? neighbour) =>
        _neighbours.TryGetValue(neighbourSide, out neighbour);

    /// <summary>Gives the place its number and its slot.</summary>
    public void Init(int index, ISlotViewModelFactory slots)
    {
        Index = index;
        SlotViewModel = slots.CreateSlotViewModel(SlotConfig, this);
    }

    /// <summary>Loads the slot's view. One that can't be shown is logged and missing.</summary>
    public async Task InitViewAsync()
    {
        try { await SlotViewModel.InitAsync(); }
        catch (Exception error) { logs.Exception($"Slot {Index} can't be shown.", error); }
    }

    public void Update() => SlotViewModel.Update();

    public void RunPushAnimation(float duration, float depth) => SlotViewModel.Push(duration, depth);

    /// <summary>The slot's part of the shock wave.</summary>
    /// <param name="slotIndexOffset">How many slots away the token has landed.</param>
    /// <param name="offset">Only its height counts: the slot jumps that high, or dips if it is negative.</param>
    /// <param name="duration">Seconds.</param>
    public Sequence RunWaveAnimation(int slotIndexOffset, Vector3 offset, float duration)
    {
        _wave?.Kill();
        _wave = new Sequence(SlotContainerTransform).InsertCallback(0, () => PlayWaveSound(slotIndexOffset));
        // Back to its place, wherever an earlier wave has left it.
        if (SlotContainerTransform is { Parent: { } rest } slot) _wave.Insert(0, slot.JumpTo(rest.Position, offset.Y, 1, duration));
        return _wave;
    }

    public void PlayWaveSound(int slotIndexOffset) => audio.PlaySound($"slot_shock_wave_{slotIndexOffset}");

    public override string ToString() =>
        $"[{nameof(SlotContainerViewModel)}][_index: {Index}][_x: {x}][_y: {y}][_side: {side}][_direction: {direction}]";
}

public interface ISlotContainerView
{
    /// <summary>The slot hangs under it.</summary>
    Transform ContainerRoot { get; }

    IInSlotItemContainerView InnerItemContainer { get; }
}

/// <summary>A place of the ring: put where it belongs, facing the inside, and hit by taps.</summary>
public sealed class SlotContainerView : SceneBehaviourEx, ISlotContainerView
{
    const float ColliderHeight = 0.1f;

    SlotContainerViewModel? _viewModel;

    // Set by the template.
    public required Transform ContainerRoot { get; init; }
    public required IInSlotItemContainerView InnerItemContainer { get; init; }
    public required BoxCollider Collider { get; init; }

    public EngineEventString IndexChanged { get; } = new();

    public int Index => _viewModel?.Index ?? 0;

    public void Init(SlotContainerViewModel viewModel)
    {
        _viewModel = viewModel;
        viewModel.ContainerView = this;
        UpdateTransforms(viewModel);
        IndexChanged.Invoke($"{viewModel.Index}");
    }

    /// <summary>To be called by the template when an item has flown here.</summary>
    public void ActualizeInnerItem(bool withAnimation) => _viewModel?.SlotViewModel.ActualizeInnerSlotItem(withAnimation);

    void UpdateTransforms(SlotContainerViewModel viewModel)
    {
        Transform.LocalPosition = viewModel.Coords;
        if (Angles.TryLook(-new Vector3(viewModel.Direction.X, 0, viewModel.Direction.Y), Vector3.UnitY, out var inwards)) Transform.LocalRotation = inwards;
        Collider.Size = viewModel.Scale with { Y = ColliderHeight };
    }
}

/// <summary>The wave that runs through the slots around a heavy landing.</summary>
/// <param name="SlotIndex">Where the token landed.</param>
/// <param name="SlotsCountInWave">How many slots move on each side.</param>
/// <param name="Step">How many slots lie from one moving slot to the next.</param>
/// <param name="DelayBetweenSteps">Seconds.</param>
/// <param name="Direction">In which the slots move.</param>
/// <param name="FirstJumpDuration">Seconds.</param>
/// <param name="MaxAmplitude">How far the slot moves on which the token landed.</param>
/// <param name="AmplitudeFunction">The share of <paramref name="MaxAmplitude"/> at a distance from 0 (the landing) to 1 (the last slot).</param>
/// <param name="CallbackAction">Runs when the last slot has come to rest.</param>
public sealed record SlotWaveAnimationParams(
    int SlotIndex,
    int SlotsCountInWave,
    int Step,
    float DelayBetweenSteps,
    Vector3 Direction,
    float FirstJumpDuration,
    float MaxAmplitude,
    Func<float, float> AmplitudeFunction,
    CallbackAction CallbackAction)
{
    /// <summary>How far a slot moves that lies this many slots away.</summary>
    public Vector3 GetAmplitude(int offsetIndex) => Direction * MaxAmplitude * AmplitudeFunction((float)offsetIndex / SlotsCountInWave);

    public void Done() => CallbackAction.Done();
}
