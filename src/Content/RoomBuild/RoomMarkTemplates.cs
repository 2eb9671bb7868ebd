using Client.Gameplay.RoomBuild.Room.StepPointer;
using Content.Cameras;
using Content.Models.Rooms;

namespace Content.RoomBuild;

/// <summary>The marks that show where there is something to build.</summary>
static class RoomMarkTemplates
{
    const float AboveTheGround = 2.9f;

    /// <summary>Marks a step that is not built yet. The flag that the player sees belongs to the layout, where it can shrink away.</summary>
    public static SceneObject Flag() => new("flag");

    /// <summary>Hovers over flags and locks alike.</summary>
    public static SceneObject Pointer()
    {
        // A little towards the viewer, where furniture and its shadows seldom reach: that doesn't change its place in the picture.
        var model = RoomMarks.Pointer().Tip(-25).Scale(1.65f).At(0, 1, -1).Turn(CameraRig.ToViewer).ToModel();
        var arrow = new SceneObject("arrow").With(new ModelView { Model = model, ShadowRadius = 0 });
        return new SceneObject("pointer").With(new RoomPointerView(), new Animator().State(new AnimationClip("Hover", 1.1f)
            .Move(arrow.Transform, new(0, AboveTheGround, 0), new(0, AboveTheGround + 0.6f, 0), Ease.OutQuad, 0, 0.5f)
            .Move(arrow.Transform, new(0, AboveTheGround + 0.6f, 0), new(0, AboveTheGround, 0), Ease.InQuad, 0.5f).Looping(), isDefault: true)).Holding(arrow);
    }
}
