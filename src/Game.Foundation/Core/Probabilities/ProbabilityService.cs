using Core.RandomValues;

namespace Core.Probabilities;

public sealed class ProbabilityService(IRandomService randomService) : IProbabilityService
{
    public T GetRandomWithProbability<T>((T Value, float Weight)[] probabilities)
    {
        ArgumentNullException.ThrowIfNull(probabilities);
        if (probabilities.Length == 0) throw new ArgumentException("At least one probability is required.", nameof(probabilities));
        float sum = 0;
        foreach (var (_, weight) in probabilities)
            sum += weight >= 0 ? weight : throw new ArgumentException("Probability weights must be non-negative.", nameof(probabilities));
        if (!(sum > 0)) throw new ArgumentException("The sum of probabilities must be greater than zero.", nameof(probabilities));

        float rest = sum * randomService.NextFloatUnsigned();
        foreach (var (value, weight) in probabilities)
        {
            rest -= weight;
            if (rest < 0) return value;
        }
        // Rounding can leave a rest behind the last weight.
        return Array.FindLast(probabilities, static entry => entry.Weight > 0).Value;
    }
}
