using Core.CoreMath;
using Core.Probabilities;
using Gameplay.Rewards;
using Services.Configuration;
using Services.JsonSerialization;

namespace Client.Gameplay.Merge2.Orders;

public sealed record M2OrdersConfig : ICheckedConfig
{
    public AllProbabilities<RewardGroupEnum> RewardProbabilities { get; init; } = new();

    /// <summary>By the number of the reward group.</summary>
    public MultipliedRewardsConfig MultipliedRewards { get; init; } = new();

    /// <summary>By level.</summary>
    public int[]? MaxActiveOrdersCounts { get; init; }

    public int FallbackMaxActiveOrdersCount { get; init; }

    /// <summary>The range of difficulty for the next order, by the number of orders that already wait.</summary>
    public IntRange[] TodoComplexitiesOrder { get; init; } = [];

    /// <summary>By level.</summary>
    public int[]? TotalOrdersPerLevelCounts { get; init; }

    public int FallbackTotalOrdersCount { get; init; }

    public string? Fault =>
        TodoComplexitiesOrder is { Length: > 0 } && RewardProbabilities is { Probabilities.Length: > 0 } ? null : "leaves no way to make an order";

    public int GetMaxActiveOrdersCount(int level) => GetByLevel(MaxActiveOrdersCounts, level, FallbackMaxActiveOrdersCount);
    public int GetTotalOrdersCount(int level) => GetByLevel(TotalOrdersPerLevelCounts, level, FallbackTotalOrdersCount);

    static int GetByLevel(int[]? counts, int level, int fallback) => level >= 0 && level < counts?.Length ? counts[level] : fallback;
}

/// <summary>The orders of a level that are not left to chance.</summary>
public sealed record M2OrdersLevelConfig
{
    public List<OrderInfoConfig>? MainOrders { get; init; }

    public OrderInfoConfig? GetOrderInfoOrNull(int index) => index >= 0 && index < MainOrders?.Count ? MainOrders[index] : null;
}

/// <summary>What an order asks for, and what it pays.</summary>
public sealed record OrderInfoConfig
{
    public OrderInfoConfig() { }

    public OrderInfoConfig(CustomerIconTypeEnum customerType, TodoConfig? todo, RewardGroupEnum rewardGroup)
    {
        CustomerTypeName = customerType.ToString();
        Todo = todo ?? new TodoConfig { Todos = [M2Consts.ROLLBACK_ITEM_TYPE] };
        RewardGroup = rewardGroup;
    }

    public RewardGroupEnum RewardGroup { get; init; }
    public TodoConfig? Todo { get; init; }

    [JsonMember("customerType")]
    public string CustomerTypeName { get; init; } = "";

    public CustomerIconTypeEnum CustomerType =>
        Enum.TryParse<CustomerIconTypeEnum>(CustomerTypeName, ignoreCase: true, out var type) ? type : CustomerIconTypeEnum.boy_free;
}

/// <summary>The items that an order asks for.</summary>
public sealed record TodoConfig
{
    public M2ContentEnum[] Todos { get; init; } = [];
}

/// <summary>Who orders. The names are those of the portraits.</summary>
[JsonByName]
public enum CustomerIconTypeEnum
{
    girl_jeans = 1,
    men_afro_suit = 2,
    men_bread_case = 3,
    girl_redhair = 4,
    girl_tray = 5,
    boy_free = 6,
    girl_apron = 7,
    girl_free_blackhair = 8,
    boy_happy_masher = 9,
}
