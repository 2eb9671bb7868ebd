namespace Core.Patterns.Mediators;

/// <summary>Named components have a text id; entries of a list have a number.</summary>
public sealed record MediatorComponentId
{
    public MediatorComponentId(string stringId) => StringId = stringId;
    public MediatorComponentId(int intId) => IntId = intId;

    public int IntId { get; }
    public string StringId { get; } = "";
}
