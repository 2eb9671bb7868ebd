using System.Numerics;
using Content.Cameras;
using Content.Models;
using Content.Models.Icons;
using Content.Models.Rooms;
using Engine;

namespace Shots;

/// <summary>Shorthand for putting models into the world.</summary>
static class World
{
    /// <summary>From the corner that the game always looks from.</summary>
    public static void Camera(Vector3 target, float distance = 39, float fieldOfView = 36)
    {
        var camera = new SceneObject("camera").With(new Camera { FieldOfView = fieldOfView });
        camera.Transform.LocalEuler = new(45, CameraRig.ToViewer, 0);
        camera.Transform.Position = target - camera.Transform.Forward * distance;
    }

    public static void Show(Shape shape, Vector3 place = default, float turn = 0, float scale = 1, bool isStill = true, bool flickers = false)
    {
        var shown = new SceneObject("model");
        shown.Transform.LocalPosition = place;
        shown.Transform.LocalEuler = new(0, turn, 0);
        shown.Transform.LocalScale = new(scale);
        shown.Add(new ModelView { Model = shape.ToModel(), IsStill = isStill, Flickers = flickers, GroundHeight = place.Y });
    }

    public static void Room(RoomDesign design, Func<int, bool> isFinished)
    {
        _ = new SceneObject("light").With(design.MakeLight());
        var floor = new Vector3(0, RoomDesign.Floor, 0);
        Show(design.Shell(), floor);
        for (int i = 0; i < design.Pieces.Count; i++)
        {
            var piece = design.Pieces[i];
            Show(isFinished(i) ? piece.Whole() : piece.Broken(), piece.Place + floor, piece.Turn, flickers: piece.Flickers);
            foreach (var around in isFinished(i) ? piece.Decor : piece.Wear is { } wear ? [wear] : []) Show(around(), floor, flickers: piece.Flickers);
            if (!isFinished(i)) Show(Signs.Flag(), piece.Place + piece.Flag + floor, CameraRig.ToViewer, 1.5f);
        }
    }
}
