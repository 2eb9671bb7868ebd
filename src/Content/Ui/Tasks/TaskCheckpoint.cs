using Content.Ui.Kit;
using Core.Animations.State;
using Core.UI.Buttons;
using Core.UI.Texts;

namespace Content.Ui.Tasks;

/// <summary>A prize that stands on the bar of the day. It shines as soon as the bar has reached it.</summary>
public sealed class TaskCheckpoint : Component
{
    public const float Size = 164;

    public required ButtonEx Button { get; init; }
    public required Image Icon { get; init; }
    public required TextProxy Reward { get; init; }

    /// <summary>Plays "locked", "readytotake" and "taken".</summary>
    public required AnimatorProxy Animator { get; init; }

    public required CanvasGroup Group { get; init; }
    public required CanvasGroup Padlock { get; init; }

    /// <summary>Rays around it.</summary>
    public required CanvasGroup ClaimDecoration { get; init; }

    /// <summary>0 to 1 along the bar.</summary>
    public float Position { set => RectTransform!.Place(value, 0.5f, 0, 0, Size, Size); }

    public static SceneObject Make()
    {
        var (group, padlock, claim, proxy) = (new CanvasGroup(), new CanvasGroup(), new CanvasGroup { Alpha = 0, BlocksPointer = false }, new AnimatorProxy());
        var icon = new Image();
        var reward = Texts.Amount("reward", Texts.White(38));
        var button = Buttons.Make("checkpoint", new(Size, Size - 10, 48, 12, 38), new(0xFFFFFF, 0xFFE7A0, 0xDDA94A),
            SceneObject.Ui("icon").With(icon).At(0, 38, 108, 108), reward.At(0.5f, 0, 0, 32, Size - 24, 48));
        return SceneObject.Ui("checkpoint place")
            .With(group, proxy, new TaskCheckpoint
            {
                Button = button.Button(), Icon = icon, Reward = reward.Text(), Animator = proxy, Group = group, Padlock = padlock, ClaimDecoration = claim,
            })
            .With(new Animator()
                .State(new AnimationClip("locked").Scale(button.Transform, 1, 1), isDefault: true)
                .State(new AnimationClip("readytotake").Scale(button.Transform, 1, 1.22f, Ease.OutQuad, end: 0.15f)
                    .Scale(button.Transform, 1.22f, 1.08f, Ease.OutBack, 0.15f, 0.5f))
                .State(new AnimationClip("taken").Scale(button.Transform, 1, 0, Ease.InBack, end: 0.3f)))
            .Holding(
                SceneObject.Ui("shine").With(claim).Holding(SceneObject.Ui("rays").With(new Sunburst()).Filling()).Filling(-70, -70, -70, -70),
                button.Put(0, 0),
                SceneObject.Ui("padlock").With(padlock).Holding(Pictures.Of("lock").At(0, 0, 62, 62)).At(1, 1, -10, -14, 62, 62))
            .Sized(Size, Size);
    }
}
