namespace Client.Gameplay.Ringroll.PlayerMode;

/// <summary>The kinds of player that the game treats differently. Configurations know them by these names.</summary>
public enum PlayerStatusEnum { Uninited = 0, Default = 1, Welcome = 2, Payer = 3 }

/// <summary>What kind of player this is at the moment: new, paying, or neither. Reports and analytics carry it.</summary>
public interface IPlayerInfoService
{
    event Action? PlayerStatusChanged;

    /// <summary>Name of a <see cref="PlayerStatusEnum"/> value.</summary>
    string PlayerStatus { get; }

    string GetReport();
}
