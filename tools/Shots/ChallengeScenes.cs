using Client.Gameplay.LuckyBox;
using Client.Gameplay.Tower;
using Core.GameTime;
using Core.Registry;
using Engine;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Players;
using Services.Profile;

namespace Shots;

/// <summary>The small modes, played.</summary>
static class ChallengeScenes
{
    public static void Start(RewardActionTypeEnum challenge) => GameScene.Run(
        regs => regs.Need<IRewardsService>().Receive(new([new CustomActionRewardData(challenge, 2)], "shot")));

    /// <summary>Played in the running game, more or less neatly.</summary>
    public static void TowerScreen() => GameScene.Run(static regs =>
    {
        var tower = TowerActivity.Instance;
        float[] drops = [0, 0, 0.3f, 0, 0.2f, 3];
        int dropped = 0;
        regs.Need<IRewardsService>().Receive(new([new CustomActionRewardData(RewardActionTypeEnum.StartTower, 2)], "shot"));
        regs.Need<IEngineLifecycle>().FrameTick += _ =>
        {
            if (tower.GameplayController is not { State: TowerStateEnum.Playing } run || dropped == drops.Length) return;
            if (TowerEye.Offset(EngineHost.Current.Scene) is not { } offset || MathF.Abs(MathF.Abs(offset) - drops[dropped]) > 0.05f) return;
            run.Click();
            if (run.State != TowerStateEnum.Playing) dropped++;
        };
    });

    /// <summary>Two eggs are open, and the third rises.</summary>
    public static void LuckyBoxScreen() => GameScene.Run(static regs =>
    {
        regs.Need<IRewardsService>().Receive(new([new CustomActionRewardData(RewardActionTypeEnum.StartLuckyBox, 2)], "shot"));
        float[] taps = [2.3f, 3.4f, 4.3f];
        for (int i = 0; i < taps.Length; i++)
        {
            int egg = i * 4;
            Tweens.After(taps[i], () => LuckyBoxActivity.Instance.GameplayController!.HandleClick(egg));
        }
    });

    /// <summary>Nobody plays: the time runs out.</summary>
    /// <param name="visits">The counter of visits. It is raised, because only the first visit has no time limit.</param>
    public static void Late(RewardActionTypeEnum challenge, RegistryKeyEnum visits) => GameScene.Run(regs =>
    {
        regs.Need<IProfileService>().GetProfileComponent<RegistryProfileComponent>().ChangeInt(visits.ToString(), 1);
        regs.Need<IRewardsService>().Receive(new([new CustomActionRewardData(challenge, 2)], "shot"));
    });
}
