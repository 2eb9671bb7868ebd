using Core.Cameras.Motion;

namespace Content.Cameras;

/// <summary>
/// The camera of the game world: moved on the outside, turned within, and drawn back along its view at the inside, so that it always looks at the
/// place it was moved to.
/// </summary>
public static class CameraRig
{
    /// <summary>Degrees by which models, which face -z, turn to the viewer. He never walks around them.</summary>
    public const float ToViewer = -45;

    public static void Register() => Resources.Register("Cameras/CameraSettings", static () =>
        new CameraSettings(new("camera", Build), new(new Curve((0, 0.4f), (1, 1)))));

    static SceneObject Build()
    {
        // The nearest thing is as far away as the smallest zoom, the farthest the back of a room seen from its largest.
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
