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
    /// <summary>How quickly a glide slows down. Speed divided by it is the way that it still goes.</summary>
    const float Friction = 8;

    /// <summary>How quickly the world comes to where it ought to be already.</summary>
    const float CatchUp = 20;

    /// <summary>Seconds at the end of a drag over which its speed is measured. If the pointer has stopped before, the world doesn't glide on.</summary>
    const float SpeedMemory = 0.05f;

    /// <summary>A spring that weakens to nothing with the last bit of the way would creep for ever.</summary>
    const float WeakestPull = 0.5f;

    /// <summary>Units of the world, and such a second, that nobody sees. Below them the camera rests.</summary>
    const float Unseen = 0.005f, UnseenSpeed = 0.05f;

    Vector3 _speed;
    /// <summary>What the pointer has moved before it was known to drag, as far as the world has not followed yet.</summary>
    Vector3 _behind;

    /// <summary>Of the camera, in the space in which its bounds are given.</summary>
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

    /// <summary>Outwards from the soft bounds it gets harder, down to an eleventh of the way at the hard ones.</summary>
    Vector3 GetNextCoords(Vector3 coords, Vector3 way)
    {
        // In pieces, so that few long frames stretch the border as far as many short ones.
        const int Pieces = 8;
        if (Bounds is not { } bounds) return coords + way;
        for (int i = 0; i < Pieces; i++)
        {
            float stretch = IsDirectedOut(coords, way) ? bounds.GetSoftToHardNormalizedPercent(coords) : 0;
            coords += way / Pieces * (1.1f - CameraTweenUtils.GetEaseValue(stretch, bounds.MoveBounds?.SpringEaseType)) / 1.1f;
        }
        return coords;
    }

    bool IsDirectedOut(Vector3 coords, Vector3 way) => Vector3.Dot(way, coords - (Bounds?.CenterCoords ?? coords)) > 0;

    // ---- measures --------------------------------------------------------------------------

    /// <summary>
    /// How much of the pointer's way the world goes along. The configured speeds count for movements as seen at the far end of the view; they can
    /// make the world heavier than the hand, but never lighter.
    /// </summary>
    float GetGrip()
    {
        var camera = Facade.CameraInst;
        float depth = Vector3.Dot(Facade.Mover.CurrentCoords - camera.Transform.Position, camera.Transform.Forward);
        return Math.Clamp(Facade.Mover.TotalSpeedMult * CameraConsts.DragStep * camera.Far / MathF.Max(depth, camera.Near), 0, 1);
    }

    /// <summary>What this frame does of something that goes on at a rate a second.</summary>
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
    /// <param name="easeType">"OutQuad"; anything else is even.</param>
    public static float GetEaseValue(float normalizedValue, string? easeType) =>
        "OutQuad".Equals(easeType, StringComparison.OrdinalIgnoreCase) ? 1 - (1 - normalizedValue) * (1 - normalizedValue) : normalizedValue;
}
