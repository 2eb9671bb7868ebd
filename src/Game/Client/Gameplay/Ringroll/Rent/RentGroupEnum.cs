namespace Client.Gameplay.Ringroll.Rent;

/// <summary>The colours of rent slots.</summary>
public enum RentGroupEnum
{
    blue = 1,
    yellow = 2,
    green = 3,
    orange = 4,
    sky = 6,
    brown = 7,
    red = 8,
    violet = 9,
}
