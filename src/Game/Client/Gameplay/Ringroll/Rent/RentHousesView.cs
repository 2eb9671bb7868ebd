using System.Numerics;
using Client.Gameplay.Ringroll.Profile;
using Core.Audio;
using Core.UI;
using Core.UI.Visibility;

namespace Client.Gameplay.Ringroll.Rent.Houses;

/// <summary>The houses of one slot: a green one for each level in a row, or a red one in their middle.</summary>
public sealed class RentHousesView : SceneBehaviourEx
{
    const float LengthOfOne = 0.25f, LengthWhenComplete = 0.64f;

    /// <summary>Index i holds the house of level i + 1; the red one comes last. Null where the template is missing.</summary>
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

    /// <summary>Shows <paramref name="delta"/> levels more than the slot has.</summary>
    public void SetOffset(int delta) => Offset(delta, RentChangeEnum.Increased);

    public void ResetOffset() => Offset(0, RentChangeEnum.Actualize);

    void Offset(int delta, RentChangeEnum change)
    {
        _levelOffset = delta;
        if (_viewModel is not null) OnUpdated(new(change, _viewModel.SlotIndex));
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

public enum RentHouseTypeEnum { Green = 0, Red = 1 }

public interface IRentHouseView
{
    void SetVisible(VisibilityParams visibility);
    void SetParent(Transform? root);

    /// <summary>Relative to the parent.</summary>
    void SetCoords(Vector3 coords);

    void SetRotation(Quaternion rotation);
    void SetLocalRotation(Quaternion rotation);
}

/// <summary>One house: pops up with a hop and half a turn, and sinks away turning.</summary>
public sealed class RentHouseView : SceneBehaviourEx, IRentHouseView
{
    const float Below = -1, Top = 0.1f, Sunk = -0.2f;

    VisibilityParams? _visibility;
    Sequence? _motion;

    /// <summary>Moves and turns.</summary>
    public required Transform Container { get; init; }

    public AudioComponent? Audio { get; init; }
    public string AppearSound { get; init; } = "";
    public string HideSound { get; init; } = "";

    public EngineEvent BeforeAppear { get; } = new();
    public EngineEvent BeforeHide { get; } = new();
    public EngineEvent Shown { get; } = new();
    public EngineEvent Hidden { get; } = new();

    public void SetCoords(Vector3 coords) => ThisTransform?.LocalPosition = coords;

    public void SetVisible(VisibilityParams visibility)
    {
        if (visibility.Equals(_visibility)) return;
        _visibility = visibility;
        _motion?.Kill();
        var arrived = visibility.IsVisible ? Shown : Hidden;
        if (!visibility.IsAnimated)
        {
            Container.LocalPosition = visibility.IsVisible ? Vector3.Zero : new(0, Below, 0);
            arrived.Invoke();
            return;
        }
        (visibility.IsVisible ? BeforeAppear : BeforeHide).Invoke();
        _motion = visibility.IsVisible ? Show(visibility.AnimationLength) : Hide(visibility.AnimationLength);
        _motion.OnComplete(arrived.Invoke);
    }

    Sequence Show(float length)
    {
        Container.LocalPosition = new(0, Below, 0);
        Container.LocalRotation = Quaternion.Identity;
        return new Sequence(Container)
            .InsertCallback(0, () => Audio?.PlaySound(AppearSound))
            .Insert(0, Container.MoveLocalYTo(Top, length / 2).SetEase(Ease.OutQuad))
            .Insert(length / 2, Container.MoveLocalYTo(0, length / 2).SetEase(Ease.InQuad))
            .Insert(0, Container.SpinTo(Vector3.Zero, length).From(new(0, 180, 0)).SetEase(Ease.OutQuad));
    }

    Sequence Hide(float length)
    {
        Container.LocalPosition = Vector3.Zero;
        return new Sequence(Container)
            .Insert(0, Container.MoveLocalYTo(Sunk, length).SetEase(Ease.OutQuad))
            .Insert(0, Container.SpinTo(new(0, 360, 0), length).From(Vector3.Zero).SetEase(Ease.OutQuad))
            .InsertCallback(length * 0.2f, () => Audio?.PlaySound(HideSound));
    }
}
