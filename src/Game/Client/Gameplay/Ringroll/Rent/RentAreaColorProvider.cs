using Services.Configuration;

namespace Client.Gameplay.Ringroll.Rent;

public interface IRentAreaColorProvider
{
    /// <summary>Clear when the group has none.</summary>
    Color GetAreaColor(RentGroupEnum rentGroup);
}

public sealed class RentAreaColorProvider(IConfigProxy<RentsConfig> config) : IRentAreaColorProvider
{
    public Color GetAreaColor(RentGroupEnum rentGroup) =>
        Color.TryParse(config.Config.Colors.GetValueOrDefault(rentGroup.ToString()), out var colour) ? colour : Color.Clear;
}
