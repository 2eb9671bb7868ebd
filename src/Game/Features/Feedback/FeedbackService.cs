using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Core.Coroutines;
using Core.UI.Localization;
using Core.UI.Popups;
using Gameplay.Conditions;
using Gameplay.Rewards;
using Services.Commands;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;
using Services.Navigation;
using Services.Profile;

namespace Features.Feedback;

/// <summary>Asks how the player likes the game.</summary>
public interface IFeedbackService : IService
{
    int MinRatingToStore { get; }

    /// <summary>Whether the player has given enough stars for a public review.</summary>
    bool IsGoToStorePage { get; }

    /// <summary>Stars from 1; 0 before the first one.</summary>
    int Rating { get; set; }

    string RewardInfo { get; }
    void RequestNativeRating();
    void SendFeedbackText(string feedback);
    void ReceiveRewards();
    void ShowFeedbackPopup();
}

public sealed class FeedbackService(
    IRegs regs, IConfigProxy<FeedbackConfig> config, IAppUserReviewHandler reviewHandler, ServiceInitParams serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IFeedbackService
{
    /// <summary>Seconds in which other windows that belong to the same moment can be requested first.</summary>
    const float Delay = 0.1f;

    readonly IEventBus _eventBus = regs.Need<IEventBus>();
    bool _isAsked, _hasAnswered;

    public int MinRatingToStore => config.Config.MinRatingToStore;
    public bool IsGoToStorePage => Rating >= MinRatingToStore;
    public string RewardInfo => $"+{config.Config.FeedbackReward.ToBeautyStringUnsigned()}";

    public int Rating
    {
        get;
        set
        {
            field = value;
            _eventBus.Fire(new FeedbackGameEvents.RatingSelectedEvent(value));
        }
    }

    IProfileService Profile => field ??= regs.Need<IProfileService>();
    ILocalizationService Localization => field ??= regs.Need<ILocalizationService>();
    IRewardsService Rewards => field ??= regs.Need<IRewardsService>();
    IGameNavigationService Navigation => field ??= regs.Need<IGameNavigationService>();
    IGameConditionsService Conditions => field ??= regs.Need<IGameConditionsService>();
    ICoroutineService Coroutines => field ??= regs.Need<ICoroutineService>();
    IPopupsService Popups => field ??= regs.Need<IPopupsService>();
    IRoomService Rooms => field ??= regs.Need<IRoomService>();

    RegistryProfileComponent Registry => Profile.GetProfileComponent<RegistryProfileComponent>();

    public void RequestNativeRating()
    {
        reviewHandler.RequestReview();
        _hasAnswered = true;
    }

    public void SendFeedbackText(string feedback)
    {
        _eventBus.Fire(new FeedbackGameEvents.FeedbackSendEvent(Rating, feedback));
        _hasAnswered = true;
    }

    /// <summary>The player gets them even without an answer. An answer is saved together with them.</summary>
    public void ReceiveRewards()
    {
        if (_hasAnswered) Save();
        string? thanks = Registry.GetBool(FeedbackConsts.SentKey, false) ? Localization.Get("FEEDBACK_THANKS_TITLE") : null;
        Rewards.Receive(
            new([config.Config.FeedbackReward], "RewardForFeedback", PopupType: new GettingRewardsPopupId(), Title: thanks));
    }

    public void ShowFeedbackPopup() => Open(canComeNow: null);

    protected override Task InitAsyncInternal()
    {
        Navigation.LocationChanged +=
            change => _isAsked &= change.NewScope.CurrentGameLocation == change.PrevScope.CurrentGameLocation;
        // It lives as long as the game.
        Conditions.CreateConditionModel(config.Config.ConditionConfig).ConditionPassed += Offer;
        Ready();
        return Task.CompletedTask;
    }

    /// <summary>Asks once in each visit: the condition passes again whenever a popup opens or closes, even this one.</summary>
    void Offer()
    {
        if (_isAsked) return;
        _isAsked = true;
        Coroutines.DelayAction(() => Open(IsInFinishedRoom), Delay);
    }

    void Open(Func<bool>? canComeNow) => Popups.OpenPopupByServerRequest(
        new FeedbackPopupId(), new FeedbackPopupOpenParams(), new(AddRule: CommandAddRuleEnum.SkipIfExists, CanComeNow: canComeNow));

    bool IsInFinishedRoom() =>
        Navigation.IsIn(nameof(GameLocationEnum.Build)) && Rooms.CurrentRoomState == RoomStateEnum.Done;

    /// <summary>After this the player is never asked again.</summary>
    void Save()
    {
        LogsService.Verbose("The player has answered");
        Registry.SetBool(FeedbackConsts.SentKey, true);
    }
}

public sealed class FeedbackInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(FeedbackConsts.DEFAULT_CONFIGS);
        var service = new FeedbackService(
            regs, regs.Config<FeedbackConfig>(FeedbackProjectConfigKeyEnum.Economy_FeedbackConfig),
            new GooglePlayAppUserReviewHandler(regs.Resolve<IReviewManager>() ?? new NoStoreReviewManager(), LogsService), serviceInitParams,
            LogsService);
        regs.Bind<IFeedbackService>(service);
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_Feedback(service));
    }
}

public sealed class DebugPanelConfigurer_Feedback(IFeedbackService feedbackService) : DebugPanelConfigurer
{
    protected override string ROOT => "Feedback/";

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        console.AddAction(
            ROOT, nameof(IFeedbackService.ShowFeedbackPopup), static () => nameof(IFeedbackService.ShowFeedbackPopup), feedbackService.ShowFeedbackPopup);
        console.AddAction(ROOT, nameof(IFeedbackService.ReceiveRewards), static () => nameof(IFeedbackService.ReceiveRewards), feedbackService.ReceiveRewards);
    }
}
