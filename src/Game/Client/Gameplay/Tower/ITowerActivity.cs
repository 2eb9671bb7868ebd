using Client.Gameplay.Ringroll.Challenges;
using Core.UI.Screens;

namespace Client.Gameplay.Tower;

public interface ITowerActivity : IChallengeActivity, IInteractableSetter
{
}
