using System.Numerics;
using Core.Cameras;
using Core.Cameras.Motion;
using Core.Cameras.Strategies;
using Core.Registry;
using Services.Commands;

namespace Game.Tests.Core.Cameras;

public sealed class CameraFacadeTests : IDisposable
{
    readonly CameraRun _run = new();

    ICameraFacade Camera => _run.Camera;

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData(540), InlineData(720), InlineData(420)]
    public void TheWholeBoardIsSeenFromItsCornerInAnyWindow(int width)
    {
        _run.Host.Platform.Window.Size = new(width, 960);
        _run.Run(0.1f);
        Assert.InRange(Vector3.Distance(new Vector3(0.5f, 0.7071f, -0.5f) * 39, Camera.CameraInst.Transform.Position), 0, 0.01f);
        foreach (var corner in (Vector3[])[new(5, 0, 5), new(5, 0, -5), new(-5, 0, 5), new(-5, 0, -5)])
        {
            var seen = Camera.CameraInst.WorldToScreen(corner);
            Assert.InRange(seen.X, 0, width);
            Assert.InRange(seen.Y, 0, 960);
        }
        // Three thousand units to the right nothing is seen any more, nor behind the camera.
        Vector3[] places = [new(5, 0, 5), new(3000, 0, 3000), new(-5, 0, -5), new(60, 80, -60)];
        Assert.Equal([places[0], places[2]], CameraUtils.GetActorsInFrustum(Camera.CameraInst, places));
    }

    [Fact]
    public void EachNotchOfTheWheelCountsWithinTheRange()
    {
        Assert.Equal(39, Camera.GetZoom());
        for (int i = 0; i < 4; i++) Turn(1);
        _run.Run(0.2f);
        Assert.Equal(33, Camera.GetZoom(), 0.01f);
        Turn(-1);
        _run.Run(0.2f);
        Assert.Equal(34.5f, Camera.GetZoom(), 0.01f);
        Turn(50);
        _run.Run(0.2f);
        Assert.Equal((17, 0), (Camera.GetZoom(), Camera.GetZoomNormalized()));

        void Turn(float notches)
        {
            _run.Host.Platform.Devices.Next.Wheel = notches;
            _run.Host.Frame();
        }
    }

    [Fact]
    public void AForcedMoveArrivesInTimeAndThenThePlayerHasTheCameraBack()
    {
        Camera.SetCameraCoords(new(-5, 0, 0)); // a glide under way must not disturb it
        Camera.ForceLerpCoordsTo(new(4, 0, 0), 1);
        _run.Run(0.5f);
        Assert.Equal(2, Camera.CameraPosition.X, 0.1f);
        Assert.False(Camera.IsMoveControlable);

        Camera.ForceLerpCoordsTo(new(0, 0, 4), 1);
        _run.Run(0.7f);
        Assert.False(Camera.IsMoveControlable);
        _run.Run(0.4f);
        Assert.Equal((new Vector3(0, 0, 4), true), (Camera.CameraPosition, Camera.IsMoveControlable));

        Camera.SetCameraCoords(new(-5, 0, 0));
        Camera.ForceLerpCoordsTo(new(1, 0, 1), 0);
        _run.Run(0.5f);
        Assert.Equal((new Vector3(1, 0, 1), true), (Camera.CameraPosition, Camera.IsMoveControlable));

        Camera.ForceLerpCoordsTo(new(5, 0, 5), 1);
        Camera.ForceLerpZoomTo(20, 1, clampToBorders: true);
        _run.Run(0.1f);
        Camera.ResetToDefaultImmediate();
        Assert.True(Camera is { IsMoveControlable: true, IsZoomControlable: true });
        _run.Run(0.5f);
        Assert.Equal(39, Camera.GetZoom());
    }

    [Theory]
    [InlineData(5, true, 17)]
    [InlineData(5, false, 5)]
    public void AForcedZoomIsWhereTheNextNotchGoesOn(float zoom, bool isClamped, float expected)
    {
        Camera.ForceLerpZoomTo(zoom, 0.5f, isClamped);
        _run.Run(0.6f);
        Assert.Equal(expected, Camera.GetZoom());
        Camera.ChangeZoom(-0.5f);
        _run.Run(0.2f);
        Assert.Equal(MathF.Max(17, expected + 5), Camera.GetZoom(), 0.01f);
    }

    [Fact]
    public void TheCameraFollowsAThingAlikeAtAnyFrameRate()
    {
        _run.Dispose();
        List<float> behind = [];
        foreach (int rate in new[] { 30, 60, 144 })
        {
            using var run = new CameraRun(rate);
            double start = run.Host.Clock.Seconds;
            run.Camera.ChangeControlType(CameraControlTypeEnum.Follow, new FollowCameraControlStrategy.Params(
                () => new((float)(run.Host.Clock.Seconds - start) * 4, 0, 0)));
            run.Run(1);
            behind.Add((float)(run.Host.Clock.Seconds - start) * 4 - run.Camera.CameraPosition.X);
        }
        Assert.All(behind, static distance => Assert.InRange(distance, 0.4f, 0.5f));
    }

    [Fact]
    public void ACameraThatIsOffHearsNothingAndStillArrives()
    {
        _run.Enabled.IsActive = false;
        Assert.False(Camera.CameraInst.Enabled);
        Camera.ForceLerpCoordsTo(new(2, 0, 2), 0.2f);
        _run.Run(0.3f);
        Assert.Equal(new Vector3(2, 0, 2), Camera.CameraPosition);
    }

    [Theory]
    [InlineData("Actor")]
    [InlineData("nobody")]
    public void AFocusCommandEndsWhenTheCameraHasArrived(string target)
    {
        Camera.ForceLerpCoordsTo(new(3, 0, 3), 0);
        List<CommandResult> results = [];
        ((IGameCommandExecutor)_run.Regs.Need<ICameraService>()).ExecuteCommand(new CameraFocusCommandExecutionParams("focus", new(results.Add), target, 0.5f));
        _run.Run(0.4f);
        Assert.Empty(results);
        _run.Run(0.2f);
        Assert.Equal([CommandResult.Success], results);
        Assert.Equal(Vector3.Zero, Camera.CameraPosition);
    }

    [Theory]
    [InlineData(-400, -40)]
    [InlineData(400, 40)]
    [InlineData(-740, -60)]
    public void AnglesAreBroughtNearerOnceAndThenLimited(float angle, float expected) =>
        Assert.Equal(expected,
            new CameraRotationParameters(new Fixed<RotationParametersConfig>(new() { MinX = -60, MaxX = 60, IsClamped = true })).ClampX(angle));
}
