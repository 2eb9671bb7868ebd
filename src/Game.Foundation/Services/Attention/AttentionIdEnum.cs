namespace Services.Attention;

/// <summary>The marks of the game, by name.</summary>
public enum AttentionIdEnum
{
    ContentDiscover = 0,
    GoToBuildButtonAttention = 1,
    GoToMerge2ButtonAttention = 2,
    GameTasksButtonAttention = 3,
    BuildNextRoom = 4,
    BuildPrevRoom = 5,
    PlayerLevel = 6,
}
