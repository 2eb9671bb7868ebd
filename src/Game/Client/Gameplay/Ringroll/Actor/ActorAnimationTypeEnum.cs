namespace Client.Gameplay.Ringroll.Actor;

/// <summary>States of the token's container besides its jumps.</summary>
public enum ActorAnimationTypeEnum { idle = 0, jail = 1, catapult_start = 2, catapult_end = 3 }
