using Gameplay.Conditions;
using Services.JsonSerialization;

namespace Client.Gameplay.Merge2;

public sealed record M2Config
{
    /// <summary>When the dice board shows the way to the merge board.</summary>
    [JsonMember("_goToMerge2ButtonVisibilityCondition")]
    public GameConditionConfig? GoToMerge2ButtonVisibilityCondition { get; init; }
}
