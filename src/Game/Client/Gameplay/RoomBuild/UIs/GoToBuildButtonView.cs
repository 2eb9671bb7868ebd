using Client.Gameplay.RoomBuild.Room;
using Core.Patterns.Mediators;
using Core.UI;
using Core.UI.Buttons;
using Core.UI.Texts;
using Gameplay.Currencies;

namespace Client.Gameplay.RoomBuild.UIs;

/// <summary>Shows on the board how far the current room is.</summary>
public sealed class GoToBuildButtonMediatorViewModel : IMediatorComponent
{
    readonly IMediator _mediator;
    readonly IGoToBuildButtonView _view;
    readonly IRoomService _roomService;

    public GoToBuildButtonMediatorViewModel(IMediator mediator, IGoToBuildButtonView view, IRoomService roomService, MediatorComponentId componentId)
    {
        (_mediator, _view, _roomService, ComponentId) = (mediator, view, roomService, componentId);
        roomService.RoomIndexChangeEnded += _ => Refresh();
        roomService.RoomStepChanged += _ => Refresh();
        roomService.RoomStateChanged += _ => Refresh();
        // The room-building screen begins a new room without raising any of the events above.
        EventBus.Instance.Subscribe<CommonGameEvents.LevelStartedEvent>(_ => Refresh());
        view.Clicked += () => _mediator.Notify(this, new(MediatorCommandType.ButtonClicked), ComponentId);
        Refresh();
    }

    public MediatorComponentId? ComponentId { get; }

    public int CurrentRoomIndex => _roomService.CurrentRoomIndex;

    /// <summary>Step 1 doesn't count: every room begins with it.</summary>
    public float CurrentRoomNormalizedProgress =>
        _roomService.CurrentRoomMaxBuildStep > 1 ? (_roomService.SelectedRoomBuildStep - 1f) / (_roomService.CurrentRoomMaxBuildStep - 1) : 0;

    public int CurrentRoomProgressPercent => (int)MathF.Round(CurrentRoomNormalizedProgress * 100);

    public string? CurrentRoomProgressInfo
    {
        get
        {
            if (_roomService.CurrentRoomState == RoomStateEnum.InProgress) return $"{CurrentRoomProgressPercent}%";
            if (_roomService.NextStepType != RoomStepTypeEnum.UNBLOCK) return null;
            var price = _roomService.GetCurrentRoomNextStepPrice();
            return $"{price?.GetSumPrice(GameCurrencyConsts.KEY)} {TextSpriteConsts.ToTextSpriteTag(GameCurrencyConsts.KEY)}";
        }
    }

    public void Init(IMediator mediator, MediatorComponentId? componentId) { }
    public void NotifyComponent(MediatorCommand command) { }

    void Refresh()
    {
        _view.SetProgressNormalized(CurrentRoomNormalizedProgress);
        _view.SetProgressInfo(CurrentRoomProgressInfo);
        _view.SetCurrentRoomIndex(CurrentRoomIndex);
    }
}

public interface IGoToBuildButtonView : IButtonView
{
    /// <param name="info">Empty or null for none.</param>
    void SetProgressInfo(string? info);

    void SetProgressNormalized(float progress);
    void SetCurrentRoomIndex(int roomIndex);
}

/// <summary>The board's button to room building.</summary>
public sealed class GoToBuildButtonView : BasicButtonView, IGoToBuildButtonView
{
    public required TextProxy RoomIndexText { get; init; }
    public required SceneObject ProgressPanel { get; init; }

    /// <summary>Output for the template: the share of the room that is built.</summary>
    public EngineEventFloat ProgressNormalizedChanged { get; } = new();

    public void SetProgressInfo(string? info)
    {
        RoomIndexText.SetText(info ?? "");
        ProgressPanel.SetActive(!string.IsNullOrEmpty(info));
    }

    public void SetProgressNormalized(float progress) => ProgressNormalizedChanged.Invoke(progress);
    public void SetCurrentRoomIndex(int roomIndex) { }
}
