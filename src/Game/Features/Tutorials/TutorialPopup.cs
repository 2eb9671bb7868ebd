using Core.Animations.State;
using Core.UI;
using Core.UI.Buttons;
using Core.UI.Popups;
using Services.Configuration;
using Services.Database.DbContext;
using Services.Database.PooledTemplates;

namespace Features.Tutorials;

public sealed record TutorialPopupId : IPopupId
{
    public string PopupId => "tutorial";
}

/// <param name="tutorialSlideId">Names the template of the slide.</param>
public sealed class TutorialPopupOpenParams(string tutorialSlideId, PopupCallbacks? callbacks = null, string? showPoint = null)
    : PopupOpenParams(showPoint, callbacks: callbacks)
{
    public string TutorialSlideId { get; } = tutorialSlideId;
}

/// <param name="DatabaseLabels">What the templates of the slides are labelled with.</param>
public sealed record TutorialPopupConfig(string[] DatabaseLabels);

public interface ITutorialPopupView : IPopupView
{
    /// <summary>Receives the slide.</summary>
    Transform ContentRoot { get; }
}

public sealed class TutorialPopupView : PopupView, ITutorialPopupView
{
    public required BaseButtonEx CloseButton { get; init; }
    public required Transform ContentRoot { get; init; }

    protected override IEnumerable<BaseButtonEx?> CloseButtons => [CloseButton];

    protected override PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs) => new TutorialPopupViewModel(
        container, this, regs.Config<TutorialPopupConfig>(TutorialProjectConfigKeyEnum.TutorialPopupConfig), regs.Need<IDatabaseService>(),
        regs.Need<ILogsService>(), regs.Need<IEventBus>());
}

/// <summary>Loads the slide while the window appears. The slide also contains the window's title.</summary>
public sealed class TutorialPopupViewModel : PopupViewModel
{
    readonly PopupNestedViewModel _slides;

    public TutorialPopupViewModel(
        PopupContainerViewModel container, ITutorialPopupView view, IConfigProxy<TutorialPopupConfig> config, IDatabaseService database,
        ILogsService logsService, IEventBus eventBus) : base(container, view, logsService, eventBus)
    {
        var templates = new ContentCatalogTemplatesPool(new(config.Config?.DatabaseLabels ?? []), database, logsService);
        _slides = new(templates, view.ContentRoot, static slide => slide.Get<TutorialSlideView>()?.Hide());
    }

    protected override void BeforeShowImpl(PopupOpenParams? openParams)
    {
        if (openParams is TutorialPopupOpenParams tutorial) ShowSlideAsync(tutorial.TutorialSlideId).Forget();
    }

    protected override void AfterHideCalledImpl() => _slides.Hide();

    async Task ShowSlideAsync(string id)
    {
        await _slides.CreateViewAsync(id, () => _slides.CurrentView!.Get<TutorialSlideView>()?.Show());
        if (IsActive && !_slides.CurrentView.Exists()) LogsService.Error($"There is no tutorial slide \"{id}\".");
    }
}

/// <summary>Pictures and words that explain something. They move while the window is open.</summary>
public sealed class TutorialSlideView : SceneBehaviourEx
{
    static readonly AnimationRunParams Idle = new("Idle", 1);

    public required AnimatorProxy Animator { get; init; }

    // Outputs for the template.
    public EngineEvent Shown { get; } = new();
    public EngineEvent Hidden { get; } = new();

    public void Show()
    {
        Shown.Invoke();
        Animator.TryPlayAnimation(Idle);
    }

    public void Hide()
    {
        Hidden.Invoke();
        Animator.StopAll();
    }
}

/// <summary>A button with which the player can read an explanation again.</summary>
public sealed class TutorialButtonView : Component
{
    ITutorialService? Tutorials => field ??= GlobalRegs.Regs.Resolve<ITutorialService>();

    public required TutorialIdEnum TutorialId { get; init; }
    public required string ShowPoint { get; init; }
    public required BaseButtonEx Button { get; init; }

    protected override void OnStart() =>
        Button.Clicked += () => Tutorials?.ShowTutorial(new(TutorialId, TutorialTypeEnum.InfoPopup, new(), ShowPoint));
}
