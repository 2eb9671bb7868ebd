using Core.RandomValues;

namespace Core.Probabilities;

public interface IProbabilityService
{
    /// <summary>A value, chosen by weight. Weights are relative.</summary>
    T GetRandomWithProbability<T>((T Value, float Weight)[] probabilities);
}

public sealed class ProbabilityService(IRandomService randomService) : IProbabilityService
{
    readonly IRandomService _randomService = randomService ?? throw new ArgumentNullException(nameof(randomService));

    public T GetRandomWithProbability<T>((T Value, float Weight)[] probabilities)
    {
        ArgumentNullException.ThrowIfNull(probabilities);
        if (probabilities.Length == 0) throw new ArgumentException("At least one probability is required.", nameof(probabilities));
        float sum = 0;
        foreach (var (_, weight) in probabilities)
            sum += weight >= 0 ? weight : throw new ArgumentException("Probability weights must be non-negative.", nameof(probabilities));
        if (!(sum > 0)) throw new ArgumentException("The sum of probabilities must be greater than zero.", nameof(probabilities));

        float rest = sum * _randomService.NextFloatUnsigned();
        foreach (var (value, weight) in probabilities)
        {
            rest -= weight;
            if (rest < 0) return value;
        }
        // Because of rounding, a small remainder can be left after the last weight.
        return Array.FindLast(probabilities, static entry => entry.Weight > 0).Value;
    }
}

/// <summary>A weighted outcome. Weights are relative and need not add up to 1.</summary>
public sealed record ProbabilityData<T>(float Probability, T Value)
{
    public ProbabilityData() : this(0, default!) { }
}

/// <summary>A table of weighted outcomes, as configurations hold it.</summary>
public sealed record AllProbabilities<T>
{
    public AllProbabilities() { }

    public AllProbabilities(ProbabilityData<T>[] probabilities)
    {
        ArgumentNullException.ThrowIfNull(probabilities);
        Probabilities = probabilities;
    }

    public ProbabilityData<T>[]? Probabilities { get; init; }

    /// <summary>Leaves out the gaps that a configuration file may have.</summary>
    public (T Value, float Weight)[] GetValues() =>
        [.. (Probabilities ?? []).OfType<ProbabilityData<T>>().Select(static p => (p.Value, p.Probability))];

    public override string ToString() => Probabilities.AsString() ?? "";
}
