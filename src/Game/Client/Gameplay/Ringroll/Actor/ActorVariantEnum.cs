using Services.JsonSerialization;

namespace Client.Gameplay.Ringroll.Actor;

/// <summary>Looks of the token. The name is that of the template.</summary>
[JsonByName]
public enum ActorVariantEnum { none = 0, actor_gold = 2, helmet = 4 }
