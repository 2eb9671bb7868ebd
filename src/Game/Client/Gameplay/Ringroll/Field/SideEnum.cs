namespace Client.Gameplay.Ringroll.Field;

/// <summary>Where in the ring a slot lies.</summary>
public enum SideEnum
{
    Right = 0,
    Left = 1,
    Bottom = 2,
    Top = 3,
    BottomLeft = 4,
    TopLeft = 5,
    BottomRight = 6,
    TopRight = 7,
}
