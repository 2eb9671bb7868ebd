using Core.Cameras.Motion;

namespace Content.Cameras;

/// <summary>
/// The camera of the game world, in nested joints: the outer ones move it, the next ones turn it, and the innermost draws it back along its view. So
/// it always looks at the place to which it was moved.
/// </summary>
public static class CameraRig
{
    /// <summary>Degrees by which models, which face -z, are turned to the camera. It always looks from the same side.</summary>
    public const float ToViewer = -45;

    public static void Register() => Resources.Register("Cameras/CameraSettings", static () =>
        new CameraSettings(new("camera", Build), new(new Curve((0, 0.4f), (1, 1)))));

    static SceneObject Build()
    {
        // Near enough for the smallest zoom, and far enough to show the back of a room at the largest.
        var camera = new Camera { Near = 2, Far = 400 };
        SceneObject move = new("move"), offset = new("offset"), turn = new("turn"), tilt = new("tilt"), zoom = new("zoom");
        return new SceneObject("camera").With(new CameraView
        {
            CameraInst = camera,
            MoveHandler = move.Transform,
            OffsetHandler = offset.Transform,
            RotationHandlerX = turn.Transform,
            RotationHandlerY = tilt.Transform,
            ZoomHandler = zoom.Transform,
        }).Holding(move.Holding(offset.Holding(turn.Holding(tilt.Holding(zoom.Holding(
            new SceneObject("lens").With(camera, new Lens(camera, zoom.Transform))))))));
    }
}
