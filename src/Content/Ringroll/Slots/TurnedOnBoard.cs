using System.Numerics;

namespace Content.Ringroll.Slots;

/// <summary>Turns a part of a slot to its reader. One template serves all sides of the board, and the viewer never walks around it.</summary>
/// <param name="yaw">A fixed turn; without one it keeps to its side of the board, but never stands on its head.</param>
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
