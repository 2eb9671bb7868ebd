using System.Numerics;
using Core.Patterns.Mediators;
using Engine;
using Services.WorldInteractions;

namespace Players;

/// <summary>What a finger can press: a part of the interface, or a thing in the world behind it. All players of the tests look for it here.</summary>
public static class Pressable
{
    /// <summary>The buttons that lead back to the board: each screen's has one of these names. A tower has to be played to its end.</summary>
    public static readonly string[] WaysToBoard = ["close", "close_info", "go_ringroll", MediatorConsts.TowerDoSlice];

    /// <summary>The buttons to press in a window: first what it is opened for, then what closes it.</summary>
    public static readonly string[] Answers =
        ["continue", "take all", "take", "checkpoint", "collect", "opencard", "jail_roll", "rate", "star5", "skip", "ok", "close", "background"];

    static readonly RayHit[] Nearest = new RayHit[1];

    /// <summary>Whether it speaks to the player, who goes on with a tap anywhere.</summary>
    public static bool IsVoice(SceneObject thing) => thing.Name is "cutscene" or "dialog" or "tutorialfocusscreenview";

    /// <summary>The pixel to press, or null when something is in the way.</summary>
    public static Vector2? Find(SceneObject thing)
    {
        if (thing.IsDestroyed || !thing.ActiveInTree) return null;
        if (thing.RectTransform is { } rect) return UiPointer.Reaches(thing) ? rect.ScreenRect.Center : null;
        return IsInWorld(thing) ? FindInWorld(thing) : null;
    }

    /// <summary>False when nothing of this name can be pressed now.</summary>
    public static bool TryTap(this TestHost host, string name)
    {
        if (host.Scene.Objects.Where(thing => thing.Name == name).Select(Find).FirstOrDefault(static pixel => pixel is not null) is not { } pixel) return false;
        host.TapAt(pixel);
        return true;
    }

    public static bool IsInWorld(SceneObject thing) => thing.RectTransform is null && thing.Get<IClickable>() is not null;

    static Vector2? FindInWorld(SceneObject thing)
    {
        if (Camera.Active is not { } camera || thing.Get<BoxCollider>() is not { } collider) return null;
        var seen = camera.WorldToScreen(Vector3.Transform(collider.Center, thing.Transform.ToWorld));
        var pixel = new Vector2(seen.X, seen.Y);
        bool isFree = seen.Z > 0 && Screen.SafeArea.Contains(pixel) && UiPointer.At(pixel) is null
            && Rays.Cast(camera.ScreenRay(pixel), Nearest) > 0 && Nearest[0].SceneObject == thing;
        return isFree ? pixel : null;
    }
}
