using Core.UI.Localization;
using Core.UI.Popups;
using Services.Configuration;
using Services.Database.PooledTemplates;
using Services.JsonSerialization;

namespace Features.Dialogs;

/// <summary>Shows one sentence after the other. It lives on from one dialog to the next.</summary>
public sealed class DialogPopupViewModel : PopupViewModel
{
    readonly IConfigProxy<DialogsConfig> _config;
    readonly ITemplatesPool _figures;
    readonly ILocalizationService _localization;
    readonly IDialogPopupView _view;

    DialogConfig? _dialog;
    IDialogActorView? _figure;
    int _step, _figureRequest;

    public DialogPopupViewModel(
        PopupContainerViewModel container, IPopupView view, IConfigProxy<DialogsConfig> config, ITemplatesPool actorViewsPool,
        IEngineLifecycle lifecycle, ILocalizationService localization, ILogsService logsService, IEventBus eventBus)
        : base(container, view, logsService, eventBus)
    {
        (_config, _figures, _localization, _view) = (config, actorViewsPool, localization, (IDialogPopupView)view);
        Watch(h => lifecycle.FrameTick += h, h => lifecycle.FrameTick -= h, OnFrameTick);
    }

    public DialogViewStateEnum ViewState { get; private set; }

    public void SetViewState(DialogViewStateEnum state) => ViewState = state;

    protected override void InitImpl() => _view.MainButtonClicked += OnMainButtonClicked;

    protected override void OnCloseClicked()
    {
        EventBusInst.Fire(new DialogGameEvents.DialogSkipEvent(_dialog?.Id ?? "", _step));
        Hide();
    }

    /// <summary>A dialog that was skipped goes on where it was left, if no other one came between. One that was heard to its end begins anew.</summary>
    protected override void BeforeShowImpl(PopupOpenParams? openParams)
    {
        if (openParams is not DialogPopupOpenParams { DialogId: var dialogId }) return;
        var dialog = _config.Config?.GetDialogConfig(dialogId);
        if (dialog is not null && dialog.Id == _dialog?.Id && ViewState != DialogViewStateEnum.CloseEntered)
        {
            LogsService.Verbose($"[dialogConfig = {dialog}]");
            return;
        }
        (_dialog, _step, ViewState) = (dialog, -1, DialogViewStateEnum.SwitchNextEntered);
        if (dialog is not null) EventBusInst.Fire(new DialogGameEvents.DialogStartEvent(dialogId));
    }

    void OnFrameTick(float delta)
    {
        if (ViewState != DialogViewStateEnum.SwitchNextEntered || !IsActive) return;
        if (_dialog?.Steps is not { } steps || _step + 1 >= steps.Length)
        {
            LogsService.Error("The dialog has nothing to say.");
            Close();
            return;
        }
        _step++;
        EventBusInst.Fire(new DialogGameEvents.DialogStepChangedEvent(_step, _dialog.Id));
        ViewState = DialogViewStateEnum.SwitchWaiting;
        Show(steps[_step]);
        ViewState = DialogViewStateEnum.ReadyWaiting;
    }

    void Show(DialogStepConfig sentence)
    {
        _view.SetDialogTitle(sentence.ShowTitle, _localization.Get(sentence.Title) ?? "");
        _view.SetDialogMessage(sentence.ShowMessage, _localization.Get(sentence.Message) ?? "");
        ShowFigureAsync(sentence.ActorsConfig).Forget();
    }

    async Task ShowFigureAsync(DialogActorsConfig? actor)
    {
        int request = ++_figureRequest;
        _figures.ReturnInstanceToPool(_figure?.ThisSceneObject);
        _figure = null;
        if (actor is not { IsActorVisible: true }) return;
        var figure = await _figures.GetInstanceAsync(actor.ActorId);
        // Meanwhile the player may have gone on.
        if (request != _figureRequest)
        {
            _figures.ReturnInstanceToPool(figure);
            return;
        }
        _figure = figure?.Get<IDialogActorView>();
        if (_figure is null) LogsService.Warning($"There is no figure \"{actor.ActorId}\".");
        _view.SetActorView(_figure, actor.ActorSide);
        _figure?.SetEmotion(actor.Emotion);
    }

    void OnMainButtonClicked()
    {
        // The button can still be pressed while the popup closes.
        if (!IsActive || ViewState == DialogViewStateEnum.None) return;
        if (_step >= _dialog?.Steps.Length - 1) Close();
        else ViewState = DialogViewStateEnum.SwitchNextEntered;
    }

    void Close()
    {
        ViewState = DialogViewStateEnum.CloseEntered;
        Hide();
    }
}

[JsonByName]
public enum DialogViewStateEnum
{
    None = 0,
    AnimationWaiting = 1,

    /// <summary>The next sentence comes in the next frame.</summary>
    SwitchNextEntered = 2,

    SwitchWaiting = 3,

    /// <summary>A sentence is shown and waits for the player.</summary>
    ReadyWaiting = 4,

    /// <summary>The last sentence was read.</summary>
    CloseEntered = 5,
}
