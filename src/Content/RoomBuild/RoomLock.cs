using System.Numerics;
using Client.Gameplay.RoomBuild.Room.Views.Locks;
using Content.Models;
using Content.Models.Rooms;
using Core.Audio;
using Core.UI.Animations;
using Gameplay.Currencies;

namespace Content.RoomBuild;

/// <summary>A padlock as high as a man. Opened, it springs up and is gone: nothing of it stays in the finished room.</summary>
static class RoomLock
{
    const float ToViewer = -45;

    public static SceneObject Build()
    {
        var (active, bow) = Look("active", isFrozen: false);
        var (frozen, _) = Look("frozen", isFrozen: true);
        SceneObject shaken = new("shaken"), body = new("body");
        body.Transform.LocalEuler = new(0, ToViewer, 0);
        shaken.Transform.LocalScale = new(1.3f);
        shaken.Holding(active, frozen);

        var animator = new Animator()
            .State(new AnimationClip(nameof(LockAnimationNameEnum.LockIdle))
                .Scale(body.Transform, 1, 1).Move(body.Transform, Vector3.Zero, Vector3.Zero).Turn(bow, Vector3.Zero, Vector3.Zero).Move(bow, Vector3.Zero, Vector3.Zero))
            .State(new AnimationClip(nameof(LockAnimationNameEnum.UnlockIdle)).Scale(body.Transform, 0, 0))
            .State(new AnimationClip(nameof(LockAnimationNameEnum.UnlockEnter))
                .Turn(shaken.Transform, Vector3.Zero, new(0, 0, 8), Ease.OutQuad, 0, 0.04f).Turn(shaken.Transform, new(0, 0, 8), new(0, 0, -8), Ease.InOutQuad, 0.04f, 0.1f)
                .Turn(shaken.Transform, new(0, 0, -8), Vector3.Zero, Ease.OutBack, 0.1f, 0.16f)
                .Move(bow, Vector3.Zero, new(0, 0.45f, 0), Ease.OutBack, 0.16f, 0.26f).Turn(bow, Vector3.Zero, new(0, 50, 0), Ease.OutBack, 0.24f, 0.36f)
                .Move(body.Transform, Vector3.Zero, new(0, 1.6f, 0), Ease.OutQuad, 0.45f, 0.62f)
                .Scale(body.Transform, 1, 0, Ease.InBack, 0.55f, 0.72f))
            .State(new AnimationClip("Shake")
                .Turn(shaken.Transform, Vector3.Zero, new(0, 0, 10), Ease.OutQuad, 0, 0.2f).Turn(shaken.Transform, new(0, 0, 10), new(0, 0, -10), Ease.InOutQuad, 0.2f, 0.5f)
                .Turn(shaken.Transform, new(0, 0, -10), Vector3.Zero, Ease.OutBack, 0.5f), layer: 1);

        AnimatorProxy proxy = new() { Animator = animator };
        BoxCollider collider = new() { Center = new(0, 1.2f, 0), Size = new(2.2f, 2.6f, 2.2f) };
        AudioComponent audio = new();
        var view = new BuildBlockerView { AnimatorProxy = proxy, Collider = collider, ActiveView = active.Transform, FrozenView = frozen.Transform, AudioComponent = audio };
        active.Holding(Counter());
        return new SceneObject("lock").With(animator, proxy, audio, collider, view).Holding(body.Holding(shaken));
    }

    /// <summary>"1/3" on a tag before the lock.</summary>
    static SceneObject Counter()
    {
        var text = new WorldLabel { Size = 0.66f };
        var keys = new BuildBlockerBalanceView { CurrencyType = GameCurrencyConsts.KEY };
        keys.BalanceChanged.AddListener(balance => text.Text = balance);
        SceneObject writing = new SceneObject("text").With(text), tag = Shown("tag", RoomMarks.PriceTag()).With(keys).Holding(writing);
        writing.Transform.LocalPosition = new(0, 0.42f, -0.14f);
        tag.Transform.LocalPosition = new(0, 0, -1.05f);
        tag.Transform.LocalEuler = new(35, 0, 0);
        return tag;
    }

    static (SceneObject Look, Transform Bow) Look(string name, bool isFrozen)
    {
        SceneObject bow = Shown("bow", RoomMarks.LockBow(isFrozen)), look = Shown(name, RoomMarks.LockBody(isFrozen)).Holding(bow);
        return (look, bow.Transform);
    }

    static SceneObject Shown(string name, Shape shape)
    {
        var view = new ModelView { Model = shape.ToModel(), ShadowRadius = 0 };
        return new SceneObject(name).With(view, new Resting(view));
    }
}
