using System.Numerics;
using Client.Gameplay.RoomBuild.Room.Data;
using Client.Gameplay.RoomBuild.Room.Events;
using Client.Gameplay.RoomBuild.Room.Lights;
using Client.Gameplay.RoomBuild.Room.Views.Items;
using Client.Gameplay.RoomBuild.Room.Views.Locks;
using Core.Audio;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.RoomBuild.Room.Views;

/// <summary>One room on the screen. It lives for the whole run, but has a view and steps only between being entered and left.</summary>
public sealed class RoomViewModel
{
    const float CompleteAnimationSpread = 1.3f, CompleteAnimationOfItem = 0.8f;

    /// <summary>Where a room stands unless its preset says otherwise.</summary>
    public static readonly Vector3 DefaultRoomCoords = new(-4.1f, -0.6f, 3.64f);

    readonly RoomIdEnum _roomId;
    readonly RoomConfig _roomConfig;
    readonly ITemplatesPool _roomViewProvider, _itemObjectProvider, _commonRoomStepViewProvider;
    readonly Transform _roomsContainer;
    readonly ILightService _lightService;
    readonly IAudioService _audioService;
    readonly IRoomBlockStepViewFactory _blockViewFactory;
    readonly IRoomService _roomService;
    readonly ILogsService _logsService;
    readonly SortedDictionary<int, BaseRoomStepViewModel> _itemViewModels = [];
    IRoomView? _roomView;

    public RoomViewModel(
        RoomIdEnum roomId, RoomConfig roomConfig, ITemplatesPool roomViewProvider, Transform roomsContainer, ITemplatesPool itemObjectProvider,
        ILightService lightService, IAudioService audioService, IRoomBlockStepViewFactory blockViewFactory, IRoomService roomService,
        ILogsService logsService, ITemplatesPool commonRoomStepViewProvider)
    {
        (_roomId, _roomConfig, _roomViewProvider, _roomsContainer) = (roomId, roomConfig, roomViewProvider, roomsContainer);
        (_itemObjectProvider, _lightService, _audioService, _blockViewFactory) = (itemObjectProvider, lightService, audioService, blockViewFactory);
        (_roomService, _logsService, _commonRoomStepViewProvider) = (roomService, logsService, commonRoomStepViewProvider);
        roomService.RoomStepChanged += OnRoomStepChanged;
        roomService.RoomStateChanged += OnRoomStateChanged;
        roomService.AnythingChanged += ActualizeView;
    }

    /// <summary>Raised with the room's build step whenever the steps have been updated.</summary>
    public event Action<int>? StepChanged;

    public event Action<RoomStateEnum>? RoomStateChanged;

    public string ViewName => _roomConfig.ViewName;
    public RoomIdEnum Id => _roomConfig.Id;
    public string StudioId => _roomConfig.StudioId;
    public RoomStateEnum State => _roomService.GetRoomState(_roomId);
    public int CurrentStep => _roomService.GetRoomBuildStep(_roomId);

    /// <summary>Where a hidden prize can stand; null before the room was first shown.</summary>
    public IReadOnlyList<Transform>? SlotTransforms => _roomView?.SlotTransforms;

    /// <summary>Builds the room on the screen. Fails when its layout is missing.</summary>
    public async Task InitAsync(Action? callback)
    {
        var layout = await _roomViewProvider.GetInstanceAsync(ViewName);
        var view = layout?.Get<IRoomView>() ?? throw new InvalidOperationException($"There is no room layout \"{ViewName}\".");
        _roomView = view;
        DisposeSteps();
        foreach (var config in _roomConfig.Steps) await AddStepAsync(config, view.ItemContainers.FirstOrDefault(container => container.Step == config.Step));

        DoOnStepChanged(RoomItemChangeSourceEnum.Init);
        view.Init(this, _roomsContainer, _roomViewProvider, _itemObjectProvider, _roomConfig.Coords ?? DefaultRoomCoords);
        await _lightService.SwitchLightAsync(_roomConfig.LightId, view.LightRoot);
        callback?.Invoke();
    }

    /// <summary>Takes the room off the screen.</summary>
    public void Dispose()
    {
        DisposeSteps();
        _roomView?.Dispose();
    }

    public BuildRoomItemStateEnum GetItemState(int step) => CurrentStep >= step ? BuildRoomItemStateEnum.Ready : BuildRoomItemStateEnum.Broken;

    public int[] GetStepIndexes(RoomStepTypeEnum stepType) => [.. _roomConfig.Steps.Where(step => step.StepType == stepType).Select(step => step.Step)];

    /// <summary>−1 when no such step is left.</summary>
    public int GetClosestStepIndex(RoomStepTypeEnum stepType)
    {
        int current = CurrentStep;
        foreach (var step in _roomConfig.Steps)
            if (step.StepType == stepType && step.Step > current) return step.Step;
        return -1;
    }

    public BaseRoomStepViewModel? GetFirstAvailableItemViewModel(RoomStepTypeEnum stepType) => GetItemViewModel(GetClosestStepIndex(stepType));

    /// <summary>Null for an unknown step, and while the room is not shown.</summary>
    public BaseRoomStepViewModel? GetItemViewModel(int stepId) => _itemViewModels.GetValueOrDefault(stepId);

    async Task AddStepAsync(RoomStepConfig config, RoomItemContainer? container)
    {
        switch (config)
        {
            case BuildRoomStepConfig build:
                _itemViewModels[config.Step] = new BuildRoomStepViewModel(
                    build, this, container, _itemObjectProvider, _audioService, _logsService, _commonRoomStepViewProvider);
                break;
            case UnblockRoomStepConfig unblock:
                var blocker = _blockViewFactory.GetNewBlockView(this, unblock, container);
                _itemViewModels[config.Step] = blocker;
                await blocker.InitAsync();
                break;
        }
    }

    void DisposeSteps()
    {
        foreach (var step in _itemViewModels.Values) step.Dispose();
        _itemViewModels.Clear();
    }

    void DoOnStepChanged(RoomItemChangeSourceEnum source)
    {
        foreach (var step in _itemViewModels.Values) step.UpdateState(source);
        StepChanged?.Invoke(CurrentStep);
    }

    void OnRoomStepChanged(RoomStepChangeInfo info)
    {
        if (info.RoomId == Id) DoOnStepChanged(RoomItemChangeSourceEnum.StepChange);
    }

    void OnRoomStateChanged(RoomStateChangeInfo info)
    {
        if (info.RoomId != Id) return;
        if (info is { FromState: RoomStateEnum.GetRewards, ToState: RoomStateEnum.Done })
        {
            _audioService.PlaySound(AudioConstsClient.Room_CompleteAnimation);
            _roomView?.ShowRoomCompleteAnimation(new(CompleteAnimationSpread, CompleteAnimationOfItem));
        }
        RoomStateChanged?.Invoke(info.ToState);
    }

    void ActualizeView()
    {
        OnRoomStepChanged(new(Id, CurrentStep, 0));
        OnRoomStateChanged(new(Id, State, State));
    }
}
