using Services.JsonSerialization;

namespace Client.Gameplay.Merge2.Orders;

/// <summary>Who orders. The names are those of the portraits.</summary>
[JsonByName]
public enum CustomerIconTypeEnum
{
    girl_jeans = 1,
    men_afro_suit = 2,
    men_bread_case = 3,
    girl_redhair = 4,
    girl_tray = 5,
    boy_free = 6,
    girl_apron = 7,
    girl_free_blackhair = 8,
    boy_happy_masher = 9,
}
