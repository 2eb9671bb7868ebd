using Content.Models.Board;
using Content.Models.Challenges;
using Content.Models.Icons;
using Content.Models.Items;
using Content.Models.People;

namespace Content.Models;

/// <summary>Every picture of the interface: its names, and the model that is photographed for it.</summary>
public static class SpriteCatalogue
{
    const int Small = 128, Item = 160, Large = 256, Figure = 512;

    /// <summary>Several names, separated by spaces, share one picture.</summary>
    static readonly (string Names, Func<Shape> Make, int Pixels)[] Pictures =
    [
        // Currencies, also within texts
        ("gold reward_balance_gold task_collectgoldtier1", Riches.Coin, Small),
        ("dice reward_balance_dice reward_customaction_rolldice", Riches.Die, Small),
        ("key reward_balance_key reward_inslotitem_key", Riches.Key, Small),
        ("exp reward_balance_exp", Riches.Experience, Small),
        ("task reward_balance_task", Signs.Tasks, Small),
        ("ads", Signs.Advertisement, Small),
        ("usd", Riches.Banknote, Small),

        // Boosters
        ("x2 reward_inventory_x2", Signs.TimesTwo, Item),
        ("x4 reward_inventory_x4", Signs.TimesFour, Item),
        ("shield reward_inventory_shield shield_animation", Signs.Shield, Item),
        ("speedup reward_inventory_speedup", Signs.Bolt, Item),
        ("dices opencard_dices", Riches.ThreeDice, Large),

        ("actor_gold icon_small icon_large", Tokens.King, Large),

        // Chance cards
        ("opencard_x2", Signs.TimesTwo, Large),
        ("opencard_shield", Signs.Shield, Large),
        ("opencard_speedup", Signs.Bolt, Large),
        ("opencard_back", Emblems.Question, Large),

        // Other rewards
        ("chest reward_lootbox_basic", () => Riches.Chest(0x8A4A28, 0xC98048), Small),
        ("reward_lootbox_rare", () => Riches.Chest(0x1C63AE, 0x4FA8F0), Small),
        ("reward_lootbox_epic", () => Riches.Chest(0x6634AE, 0xB070F5), Small),
        ("reward_customaction_removeads", Signs.NoAdvertisement, Small),
        ("card reward_customaction_getchancecard reward_customaction_openchancecard", Signs.Card, Small),
        ("reward_customaction_upgradelocker", () => Signs.More(Signs.Lock()), Small),
        ("reward_customaction_gotojail", () => CornerPieces.Cage().Turn(20), Small),
        ("reward_customaction_catapult task_arriveatslotcatapult", () => CornerPieces.Catapult().Turn(-60), Small),
        ("tower reward_customaction_starttower task_reachtowerlevel1", Signs.Tower, Small),
        ("egg reward_customaction_startluckybox", () => LuckyNest.Egg(0xD0A8FF), Small),
        ("reward_customaction_startscrewsort", Signs.Screw, Small),
        ("reward_registry_rollmaxmultiplierdeltaint", () => Signs.More(Signs.TimesTwo()), Small),
        ("reward_registry_dicerechargemaxindexint", () => Signs.More(Riches.Die()), Small),
        ("reward_registry_towerheightlevelint task_reachtowerlevel2", () => Signs.More(Signs.Tower()), Small),
        ("prize1", () => Riches.Gift(0x9A5BE6, 0xFFE27A), Item),
        ("prize2", Riches.TwoGifts, Item),

        // Daily tasks
        ("coins task_collectgoldtier2", Riches.Coins, Small),
        ("treasure task_collectgoldtier3", () => Riches.OpenChest(), Large),
        ("task_arriveatslotgo", () => Emblems.GoArrow().Turn(180).Tip(70).Paint(0xFF7A45, 0.7f), Small),
        ("task_arriveatslotchallenge", Emblems.Cup, Small),
        ("task_arriveatslotchance", Emblems.Question, Small),
        ("house task_arriveatslotrent", () => Houses.House(0x45BE6C).Scale(4), Small),
        ("task_arriveatslotmarket", CornerPieces.FullStall, Small),
        ("task_arriveatslotcharger", () => Emblems.Battery(Emblems.MostCharges), Small),
        ("hammer task_buildroomsteps", Signs.Hammer, Large),
        ("merge task_m2merge", Cherries.Cupcake, Large),
        ("shop_shelves", Sweets.Shelves, Figure),
        ("order task_m2order", Signs.Order, Small),
        ("sell task_m2sell", Signs.Sell, Small),

        // Buttons and panels
        ("board", Signs.DiceBoard, Small),
        ("gift", () => Riches.Gift(0xEF4B52, Riches.Gold), Item),
        ("offer", Riches.Offer, Item),
        ("starter_pack", Riches.StarterPack, Figure),
        ("pig", Riches.Pig, Item),
        ("box", Signs.Store, Small),
        ("gear", Signs.Gear, Small),
        ("music", Signs.Music, Small),
        ("sound", Signs.Sound, Small),
        ("vibration", Signs.Vibration, Small),
        ("bell", Signs.Bell, Small),
        ("copy", Signs.Copy, Small),
        ("save", Signs.Save, Small),
        ("restore", Signs.Restore, Small),
        ("offline", Signs.Offline, Item),
        ("tick", Signs.Tick, Small),
        ("tick_white", static () => Signs.Tick(0.8f, 0xFFFFFF), Small),
        ("close", Signs.Close, Small),
        ("help", Signs.Help, Small),
        ("info", Signs.Info, Small),
        ("arrow", Signs.ArrowRight, Small),
        ("star", Signs.Star, Small),
        ("crown", static () => Sweets.Crown(0.4f), Large),
        ("star_empty", Signs.EmptyStar, Small),
        ("lock", Signs.Lock, Small),
        ("clock", Signs.Clock, Small),
        ("hand", Signs.Hand, Item),
    ];

    public static void Register(Sprites sprites)
    {
        foreach (var (names, make, pixels) in Pictures) Add(sprites, make, pixels, 1, names.Split(' '));

        foreach (var (chain, make) in MergeItems.Chains)
            foreach (int level in Enumerable.Range(1, MergeItems.Levels))
            {
                string item = $"{chain}{level}";
                Add(sprites, () => make(level), Item, MergeItems.Fill(level), item, "reward_inventory_" + item, "reward_inslotitem_" + item);
            }

        foreach (int meals in Enumerable.Range(0, 5)) Add(sprites, () => Riches.Pig(meals), Figure, 0.72f + 0.07f * meals, $"pig_{meals}");

        foreach (int size in Enumerable.Range(1, 6))
        {
            char letter = (char)('a' + size - 1);
            Add(sprites, () => Riches.DicePack(size), Item, 0.7f + 0.05f * size, "com.varnholtgames.quorin.dices" + letter);
            Add(sprites, () => Riches.GoldPack(size), Item, 0.7f + 0.05f * size, "com.varnholtgames.quorin.gold" + letter);
        }

        foreach (var (name, look) in Cast.Customers)
        {
            Add(sprites, () => Person.Make(look), Item, 1, name);
            Add(sprites, () => Person.Make(look, isHappy: true), Item, 1, name + "_happy");
        }
        foreach (var (name, look) in Cast.Speakers)
        {
            Add(sprites, () => Person.Make(look), Figure, 1, "dialog_actor_" + name);
            Add(sprites, () => Person.Make(look, isTalking: true), Figure, 1, $"dialog_actor_{name}_talking");
            Add(sprites, () => Person.Make(look, isHappy: true), Figure, 1, $"dialog_actor_{name}_happy");
        }
    }

    static void Add(Sprites sprites, Func<Shape> make, int pixels, float fill, params ReadOnlySpan<string> names) => sprites.Add(
        new(new(names[0], new(pixels)), () => Detail.At(pixels < Figure ? Detail.Picture : Detail.LargePicture, make).ToModel(), pixels, fill), names[1..]);
}
