using Gameplay.Rewards;
using Services.JsonSerialization;

namespace Client.Gameplay.Merge2.Orders;

/// <summary>What an order asks for, and what it pays.</summary>
public sealed record OrderInfoConfig
{
    public OrderInfoConfig() { }

    public OrderInfoConfig(CustomerIconTypeEnum customerType, TodoConfig? todo, RewardGroupEnum rewardGroup)
    {
        CustomerTypeName = customerType.ToString();
        Todo = todo ?? new TodoConfig { Todos = [M2ContentEnum.Cherry1] };
        RewardGroup = rewardGroup;
    }

    public RewardGroupEnum RewardGroup { get; init; }
    public TodoConfig? Todo { get; init; }

    [JsonMember("customerType")]
    public string CustomerTypeName { get; init; } = "";

    public CustomerIconTypeEnum CustomerType =>
        Enum.TryParse<CustomerIconTypeEnum>(CustomerTypeName, ignoreCase: true, out var type) ? type : CustomerIconTypeEnum.boy_free;
}
