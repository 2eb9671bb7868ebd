using System.Numerics;
using Core.UI;
using Services.Configuration;
using Services.Database.LocalResources;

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

public enum StudioProjectConfigKeyEnum
{
    StudioConfig = 0,
}

/// <summary>One picture holds the backdrops of all rooms; each shows another strip of it.</summary>
public sealed record StudioConfig
{
    public string[] Ids { get; init; } = [];
    public float[] OffsetsX { get; init; } = [];
    public float[] OffsetsY { get; init; } = [];

    /// <summary>Where the backdrop stands in the world.</summary>
    public Vector3 ViewCoords { get; init; }

    /// <summary>False, and the first strip, for a studio that is not listed.</summary>
    public bool TryGetOffset(string id, out Vector2 offset)
    {
        int index = Array.IndexOf(Ids, id);
        offset = new(OffsetsX.ElementAtOrDefault(index), OffsetsY.ElementAtOrDefault(index));
        return index >= 0;
    }
}

public static class StudioConsts
{
    public static readonly IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS = new Dictionary<string, object?>
    {
        [nameof(StudioProjectConfigKeyEnum.StudioConfig)] = new StudioConfig
        {
            Ids = ["vintage", "DarkBlueToLightBlue", "sim", "indian", "DarkToLightBlue", "medieval", "japan", "newyork", "bar", "christmas", "beach", "record"],
            OffsetsX = [0, 0.02f, 0.06f, 0.09f, 0.12f, 0.15f, 0.18f, 0.21f, 0.24f, 0.27f, 0.30f, 0.33f],
            OffsetsY = new float[16],
        },
    };
}

public sealed class StudioInitializer(IRegs regs, ILogsService logsService, Transform root) : InitChainHandler(logsService)
{
    StudioService? _studio;

    protected override void OnBind()
    {
        var template = regs.Need<ILocalResourcesService>().Load<Template>("Studio/StudioView");
        regs.Need<IProjectConfigService>().RegisterDefaultValues(StudioConsts.DEFAULT_CONFIGS);
        _studio = new(
            regs.Config<StudioConfig>(StudioProjectConfigKeyEnum.StudioConfig), template, regs.Need<IRoomService>(), root,
            LogsService);
        regs.Bind<IStudioService>(_studio);
    }

    protected override void LocalChainStepRun(ChainParams args)
    {
        _studio!.InitAsync().Forget();
        Success(args);
    }
}
