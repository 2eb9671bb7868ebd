using Client.Gameplay.RoomBuild.Room.Lights;
using Content.Models.Rooms;

namespace Content.RoomBuild;

static class RoomLight
{
    public static SceneObject Build(RoomDesign design)
    {
        var lamp = new SceneObject("lamp").With(design.MakeLight());
        return new SceneObject("light").With(new StaticLightView { Container = lamp.Transform }).Holding(lamp);
    }
}
