namespace Content.Models.Items;

/// <summary>The three chains of the merge board, twelve steps each. The first of each chain also lie on slots of the dice board.</summary>
public static class MergeItems
{
    public const int Levels = 12;

    public static readonly (string Name, Func<int, Shape> Make)[] Chains = [("cherry", Cherries.Make), ("candy", Candies.Make), ("cookie", Cookies.Make)];

    /// <summary>Share of its frame that an item fills: they also grow in size.</summary>
    public static float Fill(int level) => MathF.Min(1, 0.74f + 0.052f * (level - 1));
}
