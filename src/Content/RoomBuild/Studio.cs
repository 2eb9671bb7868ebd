using Client.Gameplay.RoomBuild.Room.Lights;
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

    /// <summary>Sets the background of lights that belong to rooms. Other lights have their own.</summary>
    sealed class Backdrop : Component
    {
        RoomDesign? _design;
        WorldLight? _seen;

        public void Show(RoomDesign design)
        {
            _design = design;
            _seen = null;
        }

        protected override void OnUpdate(float delta)
        {
            if (_design is null || EngineHost.Current.World.Light is not { } light || light == _seen) return;
            _seen = light;
            if (light.SceneObject.GetInParents<ILightView>() is null) return;
            (light.BackdropBottom, light.BackdropTop) = (Color.Of(_design.Backdrop.Bottom), Color.Of(_design.Backdrop.Top));
        }
    }
}
