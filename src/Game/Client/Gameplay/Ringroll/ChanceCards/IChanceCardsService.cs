namespace Client.Gameplay.Ringroll.ChanceCards;

public interface IChanceCardsService
{
    ChanceCard GetRandomChanceCard();

    /// <summary>Draws a card, shows it and gives what it promises, so many times. The callback hears when the card is closed.</summary>
    void OpenCard(Callback? callback, int multiplier);
}
