namespace Core.UI.Fly;

/// <summary>What a counter on screen collects. Requests name it by the value's name.</summary>
public enum FlyAttractorTypeEnum
{
    generic = 0,
    inventory = 4,
    inslotitem = 16,
    registryint = 32,
    gold = 1000,
    dice = 1002,
    cook = 1004,
    exp = 1008,
    key = 1012,
    task = 4003,
}
