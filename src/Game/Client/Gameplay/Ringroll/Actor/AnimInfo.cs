namespace Client.Gameplay.Ringroll.Actor;

public readonly record struct AnimInfo(string AnimationName, float Duration);
