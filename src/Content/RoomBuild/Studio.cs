using Client.Gameplay.RoomBuild.Room.Studio;
using Content.Models.Rooms;

namespace Content.RoomBuild;

/// <summary>What lies behind the rooms: a soft gradient for each, found by the offset of its strip.</summary>
static class Studio
{
    static readonly StudioConfig Strips = (StudioConfig)StudioConsts.DEFAULT_CONFIGS[nameof(StudioProjectConfigKeyEnum.StudioConfig)]!;

    public static SceneObject Build()
    {
        var view = new StudioView();
        var backdrop = new Backdrop();
        view.OffsetChanged.AddListener((x, _) => backdrop.Show(DesignAt(x)));
        return new SceneObject("studio").With(view, backdrop);
    }

    static RoomDesign DesignAt(float offset) =>
        RoomDesigns.All.MinBy(design => Strips.TryGetOffset(design.Name, out var strip) ? MathF.Abs(strip.X - offset) : 1)!;

    /// <summary>Paints behind whatever light shines.</summary>
    sealed class Backdrop : Component
    {
        (Color Bottom, Color Top)? _colours;

        public void Show(RoomDesign design) => _colours = (Color.Of(design.Backdrop.Bottom), Color.Of(design.Backdrop.Top));

        protected override void OnUpdate(float delta)
        {
            if (_colours is var (bottom, top) && EngineHost.Current.World.Light is { } light) (light.BackdropBottom, light.BackdropTop) = (bottom, top);
        }
    }
}
