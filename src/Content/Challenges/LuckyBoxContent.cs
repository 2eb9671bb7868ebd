using System.Numerics;
using Client.Gameplay.LuckyBox;
using Content.Challenges.Screens;
using Content.Models.Challenges;
using Content.Story.Tutorials;
using Content.Ui.Kit;
using Core.Animations.State;
using Features.Tutorials;
using Services.WorldInteractions;

namespace Content.Challenges;

/// <summary>Nine eggs in a nest.</summary>
static class LuckyBoxContent
{
    const int Side = 3;
    const float Apart = 1.55f, Bottom = 0.3f, Ground = -Models.Challenges.Tower.BoardHeight;

    public static void Register()
    {
        var catalogue = EngineHost.Current.Catalogue;
        catalogue.AddTemplate("challenges", "LuckyContainerView_Egg", Nest, "luckybox_view");
        catalogue.AddTemplate("challenges", "LuckyBoxUI", LuckyBoxScreen.Build, "luckybox_ui");
    }

    static SceneObject Nest()
    {
        var eggs = new SceneObject[Side * Side];
        for (int i = 0; i < eggs.Length; i++)
        {
            eggs[i] = Egg(LuckyNest.Colours[i]);
            eggs[i].Transform.LocalPosition = new((i % Side - 1) * Apart, Ground + Bottom, (i / Side - 1) * Apart);
        }
        var middle = eggs[eggs.Length / 2];
        middle.With(TutorialTargets.InWorld(middle, TutorialFocusTargetTypeEnum.Tutorial_Focus_LuckyBox_Pick));
        var nest = new SceneObject("nest").With(new ModelView { Model = LuckyNest.Nest().ToModel(), ShadowRadius = 0, GroundHeight = Ground });
        nest.Transform.LocalPosition = new(0, Ground, 0);
        var body = new SceneObject("body").Holding(nest).Holding(eggs);
        var appear = new AnimationClip("appear").Scale(body.Transform, 0.01f, 1, Ease.OutBack, end: 0.5f);
        // One after the other the eggs pop up in the nest.
        for (int i = 0; i < eggs.Length; i++)
            appear.Pop(eggs[i].Transform, 0.25f + i * 0.05f, 0.6f + i * 0.05f);
        var proxy = new AnimatorProxy();
        var view = new LuckyBoxContainerView { AnimatorProxy = proxy, LuckyBoxes = [.. eggs.Select(static egg => egg.Get<LuckyBoxView>()!)] };
        var rocking = new Rocking(eggs) { Enabled = false };
        view.ChoosingChanged.AddListener(isChoosing => rocking.Enabled = isChoosing);
        view.EndsSoon.AddListener(isSoon => rocking.IsUrgent = isSoon);
        return new SceneObject("lucky boxes").With(
            new Animator().State(appear, isDefault: true).State(new AnimationClip("hide").Scale(body.Transform, 1, 0.01f, Ease.InBack)), proxy, view,
            rocking).Holding(body);
    }

    static SceneObject Egg(uint colour)
    {
        var look = new SceneObject("shell").With(new ModelView { Model = LuckyNest.Egg(colour).ToModel(), GroundHeight = Ground + Bottom });
        var burst = new Particles
        {
            Models = [LuckyNest.Shard(colour).ToModel()], Burst = 16, Size = new(0.7f, 1.5f), Speed = new(2, 4.5f), Life = new(0.5f, 0.9f),
            Box = new(0.5f, 0.8f, 0.5f),
        };
        var sparkle = new SceneObject("sparkle").With(new Particles
        {
            Models = [Models.Forms.Ball(0.5f).Paint(0xFFFFFF, 0.4f, 0.6f).ToModel()], Tints = Palette.Party, Burst = 12, Size = new(0.06f, 0.16f),
            Speed = new(2.5f, 5), Life = new(0.5f, 1),
        });
        var shards = new SceneObject("shards").With(burst).Holding(sparkle);
        shards.Transform.LocalPosition = new(0, 0.6f, 0);
        var rising = new SceneObject("rising").Holding(look, shards);
        var (collider, touch) = (new BoxCollider { Center = new(0, 0.66f, 0), Size = new(1, 1.32f, 1) }, new InteractiveCollider());
        var view = new LuckyBoxView
        {
            InteractiveCollider = touch, Collider = collider, View = look, OffsetTransform = rising.Transform, Fx = burst,
        };
        view.OpenStarted.AddListener(seconds => Tremble(look.Transform, seconds));
        return new SceneObject("egg").With(collider, touch, view).Holding(rising);
    }

    /// <summary>Now and then one of the closed eggs rocks in the nest: take me!</summary>
    sealed class Rocking(IReadOnlyList<SceneObject> eggs) : Component
    {
        const float Pause = 1.1f, ShortPause = 0.07f, Swing = 0.09f;

        float _left = Pause;

        /// <summary>Set when time is nearly up: then eggs rock in quick succession, and rattle for a player who looks elsewhere.</summary>
        public bool IsUrgent { get; set; }

        protected override void OnUpdate(float delta)
        {
            _left = MathF.Min(_left, IsUrgent ? ShortPause : Pause) - delta;
            if (_left > 0) return;
            _left = Pause;
            var egg = eggs[RandomSource.Int(0, eggs.Count)].Get<LuckyBoxView>()!;
            bool isResting = egg.OffsetTransform.LocalPosition == Vector3.Zero && egg.OffsetTransform.LocalRotation.IsIdentity;
            if (egg.View.ActiveSelf && isResting) Sway(egg.OffsetTransform, Swing, 11, -9, 6, -3, 0);
            if (IsUrgent) Sound.Play("luckybox_egg_rattle");
        }
    }

    /// <summary>The egg trembles more and more until its shell breaks.</summary>
    static void Tremble(Transform shell, float seconds)
    {
        const int beats = 9;
        shell.PunchScale(new(0.14f, -0.12f, 0.14f), seconds / 2);
        Sway(shell, seconds / beats, [.. Enumerable.Range(1, beats).Select(static i => i == beats ? 0 : (i % 2 * 2 - 1) * 2.5f * i)]);
    }

    /// <summary>
    /// Rocks the egg from side to side. Each swing is told where it begins: read back from the egg, -5 degrees would be 355, and it would spin once
    /// around.
    /// </summary>
    static void Sway(Transform egg, float seconds, params ReadOnlySpan<float> angles)
    {
        var swaying = new Sequence(egg);
        float from = 0;
        foreach (float angle in angles)
        {
            swaying.Append(egg.SpinTo(new(0, 0, angle), seconds).From(new(0, 0, from)));
            from = angle;
        }
    }
}
