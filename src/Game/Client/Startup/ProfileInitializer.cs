using Client.Gameplay.Merge2.Profiles;
using Client.Gameplay.RoomBuild.Room.Profile;
using Gameplay.Conditions;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;
using Services.JsonSerialization;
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
        regs.Resolve<IJsonParserService>()!.RegisterConverter<ProfileComponent>(new ProfileComponentConverter(LogsService));

        Register<GameProgressLevelReachedConditionConfig>(ProfileConditionTypeEnum.GameProgressLevelReached);
        Register<ProfileRegistryBoolConditionConfig>(ProfileConditionTypeEnum.ProfileRegistryBoolValue);
        Register<ProfileRegistryIntConditionConfig>(ProfileConditionTypeEnum.ProfileRegistryInt);
        Register<ProfileRegistryIntDeltaToCurrentReachedConditionConfig>(ProfileConditionTypeEnum.ProfileRegistryIntDeltaToCurrentReached);
        Register<TimeFromFirstSessionConditionConfig>(ProfileConditionTypeEnum.TimeFromFirstSession);
    }

    protected override void DoInstallStep0()
    {
        var json = regs.Resolve<IJsonParserService>()!;
        var projectConfig = regs.Resolve<IProjectConfigService>()!;
        projectConfig.RegisterDefaultValues(ProfileConsts.DEFAULT_CONFIGS);
        var config = new KeyedConfigProxy<ProfileConfig>(nameof(ProfileProjectConfigKeyEnum.ProfileConfig), projectConfig);
        var defaultProfile = new KeyedConfigProxy<ProfileData>(nameof(ProjectConfigKeyEnum.Economy_ProfileDefault), projectConfig);

        var builder = new StorageBuilder<ProfileData>(LogsService)
            .WithRepositoryFromConfig(new FromConfigRepository<ProfileData>(defaultProfile, json, LogsService))
            .WithRemoteRepository(new RemoteRepository<ProfileData>(regs.Resolve<IRemoteProfileService>(), json,
                new CustomDatabaseKeyProvider(() => config.Config.RemoteDataComponentsKeys ?? []), regs.Resolve<ILocalDatabaseService>()!, LogsService,
                regs.Resolve<IEventBus>()!))
            .WithLocalRepository(new LocalRepository<ProfileData>(regs.Resolve<IFileIOService>()!, json, new PreDerivedKeyAesEncryptionService(),
                new ConstantEncryptionKeyService(), new ConstDatabaseKeyProvider(FilePrefix + ClientConfigUtils.APP_TAG), LogsService,
                () => config.Config.IsLocalDataEncrypted))
            .SetMerger(new ProfileMerger(Enum.GetNames<ProfileComponentTypeEnum>(), LogsService));

        var model = new ProfileModel(builder, LogsService, new FrameTickOneActionBuffer(regs.Resolve<IEngineLifecycle>()!));
        var service = new ProfileService(model, config, json, serviceInitArgs, LogsService);
        regs.Bind<IProfileService>(service);
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_Profile(service));
    }

    static void Register<T>(ProfileConditionTypeEnum kind) where T : GameConditionConfig => ConditionRegistry.RegisterCondition(kind.ToString(), typeof(T));
}

public sealed class ProfileModel(StorageBuilder<ProfileData> playerDataBuilder, ILogsService logsService, IOneActionBuffer frameBuffer)
    : BaseProfileModel(playerDataBuilder, logsService, frameBuffer)
{
    public override int GlobalGameProgressLevelIndex => GetProfileComponent<RoomProfileComponent>().MaxAvailableRoomIndex;
}
