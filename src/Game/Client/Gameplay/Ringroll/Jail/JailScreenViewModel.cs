using Core.Audio;
using Core.Coroutines;
using Core.Patterns.Mediators;
using Core.UI.Elements;
using Core.UI.Motion;
using Core.UI.Popups;
using Core.UI.Visibility;
using Gameplay.Currencies.Purchases;
using State = Client.Gameplay.Ringroll.Jail.Screens.JailScreenViewStateEnum;

namespace Client.Gameplay.Ringroll.Jail.Screens;

/// <summary>
/// Leads the player through a visit: some throws for a double, then the fee. Both go on by themselves when their countdown has run out, so that a visit
/// always ends.
/// </summary>
public sealed class JailScreenViewModel : VisiblilitySwitcher, IMediator
{
    // Seconds.
    const float AttentionDuration = 1, CheckmarkDuration = 0.8f, SuccessDuration = 1.5f, ShadowDuration = 0.5f, PanelDuration = 1;

    readonly IJailService _jailService;
    readonly ILogsService _logsService;
    readonly ICoroutineService _coroutineService;
    readonly IAudioService _audioService;
    int _tryIndex;
    State _state;
    bool _isPayingByItself;

    public JailScreenViewModel(
        IJailService jailService, ILogsService logsService, IFrameTickEvents frameTickEvents, ICoroutineService coroutineService,
        IAutoskipFactory autoskipFactory, IAudioService audioService, IPurchaseButtonViewModel penaltyButton)
    {
        (_jailService, _logsService, _coroutineService, _audioService) = (jailService, logsService, coroutineService, audioService);
        (AutoskipModel, JailPenaltyButtonViewModel) = (autoskipFactory.Create(), penaltyButton);
        penaltyButton.PurchaseSucceed += PayFee;
        penaltyButton.PurchasedFailed += _ => OnFeeNotPaid();
        frameTickEvents.FrameTick += _ => Step();
    }

    /// <summary>Cleared at the end of each visit.</summary>
    public event Action? Failed, Succeed, Exited;

    /// <summary>The throws that are left have changed.</summary>
    public event Action? Updated;

    public AutoskipModel AutoskipModel { get; }
    public IPurchaseButtonViewModel JailPenaltyButtonViewModel { get; }
    public JailScreenView? View { get; set; }
    public int TotalTries => _jailService.Config.TriesCount;

    /// <summary>Throws that are left.</summary>
    public int ElapsedTries => _jailService.JailTriesCount - _tryIndex;

    public void Start() => _state = State.Started;

    public void Update() => Updated?.Invoke();

    public void Notify(IMediatorComponent component, MediatorCommand data, MediatorComponentId? componentId) { }

    public void RollDices()
    {
        if (_state != State.WaitingForRoll) return;
        View!.ProgressView.SetInteractable(false);
        AutoskipModel.Stop();
        _state = State.RollStarted;
    }

    /// <summary>Pays the fee automatically when the countdown has run out.</summary>
    public void Skip()
    {
        if (_state != State.Failing) return;
        if (!JailPenaltyButtonViewModel.IsEnough)
        {
            Leave();
            return;
        }
        _isPayingByItself = true;
        JailPenaltyButtonViewModel.TryPurchase();
    }

    protected override void DoOnVisibilityChanged(VisibilityParams visibility)
    {
        bool isCutShort = _state is not (State.None or State.Exited);
        foreach (var panel in (ReadOnlySpan<UIViewElement?>)[View?.ProgressView, View?.FailView, View?.CompleteView]) panel?.SetInteractable(false);
        _state = State.None;
        AutoskipModel.Stop();
        // Commands wait for the end of the visit.
        if (isCutShort) End();
    }

    void Step()
    {
        if (_state is State.None or State.Exited) return;
        try { DoStep(); }
        catch (Exception error)
        {
            _logsService.Exception($"The jail lets the player go: it failed in {_state}", error);
            _state = State.Exited;
            End();
        }
    }

    void DoStep()
    {
        switch (_state)
        {
            case State.Started: Begin(); break;
            case State.ReadyToInteract: OfferRoll(); break;
            case State.RollStarted: Roll(); break;
            case State.TryRetry:
                Update();
                _state = _tryIndex < TotalTries ? State.ReadyToInteract : State.SwitchToFail;
                break;
            case State.Success: Celebrate(); break;
            case State.SwitchToFail: AskForFee(); break;
            case State.Exit:
                View!.SetBackgroundShadowVisible(false, ShadowDuration);
                _state = State.Exited;
                End();
                break;
        }
    }

    void Begin()
    {
        var view = View!;
        _tryIndex = 0;
        Update();
        view.SetBackgroundShadowVisible(false, 0);
        view.ProgressView.SetInteractable(false);
        foreach (var panel in (ReadOnlySpan<UIViewElement>)[view.FailView, view.CompleteView])
        {
            panel.SetInteractable(false);
            panel.SetVisible(new(false));
        }
        view.SetBackgroundPictureVisible(true);
        _state = State.Starting;
        view.ProgressView.SetVisible(new(true, isAnimated: true, PanelDuration, () => _state = State.ReadyToInteract));
    }

    void OfferRoll()
    {
        _state = State.WaitingForRoll;
        RunCountdown(_jailService.Config.SkipTryTimeInSec, RollDices);
        View!.ProgressView.SetInteractable(true);
    }

    void Roll()
    {
        View!.ProgressView.SetInteractable(false);
        _tryIndex++;
        _state = State.Rolling;
        _jailService.CreateRollChain().Run(new JailParameters(
            new(null, _ => Answer(State.Exit)), () => Answer(State.Success), () => Answer(State.TryRetry)));

        void Answer(State next)
        {
            if (_state == State.Rolling) _state = next;
        }
    }

    void Celebrate()
    {
        var view = View!;
        _state = State.Successing;
        _audioService.PlaySound(AudioConstsClient.JailSuccess);
        view.SetBackgroundPictureVisible(false);
        view.FailView.SetVisible(new(false));
        view.ProgressView.SetVisible(new(false));
        view.CompleteView.SetVisible(new(true));
        TweenLibUtils.ShowAttention(view.CompleteView.Transform, AttentionDuration);
        view.PlayCheckmarkAnimation(CheckmarkDuration);
        Succeed?.Invoke();
        _coroutineService.DelayAction(() =>
        {
            if (_state == State.Successing) _state = State.Exit;
        }, SuccessDuration);
    }

    void AskForFee()
    {
        var view = View!;
        _state = State.Failing;
        _audioService.PlaySound(AudioConstsClient.JailFail);
        view.ProgressView.SetVisible(new(false, isAnimated: true, PanelDuration));
        view.FailView.SetVisible(new(true, isAnimated: true, PanelDuration));
        TweenLibUtils.ShowAttention(view.FailView.Transform, AttentionDuration);
        view.SetBackgroundShadowVisible(true, ShadowDuration);
        view.FailView.SetInteractable(true);
        RunCountdown(_jailService.Config.SkipFailTimeInSec, Skip);
        Failed?.Invoke();
    }

    void PayFee()
    {
        if (_state != State.Failing) return;
        Leave();
        Update();
    }

    /// <summary>A player who can't pay may leave, and so may one whose automatic payment failed. Otherwise the countdown starts again.</summary>
    void OnFeeNotPaid()
    {
        if (_state != State.Failing) return;
        if (_isPayingByItself || !JailPenaltyButtonViewModel.IsEnough) Leave();
        else RunCountdown(_jailService.Config.SkipFailTimeInSec, Skip);
    }

    void Leave()
    {
        _isPayingByItself = false;
        View!.FailView.SetInteractable(false);
        AutoskipModel.Stop();
        _state = State.Exit;
    }

    void RunCountdown(float seconds, Action ended)
    {
        AutoskipModel.Stop();
        if (seconds > 0) View!.AutoskipView.Run(AutoskipModel);
        AutoskipModel.StartIfNotNull(seconds, ended);
    }

    void End()
    {
        var exited = Exited;
        (Succeed, Failed, Exited) = (null, null, null);
        exited?.Invoke();
    }
}

/// <summary>Where a visit stands. States that end in "ing" wait for something.</summary>
public enum JailScreenViewStateEnum
{
    None = 0,
    Started = 1,
    Starting = 2,
    WaitingForRoll = 3,
    RollStarted = 4,
    Rolling = 5,
    RollResultReceived = 6,
    RollCheckingResult = 7,
    TryRetry = 8,
    Success = 9,
    Successing = 10,
    Exit = 11,
    Exited = 12,
    ReadyToInteract = 13,
    SwitchToFail = 14,
    Failing = 15,
}
