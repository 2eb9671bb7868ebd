using System.Numerics;
using Client.Gameplay.Ringroll.ChanceCards;
using Client.Gameplay.Ringroll.ChanceCards.Popup;
using Client.Gameplay.Ringroll.Roll;
using Client.Gameplay.RoomBuild;
using Content.Models;
using Content.Models.Board;
using Content.Models.Items;
using Content.Models.People;
using Content.Models.Rooms;
using Content.Ui;
using Core.Registry;
using Core.UI.Popups;
using Features.Consent;
using Features.Cutscenes;
using Features.Dialogs;
using Features.Settings;
using Features.Shop;
using Features.Tutorials;
using Gameplay.Rewards.Kinds;
using Services.Profile;
using Services.Store.Products;

namespace Shots;

/// <summary>
/// All scenes by name. Each puts its objects into the running engine, which has all sprites: the world with a camera, a canvas, or both.
/// </summary>
static class Scenes
{
    public static readonly IReadOnlyDictionary<string, Action> All = new SortedDictionary<string, Action>(
        new Dictionary<string, Action>([.. Rooms(), .. Tutorials()]))
    {
        ["first-start"] = GameScene.FirstStart,
        ["game"] = () => GameScene.Run(static _ => { }),
        ["roll"] = () => GameScene.Run(static regs => regs.Need<IDiceRollService>().RequestRollDice("shot", new())),
        ["throws"] = RollScenes.Dice,
        ["hops"] = RollScenes.Token,
        ["room"] = () => RoomScene.Build(8),
        ["room-poor"] = RoomScene.WithoutGold,
        ["room-new"] = () => RoomScene.Build(1),
        ["room-locked"] = () => RoomScene.Build(13),
        ["room-buying"] = RoomScene.BuyAll,
        ["room-built"] = () => RoomScene.Build(15, RoomStateEnum.GetRewards),
        ["room-collect"] = RoomScene.Collect,
        ["room-next"] = RoomScene.GoOn,
        ["room-done"] = () => RoomScene.Build(15, RoomStateEnum.Done),
        ["room-prize-found"] = RoomScene.FindPrize,
        ["room-prize-waiting"] = RoomScene.AwaitPrize,
        ["pigs"] = () => SpriteSheet.OfSprites(static name => name.StartsWith("pig_", StringComparison.Ordinal)),
        ["items"] = () => SpriteSheet.OfSprites(IsItem),
        ["slots"] = SlotScene.Build,
        ["cover"] = SlotScene.Cover,
        ["charger"] = SlotScene.Payout,
        ["luckybox-screen"] = ChallengeScenes.LuckyBoxScreen,
        ["luckybox-late"] = static () => ChallengeScenes.Late(RewardActionTypeEnum.StartLuckyBox, RegistryKeyEnum.LuckyBoxEntersInt),
        ["tower-late"] = static () => ChallengeScenes.Late(RewardActionTypeEnum.StartTower, RegistryKeyEnum.TowerEntersInt),
        ["tower-screen"] = ChallengeScenes.TowerScreen,
        ["consent"] = NoticeScenes.Consent,
        ["terms"] = () => GameScene.Run(static regs => regs.Need<SmallPrint>().ShowTerms()),
        ["privacy"] = () => GameScene.Run(static regs => regs.Need<SmallPrint>().ShowPrivacyPolicy()),
        ["failure"] = NoticeScenes.Failure,
        ["update"] = NoticeScenes.Update,
        ["feedback"] = () => NoticeScenes.Feedback(4),
        ["feedback-words"] = () => NoticeScenes.Feedback(2, "More cats, please! And a little less sand on the beach."),
        ["banner"] = NoticeScenes.Banner,
        ["loading"] = () => LoadingPicture.Template.Make(),
        ["kit"] = () => GameScene.Run(_ => KitSheet.Build()),
        ["tooltips"] = FeedbackScenes.Tooltips,
        ["flying"] = FeedbackScenes.Flying,
        ["settings-used"] = WindowScenes.SettingsAfterUse,
        ["info"] = () => GameScene.Popup(new InfoPopupId(), new InfoPopupOpenParams("You don't have enough gold for this. Roll the dice to earn more!", "OK")),
        ["card"] = () => GameScene.Popup(new OpenCardPopupId(), new OpenCardOpenParams(new(ChanceCardTypeEnum.x2, new(new())), 3)),
        ["board-all"] = BoardHudScenes.Calm,
        ["board-reward"] = BoardHudScenes.RewardWaits,
        ["board-early"] = BoardHudScenes.Early,
        ["board-rich"] = BoardHudScenes.Rich,
        ["board-rolling"] = BoardHudScenes.Rolling,
        ["board-auto"] = BoardHudScenes.RollingByThemselves,
        ["debug-menu"] = DebugScenes.Menu,
        ["debug-console"] = static () => DebugScenes.Console("Debug"),
        ["debug-automata"] = static () => DebugScenes.Console("TestAutomata"),
        ["tasks"] = WindowScenes.Tasks,
        ["tasks-prize"] = () => WindowScenes.TasksDone(isPrizeTaken: false),
        ["tasks-done"] = () => WindowScenes.TasksDone(isPrizeTaken: true),
        ["levels"] = () => WindowScenes.Levels(level: 7, experience: 16),
        ["levels-new"] = () => WindowScenes.Levels(level: 0, experience: 2),
        ["levels-up"] = WindowScenes.LevelUp,
        ["levels-waiting"] = () => WindowScenes.Levels(level: 7, experience: 9),
        ["levels-last"] = () => WindowScenes.Levels(level: 29, experience: 60),
        ["levels-all"] = () => WindowScenes.Levels(level: 30, experience: 6),
        ["daily-bonus"] = () => WindowScenes.DailyBonus(day: 4, lastClaimed: 3),
        ["daily-bonus-last"] = () => WindowScenes.DailyBonus(day: 12, lastClaimed: 9),
        ["starter-pack"] = WindowScenes.StarterPack,
        ["starter-pack-sold"] = static () => WindowScenes.Buy(WindowScenes.StarterPack),
        ["piggy-bank-sold"] = static () => WindowScenes.Buy(static () => WindowScenes.PiggyBank(312)),
        ["piggy-bank"] = () => WindowScenes.PiggyBank(312),
        ["piggy-bank-empty"] = () => WindowScenes.PiggyBank(0),
        ["chapters"] = WindowScenes.Chapter,
        ["chance"] = LandingScenes.Chance,
        ["jail"] = () => LandingScenes.Jail(static view => view.ProgressView),
        ["jail-fee"] = () => LandingScenes.Jail(static view => view.FailView),
        ["jail-free"] = () => LandingScenes.Jail(static view => view.CompleteView),
        ["catapult"] = LandingScenes.Catapult,
        ["shop"] = () => GameScene.Run(static regs => regs.Need<IShopService>().TryOpenShop("shot", new())),
        ["shop-gold"] = () => GameScene.Run(static regs => regs.Need<IShopService>().TryOpenShop("shot", new(), first: ShopProductGroupEnum.Gold)),
        ["rewards"] = static () => FeedbackScenes.Rewards(6),
        ["rewards-one"] = static () => FeedbackScenes.Rewards(1),
        ["rewards-many"] = static () => FeedbackScenes.Rewards(9),
        ["marks"] = () => SpriteSheet.OfModels([("lock", () => RoomMarks.LockBody(false).Add(RoomMarks.LockBow(false))),
            ("frozen", () => RoomMarks.LockBody(true).Add(RoomMarks.LockBow(true))), ("pointer", RoomMarks.Pointer), ("prize", RoomMarks.HiddenPrize)]),
        ["merge-game"] = MergeScene.Game,
        ["merge-chain"] = MergeScene.Chain,
        ["merge-done"] = MergeScene.Done,
        ["merge-later"] = MergeScene.Later,
        ["merge-drag"] = MergeScene.Drag,
        ["merge-stock"] = MergeScene.FromStock,
        ["merge-orders"] = MergeScene.Orders,
        ["story-rooms"] = StoryScenes.Rooms,
        ["dialog"] = () => StoryScenes.Dialog(DialogIdEnum.Dialog_Japan_Enter, 1),
        ["dialog-hero"] = () => StoryScenes.Dialog(DialogIdEnum.Dialog_Japan_Enter, 2),
        ["dialog-merge"] = StoryScenes.DialogInShop,
        ["intro"] = () => StoryScenes.Cutscene(CutsceneIdEnum.CutsceneIntro),
        ["story-indian"] = () => StoryScenes.Cutscene(CutsceneIdEnum.CutsceneIndianEnter),
        ["story-medieval"] = () => StoryScenes.Cutscene(CutsceneIdEnum.CutsceneMedievalRoomStart),
        ["story-vintage"] = () => StoryScenes.Cutscene(CutsceneIdEnum.CutsceneVintageRoomStart),
        ["story-newyork"] = () => StoryScenes.Cutscene(CutsceneIdEnum.CutsceneNewyorkEnter),
        ["story-sim"] = () => StoryScenes.Cutscene(CutsceneIdEnum.CutsceneSimEnter),
        ["story-bar"] = () => StoryScenes.Cutscene(CutsceneIdEnum.CutsceneBarEnter),
        ["story-christmas"] = () => StoryScenes.Cutscene(CutsceneIdEnum.CutsceneChristmasEnter),
        ["story-beach"] = () => StoryScenes.Cutscene(CutsceneIdEnum.CutsceneBeachEnter),
        ["story-record"] = () => StoryScenes.Cutscene(CutsceneIdEnum.CutsceneRecordEnter),
        ["people"] = () => SpriteSheet.OfSprites(IsPerson),
        ["icons"] = () => SpriteSheet.OfSprites(name => !IsItem(name) && !IsPerson(name)),
        ["tokens"] = () => SpriteSheet.OfModels([("actor_gold", Tokens.King), ("helmet", Tokens.Helmet), ("jumper_gold", Tokens.Springs),
            ("standard", Dice.Standard), ("gold", Dice.Golden)], Detail.Near),
    };

    /// <summary>A popup needs no scene of its own: its id will do.</summary>
    public static Action? Find(string name) => All.GetValueOrDefault(name)
        ?? (Popups.FirstOrDefault(popup => popup.PopupId.Equals(name, StringComparison.OrdinalIgnoreCase)) is { } id ? () => GameScene.Popup(id) : null);

    /// <summary>Seconds until a scene shows what its name says.</summary>
    public static float MomentOf(string name) => name.Split('-', '_') switch
    {
        ["merge", "drag" or "stock"] => 3.2f,
        ["merge", "later"] or [_, "late"] => 8,
        ["room", "prize", "found"] => 7.2f,
        ["luckybox", "screen"] => 5.3f,
        ["intro"] or ["story", ..] => 12,
        ["dialog" or "first" or "focus" or "info" or "levels" or "merge" or "piggy" or "room" or "starter", ..] => 4.6f,
        _ => 2.5f,
    };

    static IEnumerable<IPopupId> Popups =>
        from type in new[] { typeof(IPopupId), typeof(SettingsPopupId) }.SelectMany(static known => known.Assembly.GetTypes())
        where type.IsAssignableTo(typeof(IPopupId)) && type.GetConstructor([]) is not null
        select (IPopupId)Activator.CreateInstance(type)!;

    static bool IsItem(string name) => MergeItems.Chains.Any(chain => name.StartsWith(chain.Name, StringComparison.Ordinal));
    static bool IsPerson(string name) => Cast.Customers.ContainsKey(name) || name.StartsWith("dialog_", StringComparison.Ordinal);

    /// <summary>
    /// Each room from afar, as in room building: "japan" finished, "japan-broken" as it is found. "japan-furniture" shows its pieces one by one,
    /// "japan-done" and "japan-board" the running game.
    /// </summary>
    static Dictionary<string, Action> Rooms() => RoomDesigns.All.SelectMany((design, i) => new (string Name, Action Build)[]
    {
        (design.Name, () => FromAfar(design, _ => true)), (design.Name + "-broken", () => FromAfar(design, _ => false)),
        (design.Name + "-furniture", () => Furniture(design)),
        (design.Name + "-done", () => RoomScene.Finished(i, isBoard: false)),
        (design.Name + "-board", () => RoomScene.Finished(i, isBoard: true)),
    }).ToDictionary(scene => scene.Name, scene => scene.Build);

    /// <summary>"focus_room_buttonbuild", "info_tower" and so on.</summary>
    static Dictionary<string, Action> Tutorials() => Enum.GetValues<TutorialIdEnum>().ToDictionary(
        static id => id.ToString()["Tutorial_".Length..].ToLowerInvariant(), static id => (Action)(() => StoryScenes.Tutorial(id)));

    static void Furniture(RoomDesign design) => SpriteSheet.OfModels(
        design.Pieces.SelectMany(piece => new (string, Func<Shape>)[] { (piece.Name, piece.Whole), (piece.Name + " broken", piece.Broken) }));

    static void FromAfar(RoomDesign design, Func<int, bool> isFinished)
    {
        World.Camera(new Vector3(0, 4, 0), 129, 26);
        World.Room(design, isFinished);
    }
}
