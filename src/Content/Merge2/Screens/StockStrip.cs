using System.Numerics;
using Client.Gameplay.Merge2.Drops;
using Content.Ui.Kit;
using Core.Patterns.Mediators;
using Core.UI.Buttons;
using Core.UI.Elements;

namespace Content.Merge2.Screens;

/// <summary>Items that wait for a free cell, in a drawer that scrolls to the side.</summary>
public sealed class StockStrip
{
    public const float Height = 168;

    /// <summary>Between two items. It belongs to them, half to each: whoever presses there means one of them.</summary>
    const float Gap = 14;

    const float Tile = 136;

    /// <summary>Items that scroll to the side have faded out before they reach the round ends of the drawer.</summary>
    const float End = 24, Fading = 70;

    static readonly PlateStyle Drawer = Plates.Night with
    {
        Radius = 50,
        RimWidth = 5,
        Top = Color.Of(Palette.Night),
        Bottom = Color.Of(Palette.Mix(Palette.Night, Palette.NightLight, 0.6f)),
    };

    readonly SceneObject _row = SceneObject.Ui("row").With(new HorizontalLayout { FitsWidth = true });

    public StockStrip()
    {
        Empty = Texts.Fixed("M2_STOCK_EMPTY", Texts.White(40)).Filling(40, 0, 40);
        var place = _row.RectTransform!;
        (place.AnchorMin, place.AnchorMax, place.Pivot, place.SizeDelta) = (new(0, 0), new(0, 1), new(0, 0.5f), default);
        var scroll = new ScrollArea { Content = place, Horizontal = true, Vertical = false, Soft = (Fading, Fading), Seen = (0.2f, 0.2f), StopsFirst = false };
        Element = SceneObject.Ui("stock").With(new Panel { Style = Drawer, IsPointerTarget = true }).Holding(
            Empty, SceneObject.Ui("window").With(new TouchArea(), new ClipArea(), scroll).Filling(End, 14, End, 14).Holding(
                _row, SoftEnd.Make(Drawer, isLeft: true, Fading, () => Depth(-place.AnchoredPosition.X)),
                SoftEnd.Make(Drawer, isLeft: false, Fading, () => Depth(place.AnchoredPosition.X + place.Size.X - ((RectTransform)place.Parent!).Size.X))));

        static float Depth(float hidden) => Math.Clamp(hidden / End, 0, 1);
    }

    public SceneObject Element { get; }

    /// <summary>Shown while there are no items.</summary>
    public SceneObject Empty { get; }

    /// <summary>Makes the view that the game fills.</summary>
    public DropsPanelView Connect()
    {
        var tile = SceneObject.Repeatable(MakeTile);
        _row.Holding(tile);
        return Element.Add(new DropsPanelView
        {
            DropViews = [tile.Get<DropView>()!], EmptyInfoView = Empty.Add(new TextMediatorComponent { VisibilityComponent = Shown.Of(Empty) }),
        });
    }

    static SceneObject MakeTile()
    {
        var count = Texts.Open("count", Texts.White(36));
        var (picture, updater, button) = (new Image(), new SpriteUpdater(), new DropItemButtonMediatorComponent());
        updater.SpriteChanged.AddListener(sprite => picture.Sprite = sprite);
        var face = SceneObject.Ui("face").With(new Panel { Style = Plates.Cell(0xFBE3C6) with { Radius = 36, RimWidth = 6 } }).Filling(Gap / 2, 0, Gap / 2)
            .Holding(
                SceneObject.Ui("item").With(picture).At(0, 8, 116, 116),
                SceneObject.Ui("tag").With(new Panel { Style = Plates.Tag(Palette.Merge, 22) }).At(1, 0, -32, 22, 62, 44).Holding(count.Filling(7, 0, 7)));
        return SceneObject.Ui("drop").With(
            new TouchArea(), new ButtonEx(), button, updater, new DrawsOut { Button = button },
            new DropView { Container = face.RectTransform!, DropButton = button, CountText = count.Text(), SpriteUpdater = updater })
            .Sized(Tile + Gap, Tile).Holding(face);
    }

    /// <summary>Dragged upwards, an item leaves the drawer. Dragged to the side, it scrolls the whole row.</summary>
    sealed class DrawsOut : Component, IBeginDrag, IDrag, IEndDrag
    {
        ScrollArea? _drawer;
        Vector2 _place;

        public required DropItemButtonMediatorComponent Button { get; init; }

        public void OnBeginDrag(PointerEvent pointer)
        {
            _drawer = SceneObject.GetInParents<ScrollArea>();
            if (_drawer is null) return;
            _place = _drawer.Position;
            _drawer.OnBeginDrag(pointer);
        }

        public void OnDrag(PointerEvent pointer)
        {
            if (_drawer is null) return;
            var way = pointer.Position - pointer.PressPosition;
            // A hand that scrolls trembles a little, may come back to where it began, or slip out at the top. No way to the field is that flat.
            float flattest = pointer.Position.Y < _drawer.RectTransform!.ScreenRect.MaxY ? 1 : 0.25f;
            if (way.Y < MathF.Max(UiPointer.DragThreshold, flattest * MathF.Abs(way.X)))
            {
                _drawer.OnDrag(pointer);
                return;
            }

            _drawer.OnEndDrag(pointer);
            // That was no scrolling, though the row has followed the hand a little: the next press here must find the same item.
            _drawer.Position = _place;
            _drawer = null;
            Button.DrawOut();
        }

        public void OnEndDrag(PointerEvent pointer)
        {
            _drawer?.OnEndDrag(pointer);
            _drawer = null;
        }
    }
}
