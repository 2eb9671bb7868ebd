using System.Numerics;
using Client.Gameplay.Merge2.Merge2Field.Views;
using Client.Gameplay.Merge2.Profiles;
using Client.Gameplay.Ringroll.Field;
using Services.Database.PooledTemplates;
using Services.JsonSerialization;

namespace Client.Gameplay.Merge2.Merge2Field;

/// <summary>How far a blocked cell is from the nearest open one. Not saved: it is worked out from the saved block groups.</summary>
[JsonByName]
public enum M2CellBlockLevelEnum
{
    Free = 0,
    Unreachable = 1,

    /// <summary>Beside an open cell, and the only one that can be broken.</summary>
    WoodBox1 = 2,

    WoodBox2 = 3,
    WoodBox3 = 4,
}

/// <summary>What the cells need for their views.</summary>
/// <param name="MakeCell">A new cell view in the field.</param>
/// <param name="Pool">Items and blocks.</param>
/// <param name="FieldInfo">Knows the size of a cell.</param>
/// <param name="Logs">For views that can't be made.</param>
public sealed record M2CellViews(Func<M2CellView> MakeCell, ITemplatesPool Pool, IRingrollFieldInfoProvider FieldInfo, ILogsService Logs);

/// <summary>
/// One cell of the grid. Its item and block group are kept in the saved cells, not here. Its view is made when it is first opened, so that a field
/// which nobody has seen yet costs nothing.
/// </summary>
/// <param name="x">Row, from the top as the player sees the field.</param>
/// <param name="z">Place in the row, from the left.</param>
/// <param name="index">Place in the saved cells.</param>
/// <param name="center">In the field root's space.</param>
/// <param name="profile">Holds the saved cells.</param>
/// <param name="views">For all cells the same.</param>
public sealed class M2CellModel(int x, int z, int index, Vector3 center, Merge2ProfileComponent profile, M2CellViews views)
{
    readonly PooledCellPart _content = new(views), _block = new(views);
    M2CellView? _view;
    M2CellBlockLevelEnum _blockLevel;
    bool _isOpen;

    /// <summary>Raised when the view of the cell's block has been loaded.</summary>
    public event Action? BlockerTypeChanged;

    public int X => x;
    public int Z => z;
    public int Index => index;
    public Vector3 CellCenterWorldCoords => center;

    public M2ContentEnum ContentId
    {
        get => (M2ContentEnum)Cells.Contents[index] is var item && Enum.IsDefined(item) ? item : M2ContentEnum.None;
        set => Cells.SetContent(index, value);
    }

    /// <summary>A number of <see cref="M2BlockGroupEnum"/>.</summary>
    public int BlockGroup
    {
        get => Cells.Blocks[index];
        set => Cells.SetBlockGroup(index, (M2BlockGroupEnum)value);
    }

    public M2CellBlockLevelEnum BlockLevel
    {
        get => (M2BlockGroupEnum)BlockGroup switch
        {
            M2BlockGroupEnum.Unblocked => M2CellBlockLevelEnum.Free,
            M2BlockGroupEnum.Blocked => _blockLevel,
            _ => M2CellBlockLevelEnum.Unreachable,
        };
        set
        {
            if (_blockLevel == value) return;
            _blockLevel = value;
            RefreshBlock();
        }
    }

    public bool IsUnblocked => BlockGroup == (int)M2BlockGroupEnum.Unblocked;
    public bool IsBlocked => !IsUnblocked;
    public bool IsNotReachable => BlockGroup == (int)M2BlockGroupEnum.Unreachable;
    public bool HasContent => ContentId != M2ContentEnum.None;

    /// <summary>The item is being dragged, or flies.</summary>
    public bool IsContentHidden { get; private set; }

    public string CoordsInfo => $"{x}:{z}";
    public string CommonInfo => $"{CoordsInfo},{_blockLevel},{ContentId}";

    M2Cells Cells => profile.Cells!;

    /// <summary>Opens it for good; walls stay.</summary>
    public void Unblock()
    {
        if (!IsNotReachable) BlockGroup = (int)M2BlockGroupEnum.Unblocked;
    }

    // ---- views -----------------------------------------------------------------------------

    /// <summary>Shows the saved item and the block anew.</summary>
    public void Actualize()
    {
        RefreshContent();
        RefreshBlock();
    }

    public void Dispose()
    {
        _content.Clear();
        _block.Clear();
        if (_view.Exists()) _view.SceneObject.Destroy();
        _view = null;
    }

    /// <summary>Lets the whole cell rise or sink.</summary>
    public void SwitchCloseState(bool visible)
    {
        if (_isOpen == visible) return;
        _isOpen = visible;
        if (_view is null) MakeView();
        if (visible) _view!.PlayOpenAnimation();
        else _view!.PlayHideAnimation();
    }

    public void SetSelected(bool isSelected) => _view?.SetSelected(isSelected);
    public void ShowContentAttention() => _view?.ShowContentAttention();
    public void PlayMergeAnimation() => _view?.PlayMergeAnimation();

    /// <summary>Shows the player a possible merge: the item moves a little in this direction and returns.</summary>
    public void ShowWay(Vector3 way) => _view?.ShowWay(way);

    public void ShowClickAttention(M2BlockGroupEnum group)
    {
        if (group == M2BlockGroupEnum.Unblocked) _view?.ShowContentAttention();
        else _view?.ShowBlockAttention();
    }

    /// <summary>Shows the item again after a drag or a flight.</summary>
    public void Show() => SetContentVisible(true);

    /// <summary>Hides the item while it is dragged or flies. It still belongs to the cell.</summary>
    public void Hide() => SetContentVisible(false);

    /// <summary>Called when the item of any cell has changed.</summary>
    internal void OnContentChanged(int changedIndex)
    {
        if (changedIndex == index) RefreshContent();
    }

    void SetContentVisible(bool isVisible)
    {
        IsContentHidden = !isVisible;
        _view?.ContentContainer.SceneObject.SetActive(isVisible);
    }

    void MakeView()
    {
        _view = views.MakeCell();
        (_view.Index, _view.X, _view.Z) = (index, x, z);
        _view.SetPosition(center);
        SetContentVisible(!IsContentHidden);
        Actualize();
    }

    void RefreshContent()
    {
        if (_view is null) return;
        _content.Show(HasContent ? ContentId.ToString() : null, _view.ContentContainer, views.FieldInfo.Merge2CellSize, shown =>
        {
            var item = shown.Get<M2ContentView>() ?? shown.Add<M2ContentView>();
            item.SetLookAt(true, true, false);
            item.SetOffsetPoint(M2Consts.FieldCellContentContainerOffset);
            _view.Furnished.Invoke(BlockLevel);
        });
    }

    void RefreshBlock()
    {
        if (_view is null) return;
        string? block = _blockLevel == M2CellBlockLevelEnum.Free ? null : _blockLevel.ToString();
        _block.Show(block, _view.BlockContainer, views.FieldInfo.Merge2CellSize, _ => BlockerTypeChanged?.Invoke());
        _view.Furnished.Invoke(BlockLevel);
    }

    public override string ToString() => $"{nameof(M2CellModel)}: {x}, {z}, {index}, {_blockLevel}, Content: {(profile.Cells is null ? "" : ContentId)}";

    /// <summary>An object from the pool, shown in the cell. When requests overlap, only the latest one is shown.</summary>
    sealed class PooledCellPart(M2CellViews views)
    {
        string? _wanted;
        SceneObject? _shown;

        public void Clear() => Show(null, null, Vector3.One, null);

        public void Show(string? template, Transform? container, Vector3 scale, Action<SceneObject>? whenShown)
        {
            TakeAway();
            _wanted = template;
            if (template is not null) LoadAsync(template, container, scale, whenShown).Forget();
        }

        async Task LoadAsync(string template, Transform? container, Vector3 scale, Action<SceneObject>? whenShown)
        {
            var instance = await views.Pool.GetInstanceAsync(template);
            if (_wanted != template || !container.Exists())
            {
                views.Pool.ReturnInstanceToPool(instance);
                return;
            }
            if (instance is null)
            {
                views.Logs.Error($"There is no template \"{template}\" for the merge board.");
                return;
            }
            TakeAway();
            _shown = instance;
            instance.Transform.SetParent(container);
            instance.Transform.LocalPosition = Vector3.Zero;
            instance.Transform.LocalScale = scale;
            whenShown?.Invoke(instance);
        }

        void TakeAway()
        {
            // Detached first: the cell may be scaled to zero, or about to be destroyed.
            _shown?.Transform.SetParent(null);
            views.Pool.ReturnInstanceToPool(_shown);
            _shown = null;
        }
    }
}
