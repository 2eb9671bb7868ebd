using System.Numerics;
using Client.Gameplay.Ringroll.Profile;
using Core.UI;

namespace Client.Gameplay.Ringroll.Rent.Houses;

/// <summary>The houses of one slot: a green one for each level in a row, or a red one in their middle.</summary>
public sealed class RentHousesView : SceneBehaviourEx
{
    const float LengthOfOne = 0.25f, LengthWhenComplete = 0.64f;

    /// <summary>That of level i + 1 at i; the red one comes last. Null where the template is missing.</summary>
    readonly List<IRentHouseView?> _houses = [];

    RentHousesViewModel? _viewModel;
    Look? _next;
    bool _isUpdating;
    int _levelOffset;

    /// <summary>The houses hang under it.</summary>
    public required Transform HousesContainer { get; init; }

    /// <summary>From the first green house to the last.</summary>
    public required float DefaultAreaWidth { get; init; }

    public float WidthMultiplier { get; set; } = 1;
    public float AreaWidth => DefaultAreaWidth * WidthMultiplier;
    public int MaxRentLevel => _viewModel?.MaxRentLevel ?? 0;
    public int CurrentRentLevel => (_viewModel?.CurrentRentLevel ?? 0) + _levelOffset;
    public bool IsRentMaxedOut => _viewModel?.IsRentMaxedOut ?? false;
    public bool IsReadyToTake => _viewModel?.IsReadyToTake ?? false;

    public void Init(RentHousesViewModel viewModel)
    {
        _viewModel = viewModel;
        viewModel.Updated += OnUpdated;
        viewModel.Hided += () => Actualize(new(RentChangeEnum.Hide, 0, false));
        OnUpdated(new(RentChangeEnum.Init, viewModel.SlotIndex));
    }

    /// <summary>Shows so many levels more than there are.</summary>
    public void SetOffset(int delta) => Offset(delta, RentChangeEnum.Increased);

    public void ResetOffset() => Offset(0, RentChangeEnum.Actualize);

    void Offset(int delta, RentChangeEnum change)
    {
        _levelOffset = delta;
        if (_viewModel != null) OnUpdated(new(change, _viewModel.SlotIndex));
    }

    void OnUpdated(RentChangeInfo change)
    {
        if (change.Concerns(_viewModel!.SlotIndex)) Actualize(new(change.RentChangeType, CurrentRentLevel, IsReadyToTake));
    }

    /// <summary>While the houses are still being made the latest look waits for them.</summary>
    void Actualize(Look look)
    {
        _next = look;
        if (!_isUpdating) ActualizeAsync().Forget();
    }

    async Task ActualizeAsync()
    {
        _isUpdating = true;
        try
        {
            for (int i = _houses.Count; i <= MaxRentLevel; i++) _houses.Add(await MakeHouse(i));
            while (_next is { } look)
            {
                _next = null;
                Show(look);
            }
        }
        finally { _isUpdating = false; }
    }

    async Task<IRentHouseView?> MakeHouse(int index)
    {
        var house = await _viewModel!.GetTemplateAsync(index >= MaxRentLevel ? RentHouseTypeEnum.Red : RentHouseTypeEnum.Green);
        house?.SetParent(HousesContainer);
        house?.SetLocalRotation(Quaternion.Identity);
        return house;
    }

    void Show(Look look)
    {
        bool isAnimated = look.Change is RentChangeEnum.Reset or RentChangeEnum.Increased or RentChangeEnum.MaxedOut or RentChangeEnum.Hide;
        for (int i = 0; i < _houses.Count; i++)
        {
            bool isVisible = look.IsReadyToTake ? i >= MaxRentLevel : i < Math.Min(look.Level, MaxRentLevel);
            _houses[i]?.SetCoords(GetCoords(i));
            _houses[i]?.SetVisible(new(isVisible, isAnimated, look.IsReadyToTake ? LengthWhenComplete : LengthOfOne));
        }
    }

    Vector3 GetCoords(int index) =>
        index >= MaxRentLevel || MaxRentLevel == 1 ? Vector3.Zero : new(AreaWidth * index / (MaxRentLevel - 1) - AreaWidth / 2, 0, 0);

    sealed record Look(RentChangeEnum Change, int Level, bool IsReadyToTake);
}
