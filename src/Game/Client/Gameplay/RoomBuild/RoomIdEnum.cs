using Services.JsonSerialization;

namespace Client.Gameplay.RoomBuild;

/// <summary>The rooms. In which order they come is configured.</summary>
[JsonByName]
public enum RoomIdEnum
{
    none = 0,
    vintage = 1,
    japan = 2,
    sim = 3,
    indian = 4,
    medieval = 5,
    newyork = 6,
    bar = 7,
    christmas = 8,
    beach = 9,
    record = 10,
}
