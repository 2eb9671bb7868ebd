using System.Numerics;
using Client.Gameplay.LuckyBox;
using Client.Gameplay.Tower;
using Content.Models.Board;
using Content.Models.Challenges;
using Core.GameTime;
using Core.Registry;
using Engine;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Players;
using Services.Profile;
using Loaf = Content.Models.Challenges.Tower;

namespace Shots;

/// <summary>The small modes in the middle of the dice board.</summary>
static class ChallengeScenes
{
    const float Ground = Table.CoverHeight + 0.16f;

    public static void Start(RewardActionTypeEnum challenge) => GameScene.Run(
        regs => regs.Need<IRewardsService>().Receive(new([new CustomActionRewardData(challenge, 2)], "shot")));

    public static void Tower()
    {
        BoardScene.Build();
        Bread();
    }

    static void Bread()
    {
        World.Camera(new Vector3(0, 1.7f, 0), 17);
        for (int i = 0; i < 7; i++) World.Show(Loaf.Slice(2 - i * 0.07f, 2 - i / 2 * 0.1f),
            new(i * 0.03f, Ground + i * Loaf.Height, -i * 0.02f));
        World.Show(Loaf.Slice(1.55f, 1.7f), new(-1.5f, Ground + 2.8f, 0.1f), isStill: false);
    }

    /// <summary>Played in the running game, more or less neatly.</summary>
    public static void TowerScreen() => GameScene.Run(static regs =>
    {
        var tower = TowerActivity.Instance;
        float[] drops = [0, 0, 0.3f, 0, 0.2f, 4];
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

    /// <summary>Nobody chooses an egg: the time runs out ten seconds after it has begun.</summary>
    public static void LuckyBoxLate() => GameScene.Run(static regs =>
    {
        regs.Need<IProfileService>().GetProfileComponent<RegistryProfileComponent>().ChangeInt(nameof(RegistryKeyEnum.LuckyBoxEntersInt), 1);
        regs.Need<IRewardsService>().Receive(new([new CustomActionRewardData(RewardActionTypeEnum.StartLuckyBox, 2)], "shot"));
    });

    public static void LuckyBox()
    {
        BoardScene.Build();
        Eggs(4);
    }

    /// <param name="held">The egg that has been taken.</param>
    /// <param name="open">How many are gone.</param>
    static void Eggs(int held, int open = 0)
    {
        World.Camera(new Vector3(0, 0.6f, 0), 22);
        World.Show(LuckyNest.Nest(), new(0, Ground, 0));
        for (int i = open; i < 9; i++)
            World.Show(LuckyNest.Egg(LuckyNest.Colours[i]), new((i % 3 - 1) * 1.55f, i == held ? 2 : Ground + 0.3f, (i / 3 - 1) * 1.55f), isStill: false);
    }
}
