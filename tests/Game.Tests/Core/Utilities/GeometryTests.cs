using System.Numerics;
using Core.Utilities;
using Engine;

namespace Game.Tests.Core.Utilities;

public sealed class GeometryTests
{
    public static TheoryData<Rect, Rect, Rect> Overlaps => new()
    {
        { new(0, 0, 10, 10), new(5, 5, 10, 10), new(5, 5, 5, 5) },
        { new(0, 0, 10, 10), new(10, 0, 5, 5), new(10, 0, 0, 5) },
        { new(0, 0, 1, 1), new(3, 3, 1, 1), default },
    };

    [Theory, MemberData(nameof(Overlaps))]
    public void WhatTwoRectanglesShare(Rect first, Rect second, Rect expected) => Assert.Equal(expected, RectUtils.RectIntersection(first, second));

    public static TheoryData<Rect, Rect, Rect, Rect> Cuts => new()
    {
        { new(0, 0, 10, 4), new(3, 0, 7, 4), new(0, 0, 3, 4), new(3, 0, 0, 4) },
        { new(3, 0, 10, 4), new(3, 0, 7, 4), new(10, 0, 3, 4), new(10, 0, 0, 4) },
        { new(0, 0, 4, 10), new(0, 2, 4, 8), new(0, 0, 4, 2), new(0, 2, 4, 0) },
        { new(0, 2, 4, 10), new(0, 2, 4, 8), new(0, 10, 4, 2), new(0, 10, 4, 0) },
    };

    [Theory, MemberData(nameof(Cuts))]
    public void WhatFallsOffWhenASliceIsCut(Rect whole, Rect kept, Rect rest, Rect cut)
    {
        Assert.Equal(rest, RectUtils.RectSubtraction(whole, kept, out var slice));
        Assert.Equal(cut, slice);
    }

    [Fact]
    public void APointIsBroughtBackAlongOneAxisAtATime()
    {
        Assert.True(new Vector3(5, 1, 5).IsPointOutOfBoundsXZ(new(2, 0, 2), out var back));
        Assert.Equal(new(2, 1, 5), back);
        Assert.True(new Vector3(0, 1, -3).IsPointOutOfBoundsXZ(new(2, 0, 2), out back));
        Assert.Equal(new(0, 1, -2), back);
        Assert.False(new Vector3(2, 1, 2).IsPointOutOfBoundsXZ(new(2, 0, 2), out _));
    }

    [Theory]
    [InlineData(-1, 40, 39)]
    [InlineData(41, 40, 1)]
    [InlineData(-40, 40, 0)]
    [InlineData(5, 0, 5)]
    [InlineData(int.MinValue, -1, 0)]
    public void ARingHasAPlaceForEveryNumber(int value, int length, int expected) => Assert.Equal(expected, MathUtils.Mod(value, length));

    [Theory]
    [InlineData(-1, 2, 5, 2, true)]
    [InlineData(-1, 5, 5, 5, false)]
    [InlineData(2, -1, 2, 5, true)]
    [InlineData(5, -1, 5, 5, false)]
    [InlineData(-1, 4, 2, 7, false)]
    [InlineData(1, 1, 2, 2, true)]
    public void AStretchMeetsABoxOrNot(float x1, float y1, float x2, float y2, bool expected)
    {
        var box = new Rect(0, 0, 4, 4);
        Assert.Equal(expected, MathUtils.IntersectsLiangBarsky(new(x1, y1), new(x2, y2), box));
        Assert.Equal(expected, MathUtils.LineIntersectsRect(new(x1, y1), new(x2, y2), box));
    }

    [Fact]
    public void PointsAreFoundInPolygonsAndOnCurves()
    {
        Vector2[] triangle = [new(0, 0.5f), new(4, 0.5f), new(2, 3.5f)];
        Assert.Equal((true, false), (MathUtils.IsInPolygon(triangle, new(2, 0.7f)), MathUtils.IsInPolygon(triangle, new(2, 0.3f))));
        Assert.True(MathUtils.IsInPolygon(triangle, MathUtils.GetRandomPointInsideArea(triangle).ToVector2XZ()));

        Assert.Equal([new(0.5f, 1), new(2, 0)], CVectorUtils.GetInterpolationPoints(new(0, 0), new(2, 0), new(0, 2), 0.5f));
        CVectorUtils.GetOnCurve([new(0, 0, 0), new(1, 0, 0), new(1, 3, 0)], 0.5f, out int index, out var middle);
        Assert.Equal((2, new Vector3(1, 1, 0)), (index, middle));
        Assert.Equal(-90, CVectorUtils.SignedAngle(Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ), 3);
        Assert.Equal((0, 1f), (MathUtils.Ease(0, 0.2f, 0.8f), MathUtils.Ease(1, 0.2f, 0.8f)));
    }

    [Fact]
    public void CellsAreVisitedRingByRing()
    {
        var cells = new List<Vector2Int>();
        MathUtils.LoopRectBorders(default, new(3, 3), cells.Add);
        Assert.Equal([new(-1, -1), new(0, -1), new(1, -1), new(1, 0), new(1, 1), new(0, 1), new(-1, 1), new(-1, 0)], cells);

        cells.Clear();
        MathUtils.Spiral(4, 3, (x, y) => cells.Add(new(x, y)));
        Assert.Equal(11, cells.Distinct().Count());
        Assert.DoesNotContain(new(2, 1), cells);
    }

    [Fact]
    public void ARayFindsTheNearestOnItsLayers()
    {
        using var host = new TestHost();
        var root = new SceneObject("root");
        int cover = Layers.Of("Cover"), field = Layers.Of("Field");
        var upper = PhysicsUtils.GetColliderPlane("cover", new(10, 0, 10), root.Transform, cover);
        upper.Transform.Position = new(0, 5, 0);
        var lower = PhysicsUtils.GetColliderPlane("field", new(10, 0, 10), root.Transform, field);
        var down = new Ray(new(3, 10, 4), -Vector3.UnitY);

        Assert.Same(upper, PhysicsUtils.RaycastObject(down, 100).Collider);
        Assert.Same(lower, PhysicsUtils.RaycastObject(down, 100, "Field").Collider);
        Assert.Null(PhysicsUtils.RaycastObject(down, 4).Collider);

        var hits = new RayHit[4];
        Assert.Equal(2, PhysicsUtils.RaycastObjectsNonAlloc(down, 100, hits));
        Assert.Same(lower, PhysicsUtils.GetRaycastedObjectByLayer(hits, ["Field"], down.Origin).Collider);
        Assert.Equal(new Vector3(3, 0, 4), PhysicsUtils.RayToGroundWorldCoords(down));
        Assert.Equal(Vector3.Zero, PhysicsUtils.RayToGroundWorldCoords(down with { Direction = Vector3.UnitX }));
        Assert.Equal([upper, lower], PhysicsUtils.RaycastAll(down, 100).Select(static hit => hit.Collider));
    }

    [Fact]
    public void AFigureFallsAndIsHeldWithAllItsParts()
    {
        using var host = new TestHost();
        var arm = new SceneObject("arm").With(new FallingBody(), new BoxCollider());
        var figure = new SceneObject("figure").With(new FallingBody(), new BoxCollider()).Holding(arm);
        PhysicsUtils.SetRagdollEnabled(figure, true, dragMove: 0.5f);
        host.Run(1);
        // Without the drag it would be 4.9.
        Assert.InRange(figure.Transform.Position.Y, -4.5f, -4);
        PhysicsUtils.SetRagdollEnabled(figure, false, 0);
        var held = arm.Transform.Position;
        host.Run(1);
        Assert.Equal((held, false), (arm.Transform.Position, arm.Get<BoxCollider>()!.Enabled));
    }

    [Theory]
    [InlineData(0, 0, -6, 4f)]
    [InlineData(0, 0, -3002, 3000f)]
    [InlineData(1.5f, 0, -6, 4.134f)]
    // Past the corner the ball comes a little farther.
    [InlineData(1.6f, 1.6f, -6, 4.4708f)]
    [InlineData(1.8f, 1.8f, -6, null)]
    public void ABallTouchesBeforeItsMiddleDoes(float x, float y, float z, float? touchesAt)
    {
        using var host = new TestHost();
        var box = PhysicsUtils.GetColliderPlane("box", new(2, 2, 2), new SceneObject("root").Transform, Layers.Of("Box"));
        var hits = new RayHit[2];
        PhysicsUtils.CheckInDirectionNonAlloc(new(x, y, z), new(0, 0, 2), radius: 1, distance: 4000, hits, Layers.All);
        Assert.Equal(touchesAt is null ? null : box, hits[0].Collider);
        Assert.Equal(touchesAt ?? 0, hits[0].Distance, 0.001f);

        var touched = new BoxCollider[1];
        PhysicsUtils.CheckInRadiusNonAlloc(new(x, y, 0), 1, touched, Layers.Mask("Box"));
        Assert.Equal(hits[0].Collider, touched[0]);
    }
}
