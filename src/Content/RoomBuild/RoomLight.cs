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

    /// <summary>The sun comes out over a finished room for a while.</summary>
    /// <param name="root">Holds the room's light.</param>
    public static void Celebrate(SceneObject root, float seconds)
    {
        if (root.GetInChildren<WorldLight>() is not { } light) return;
        var (sun, sky) = (light.Sun, light.Sky);
        Tweens.Value(0, 1, seconds, time =>
        {
            float more = MathF.Sin(time * MathF.PI);
            light.Sun = sun * (1 + 0.28f * more);
            light.Sky = sky * (1 + 0.12f * more);
        }, light).SetEase(Ease.Linear);
    }
}
