using System.Numerics;
using Core.Cameras;
using Core.Cameras.Motion;
using Engine;

namespace Game.Tests.Core.Cameras;

public sealed class DraggingTests
{
    const float Third = 1 / 3f;
    const float Pixel = 0.027f; // of the ground, at the distance from which the board is seen

    static readonly Vector2 Middle = new(270, 480);

    [Fact]
    public void TheGroundStaysUnderThePointerAndGlidesOnAtAnyFrameRate()
    {
        var rests = At([30, 60, 144], static run =>
        {
            run.Press(Middle);
            var touched = run.Ground;
            run.Drag(new(100, -60), 0.5f);
            run.Drag(new(-60, 90), Third, () => Assert.InRange(Vector3.Distance(touched, run.Ground), 0, Pixel));
            var released = run.Camera.CameraPosition;
            run.Release();
            run.Run(1);
            Assert.InRange(Vector3.Distance(released, run.Camera.CameraPosition), 20 * Pixel, 80 * Pixel);
        });
        Assert.All(rests, rest => Assert.InRange(Vector3.Distance(rests[0], rest), 0, 4 * Pixel));
    }

    [Fact]
    public void TheBorderResistsAndSpringsBackAtAnyFrameRate()
    {
        List<Vector3> stretched = [];
        var rests = At([30, 60, 144], run =>
        {
            run.Press(Middle);
            run.Drag(new(260, -200), Third);
            run.Drag(Vector2.Zero, Third);
            stretched.Add(run.Camera.CameraPosition);
            run.Release();
            run.Run(1.5f);
            var rest = run.Camera.CameraPosition;
            run.Run(0.5f, () => Assert.Equal(rest, run.Camera.CameraPosition));
        });
        Assert.All(stretched, place => Assert.InRange(-place.X, 5.1f, 7));
        Assert.All(stretched, place => Assert.InRange(Vector3.Distance(stretched[0], place), 0, 4 * Pixel));
        Assert.All(rests, rest => Assert.Equal(-5, rest.X, 0.01f));
    }

    [Fact]
    public void AThrowMovesTheGroundAndATapOrATouchOfTheInterfaceDoesNot()
    {
        using var run = new CameraRun();
        var start = run.Camera.CameraPosition;
        run.Press(Middle);
        run.Drag(new(60, 60), 0.1f);
        run.Release();
        run.Run(0.5f);
        Assert.Equal(start, run.Camera.CameraPosition);

        run.Press(Middle);
        run.Drag(new(100, 0), 0.2f);
        run.Release();
        run.Run(0.05f);
        var gliding = run.Camera.CameraPosition;
        Assert.True(gliding.Length() > 50 * Pixel);
        run.Press(Middle);
        run.Run(0.5f);
        Assert.InRange(Vector3.Distance(gliding, run.Camera.CameraPosition), 0, 20 * Pixel);
        run.Release();

        var button = SceneObject.Ui("button").With(new Panel { IsPointerTarget = true });
        button.RectTransform!.Place(anchorX: 0.5f, anchorY: 0.5f, x: 0, y: 0, width: 100, height: 100);
        Canvas.Make("screen").Holding(button);
        run.Run(0.5f);
        var rest = run.Camera.CameraPosition;
        run.Press(Middle);
        run.Drag(new(200, 0), 0.5f);
        run.Release();
        run.Run(0.5f);
        Assert.Equal(rest, run.Camera.CameraPosition);
    }

    [Fact]
    public void ARoomIsDraggedLikeAPictureAndADoubleTapBringsItsMiddleBack()
    {
        using var run = new CameraRun();
        var bounds = new CameraMoveBounds { SoftBounds = new(-8, 8, -4, 14, 0, 0), HardBounds = new(-11, 11, -6, 16, 0, 0), SpringEaseType = "OutQuad" };
        run.Camera.ChangeControlType(CameraControlTypeEnum.LocalMoveXYZoom, new(
            new CameraMoveParameters(new Fixed<MoveParametersConfig>(new() { SpeedMult = 15, LerpSpeed = 42, MoveBounds = bounds })),
            null,
            new CameraZoomParameters(new Fixed<ZoomParametersConfig>(new()
            {
                ZoomMode = "ByDistance", ZoomMin = 49, ZoomMax = 159, ZoomDefault = 129, LerpSpeed = 4, Speed = 12,
            }))));
        run.Run(1);
        run.Press(Middle);
        run.Drag(new(-60, -80), 0.4f);
        // What was in the middle of the picture has gone with the pointer.
        var middle = run.Camera.CameraInst.WorldToScreen(Vector3.Zero);
        Assert.InRange(Vector2.Distance(run.Pointer, new(middle.X, middle.Y)), 0, 1);
        run.Drag(Vector2.Zero, 0.2f);
        run.Release();

        run.Run(0.5f);
        run.Press(run.Pointer);
        run.Release();
        run.Press(run.Pointer);
        run.Release();
        run.Run(0.3f);
        Assert.InRange(run.Camera.CameraPosition.Length(), 0, 0.01f);
    }

    [Fact]
    public void AQuietFrameAllocatesNothing()
    {
        using var run = new CameraRun();
        run.Run(1);
        long before = GC.GetAllocatedBytesForCurrentThread();
        run.Run(1);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    static List<Vector3> At(int[] frameRates, Action<CameraRun> play)
    {
        List<Vector3> rests = [];
        foreach (int rate in frameRates)
        {
            using var run = new CameraRun(rate);
            play(run);
            rests.Add(run.Camera.CameraPosition);
        }
        return rests;
    }
}
