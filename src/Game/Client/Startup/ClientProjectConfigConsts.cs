using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Profile;
using Gameplay.Currencies;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;
using Services.Profile;
using Services.Profile.Inventory;
using Services.Store;

namespace Client.Startup;

/// <summary>The client's own defaults. All else comes from the features.</summary>
public static class ClientProjectConfigConsts
{
    /// <summary>New objects at every read.</summary>
    public static Dictionary<string, object?> DEFAULT_CONFIGS => new()
    {
        [nameof(ProjectConfigKeyEnum.LogsConfig)] = new LogsConfig(LogslevelEnum.Error, ClientConfigUtils.APP_TAG),
        [nameof(ProjectConfigKeyEnum.DebugConfig)] = new DebugConfig(),
        [nameof(ProjectConfigKeyEnum.Economy_ProfileDefault)] = NewPlayer,
    };

    /// <summary>Each section is read by its feature's row of <see cref="StartupHandlers"/>. Add or remove both together.</summary>
    static ProfileData NewPlayer => new(new Dictionary<string, ProfileComponent>
    {
        [nameof(ProfileComponentTypeEnum.IAP)] = new IAPProfileComponent(),
        [nameof(ProfileComponentTypeEnum.RingrollActor)] = new RingrollActorProfileComponent(ActorVariantEnum.actor_gold),
        [nameof(ProfileComponentTypeEnum.Ringroll)] = new RingrollProfileComponent(),
        [nameof(ProfileComponentTypeEnum.Inventory)] = new InventoryProfileComponent(
            new[] { InventoryItemTypeEnum.x2, InventoryItemTypeEnum.x4, InventoryItemTypeEnum.shield, InventoryItemTypeEnum.speedup }
                .Select(static item => item.ToString()).ToDictionary(static id => id, static id => new InventoryItemData(id, 0))),
        [nameof(ProfileComponentTypeEnum.Registry)] = new RegistryProfileComponent(new() { [nameof(RegistryKeyEnum.ExpLevelInt)] = 0 }, [], []),
        [nameof(ProfileComponentTypeEnum.Wallet)] = new WalletProfileComponent([new(GameCurrencyConsts.GOLD, 200), new(GameCurrencyConsts.DICE, 50)]),
    });
}
