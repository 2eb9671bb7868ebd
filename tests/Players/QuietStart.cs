using System.Text;
using Engine;

namespace Players;

/// <summary>
/// A game in which nothing opens by itself: no story, no daily bonus, no offer, no question. A new player is free on the board at once.
/// </summary>
public static class QuietStart
{
    static readonly (string Name, string Content)[] Configurations =
    [
        // An empty object would stand for the default.
        ("DailyBonus", """{"returnDays":[]}"""),
        ("OffersCommonConfig", """{"offers":[],"tickIntervalSec":1}"""),
        // Without a condition the question would always come.
        ("Economy_FeedbackConfig", """
            {"feedbackReward":{"type":"balance","balanceType":"dice","count":10},"minRatingToStore":4,
            "conditionConfig":{"conditionType":"SessionNumber","sessionIndex":-1,"compareType":"LEQUAL"}}
            """),
    ];

    /// <summary>To be called before the game starts. Files that are already there stay as they are.</summary>
    /// <param name="data">The player's files.</param>
    public static void Prepare(IDataFolder data)
    {
        var folder = data.Folder("remoteconfig");
        TellNoStory(data);
        foreach (var (name, content) in Configurations) Write(folder, $"{name}.json", content);
        AnswerConsent(data);
    }

    /// <summary>The player has agreed to the terms.</summary>
    public static void AnswerConsent(IDataFolder data) =>
        Write(data, "playerLocalData_QV.dat", """{"values":{"gdpr":1}}""");

    /// <summary>Leaves out the story from the next start on. Everything else opens as usual.</summary>
    public static void TellNoStory(IDataFolder data) =>
        Write(data.Folder("remoteconfig"), "ScenariosConfig.json", """{"commands":[],"dialog":[],"tutorial":[],"cutscene":[]}""");

    static void Write(IDataFolder folder, string name, string content)
    {
        if (!folder.Exists(name)) folder.Write(name, Encoding.UTF8.GetBytes(content));
    }
}
