using System.Numerics;

namespace Engine.Tests;

public class LifeTests
{
    sealed class Diary(List<string> pages, string name) : Component
    {
        protected override void OnCreated() => pages.Add($"{name} created");
        protected override void OnEnabled() => pages.Add($"{name} enabled");
        protected override void OnStart() => pages.Add($"{name} start");
        protected override void OnUpdate(float delta) => pages.Add($"{name} update");
        protected override void OnDisabled() => pages.Add($"{name} disabled");
        protected override void OnDestroyed() => pages.Add($"{name} destroyed");
    }

    sealed class GoesLastThenAway : Component
    {
        protected override void OnEnabled() => Transform.SetAsLastSibling();
        protected override void OnDisabled() => SceneObject.Destroy();
    }

    [Fact]
    public void AComponentLivesThroughItsStagesInOrder()
    {
        using var host = new TestHost();
        var pages = new List<string>();
        var parent = new SceneObject("parent");
        parent.SetActive(false);
        var child = new SceneObject("child");
        child.Transform.SetParent(parent.Transform);
        child.Add(new Diary(pages, "child"));
        host.Frame();
        Assert.Empty(pages);

        parent.SetActive(true);
        Assert.Equal(["child created", "child enabled"], pages);
        host.Frames(2);
        parent.SetActive(false);
        host.Frame();
        parent.Destroy();
        Assert.Equal(["child created", "child enabled", "child start", "child update", "child update", "child disabled", "child destroyed"], pages);
        Assert.False(child.Exists());
    }

    [Fact]
    public void WhoeverMovesOrGoesWhileTheParentIsSwitchedHidesNobody()
    {
        using var host = new TestHost();
        SceneObject first = new("first"), second = new("second"), parent = new("parent");
        parent.SetActive(false);
        parent.Holding(first, second);
        first.Add(new GoesLastThenAway());
        parent.SetActive(true);
        Assert.True(second.ActiveInTree);
        first.Transform.SetAsFirstSibling();
        parent.SetActive(false);
        Assert.False(second.ActiveInTree);
    }

    [Fact]
    public void NothingOfATemplateIsCreatedBeforeAllOfItStands()
    {
        using var host = new TestHost();
        var pages = new List<string>();
        var template = new Template("Toy", () => new SceneObject("toy")
            .With(new Diary(pages, "toy"))
            .Holding(new SceneObject("lid").With(new Diary(pages, "lid"))));
        var toy = template.Make();
        Assert.Equal(["toy created", "toy enabled", "lid created", "lid enabled"], pages);
        Assert.Equal("toy", toy.Name);
        Assert.Equal(4, pages.Count);
        toy.Clone();
        Assert.Equal(8, pages.Count);

        var broken = new Template("Broken", () =>
        {
            _ = new SceneObject("half").With(new Diary(pages, "half"));
            throw new InvalidOperationException();
        });
        Assert.Throws<InvalidOperationException>(broken.Make);
        Assert.Null(host.Scene.Find("half"));
        Assert.Equal(8, pages.Count);
    }

    [Fact]
    public void MovingUnderAnotherParentKeepsTheLocalPlaceOrTheOneInTheWorld()
    {
        using var host = new TestHost();
        var parent = new SceneObject("parent").Transform;
        parent.LocalPosition = new(5, 0, 0);
        parent.LocalEuler = new(0, 90, 0);
        parent.LocalScale = new(2);
        var thing = new SceneObject("thing").Transform;
        thing.LocalPosition = new(10, 0, 0);

        thing.SetParent(parent, keepWorldPlacement: true);
        Assert.True(Vector3.Distance(new(10, 0, 0), thing.Position) < 1e-4f);
        thing.SetParent(null, keepWorldPlacement: true);
        thing.SetParent(parent);
        Assert.True(Vector3.Distance(new(10, 0, 0), thing.LocalPosition) < 1e-4f);
        // +90 about the upright axis takes +x to -z.
        Assert.True(Vector3.Distance(new(5, 0, -20), thing.Position) < 1e-3f);
    }
}
