using Client.Gameplay.Merge2.Profiles;
using Client.Gameplay.RoomBuild.Room.Profile;
using Gameplay.Conditions;
using Services.Ads;
using Services.Configuration;
using Services.DateTimes;
using Services.Debugging.RuntimeDebugs;
using Services.JsonSerialization;
using Services.Profile.Factories;
using Services.Storage.Encryption;
using Services.Storage.LocalDatabase;
using Services.Storage.Runtime;

namespace Services.Profile;

/// <summary>Puts the profile's storage together: the file on this device, the cloud copy, and the default profile of the configuration.</summary>
public sealed class ProfileInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    const string FilePrefix = "local_profile_";

    protected override void DoPreInstall()
    {
        ProfileComponentRegistry.Register<RegistryProfileComponent>();
        ProfileComponentRegistry.Register<CommonProfileComponent>();
        ProfileComponentRegistry.Register<RoomProfileComponent>();
        ProfileComponentRegistry.Register<Merge2ProfileComponent>();
        ProfileComponentRegistry.Register<AdsProfileComponent>();
        regs.Need<IJsonParserService>().RegisterConverter<ProfileComponent>(new ProfileComponentConverter(LogsService));

        ConditionRegistry.Register<GameProgressLevelReachedConditionConfig>(
            ProfileConditionTypeEnum.GameProgressLevelReached,
            static regs => new GameProgressLevelReachedConditionRuntimeFactory(regs.Need<IProfileService>(), regs.Need<IEventBus>()));
        ConditionRegistry.Register<ProfileRegistryBoolConditionConfig>(
            ProfileConditionTypeEnum.ProfileRegistryBoolValue, static regs => new ProfileRegistryBoolConditionRuntimeFactory(regs.Need<IProfileService>()));
        ConditionRegistry.Register<ProfileRegistryIntConditionConfig>(
            ProfileConditionTypeEnum.ProfileRegistryInt, static regs => new ProfileRegistryIntRuntimeFactory(regs.Need<IProfileService>()));
        ConditionRegistry.Register<ProfileRegistryIntDeltaToCurrentReachedConditionConfig>(
            ProfileConditionTypeEnum.ProfileRegistryIntDeltaToCurrentReached,
            static regs => new ProfileRegistryIntDeltaToCurrentReachedConditionRuntimeFactory(regs.Need<IProfileService>()));
        ConditionRegistry.Register<TimeFromFirstSessionConditionConfig>(
            ProfileConditionTypeEnum.TimeFromFirstSession,
            static regs => new TimeFromFirstSessionConditionRuntimeFactory(regs.Need<IProfileService>(), regs.Need<IDateTimeService>()));
    }

    protected override void DoInstallStep0()
    {
        var json = regs.Need<IJsonParserService>();
        regs.Need<IProjectConfigService>().RegisterDefaultValues(ProfileConsts.DEFAULT_CONFIGS);
        var config = regs.Config<ProfileConfig>(ProfileProjectConfigKeyEnum.ProfileConfig);
        var defaultProfile = regs.Config<ProfileData>(ProjectConfigKeyEnum.Economy_ProfileDefault);

        var builder = new StorageBuilder<ProfileData>(LogsService)
            .WithRepositoryFromConfig(new FromConfigRepository<ProfileData>(defaultProfile, json, LogsService))
            .WithRemoteRepository(new RemoteRepository<ProfileData>(regs.Resolve<IRemoteProfileService>(), json,
                new CustomDatabaseKeyProvider(() => config.Config.RemoteDataComponentsKeys ?? []), regs.Need<ILocalDatabaseService>(), LogsService,
                regs.Need<IEventBus>()))
            .WithLocalRepository(new LocalRepository<ProfileData>(regs.Need<IFileIOService>(), json, new PreDerivedKeyAesEncryptionService(),
                new ConstantEncryptionKeyService(), new ConstDatabaseKeyProvider(FilePrefix + ClientConfigUtils.APP_TAG), LogsService,
                () => config.Config.IsLocalDataEncrypted))
            .SetMerger(new ProfileMerger(Enum.GetNames<ProfileComponentTypeEnum>(), LogsService, json));

        var model = new ProfileModel(builder, LogsService, new FrameTickOneActionBuffer(regs.Need<IEngineLifecycle>()));
        var service = new ProfileService(model, config, json, serviceInitArgs, LogsService);
        regs.Bind<IProfileService>(service);
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_Profile(service));
    }
}

public sealed class ProfileModel(StorageBuilder<ProfileData> playerDataBuilder, ILogsService logsService, IOneActionBuffer frameBuffer)
    : BaseProfileModel(playerDataBuilder, logsService, frameBuffer)
{
    public override int GlobalGameProgressLevelIndex => GetProfileComponent<RoomProfileComponent>().MaxAvailableRoomIndex;
}
