using Services.JsonSerialization;

namespace Features.Dialogs;

/// <summary>What is said in the game, and by whom. The texts are in the localization tables.</summary>
public static class DialogConsts
{
    public const string TULVO_ACTOR_ID = nameof(DialogActorIdEnum.dialog_actor_hero);
    public const string QUESSA_ACTOR_ID = nameof(DialogActorIdEnum.dialog_actor_quessa);
    public const string DORVI_ACTOR_ID = nameof(DialogActorIdEnum.dialog_actor_dorvi);
    public const string CASTLELORD_ACTOR_ID = nameof(DialogActorIdEnum.dialog_actor_castlelord);
    public const string HALVENA_ACTOR_ID = nameof(DialogActorIdEnum.dialog_actor_halvena);
    public const string CARTOONBOSS_ACTOR_ID = nameof(DialogActorIdEnum.dialog_actor_cartoonboss);
    public const string NEWYORKER_ACTOR_ID = nameof(DialogActorIdEnum.dialog_actor_newyorker);
    public const string LEMONADER_ACTOR_ID = nameof(DialogActorIdEnum.dialog_actor_lemonader);
    public const string ISLANDER_ACTOR_ID = nameof(DialogActorIdEnum.dialog_actor_islander);
    public const string ROCKSTAR_ACTOR_ID = nameof(DialogActorIdEnum.dialog_actor_rockstar);

    public const string DIALOG_TITLE_KEY_HERO = "DIALOG_TITLE_HERO";
    public const string DIALOG_TITLE_KEY_QUESSA = "DIALOG_TITLE_QUESSA";
    public const string DIALOG_TITLE_KEY_DORVI = "DIALOG_TITLE_DORVI";
    public const string DIALOG_TITLE_KEY_CASTLELORD = "DIALOG_TITLE_CASTLELORD";
    public const string DIALOG_TITLE_KEY_HALVENA = "DIALOG_TITLE_HALVENA";
    public const string DIALOG_TITLE_KEY_CARTOONBOSS = "DIALOG_TITLE_CARTOONBOSS";
    public const string DIALOG_TITLE_KEY_NEWYORKER = "DIALOG_TITLE_NEWYORKER";
    public const string DIALOG_TITLE_KEY_LEMONADER = "DIALOG_TITLE_LEMONADER";
    public const string DIALOG_TITLE_KEY_ISLANDER = "DIALOG_TITLE_ISLANDER";
    public const string DIALOG_TITLE_KEY_ROCKSTAR = "DIALOG_TITLE_ROCKSTAR";

    // Clients stand on the left, the hero on the right.
    public static readonly DialogActorsConfig TULVO_AT_RIGHT_ACTOR_INFO = new(TULVO_ACTOR_ID, true, DialogActorSideEnum.Right, ActorEmotionEnum.Default);
    public static readonly DialogActorsConfig MARGOL_AT_LEFT_ACTOR_INFO = Client(CASTLELORD_ACTOR_ID);
    public static readonly DialogActorsConfig HALVENA_AT_LEFT_ACTOR_INFO = Client(HALVENA_ACTOR_ID);
    public static readonly DialogActorsConfig HALVENA_AT_LEFT_HAPPY_ACTOR_INFO = Client(HALVENA_ACTOR_ID, ActorEmotionEnum.happy);
    public static readonly DialogActorsConfig QUESSA_AT_LEFT_ACTOR_INFO = Client(QUESSA_ACTOR_ID);
    public static readonly DialogActorsConfig QUESSA_AT_LEFT_HAPPY_ACTOR_INFO = Client(QUESSA_ACTOR_ID, ActorEmotionEnum.happy);
    public static readonly DialogActorsConfig NEWYORKER_AT_LEFT_ACTOR_INFO = Client(NEWYORKER_ACTOR_ID);
    public static readonly DialogActorsConfig NEWYORKER_AT_LEFT_HAPPY_ACTOR_INFO = Client(NEWYORKER_ACTOR_ID, ActorEmotionEnum.happy);
    public static readonly DialogActorsConfig ACTOR_INFO_AT_LEFT_DORVI = Client(DORVI_ACTOR_ID);
    public static readonly DialogActorsConfig ACTOR_INFO_AT_LEFT_HAPPY_DORVI = Client(DORVI_ACTOR_ID, ActorEmotionEnum.happy);
    public static readonly DialogActorsConfig ACTOR_INFO_AT_LEFT_CARTOONBOSS = Client(CARTOONBOSS_ACTOR_ID);
    public static readonly DialogActorsConfig ACTOR_INFO_AT_LEFT_HAPPY_CARTOONBOSS = Client(CARTOONBOSS_ACTOR_ID, ActorEmotionEnum.happy);
    public static readonly DialogActorsConfig ACTOR_INFO_AT_LEFT_LEMONADER = Client(LEMONADER_ACTOR_ID);
    public static readonly DialogActorsConfig ACTOR_INFO_AT_LEFT_HAPPY_LEMONADER = Client(LEMONADER_ACTOR_ID, ActorEmotionEnum.happy);
    public static readonly DialogActorsConfig ACTOR_INFO_AT_LEFT_ISLANDER = Client(ISLANDER_ACTOR_ID);
    public static readonly DialogActorsConfig ACTOR_INFO_AT_LEFT_HAPPY_ISLANDER = Client(ISLANDER_ACTOR_ID, ActorEmotionEnum.happy);
    public static readonly DialogActorsConfig ACTOR_INFO_AT_LEFT_ROCKSTAR = Client(ROCKSTAR_ACTOR_ID);
    public static readonly DialogActorsConfig ACTOR_INFO_AT_LEFT_HAPPY_ROCKSTAR = Client(ROCKSTAR_ACTOR_ID, ActorEmotionEnum.happy);

    public static Dictionary<string, object?> DEFAULT_CONFIGS => new()
    {
        [nameof(DialogsProjectConfigKeyEnum.Dialogs)] = new DialogsConfig { Dialogs = CreateDialogs() },
    };

    public static string GetTitleKey(string dialogId, int step) => $"Dialog_{dialogId}_{step}_title".ToUpperInvariant();
    public static string GetMessageKey(string dialogId, int step) => $"Dialog_{dialogId}_{step}_message".ToUpperInvariant();

    static DialogConfig[] CreateDialogs() =>
    [
        Dialog(DialogIdEnum.Dialog_Japan_Enter,
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_JAPAN_ENTER_HERO_0"),
            (QUESSA_AT_LEFT_ACTOR_INFO, "DIALOG_JAPAN_ENTER_CLIENT_0"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_JAPAN_ENTER_HERO_1")),
        Dialog(DialogIdEnum.Dialog_Japan_Done,
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_JAPAN_DONE_HERO_0"),
            (QUESSA_AT_LEFT_HAPPY_ACTOR_INFO, "DIALOG_JAPAN_DONE_CLIENT_0"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_JAPAN_DONE_HERO_1")),
        Dialog(DialogIdEnum.Dialog_Intro_Ringroll_Enter,
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_INTRO_RINGROLL_MESSAGE_0")),
        Dialog(DialogIdEnum.Dialog_Intro_Merge2_Enter,
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_INTRO_MERGE2_MESSAGE_0")),
        Dialog(DialogIdEnum.Dialog_India_Enter,
            (ACTOR_INFO_AT_LEFT_DORVI, "DIALOG_INDIA_ENTER_CLIENT_0"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_INDIA_ENTER_HERO_0"),
            (ACTOR_INFO_AT_LEFT_DORVI, "DIALOG_INDIA_ENTER_CLIENT_1"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_INDIA_ENTER_HERO_1")),
        Dialog(DialogIdEnum.Dialog_India_Done,
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_INDIA_DONE_HERO_0"),
            (ACTOR_INFO_AT_LEFT_HAPPY_DORVI, "DIALOG_INDIA_DONE_CLIENT_1"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_INDIA_DONE_HERO_1")),
        Dialog(DialogIdEnum.Dialog_Medieval_Enter,
            (MARGOL_AT_LEFT_ACTOR_INFO, "DIALOG_MEDIEVAL_START_MESSAGE_CLIENT_0"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_MEDIEVAL_START_MESSAGE_HERO_0"),
            (MARGOL_AT_LEFT_ACTOR_INFO, "DIALOG_MEDIEVAL_START_MESSAGE_CLIENT_1")),
        Dialog(DialogIdEnum.Dialog_Medieval_Complete,
            (MARGOL_AT_LEFT_ACTOR_INFO, "DIALOG_MEDIEVAL_COMPLETE_MESSAGE_CLIENT_0"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_MEDIEVAL_COMPLETE_MESSAGE_HERO_0")),
        Dialog(DialogIdEnum.Dialog_Vintage_Enter,
            (HALVENA_AT_LEFT_ACTOR_INFO, "DIALOG_VINTAGE_START_MESSAGE_CLIENT_0"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_VINTAGE_START_MESSAGE_HERO_0"),
            (HALVENA_AT_LEFT_ACTOR_INFO, "DIALOG_VINTAGE_START_MESSAGE_CLIENT_1"),
            (HALVENA_AT_LEFT_ACTOR_INFO, "DIALOG_VINTAGE_START_MESSAGE_CLIENT_2"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_VINTAGE_START_MESSAGE_HERO_1")),
        Dialog(DialogIdEnum.Dialog_Vintage_Complete,
            (HALVENA_AT_LEFT_HAPPY_ACTOR_INFO, "DIALOG_VINTAGE_COMPLETE_MESSAGE_CLIENT_0"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_VINTAGE_COMPLETE_MESSAGE_HERO_0"),
            (HALVENA_AT_LEFT_HAPPY_ACTOR_INFO, "DIALOG_VINTAGE_COMPLETE_MESSAGE_CLIENT_1")),
        Dialog(DialogIdEnum.Dialog_Newyork_Enter,
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_NEWYORK_ENTER_HERO_0"),
            (NEWYORKER_AT_LEFT_ACTOR_INFO, "DIALOG_NEWYORK_ENTER_CLIENT_0"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_NEWYORK_ENTER_HERO_1")),
        Dialog(DialogIdEnum.Dialog_Newyork_Complete,
            (NEWYORKER_AT_LEFT_HAPPY_ACTOR_INFO, "DIALOG_NEWYORK_COMPLETE_CLIENT_0"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_NEWYORK_COMPLETE_HERO_0")),
        Dialog(DialogIdEnum.Dialog_Sim_Enter,
            (ACTOR_INFO_AT_LEFT_CARTOONBOSS, "DIALOG_SIM_ENTER_CLIENT_0"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_SIM_ENTER_HERO_1"),
            (ACTOR_INFO_AT_LEFT_CARTOONBOSS, "DIALOG_SIM_ENTER_CLIENT_1")),
        Dialog(DialogIdEnum.Dialog_Sim_Complete,
            (ACTOR_INFO_AT_LEFT_HAPPY_CARTOONBOSS, "DIALOG_SIM_COMPLETE_CLIENT_0"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_SIM_COMPLETE_HERO_0"),
            (ACTOR_INFO_AT_LEFT_HAPPY_CARTOONBOSS, "DIALOG_SIM_COMPLETE_CLIENT_1")),
        Dialog(DialogIdEnum.Dialog_Bar_Enter,
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_BAR_ENTER_HERO_0"),
            (ACTOR_INFO_AT_LEFT_LEMONADER, "DIALOG_BAR_ENTER_CLIENT_0"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_BAR_ENTER_HERO_1")),
        Dialog(DialogIdEnum.Dialog_Bar_Complete,
            (ACTOR_INFO_AT_LEFT_HAPPY_LEMONADER, "DIALOG_BAR_COMPLETE_CLIENT_0"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_BAR_COMPLETE_HERO_0"),
            (ACTOR_INFO_AT_LEFT_HAPPY_LEMONADER, "DIALOG_BAR_COMPLETE_CLIENT_1")),
        Dialog(DialogIdEnum.Dialog_Christmas_Enter,
            (MARGOL_AT_LEFT_ACTOR_INFO, "DIALOG_CHRISTMAS_ENTER_CLIENT_0"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_CHRISTMAS_ENTER_HERO_0"),
            (MARGOL_AT_LEFT_ACTOR_INFO, "DIALOG_CHRISTMAS_ENTER_CLIENT_1"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_CHRISTMAS_ENTER_HERO_1")),
        Dialog(DialogIdEnum.Dialog_Christmas_Complete,
            (MARGOL_AT_LEFT_ACTOR_INFO, "DIALOG_CHRISTMAS_COMPLETE_CLIENT_0"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_CHRISTMAS_COMPLETE_HERO_0"),
            (MARGOL_AT_LEFT_ACTOR_INFO, "DIALOG_CHRISTMAS_COMPLETE_CLIENT_1"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_CHRISTMAS_COMPLETE_HERO_1")),
        Dialog(DialogIdEnum.Dialog_Beach_Enter,
            (ACTOR_INFO_AT_LEFT_ISLANDER, "DIALOG_BEACH_ENTER_CLIENT_0"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_BEACH_ENTER_HERO_0"),
            (ACTOR_INFO_AT_LEFT_ISLANDER, "DIALOG_BEACH_ENTER_CLIENT_1"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_BEACH_ENTER_HERO_1"),
            (ACTOR_INFO_AT_LEFT_ISLANDER, "DIALOG_BEACH_ENTER_CLIENT_2")),
        Dialog(DialogIdEnum.Dialog_Beach_Complete,
            (ACTOR_INFO_AT_LEFT_HAPPY_ISLANDER, "DIALOG_BEACH_COMPLETE_CLIENT_0"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_BEACH_COMPLETE_HERO_0"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_BEACH_COMPLETE_HERO_1"),
            (ACTOR_INFO_AT_LEFT_HAPPY_ISLANDER, "DIALOG_BEACH_COMPLETE_CLIENT_1")),
        Dialog(DialogIdEnum.Dialog_Record_Enter,
            (ACTOR_INFO_AT_LEFT_ROCKSTAR, "DIALOG_RECORD_ENTER_CLIENT_0"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_RECORD_ENTER_HERO_0"),
            (ACTOR_INFO_AT_LEFT_ROCKSTAR, "DIALOG_RECORD_ENTER_CLIENT_1"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_RECORD_ENTER_HERO_1"),
            (ACTOR_INFO_AT_LEFT_ROCKSTAR, "DIALOG_RECORD_ENTER_CLIENT_2")),
        Dialog(DialogIdEnum.Dialog_Record_Complete,
            (ACTOR_INFO_AT_LEFT_HAPPY_ROCKSTAR, "DIALOG_RECORD_COMPLETE_CLIENT_0"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_RECORD_COMPLETE_HERO_0"),
            (ACTOR_INFO_AT_LEFT_HAPPY_ROCKSTAR, "DIALOG_RECORD_COMPLETE_CLIENT_0"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_RECORD_COMPLETE_HERO_1"),
            (ACTOR_INFO_AT_LEFT_HAPPY_ROCKSTAR, "DIALOG_RECORD_COMPLETE_CLIENT_2"),
            (TULVO_AT_RIGHT_ACTOR_INFO, "DIALOG_RECORD_COMPLETE_HERO_2")),
    ];

    static DialogConfig Dialog(DialogIdEnum id, params ReadOnlySpan<(DialogActorsConfig Actor, string Message)> sentences)
    {
        var steps = new DialogStepConfig[sentences.Length];
        for (int i = 0; i < steps.Length; i++)
        {
            var (actor, message) = sentences[i];
            steps[i] = new() { ActorsConfig = actor, Title = TitleOf(actor), Message = message, ShowTitle = true, ShowMessage = true };
        }
        return new() { Id = id.ToString(), Steps = steps };
    }

    static DialogActorsConfig Client(string actorId, ActorEmotionEnum emotion = ActorEmotionEnum.Default) =>
        new(actorId, true, DialogActorSideEnum.Left, emotion);

    static string TitleOf(DialogActorsConfig actor) => actor.ActorId switch
    {
        TULVO_ACTOR_ID => DIALOG_TITLE_KEY_HERO,
        QUESSA_ACTOR_ID => DIALOG_TITLE_KEY_QUESSA,
        DORVI_ACTOR_ID => DIALOG_TITLE_KEY_DORVI,
        CASTLELORD_ACTOR_ID => DIALOG_TITLE_KEY_CASTLELORD,
        HALVENA_ACTOR_ID => DIALOG_TITLE_KEY_HALVENA,
        CARTOONBOSS_ACTOR_ID => DIALOG_TITLE_KEY_CARTOONBOSS,
        NEWYORKER_ACTOR_ID => DIALOG_TITLE_KEY_NEWYORKER,
        LEMONADER_ACTOR_ID => DIALOG_TITLE_KEY_LEMONADER,
        ISLANDER_ACTOR_ID => DIALOG_TITLE_KEY_ISLANDER,
        ROCKSTAR_ACTOR_ID => DIALOG_TITLE_KEY_ROCKSTAR,
        _ => "",
    };
}

/// <summary>The story's steps bear the same names.</summary>
[JsonByName]
public enum DialogIdEnum
{
    Dialog_Intro_Ringroll_Enter = 1001,
    Dialog_Intro_Merge2_Enter = 1002,
    Dialog_Japan_Enter = 1010,
    Dialog_Japan_Done = 1015,
    Dialog_India_Enter = 1050,
    Dialog_India_Done = 1051,
    Dialog_Medieval_Enter = 1060,
    Dialog_Medieval_Complete = 1061,
    Dialog_Vintage_Enter = 1064,
    Dialog_Vintage_Complete = 1065,
    Dialog_Newyork_Enter = 1070,
    Dialog_Newyork_Complete = 1071,
    Dialog_Sim_Enter = 1080,
    Dialog_Sim_Complete = 1081,
    Dialog_Bar_Enter = 1090,
    Dialog_Bar_Complete = 1091,
    Dialog_Christmas_Enter = 1100,
    Dialog_Christmas_Complete = 1101,
    Dialog_Beach_Enter = 1110,
    Dialog_Beach_Complete = 1111,
    Dialog_Record_Enter = 1120,
    Dialog_Record_Complete = 1121,
}

/// <summary>Each is also the name of the figure's template.</summary>
[JsonByName]
public enum DialogActorIdEnum
{
    dialog_actor_hero = 0,
    dialog_actor_castlelord = 2,
    dialog_actor_quessa = 3,
    dialog_actor_dorvi = 4,
    dialog_actor_halvena = 5,
    dialog_actor_newyorker = 6,
    dialog_actor_cartoonboss = 7,
    dialog_actor_lemonader = 8,
    dialog_actor_islander = 9,
    dialog_actor_rockstar = 10,
}
