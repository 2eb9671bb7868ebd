namespace Services.Profile.Saving;

public enum ProfileProjectConfigKeyEnum { ProfileConfig = 0, SaverConfig = 1 }

public static class ProfileConsts
{
    public static IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS => new Dictionary<string, object?>
    {
        [nameof(ProfileProjectConfigKeyEnum.ProfileConfig)] = new ProfileConfig(
            remoteDataComponentsKeys: Enum.GetNames<ProfileComponentTypeEnum>(),
            remoteSaveLocations:
            [
                nameof(SaveProfileLocationEnum.ForceSave),
                nameof(SaveProfileLocationEnum.IAPPurchaseSuccess),
                nameof(SaveProfileLocationEnum.AutosaveByInterval),
                nameof(SaveProfileLocationEnum.SettingsSaveButton),
            ],
            localSaveLocations: Enum.GetNames<SaveProfileLocationEnum>(),
            isLocalDataEncrypted: true),
        [nameof(ProfileProjectConfigKeyEnum.SaverConfig)] = new ProfileSaverConfig(),
    };
}
