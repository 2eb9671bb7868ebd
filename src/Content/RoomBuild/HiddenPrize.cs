using System.Numerics;
using Client.Gameplay.RoomBuild.Room.HiddenPrizes;
using Content.Cameras;
using Content.Models.Rooms;
using Content.Story.Tutorials;
using Features.Tutorials;

namespace Content.RoomBuild;

/// <summary>The present that hides in a finished room. It hops in its place, so that an attentive player can find it.</summary>
static class HiddenPrize
{
    /// <summary>
    /// The touch area is moved towards the camera, which makes no difference on the screen. In its real place, the touch areas of furniture could
    /// cover it, as they are larger than what is seen.
    /// </summary>
    static readonly Vector3 TouchPlace = Vector3.UnitY + 5 * new Vector3(0.5f, 0.7f, -0.5f);

    public static SceneObject Build()
    {
        var present = new SceneObject("present").With(new ModelView
        {
            Model = RoomMarks.HiddenPrize().Turn(CameraRig.ToViewer).ToModel(), GroundHeight = RoomDesign.Floor, ShadowRadius = 1.15f,
        });
        SceneObject mesh = new("mesh"), container = new("container");
        var (collider, burst, place) = (new BoxCollider { Center = TouchPlace, Size = new(2.4f, 2.6f, 2.4f) }, RoomEffects.Burst(), present.Transform);
        var party = new SceneObject("party").With(burst);
        party.Transform.LocalPosition = new(0, 1.4f, 0);
        // The present crouches, jumps, lands and rests.
        var hop = new AnimationClip("hop", 2.4f).Looping()
            .Value(squash => place.LocalScale = Squashed(squash), 0, 0.16f, Ease.OutQuad, end: 0.08f)
            .Value(squash => place.LocalScale = Squashed(squash), 0.16f, -0.08f, Ease.OutQuad, 0.08f, 0.16f)
            .Move(place, Vector3.Zero, new(0, 0.9f, 0), Ease.OutQuad, 0.08f, 0.2f).Move(place, new(0, 0.9f, 0), Vector3.Zero, Ease.InQuad, 0.2f, 0.32f)
            .Value(squash => place.LocalScale = Squashed(squash), -0.08f, 0.12f, Ease.InQuad, 0.16f, 0.34f)
            .Value(squash => place.LocalScale = Squashed(squash), 0.12f, 0, Ease.OutBack, 0.34f, 0.46f);
        var prize = new SceneObject("hidden prize");
        var target = TutorialTargets.InWorld(prize, TutorialFocusTargetTypeEnum.Tutorial_Focus_Room_HiddenPrizeView);
        // The lesson frames the present where it rests, not where it is in the middle of a jump.
        target.BeforeMeasured.AddListener(() => (place.LocalPosition, place.LocalScale) = (Vector3.Zero, Vector3.One));
        // Each room has a present of its own. The target comes and goes with the mesh, so that the lesson explains the one that is shown.
        return prize
            .With(collider, new HiddenPrize3DView { MeshContainer = container.Transform, MeshView = mesh, Collider = collider, FxOpenView = burst })
            .Holding(container.Holding(mesh.With(new Animator().State(hop, isDefault: true), target).Holding(present)), party);

        static Vector3 Squashed(float squash) => new(1 + squash, 1 - squash, 1 + squash);
    }
}
