namespace Services.Profile;

public enum RegistryDataTypeEnum { Int = 0, Float = 1, Bool = 2 }

public readonly record struct RegistryChangeInfo(RegistryDataTypeEnum DataType, string Key);
