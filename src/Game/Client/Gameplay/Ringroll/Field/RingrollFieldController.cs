using System.Numerics;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.Rent;
using Core.Audio;
using Core.Utilities;

namespace Client.Gameplay.Ringroll.Field;

/// <summary>The ring of slots. An index outside the ring is an error: wrap it first.</summary>
public interface IRingrollFieldController : IRingrollCoordsProvider, IRingrollItemConfigProvider, ISlotsCountProvider
{
    IRingrollFieldView? View { get; }

    /// <summary>In ring order.</summary>
    List<SlotContainerViewModel> SlotContainerViewModels { get; }

    /// <summary>The first slot of that kind, or null.</summary>
    T? GetSlotViewModel<T>(SlotTypeEnum slotType) where T : BaseSlotViewModel;

    T? GetSlotViewModel<T>(int index) where T : BaseSlotViewModel;
    BaseSlotViewModel GetSlotViewModel(int index);

    /// <summary>A slot can be seen now, and its surface is known.</summary>
    event Action<int>? SlotViewArrived;

    /// <summary>Where the token stands on the slot, relative to the board.</summary>
    Vector3 GetSlotViewSurfaceCoords(int slotIndex);

    void RunWaveAnimation(SlotWaveAnimationParams args);
    List<int> GetRentSlotIndexes(RentGroupEnum rentGroup);
    void SetFieldVisible(bool isVisible);
}

public interface IRingrollCoordsProvider
{
    Vector3 GetSlotCoords(int slotIndex);
    Vector3 GetSlotCoords(int indexX, int indexZ, SideEnum side);
    Vector3 GetSlotSize(SideEnum side);
}

public interface IRingrollItemConfigProvider
{
    RingrollSlotConfig GetSlotConfig(int index);
}

public interface ISlotsCountProvider
{
    int SlotsCount { get; }
}

/// <summary>The ring of slots. It is built once, and stays the same until the game ends even if the configuration changes.</summary>
public sealed class RingrollFieldController : IRingrollFieldController
{
    readonly IRingrollFieldInfoProvider _fieldInfo;
    readonly IRingrollService _ringrollService;
    readonly RingPlaces _places;

    /// <param name="root">The board's root, to which all places are relative.</param>
    public RingrollFieldController(
        IRingrollFieldInfoProvider fieldInfo, IRingrollService ringrollService, ISlotViewModelFactory slots, Transform root, IAudioService audio,
        ILogsService logs)
    {
        (_fieldInfo, _ringrollService, Root) = (fieldInfo, ringrollService, root);
        _places = new(() => fieldInfo.CurrentRingrollFieldPreset);
        var preset = fieldInfo.CurrentRingrollFieldPreset;
        foreach (var (x, y, side, direction) in RingPlaces.Around(preset.GridX, preset.GridY))
            SlotContainerViewModels.Add(new(x, y, side, direction, this, this, audio, logs));
        for (int i = 0; i < SlotsCount; i++)
        {
            Link(SlotContainerViewModels[i], SlotContainerViewModels[(i + 1) % SlotsCount]);
            SlotContainerViewModels[i].Init(i, slots);
        }
    }

    public event Action<int>? SlotViewArrived;

    public IRingrollFieldView? View { get; private set; }
    public List<SlotContainerViewModel> SlotContainerViewModels { get; } = [];
    public int SlotsCount => SlotContainerViewModels.Count;

    Transform Root { get; }

    /// <summary>Shows the slots, one after the other.</summary>
    public async Task ShowAsync(RingrollFieldView view, Template slotTemplate)
    {
        View = view;
        view.Init(this, slotTemplate);
        foreach (var slot in SlotContainerViewModels)
        {
            await slot.InitViewAsync();
            SlotViewArrived?.Invoke(slot.Index);
        }
    }

    public void SetFieldVisible(bool isVisible) => View?.SetVisible(isVisible);

    // ---- slots -----------------------------------------------------------------------------

    public T? GetSlotViewModel<T>(SlotTypeEnum slotType) where T : BaseSlotViewModel =>
        SlotContainerViewModels.Find(slot => slot.SlotType == slotType)?.SlotViewModel as T;

    public T? GetSlotViewModel<T>(int index) where T : BaseSlotViewModel => GetSlotViewModel(index) as T;
    public BaseSlotViewModel GetSlotViewModel(int index) => SlotContainerViewModels[index].SlotViewModel;
    public RingrollSlotConfig GetSlotConfig(int index) => _fieldInfo.CurrentRingrollFieldPreset.GetSlotConfig(index);
    public List<int> GetRentSlotIndexes(RentGroupEnum rentGroup) => _ringrollService.GetSlotIndexesByRentGroup(rentGroup);

    // ---- places ----------------------------------------------------------------------------

    public Vector3 GetSlotCoords(int slotIndex) => slotIndex >= 0 && slotIndex < SlotsCount ? SlotContainerViewModels[slotIndex].Coords : Vector3.Zero;
    public Vector3 GetSlotCoords(int indexX, int indexZ, SideEnum side) => _places.CenterOf(indexX, indexZ, side);
    public Vector3 GetSlotSize(SideEnum side) => _places.SizeOf(side);

    public Vector3 GetSlotViewSurfaceCoords(int slotIndex) =>
        GetSlotViewModel(slotIndex).View is { } view ? Root.ToLocalPoint(view.SurfaceCenterCoords) : GetSlotCoords(slotIndex);

    // ---- shock wave ------------------------------------------------------------------------

    public void RunWaveAnimation(SlotWaveAnimationParams args)
    {
        var wave = new Sequence(Root).Append(
            SlotContainerViewModels[args.SlotIndex].RunWaveAnimation(0, -args.Direction * args.MaxAmplitude, args.FirstJumpDuration * 0.4f));
        for (int k = 1; k <= args.SlotsCountInWave; k++)
        {
            Jump(k, args.SlotIndex + k * args.Step);
            Jump(k, args.SlotIndex - k * args.Step);
        }
        wave.AppendCallback(args.Done);

        void Jump(int offset, int slotIndex) => wave.Insert(0, SlotContainerViewModels[MathUtils.Mod(slotIndex, SlotsCount)]
            .RunWaveAnimation(offset, args.GetAmplitude(offset), args.FirstJumpDuration).SetDelay(args.DelayBetweenSteps * offset));
    }

    static void Link(SlotContainerViewModel slot, SlotContainerViewModel next)
    {
        var (there, back) = (next.X - slot.X, next.Y - slot.Y) switch
        {
            (0, > 0) => (SideEnum.Top, SideEnum.Bottom),
            (0, _) => (SideEnum.Bottom, SideEnum.Top),
            ( > 0, _) => (SideEnum.Right, SideEnum.Left),
            _ => (SideEnum.Left, SideEnum.Right),
        };
        slot.AddNeighbor(there, next);
        next.AddNeighbor(back, slot);
    }
}
