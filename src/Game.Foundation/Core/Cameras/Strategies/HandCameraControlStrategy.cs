using System.Numerics;
using Core.Cameras.Motion;
using Core.Input;
using Services.Configuration;

namespace Core.Cameras.Strategies;

/// <summary>
/// Moves the world as a hand moves a thing on a table: it stays under the pointer, glides on a little when it is let go, resists beyond the soft
/// bounds and springs back into them. All of it is the same at any frame rate.
/// </summary>
public abstract class HandCameraControlStrategy(IInputService inputService, ICameraFacade facade, IConfigProxy<CameraMoveConfig> config)
    : BaseCameraControlStrategy(inputService, facade)
{
    /// <summary>How quickly a glide slows down. The distance that it still covers is its speed divided by this.</summary>
    const float Friction = 8;

    /// <summary>How quickly the world catches up when it lags behind the pointer or lies outside its bounds.</summary>
    const float CatchUp = 20;

    /// <summary>Seconds at the end of a drag over which its speed is measured. If the pointer stopped earlier, the world doesn't glide on.</summary>
    const float SpeedMemory = 0.05f;

    /// <summary>The weakest pull of the spring. If it faded to nothing near the bounds, the world would creep for ever.</summary>
    const float WeakestPull = 0.5f;

    /// <summary>In world units, and world units per second. Anything smaller can't be seen, so the camera comes to rest.</summary>
    const float Unseen = 0.005f, UnseenSpeed = 0.05f;

    Vector3 _speed;
    /// <summary>How far the world still lags behind the pointer: it waits until a press is known to be a drag, and then catches up.</summary>
    Vector3 _behind;

    /// <summary>Position of the camera, in the space in which its bounds are given.</summary>
    protected abstract Vector3 Place { get; set; }

    ICameraMoveParameters? Bounds => Args?.CameraMoveParameters;

    /// <summary>What lies under a pixel, in the same space.</summary>
    protected abstract Vector3 GetTouchedPlace(Vector2 pixel);

    protected virtual bool CanDrag(InputData input) => true;

    protected override void OnEnter(CameraStrategyParams? args) => Hold();

    protected override void Tick(InputData input)
    {
        bool isWorldTouched = !input.IsHoverOverUIElementOnButtonDown;
        if (isWorldTouched && !input.IsHoverOverUIElement) Zoom(input);
        if (!IsMoveControllable) Hold();
        else if (isWorldTouched && input.AnyButtonDown) Stop();
        else if (isWorldTouched && input.AnyButtonHold) Drag(input);
        else GlideOn(isClick: input.IsSimpleClick);
    }

    void Hold() => _speed = _behind = Vector3.Zero;

    void Stop()
    {
        Hold();
        Place = Place;
    }

    void Drag(InputData input)
    {
        if (!CanDrag(input))
        {
            Hold();
            return;
        }
        var pointer = new Vector2(input.PointerScreenCoords.X, input.PointerScreenCoords.Y);
        var way = Facade.Mover.InvertedAxis * GetGrip() * (GetTouchedPlace(pointer) - GetTouchedPlace(pointer - input.PointerDeltaScreenCoords));
        if (!input.IsClickThresholdExpired)
        {
            _behind += way;
            return;
        }
        float delta = EngineTime.Delta;
        if (delta > 0) _speed = Vector3.Lerp(_speed, way / delta, Share(1 / SpeedMemory));
        var caughtUp = _behind * Share(CatchUp);
        _behind -= caughtUp;
        MoveBy(way + caughtUp);
    }

    void GlideOn(bool isClick)
    {
        if (isClick) Hold();
        _speed += _behind * Friction;
        _behind = Vector3.Zero;
        var rest = Bounds?.GetSoftBoundedPosition(Place) ?? Place;
        if (_speed.Length() < UnseenSpeed && Vector3.Distance(Place, rest) < Unseen)
        {
            _speed = Vector3.Zero;
            return;
        }
        var way = _speed * Share(Friction) / Friction;
        _speed -= _speed * Share(Friction);
        MoveBy(way);
        Place = GetSoftBoundedCoords(Place);
    }

    void MoveBy(Vector3 way)
    {
        var from = Place;
        // Another mode may have left the camera outside: it comes in gently, not at once.
        var outside = from - GetHardBoundedCoords(from);
        Place = GetHardBoundedCoords(GetNextCoords(from, way) - outside) + outside * (1 - Share(CatchUp));
    }

    // ---- bounds ----------------------------------------------------------------------------

    Vector3 GetHardBoundedCoords(Vector3 coords) => Bounds?.GetHardBoundedPosition(coords) ?? coords;

    /// <summary>One frame of the spring: the further out, the stronger.</summary>
    Vector3 GetSoftBoundedCoords(Vector3 coords)
    {
        if (Bounds is not { } bounds) return coords;
        float pull = MathF.Max(WeakestPull, bounds.GetSoftToHardNormalizedPercent(coords)) * config.Config.BoundStringStrength;
        return Vector3.Lerp(coords, bounds.GetSoftBoundedPosition(coords), Share(pull));
    }

    /// <summary>Beyond the soft bounds, dragging outwards moves the world less and less, down to an eleventh of the way at the hard bounds.</summary>
    Vector3 GetNextCoords(Vector3 coords, Vector3 way)
    {
        // In small steps, so that the world gets equally far in a few long frames and in many short ones.
        const int pieces = 8;
        if (Bounds is not { } bounds) return coords + way;
        for (int i = 0; i < pieces; i++)
        {
            float stretch = IsDirectedOut(coords, way) ? bounds.GetSoftToHardNormalizedPercent(coords) : 0;
            coords += way / pieces * (1.1f - CameraTweenUtils.GetEaseValue(stretch, bounds.MoveBounds?.SpringEaseType)) / 1.1f;
        }
        return coords;
    }

    bool IsDirectedOut(Vector3 coords, Vector3 way) => Vector3.Dot(way, coords - (Bounds?.CenterCoords ?? coords)) > 0;

    // ---- measures --------------------------------------------------------------------------

    /// <summary>
    /// The share of the pointer's movement that the world follows, at most all of it. The configured speeds are meant for movements as seen at the
    /// far end of the view.
    /// </summary>
    float GetGrip()
    {
        var camera = Facade.CameraInst;
        float depth = Vector3.Dot(Facade.Mover.CurrentCoords - camera.Transform.Position, camera.Transform.Forward);
        return Math.Clamp(Facade.Mover.TotalSpeedMult * CameraConsts.DragStep * camera.Far / MathF.Max(depth, camera.Near), 0, 1);
    }

    /// <summary>How much of the remaining way is covered in this frame, at this rate per second.</summary>
    static float Share(float rate) => 1 - MathF.Exp(-rate * EngineTime.Delta);
}

/// <summary>Dragging moves the ground.</summary>
public sealed class FreeMoveZoomCameraControlStrategy(IInputService inputService, ICameraFacade facade, IConfigProxy<CameraMoveConfig> config)
    : HandCameraControlStrategy(inputService, facade, config)
{
    protected override Vector3 Place
    {
        get => Facade.Mover.CurrentCoords;
        set => Facade.Mover.ActualCameraPosition = value;
    }

    protected override Vector3 GetTouchedPlace(Vector2 pixel)
    {
        var ray = Facade.CameraInst.ScreenRay(pixel);
        return ray.TryHitGround(Place.Y, out var ground) ? ground : ray.At(Facade.CameraInst.Far);
    }

    public sealed class Params(
        ICameraMoveParameters? move = null, ICameraRotationParameters? rotation = null, ICameraZoomParameters? zoom = null)
        : CameraStrategyParams(move, rotation, zoom);
}

public static class CameraTweenUtils
{
    /// <param name="normalizedValue">0 to 1.</param>
    /// <param name="easeType">"OutQuad"; anything else is linear.</param>
    public static float GetEaseValue(float normalizedValue, string? easeType) =>
        "OutQuad".Equals(easeType, StringComparison.OrdinalIgnoreCase) ? 1 - (1 - normalizedValue) * (1 - normalizedValue) : normalizedValue;
}
