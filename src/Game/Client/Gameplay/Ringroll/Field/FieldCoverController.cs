using System.Numerics;
using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Merge2.Merge2Field.Views;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Field;
using Core.Coroutines;
using Core.Input;
using Core.Probabilities;
using Core.UI.Fly;
using Core.UI.Localization;
using Core.UI.Tooltips;
using Core.Utilities;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Services.Configuration;
using Services.Database.DbContext;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.Ringroll.FieldCover;

/// <summary>The tiles that hide the merge board while the dice board is played.</summary>
public interface IFieldCoverController
{
    event Action<CoverClickContext>? CoverClicked;

    void SetVisible(bool isVisible, bool isInstant);
    void SetInteractive(bool isInteractive);
}

/// <summary>Lays the tiles out, opens and closes them ring by ring, and pays for taps on them: a toy for idle fingers.</summary>
public sealed class FieldCoverController : IFieldCoverController
{
    const string TileTemplate = "ringroll_cell_cover";
    const string Layer = "cover_plane";
    const float RayLength = 256, SecondsBetweenRings = 0.12f;

    readonly Transform _root;
    readonly IRingrollFieldInfoProvider _fieldInfo;
    readonly IConfigProxy<M2FieldConfig> _fieldConfig;
    readonly IConfigProxy<ProbableRewardsConfig> _rewardsConfig;
    readonly IConfigProxy<FieldCoverClickConfig> _clickConfig;
    readonly ITemplatesPool _tilesPool;
    readonly IProbabilityService _probabilityService;
    readonly IRewardsService _rewardsService;
    readonly ITooltipsService _tooltipsService;
    readonly ILocalizationService _localizationService;
    readonly Merge2FieldAnimator _animator;
    readonly RayHit[] _hits = new RayHit[32];

    /// <summary>Includes the slots, which stand in front of the tiles: a tap on a slot is not meant for the tile behind it.</summary>
    readonly int _layerMask = Layers.Mask(Layer, SlotTooltips.Layer);

    /// <summary>By column and row. A tile whose template failed is missing.</summary>
    RingrollCellCoverView?[,] _tiles = new RingrollCellCoverView?[0, 0];

    bool _isVisible, _isInteractive = true;
    int _clicksCount;

    public FieldCoverController(
        Transform root, IRingrollFieldInfoProvider fieldInfo, IConfigProxy<M2FieldConfig> fieldConfig, IConfigProxy<ProbableRewardsConfig> rewardsConfig,
        IConfigProxy<FieldCoverClickConfig> clickConfig, ITemplatesPool tilesPool, ICoroutineService coroutineService, IInputService inputService,
        IProbabilityService probabilityService, IRewardsService rewardsService, ITooltipsService tooltipsService, ILocalizationService localizationService)
    {
        (_root, _fieldInfo, _fieldConfig, _rewardsConfig, _clickConfig) = (root, fieldInfo, fieldConfig, rewardsConfig, clickConfig);
        (_tilesPool, _probabilityService, _rewardsService) = (tilesPool, probabilityService, rewardsService);
        (_tooltipsService, _localizationService) = (tooltipsService, localizationService);
        _animator = new(
            () => _tiles.GetLength(0), () => _tiles.GetLength(1),
            (x, z, visible) => _tiles[x, z]?.ShowSwitchAnimation(visible, isInstant: false), coroutineService, SecondsBetweenRings);
        inputService.InputTick += OnInputTick;
    }

    public event Action<CoverClickContext>? CoverClicked;

    public async Task InitAsync()
    {
        var container = new SceneObject("CellsCoversContainer").Transform;
        container.SetParent(_root);
        container.LocalPosition = RingrollConsts.OFFSET_COVER;

        var (cell, field) = (_fieldInfo.Merge2CellSize, _fieldInfo.FieldSize);
        int countX = _fieldConfig.Config.CellsCountX, countZ = _fieldConfig.Config.CellsCountZ;
        _tiles = new RingrollCellCoverView?[countX, countZ];
        for (int x = 0; x < countX; x++)
            for (int z = 0; z < countZ; z++)
            {
                if ((await _tilesPool.GetInstanceAsync(TileTemplate))?.Get<RingrollCellCoverView>() is not { } tile) continue;
                tile.SetParent(container);
                tile.SetPosition(new(cell.X * ((countX - 1) / 2f - x), 0, cell.Z * (z - (countZ - 1) / 2f)));
                _tiles[x, z] = tile;
            }
        PhysicsUtils.GetColliderPlane(Layer, new(field.X, 0.1f, field.Z), container, Layers.Of(Layer));
    }

    public void SetVisible(bool isVisible, bool isInstant)
    {
        _isVisible = isVisible;
        if (!isInstant)
        {
            _animator.SetVisible(isVisible);
            return;
        }
        _animator.Stop();
        foreach (var tile in _tiles) tile?.ShowSwitchAnimation(isVisible, isInstant: true);
    }

    public void SetInteractive(bool isInteractive) => _isInteractive = isInteractive;

    void OnInputTick(InputData input)
    {
        if (!_isInteractive || !_isVisible || !input.IsSimpleClick || input.IsHoverOverUIElementOnButtonDown) return;
        if (PhysicsUtils.RaycastObjectsNonAlloc(input.LookPointRay, _hits, RayLength, _layerMask) == 0) return;
        if (_hits[0].SceneObject?.Layer != Layers.Of(Layer)) return;
        if (FindTile(_hits[0].Point) is not { } tile) return;

        tile.Push();
        if (_clicksCount >= _clickConfig.Config.MaxClicksPerSession)
            _tooltipsService.Tell(_localizationService.Get("RINGROLL_COVER_CLICK_THRESHOLD_REACHED"), height: 0.35f, duration: 1, isAlone: true);
        else Pay(input.PointerScreenCoords);
    }

    RingrollCellCoverView? FindTile(Vector3 point)
    {
        var cell = _fieldInfo.Merge2CellSize;
        int countX = _tiles.GetLength(0), countZ = _tiles.GetLength(1);
        if (_tiles.Length == 0) return null;
        // The far edges still belong to the last column and row.
        int column = Math.Clamp((int)MathF.Floor(countX / 2f - point.X / cell.X), 0, countX - 1);
        int row = Math.Clamp((int)MathF.Floor(countZ / 2f + point.Z / cell.Z), 0, countZ - 1);
        return _tiles[column, row];
    }

    void Pay(Vector3 from)
    {
        var reward = _probabilityService.GetRandomWithProbability(_rewardsConfig.Config.Rewards.GetValues());
        _rewardsService.GetApplyOneRewardChainHandler(new(
            reward, nameof(RewardRequestPointEnum.FieldCoverClick), new(new DefaultFlyOriginProvider(_ => from)), new(), ApplyRewards: true))
            .Run(new ApplyRewardsParams());
        CoverClicked?.Invoke(new(++_clicksCount));
    }
}

/// <param name="ClicksCount">Paid taps of this run, the latest included.</param>
public readonly record struct CoverClickContext(int ClicksCount);

public sealed record FieldCoverClickConfig
{
    public float RewardFlyDuration { get; init; }
    public float CoverPushAmplitudeMax { get; init; }
    public float ClickIntervalSec { get; init; } = 0.5f;
    public int MaxClicksPerSession { get; init; }
}

/// <summary>The step of the hub's start-up that closes the middle of the board.</summary>
public sealed class FieldCoverInitializer(IRegs regs, Transform root, IProjectConfigService configs, ILogsService logsService) : InitChainHandler(logsService)
{
    FieldCoverController? _cover;

    protected override void OnBind()
    {
        // The size of the grid is a setting of the merge board. If that board could not be made, nobody has registered its settings yet.
        configs.RegisterDefaultValues(M2Consts.DEFAULT_CONFIGS);
        var pool = new ContentCatalogTemplatesPool(
            new(64, 1, ["ringroll_cell_cover"], nameof(MergeMode.Intersection)), regs.Need<IDatabaseService>(), LogsService);
        _cover = new(
            root, regs.Need<IRingrollFieldInfoProvider>(), regs.Config<M2FieldConfig>(M2ProjectConfigKeyEnum.M2FieldConfig),
            regs.Config<ProbableRewardsConfig>(RingrollProjectConfigKeyEnum.Economy_FieldCoverClickConfig),
            regs.Config<FieldCoverClickConfig>(RingrollProjectConfigKeyEnum.FieldCoverClickConfig), pool,
            regs.Need<ICoroutineService>(), regs.Need<IInputService>(), regs.Need<IProbabilityService>(), regs.Need<IRewardsService>(),
            regs.Need<ITooltipsService>(), regs.Need<ILocalizationService>());
        regs.Bind<IFieldCoverController>(_cover);
    }

    protected override void LocalChainStepRun(ChainParams args) => PassOnAfter(LayOutAsync(), args);

    async Task LayOutAsync()
    {
        await _cover!.InitAsync();
        _cover.SetVisible(true, isInstant: false);
    }
}
