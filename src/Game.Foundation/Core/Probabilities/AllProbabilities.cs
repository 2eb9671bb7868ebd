namespace Core.Probabilities;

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

    public (T Value, float Weight)[] GetValues() =>
        Probabilities is null ? [] : Array.ConvertAll(Probabilities, static p => (p.Value, p.Probability));

    public override string ToString() => Probabilities.AsString() ?? "";
}
