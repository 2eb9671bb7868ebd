using System.Numerics;
using Core.Audio;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.RoomBuild.Room.HiddenPrizes;

/// <summary>Shows the prize of one room in its hiding place. The view is loaded when the prize is first to be seen, and kept from then on.</summary>
public sealed class HiddenPrize3DViewModel
{
    readonly HiddenPrizeModel _model;
    readonly IRoomService _rooms;
    readonly ITemplatesPool _views;
    readonly string _templateName;
    readonly ILogsService _logsService;
    IHiddenPrize3DView? _view;
    bool _isAskedFor, _isOpening;

    public HiddenPrize3DViewModel(HiddenPrizeModel model, IRoomService rooms, ITemplatesPool views, string templateName, ILogsService logsService)
    {
        (_model, _rooms, _views, _templateName, _logsService) = (model, rooms, views, templateName, logsService);
        model.Updated += _ => UpdateView();
    }

    /// <summary>Without a view there is no animation, and the callback runs at once.</summary>
    public void Open(float durationSec, IAudioService audioService, Action onEnd)
    {
        if (_view is not { } view || !_model.IsInCurrentRoom)
        {
            onEnd();
            return;
        }
        _isOpening = true;
        view.SetInteractive(false);
        new Sequence().AppendInterval(durationSec).Insert(0, view.GetOpenSequence(durationSec, audioService)).AppendCallback(() =>
        {
            _isOpening = false;
            UpdateView();
            onEnd();
        });
    }

    void UpdateView()
    {
        if (_view is not { } view)
        {
            if (_model.IsVisibleAndReady && !_isAskedFor) LoadAsync().Forget();
            return;
        }
        // A prize that is being opened stays in view, although the wait for the next one has begun. It goes when the player leaves the room.
        if (_isOpening && _model.IsInCurrentRoom) return;
        view.SetCoords(_model.ViewSlotCoords);
        view.SetVisible(_model.IsVisibleAndReady);
        view.SetInteractive(_model.IsVisibleAndReady);
    }

    async Task LoadAsync()
    {
        _isAskedFor = true;
        var instance = await _views.GetInstanceAsync(_templateName);
        if (instance?.GetInChildren<HiddenPrize3DView>(includeInactive: true) is not { } view)
        {
            _logsService.Error($"There is no hidden prize \"{_templateName}\".");
            return;
        }
        instance.Transform.SetParent(_rooms.ActivityRoot.Root);
        (instance.Transform.LocalRotation, instance.Transform.LocalScale) = (Quaternion.Identity, Vector3.One);
        view.ClickedEvent += () =>
        {
            view.SetInteractive(false);
            _model.Click();
        };
        _view = view;
        UpdateView();
    }
}

public sealed class HiddenPrizeOpenChainHandler(HiddenPrize3DViewModel viewModel, float durationSec, ILogsService logsService, IAudioService audioService)
    : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args) => viewModel.Open(durationSec, audioService, () => TryRunNext(args));
}
