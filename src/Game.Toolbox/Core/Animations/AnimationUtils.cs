namespace Core.Animations.State;

public static class AnimationUtils
{
    public static string GetEnterStateName(string stateName) => stateName + "_enter";
}
