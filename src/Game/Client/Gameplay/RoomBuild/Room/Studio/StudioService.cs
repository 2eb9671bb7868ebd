using Core.UI;
using Services.Configuration;

namespace Client.Gameplay.RoomBuild.Room.Studio;

/// <summary>Shows the backdrop that belongs to the room.</summary>
public interface IStudioService : IAsyncInitializer
{
    void SetStudioId(string id);
}

public sealed class StudioService : IStudioService
{
    readonly IConfigProxy<StudioConfig> _config;
    readonly Template? _viewTemplate;
    readonly IRoomService _roomService;
    readonly Transform _root;
    readonly ILogsService _logsService;
    StudioView? _view;
    string _activeStudioId = "";

    public StudioService(IConfigProxy<StudioConfig> config, Template? viewTemplate, IRoomService roomService, Transform root, ILogsService logsService)
    {
        (_config, _viewTemplate, _roomService, _root, _logsService) = (config, viewTemplate, roomService, root, logsService);
        roomService.RoomIndexChangeNextRoomViewCreated += OnRoomChanged;
    }

    public Task InitAsync()
    {
        _view = _viewTemplate?.Make().Get<StudioView>() ?? throw new InvalidOperationException("There is no studio.");
        _view.SetParent(_root);
        _view.Transform.Position = _config.Config.ViewCoords;
        if (_activeStudioId.Length > 0) SetStudioId(_activeStudioId);
        return Task.CompletedTask;
    }

    public void SetStudioId(string id)
    {
        _activeStudioId = id;
        if (!_config.Config.TryGetOffset(id, out var offset)) _logsService.Warning($"The studio \"{id}\" is not listed.");
        _view?.SetOffset(offset.X, offset.Y);
    }

    void OnRoomChanged(RoomIdEnum roomId)
    {
        if (_roomService.GetRoomConfig(roomId) is { } room) SetStudioId(room.StudioId);
    }
}

/// <summary>The backdrop itself; its template shows the strip that begins at the offset.</summary>
public sealed class StudioView : SceneBehaviourEx
{
    public EngineEventFloatFloat OffsetChanged { get; } = new();

    public void SetOffset(float x, float y) => OffsetChanged.Invoke(x, y);
}
