using System.Numerics;
using Core.UI.Popups;
using Features.Consent;
using Services.Configuration;
using Services.Database.DbContext;
using Services.Database.PooledTemplates;

namespace Features.Cutscenes;

/// <summary>
/// Loads the cutscene and plays it. It begins when the popup has appeared, the cutscene has been loaded and the consent window is gone.
/// </summary>
public sealed class CutscenePopupViewModel : PopupViewModel
{
    readonly ICutscenePopupView _view;
    readonly ContentCatalogTemplatesPool _cutscenes;
    readonly IUserConsentService _consent;

    SceneObject? _cutscene;
    string _cutsceneId = "";
    int _request;
    bool _isLoading, _hasAppeared;

    public CutscenePopupViewModel(
        PopupContainerViewModel container, IPopupView view, IConfigProxy<CutscenesConfig> config, IDatabaseService database,
        IUserConsentService consent, IEventBus eventBus, ILogsService logsService) : base(container, view, logsService, eventBus)
    {
        (_view, _consent) = ((ICutscenePopupView)view, consent);
        _view.MainButtonClicked += OnMainButtonClicked;
        _view.SkipClicked += TellSkip;
        _cutscenes = new(
            new(config.Config?.DatabaseLabels ?? []), database, logsService);
    }

    public CutsceneView? CurrentCutsceneView { get; private set; }
    public float CurrentSlideProgressElapsedNormalized => CurrentCutsceneView is { } cutscene ? 1 - cutscene.CurrentSlideProgressNormalized : 0;
    public CutsceneViewStateEnum CurrentCutsceneViewState => CurrentCutsceneView?.ViewState ?? CutsceneViewStateEnum.Uninited;

    /// <summary>What the skip button does.</summary>
    public void Skip()
    {
        TellSkip();
        Hide();
    }

    protected override void BeforeShowImpl(PopupOpenParams? openParams)
    {
        _hasAppeared = false;
        Release();
        ShowProgress();
        _view.SetInteractive(false);
        if (openParams is CutscenePopupOpenParams cutscene) LoadAsync(cutscene.CutsceneId).Forget();
    }

    protected override void AfterAppearAnimationCompleted(PopupOpenParams openParams)
    {
        _hasAppeared = true;
        TryStart();
        _view.SetInteractive(true);
    }

    protected override void BeforeHideImpl(PopupOpenParams openParams)
    {
        // A cutscene that is still loading comes too late.
        _request++;
        if (CurrentCutsceneView is not { } cutscene) return;
        cutscene.FrameTicked -= ShowProgress;
        cutscene.SlideSwitched -= OnSlideSwitched;
        cutscene.Dispose();
    }

    /// <summary>Releases the cutscene only now: until here it could still be seen.</summary>
    protected override void AfterHideAnimationCompleted(PopupOpenParams openParams) => Release();

    async Task LoadAsync(string cutsceneId)
    {
        int request = ++_request;
        (_cutsceneId, _isLoading) = (cutsceneId, true);
        var cutscene = await _cutscenes.GetInstanceAsync(cutsceneId);
        if (request != _request)
        {
            _cutscenes.ReturnInstanceToPool(cutscene);
            return;
        }
        _cutscene = cutscene;
        if (cutscene?.Get<CutsceneView>() is { } player)
        {
            cutscene.Transform.SetParent(_view.ContentRoot);
            cutscene.Transform.LocalScale = Vector3.One;
            cutscene.RectTransform!.AnchoredPosition = Vector2.Zero;
            player.Init();
            player.FrameTicked += ShowProgress;
            player.SlideSwitched += OnSlideSwitched;
            CurrentCutsceneView = player;
        }
        await _consent.Settled;
        if (request != _request) return;
        _isLoading = false;
        TryStart();
    }

    void TryStart()
    {
        if (_isLoading || !_hasAppeared) return;
        if (CurrentCutsceneView is { } cutscene)
        {
            cutscene.StartCutscene(Hide);
            return;
        }
        LogsService.Error($"There is no cutscene \"{_cutsceneId}\".");
        Hide();
    }

    void Release()
    {
        _cutscenes.ReturnInstanceToPool(_cutscene);
        (_cutscene, CurrentCutsceneView) = (null, null);
    }

    void ShowProgress()
    {
        _view.SetSlideProgress(CurrentSlideProgressElapsedNormalized);
        _view.SetNextLabelVisible(CurrentCutsceneViewState == CutsceneViewStateEnum.SwitchCompleted);
    }

    void OnSlideSwitched(int index) => EventBusInst.Fire(new CutscenesEvents.CutsceneSlideChangedEvent(_cutsceneId, index));

    // The button can still be pressed while the popup closes.
    void OnMainButtonClicked()
    {
        if (IsActive) CurrentCutsceneView?.ChangeIndex(1);
    }

    void TellSkip() => EventBusInst.Fire(new CutscenesEvents.CutsceneSkippedEvent(_cutsceneId, CurrentCutsceneView?.ActiveSlideIndex ?? -1));
}
