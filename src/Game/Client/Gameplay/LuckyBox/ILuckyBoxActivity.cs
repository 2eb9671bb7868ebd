using Client.Gameplay.Ringroll.Challenges;
using Core.UI.Screens;

namespace Client.Gameplay.LuckyBox;

public interface ILuckyBoxActivity : IChallengeActivity, IInteractableSetter
{
}
