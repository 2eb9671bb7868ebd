namespace Core.Probabilities;

public interface IProbabilityService
{
    /// <summary>A value, chosen by weight. Weights are relative.</summary>
    T GetRandomWithProbability<T>((T Value, float Weight)[] probabilities);
}
