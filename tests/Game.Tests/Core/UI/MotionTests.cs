using System.Numerics;
using Core.UI.Motion;
using Engine;
using Kind = Core.UI.Motion.TweenLibAnimationTypeEnum;

namespace Game.Tests.Core.UI;

public sealed class MotionTests : IDisposable
{
    readonly TestHost _host = new();
    readonly List<string> _heard = [];

    public void Dispose() => _host.Dispose();

    /// <summary>Position and scale at once, in the middle and at the end.</summary>
    [Theory]
    [InlineData(Kind.LocalScale_ZeroToOne, "0 0 0 0, 0 0 0 0.5, 0 0 0 1")]
    [InlineData(Kind.ScaleCurrentToTarget, "7 7 7 3, 7 7 7 3.5, 7 7 7 4")]
    [InlineData(Kind.MoveLocalX_ToZero, "4 0 0 3, 2 0 0 3, 0 0 0 3")]
    [InlineData(Kind.MoveDownFromZero, "0 0 0 3, 0 -2 0 3, 0 -4 0 3")]
    [InlineData(Kind.MoveBackToZero, "0 0 -4 3, 0 0 -2 3, 0 0 0 3")]
    [InlineData(Kind.None, "7 7 7 3, 7 7 7 3, 7 7 7 3")]
    public void ThingsComeAndGoByTheirPreset(Kind kind, string expected)
    {
        bool isScaled = kind is Kind.LocalScale_ZeroToOne;
        var thing = new SceneObject("thing").Transform;
        (thing.LocalPosition, thing.LocalScale) = (isScaled ? Vector3.Zero : new(7), new(3));
        Assert.Equal(kind == Kind.None, TweenLibClientUtils.GetRoomItemAnimationTween(kind, thing, 1, 4, Ease.Linear) is null);
        var poses = new List<string> { Pose() };
        for (int i = 0; i < 2; i++)
        {
            _host.Frames(30);
            poses.Add(Pose());
        }
        Assert.Equal(expected, string.Join(", ", poses));

        string Pose()
        {
            var place = thing.LocalPosition;
            return $"{place.X:0.#} {place.Y:0.#} {place.Z:0.#} {thing.LocalScale.X:0.#}".Replace("-0 ", "0 ");
        }
    }

    [Fact]
    public void APanelThatIsCalledBackTurnsAroundWhereItIs()
    {
        SceneObject panel = SceneObject.Ui("panel"), away = SceneObject.Ui("away");
        panel.RectTransform!.Place(0, 0.5f, 100, 0, 100, 100);
        away.RectTransform!.Place(0, 0.5f, -100, 0, 0, 0);
        Canvas.Make("canvas").Holding(panel, away);
        var visibility = new TweenVisibilityComponent(
            panel.Add(new MoveTweenComponent { Container = panel.RectTransform, HideTargetCoords = away.RectTransform }));
        panel.Add(visibility);
        visibility.AfterDisabledWithAnimation.AddListener(() => _heard.Add("hidden"));
        visibility.AfterEnabledWithAnimation.AddListener(() => _heard.Add("shown"));

        Ask(false);
        _host.Run(0.5f);
        Assert.InRange(panel.RectTransform.AnchoredPosition.X, -20, 20);
        // The hidden place stays at its edge in a window of another shape.
        _host.Platform.Window.Size = new(720, 960);
        Ask(true);
        _host.Run(1.1f);
        Assert.Equal(100, panel.RectTransform.AnchoredPosition.X);
        Ask(false);
        _host.Run(1.1f);
        Assert.Equal(-100, panel.RectTransform.AnchoredPosition.X, 0.01);
        Assert.Equal(["shown", "hidden"], _heard);

        void Ask(bool isVisible) => visibility.SetVisible(new(new(isVisible, isAnimated: true, 1)));
    }

    [Fact]
    public void ATimeLineRunsEachTweenBehindItsSlot()
    {
        var thing = new SceneObject("thing");
        var animator = new CustomTweenAnimator();
        animator.Setup(thing.Transform, [new(TweenAnimationTypeEnum.ScaleLocal, Vector3.One, new(2), 0.2f,
            [new(TweenActionEnum.In, 0.5f), new(TweenActionEnum.Idle, 1), new(TweenActionEnum.BackToOrigin, 0.5f)])]);
        thing.Add(animator);
        _host.Frame();
        animator.Restart();
        _host.Run(0.65f);
        Assert.Equal(1, thing.Transform.LocalScale.X);
        _host.Run(0.6f);
        Assert.Equal(2, thing.Transform.LocalScale.X);
        _host.Run(1.5f);
        Assert.Equal(1, thing.Transform.LocalScale.X);
    }
}
