using Core.UI.Popups;
using Services.Commands;

namespace Features.Tutorials;

public interface ITutorialService : IService
{
    /// <summary>The player has not finished the last tutorial yet.</summary>
    bool IsAnyShown { get; }

    /// <summary>The player finished the last tutorial only a short time ago. The next one waits if it can, so that he can play in between.</summary>
    bool IsJustOver { get; }

    /// <summary>Calls back once: with success when the player has finished it, with an error when it can't be shown or another takes its place.</summary>
    void ShowTutorial(TutorialShowParams args);

    /// <summary>
    /// Whether the tutorial can be shown now: the player sees what it points at, and nothing matters more at the moment.
    /// True for a tutorial that points at nothing; null while its target doesn't exist.
    /// </summary>
    bool? IsToBeSeen(string tutorialId);

    void RegisterFocusTarget(ITutorialFocusTargetView view);
    void UnregisterFocusTarget(ITutorialFocusTargetView view);
}

/// <summary>Explains one thing, either in a window of its own or by pointing at it.</summary>
public sealed class TutorialService(
    IPopupsService popupsService, ITutorialOverlayService overlay, ILogsService logsService, IEventBus eventBus, ServiceInitParams serviceInitParams)
    : Service(serviceInitParams, logsService), ITutorialService, IGameCommandExecutor
{
    /// <summary>Seconds from one tutorial to the next one that can wait.</summary>
    const float SecondsToPlay = 10;

    TutorialShowParams? _last;

    public bool IsAnyShown => _last is { IsOver: false };
    public bool IsJustOver => EngineTime.Now < _last?.ReadAt + SecondsToPlay;

    public void ShowTutorial(TutorialShowParams args)
    {
        LogsService.Verbose($"[args = {args}]");
        _last = args;
        eventBus.Fire(new TutorialEvents.TutorialStartedEvent(args));
        switch (args.TutorialType)
        {
            case TutorialTypeEnum.None:
                args.Fail(new CommonFailArgs(FailReasonEnum.NotFound, "A tutorial of no type"));
                break;
            case TutorialTypeEnum.OverlayFocus:
                overlay.ShowFocus(args);
                break;
            case TutorialTypeEnum.InfoPopup:
                ShowPopup(args);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(args), args.TutorialType, "There is no such type of tutorial.");
        }
    }

    // An unknown one points at nothing.
    public bool? IsToBeSeen(string tutorialId) => Enum.TryParse(tutorialId, out TutorialIdEnum id) ? overlay.IsToBeSeen(id) : true;

    public void RegisterFocusTarget(ITutorialFocusTargetView view) => overlay.RegisterFocusTarget(view);
    public void UnregisterFocusTarget(ITutorialFocusTargetView view) => overlay.UnregisterFocusTarget(view);

    public void ExecuteCommand(CommandExecutionParams args)
    {
        if (args is not TutorialCommandExecutionParams tutorial)
        {
            args.Callback.Done(CommandResult.Fail);
            return;
        }
        // An unknown one has neither a target nor a slide.
        _ = Enum.TryParse(tutorial.TutorialId, out TutorialIdEnum id);
        ShowTutorial(new(id, tutorial.TutorialType, args.Callback.ToDefaultCallback(CommandResult.Success, CommandResult.Fail), tutorial.ShowPoint));
    }

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }

    void ShowPopup(TutorialShowParams args)
    {
        bool wasShown = false;
        string id = args.TutorialId.ToString();
        popupsService.ShowPopup(new TutorialPopupId(), new TutorialPopupOpenParams(id, new(
            beforeShow: () => wasShown = true,
            // If the popup can't open, this is the only callback that runs.
            afterHide: () =>
            {
                if (wasShown) args.Success();
                else args.Fail(new CommonFailArgs(FailReasonEnum.LoadFailed, id));
            })), id);
    }
}

/// <param name="showPoint">Where the request comes from.</param>
public sealed class TutorialShowParams(TutorialIdEnum tutorialId, TutorialTypeEnum tutorialType, Callback? callback = null, string? showPoint = null)
{
    public TutorialIdEnum TutorialId { get; } = tutorialId;
    public TutorialTypeEnum TutorialType { get; } = tutorialType;
    public string? ShowPoint { get; } = showPoint;
    public bool IsOver { get; private set; }

    /// <summary>Null until the player has finished it.</summary>
    public double? ReadAt { get; private set; }

    public void Success()
    {
        (IsOver, ReadAt) = (true, EngineTime.Now);
        callback?.Success();
    }

    public void Fail(FailArgs failArgs)
    {
        IsOver = true;
        callback?.Error(failArgs);
    }

    public override string ToString() => $"[TutorialId = {TutorialId}]";
}

public enum TutorialTypeEnum
{
    None = 0,

    /// <summary>A window with moving pictures.</summary>
    InfoPopup = 1,

    /// <summary>All is dark but for one thing.</summary>
    OverlayFocus = 2,
}

/// <summary>Each name is also that of its slide or of its text. The story's steps bear the same names.</summary>
public enum TutorialIdEnum
{
    Tutorial_Focus_Room_ButtonBuild = 2000,
    Tutorial_Focus_Room_KeysBalance = 2002,
    Tutorial_Focus_Room_FirstBlockEncounter = 2004,
    Tutorial_Focus_Room_FindPrizeButton = 2007,
    Tutorial_Focus_Room_NextRoom = 2008,
    Tutorial_Focus_Room_HiddenPrizeView = 2009,
    Tutorial_Focus_Ringroll_ButtonRollDice = 2102,
    Tutorial_Focus_Ringroll_ButtonGoToBuild = 2104,
    Tutorial_Focus_Ringroll_ButtonOpenTasks = 2105,
    Tutorial_Focus_Ringroll_ButtonGoToMerge2 = 2106,
    Tutorial_Focus_Ringroll_StatusPanel = 2108,
    Tutorial_Focus_Ringroll_PlayerLevel = 2110,
    Tutorial_Focus_Ringroll_ButtonRollMultiplier = 2112,
    Tutorial_Focus_Merge2_Mission = 2208,
    Tutorial_Focus_Merge2_NextLevel = 2210,
    Tutorial_Focus_Merge2_LevelProgress = 2212,
    Tutorial_Focus_Merge2_ContentInfo = 2214,
    Tutorial_Focus_Merge2_ContentRemove = 2216,
    Tutorial_Focus_Merge2_ContentSell = 2218,
    Tutorial_Info_Merge2 = 3000,
    Tutorial_Info_Tower = 3001,
    Tutorial_Focus_LuckyBox_Pick = 3100,
}
