using System.Numerics;
using Client.Gameplay.RoomBuild.Room.Views.Locks;
using Content.Cameras;
using Content.Models.Rooms;
using Content.Story.Tutorials;
using Core.Animations.State;
using Core.Audio;
using Features.Tutorials;
using Gameplay.Currencies;

namespace Content.RoomBuild;

/// <summary>A padlock as high as a man. Opened, it springs up and is gone: nothing of it stays in the finished room.</summary>
static class RoomLock
{
    public static SceneObject Build()
    {
        var (active, bow) = Look("active", isFrozen: false);
        var (frozen, _) = Look("frozen", isFrozen: true);
        SceneObject shaken = new("shaken"), body = new("body"), tag = Counter(), party = new SceneObject("party").With(RoomEffects.Burst());
        party.Transform.LocalPosition = new(0, 2.6f, 0);
        AudioComponent audio = new();
        body.Transform.LocalEuler = new(0, CameraRig.ToViewer, 0);
        shaken.Transform.LocalScale = new(1.3f);
        shaken.Holding(active, frozen);

        var animator = new Animator()
            .State(new AnimationClip(nameof(LockAnimationNameEnum.LockIdle))
                .Scale(body.Transform, 1, 1).Move(body.Transform, Vector3.Zero, Vector3.Zero).Scale(tag.Transform, 1, 1)
                .Move(bow, Vector3.Zero, Vector3.Zero).Turn(bow, Vector3.Zero, Vector3.Zero).Turn(shaken.Transform, Vector3.Zero, Vector3.Zero))
            .State(new AnimationClip(nameof(LockAnimationNameEnum.UnlockIdle)).Scale(body.Transform, 0, 0))
            .State(Shaking(new(nameof(LockAnimationNameEnum.UnlockEnter)), shaken.Transform, 8, end: 0.16f)
                // The tag disappears at once, as it would already count the keys for the next lock.
                .Scale(tag.Transform, 0, 0)
                .Do(0.16f, () => audio.PlaySound("lock_click"))
                .Move(bow, Vector3.Zero, new(0, 0.45f, 0), Ease.OutBack, 0.16f, 0.26f).Turn(bow, Vector3.Zero, new(0, 50, 0), Ease.OutBack, 0.24f, 0.36f)
                .Move(body.Transform, Vector3.Zero, new(0, 1.6f, 0), Ease.OutQuad, 0.45f, 0.62f).Scale(body.Transform, 1, 0, Ease.InBack, 0.55f, 0.72f)
                .Do(0.7f, () =>
                {
                    party.Get<Particles>()!.Play();
                    audio.PlaySound(AudioConsts.SFX_ROOM_ITEM_UPGRADE);
                }))
            .State(Shaking(new("Shake"), shaken.Transform, 10, end: 1), layer: 1);

        AnimatorProxy proxy = new() { Animator = animator };
        BoxCollider collider = new() { Center = new(0, 1.2f, 0), Size = new(2.2f, 2.6f, 2.2f) };
        var view = new BuildBlockerView
        {
            AnimatorProxy = proxy, Collider = collider, ActiveView = active.Transform, FrozenView = frozen.Transform, AudioComponent = audio,
        };
        active.Holding(tag);
        var all = new SceneObject("lock");
        // The tutorial explains only the lock that can be opened next.
        var target = TutorialTargets.InWorld(all, TutorialFocusTargetTypeEnum.Tutorial_Focus_Room_FirstBlockEncouter, isToBeTapped: false);
        target.Enabled = false;
        view.ActiveStateEntered.AddListener(() => target.Enabled = true);
        view.FrozenStateEntered.AddListener(() => target.Enabled = false);
        return all.With(animator, proxy, audio, collider, view, target).Holding(body.Holding(shaken), party);
    }

    static AnimationClip Shaking(AnimationClip clip, Transform thing, float degrees, float end)
    {
        Vector3 left = new(0, 0, degrees), right = -left;
        return clip.Turn(thing, Vector3.Zero, left, Ease.OutQuad, 0, end * 0.2f).Turn(thing, left, right, Ease.InOutQuad, end * 0.2f, end * 0.5f)
            .Turn(thing, right, Vector3.Zero, Ease.OutBack, end * 0.5f, end);
    }

    /// <summary>The tag in front of the lock with the count of keys, like "1/3".</summary>
    static SceneObject Counter()
    {
        var text = new WorldLabel { Size = 0.66f };
        var keys = new BuildBlockerBalanceView { CurrencyType = GameCurrencyConsts.KEY };
        keys.BalanceChanged.AddListener(balance => text.Text = balance);
        SceneObject writing = new SceneObject("text").With(text), tag = Resting.Make("tag", RoomMarks.PriceTag().ToModel()).With(keys).Holding(writing);
        writing.Transform.LocalPosition = new(0, 0.42f, -0.14f);
        tag.Transform.LocalPosition = new(0, 0, -1.05f);
        tag.Transform.LocalEuler = new(35, 0, 0);
        return tag;
    }

    static (SceneObject Look, Transform Bow) Look(string name, bool isFrozen)
    {
        var bow = Resting.Make("bow", RoomMarks.LockBow(isFrozen).ToModel());
        var look = Resting.Make(name, RoomMarks.LockBody(isFrozen).ToModel()).Holding(bow);
        return (look, bow.Transform);
    }
}
