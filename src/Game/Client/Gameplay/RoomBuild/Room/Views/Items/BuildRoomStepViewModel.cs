using System.Numerics;
using Client.Gameplay.RoomBuild.Room.Data;
using Core.Audio;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.RoomBuild.Room.Views.Items;

/// <summary>An item that is bought with gold: its broken look goes, its built one comes.</summary>
public sealed class BuildRoomStepViewModel(
    BuildRoomStepConfig config, RoomViewModel roomViewModel, RoomItemContainer? itemViewContainer, ITemplatesPool roomItemViewObjectProvider,
    IAudioService audioService, ILogsService logsService, ITemplatesPool commonItemViewObjectProvider)
    : BaseRoomStepViewModel(config, roomViewModel)
{
    const string FlagTemplateName = "room_item_flag", NothingToShow = "none";
    const float ChangeDuration = 1;

    IRoomItemView? _itemViewComponent;
    SceneObject? _itemViewObject;
    Sequence? _hideSequence, _appearSequence;
    bool _isViewLoading, _isDisposed;
    string? _activeTemplateName;

    public override Vector3 WorldCoordsOfView => itemViewContainer?.Container.Position ?? Vector3.Zero;
    public override Vector3 AttentionPointCoords => itemViewContainer?.FocusPointCoords ?? Vector3.Zero;
    public override Transform? ViewTransform => itemViewContainer?.Container;

    protected override void AfterUpdateState(BuildRoomItemStateEnum state, RoomItemChangeSourceEnum source)
    {
        UpdateFlagView();
        if (_hideSequence is { IsPlaying: true })
        {
            _hideSequence.Kill();
            ReturnItem();
        }
        _appearSequence?.Kill();
        _hideSequence = new Sequence().Paused();
        audioService.PlaySound(AudioConsts.SFX_ROOM_ITEM_UPGRADE);
        if (_itemViewObject is not null)
        {
            if (_itemViewComponent?.HideSequence(new(source, ChangeDuration)) is { } hide) _hideSequence.Append(hide);
            _hideSequence.AppendCallback(ReturnItem);
        }
        _hideSequence.AppendCallback(() => CreateViewAsync(state, source).Forget());
        _hideSequence.Play();
    }

    protected override void AfterDispose()
    {
        _isDisposed = true;
        _activeTemplateName = null;
        _appearSequence?.Kill();
        _hideSequence?.Kill();
        (_appearSequence, _hideSequence) = (null, null);
        _itemViewComponent?.Dispose();
        ReturnItem();
    }

    async Task CreateViewAsync(BuildRoomItemStateEnum state, RoomItemChangeSourceEnum source)
    {
        if (itemViewContainer is null) return;
        TryInitFlagViewAsync(itemViewContainer).Forget();
        string name = state switch
        {
            BuildRoomItemStateEnum.Broken => itemViewContainer.BrokenAssetName,
            BuildRoomItemStateEnum.Ready => itemViewContainer.ReadyAssetName,
            _ => throw new ArgumentOutOfRangeException(nameof(state), state, "An item has no such look."),
        };
        bool isShownOrComing = _isViewLoading || (_itemViewObject is not null && _itemViewComponent is not null);
        if (isShownOrComing && string.Equals(name, _activeTemplateName, StringComparison.OrdinalIgnoreCase)) return;
        _activeTemplateName = name;
        if (string.IsNullOrEmpty(name) || name.Equals(NothingToShow, StringComparison.OrdinalIgnoreCase))
        {
            ReturnItem();
            return;
        }

        _isViewLoading = true;
        SceneObject? loaded;
        try { loaded = await roomItemViewObjectProvider.GetInstanceAsync(name); }
        finally { _isViewLoading = false; }
        if (_isDisposed || _activeTemplateName != name)
        {
            roomItemViewObjectProvider.ReturnInstanceToPool(loaded);
            return;
        }
        if (_itemViewObject != loaded) ReturnItem();
        if (loaded is null) return;

        _itemViewObject = loaded;
        var view = _itemViewComponent = loaded.Get<IRoomItemView>()
            ?? throw new InvalidOperationException($"The room item {name} has no {nameof(IRoomItemView)}.");
        logsService.Verbose($"Room item view {name} state={state}");
        _appearSequence = new Sequence().Paused().AppendCallback(() =>
        {
            view.Init(itemViewContainer.Container);
            if (state == BuildRoomItemStateEnum.Ready) itemViewContainer.DoOnReady();
        });
        if (view.GetAppearSequence(new(source, ChangeDuration)) is { } appear) _appearSequence.Append(appear);
        _appearSequence.Play();
    }

    void ReturnItem()
    {
        var item = _itemViewObject;
        (_itemViewObject, _itemViewComponent) = (null, null);
        roomItemViewObjectProvider.ReturnInstanceToPool(item);
    }

    void UpdateFlagView()
    {
        if (itemViewContainer?.FlagView is { } flag && flag.Exists()) flag.SceneObject.SetActive(RoomViewModel.CurrentStep < Step);
    }

    async Task TryInitFlagViewAsync(RoomItemContainer container)
    {
        if (container.FlagView.Exists()) return;
        var flag = await commonItemViewObjectProvider.GetInstanceAsync(FlagTemplateName);
        if (flag is null) return;
        if (container.FlagView.Exists())
        {
            commonItemViewObjectProvider.ReturnInstanceToPool(flag);
            return;
        }
        container.FlagView = flag.Transform;
        flag.Transform.SetParent(container.FocusPoint ?? container.Container);
        flag.Transform.LocalPosition = Vector3.Zero;
        flag.Transform.Rotation = Quaternion.Identity;
        UpdateFlagView();
    }
}
