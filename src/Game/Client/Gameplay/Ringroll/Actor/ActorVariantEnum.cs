namespace Client.Gameplay.Ringroll.Actor;

/// <summary>Looks of the token. The name is that of the template.</summary>
public enum ActorVariantEnum { none = 0, actor_gold = 2, helmet = 4 }
