using System.Numerics;

namespace Content.Ringroll.Slots;

/// <summary>
/// Turns a part of a slot so that the player can read it. One template serves all sides of the board, and the camera never moves around it.
/// </summary>
/// <param name="yaw">A fixed angle. Without one, the part is turned like its side of the board, but never upside down.</param>
sealed class TurnedOnBoard(float? yaw = null) : Component
{
    protected override void OnStart()
    {
        var inwards = Transform.Parent?.Forward ?? Vector3.UnitZ;
        bool isFarSide = inwards.X > 0.5f || inwards.Z < -0.5f;
        if (yaw is { } fixedYaw) Transform.Rotation = Angles.FromEuler(0, fixedYaw, 0);
        else Transform.LocalEuler = new(0, isFarSide ? 180 : 0, 0);
    }
}
