using Core.Patterns.Mediators;
using Core.UI;
using Core.UI.Buttons;
using Core.UI.Texts;

namespace Client.Gameplay.RoomBuild.Room.HiddenPrizes;

public interface IHiddenPrizeUIView
{
    event Action? Clicked;

    void Init(IMediator mediator, MediatorComponentId? componentId);
    void Hide();

    /// <param name="reversedProgressNormalized">1 when the wait begins, 0 at its end.</param>
    /// <param name="elapsedTimeText">How long it still lasts.</param>
    void UpdateTimer(float reversedProgressNormalized, string elapsedTimeText);

    void SetReadyToFind();
}

/// <summary>Shown for a finished room: the time until its next prize, then a button that helps to find it.</summary>
public sealed class HiddenPrizeUIView : VisibleBaseMediatorComponent, IHiddenPrizeUIView
{
    public event Action? Clicked;

    public required TextProxy CooldownTimerText { get; init; }
    public required CanvasGroup ReadyContainer { get; init; }
    public required CanvasGroup WaitingContainer { get; init; }
    public required ButtonEx MainButton { get; init; }

    /// <summary>Output for the template.</summary>
    public EngineEventFloat NormalizedProgressChanged { get; } = new();

    public void Hide() => Show(null);

    public void UpdateTimer(float reversedProgressNormalized, string elapsedTimeText)
    {
        Show(WaitingContainer);
        NormalizedProgressChanged.Invoke(reversedProgressNormalized);
        CooldownTimerText.SetText(elapsedTimeText);
    }

    public void SetReadyToFind() => Show(ReadyContainer);

    protected override void AfterInit(IMediator mediator, MediatorComponentId? componentId) => MainButton.Clicked += () => Clicked?.Invoke();

    void Show(CanvasGroup? shown)
    {
        MainButton.IsInteractive = shown == ReadyContainer;
        foreach (var container in (CanvasGroup[])[ReadyContainer, WaitingContainer])
        {
            bool isShown = container == shown;
            // The player already sees the room: what comes later pops up.
            if (isShown && container.Alpha == 0) container.Transform.ScaleTo(1, 0.3f).From(new(0.01f)).SetEase(Ease.OutBack);
            (container.Alpha, container.BlocksPointer, container.IsInteractable) = (isShown ? 1 : 0, isShown, isShown);
        }
    }
}

/// <summary>Checks the state of the current room's prize twice a second.</summary>
public sealed class HiddenPrizeUIViewModel
{
    readonly IHiddenPrizeUIView _view;
    readonly IRoomService _roomService;
    readonly IHiddenPrizeService _hiddenPrizeService;

    public HiddenPrizeUIViewModel(IHiddenPrizeUIView view, ITickable tickable, IRoomService roomService, IHiddenPrizeService hiddenPrizeService)
    {
        (_view, _roomService, _hiddenPrizeService) = (view, roomService, hiddenPrizeService);
        view.Clicked += hiddenPrizeService.TryToSearchReward;
        tickable.IntervalTick += _ => Update();
        // Updates while the curtain still covers the screen, so that the player never sees the previous room's state here.
        roomService.RoomIndexChangeEnded += _ => Update();
        Update();
    }

    void Update()
    {
        switch (_hiddenPrizeService.CurrentRoomHiddenPrizeState)
        {
            case HiddenPrizeStateEnum.HiddenCountingWaiting:
                int left = _hiddenPrizeService.GetHiddenRewardTimeElapsedSec(_roomService.CurrentRoomId);
                _view.UpdateTimer((float)left / Math.Max(_hiddenPrizeService.TotalCooldownDurationSec, 1), TimeSpan.FromSeconds(left).ToString(@"hh\:mm\:ss"));
                break;
            case HiddenPrizeStateEnum.ShowEntered or HiddenPrizeStateEnum.ShowWaiting:
                _view.SetReadyToFind();
                break;
            default:
                _view.Hide();
                break;
        }
    }
}
