using System.Numerics;
using Content.Models;
using Content.Models.Board;
using Content.Models.Challenges;
using Bread = Content.Models.Challenges.Tower;

namespace Shots;

/// <summary>The small modes in the middle of the dice board.</summary>
static class ChallengeScenes
{
    const float Ground = Table.CoverHeight + 0.16f;

    public static void Tower()
    {
        BoardScene.Build();
        Engine.Camera.Active!.Transform.Position = new Vector3(0, 1.7f, 0) - Engine.Camera.Active.Transform.Forward * 17;
        for (int i = 0; i < 7; i++) World.Show(Slice(2 - i * 0.07f, 2 - i / 2 * 0.1f),
            new(i * 0.03f, Ground + i * Bread.Height, -i * 0.02f));
        World.Show(Slice(1.55f, 1.7f), new(-1.5f, Ground + 2.8f, 0.1f), isStill: false);
    }

    /// <summary>One of any size, put together as the game does it.</summary>
    static Shape Slice(float width, float depth)
    {
        const float border = Bread.Border;
        float x = width - 2 * border, z = depth - 2 * border;
        return Forms.Join(
            Bread.Centre().Scale(x, 1, z),
            Forms.Many(4, side => Bread.Side().Scale(side % 2 == 0 ? x : z, 1, 1).At(0, 0,
                -(side % 2 == 0 ? depth : width) / 2 + border / 2).Turn(side * 90)),
            Forms.Join(new[] { (-1, -1, 0), (-1, 1, 90), (1, 1, 180), (1, -1, 270) }.Select(c => Bread.Corner().Turn(c.Item3)
                .At(c.Item1 * (width - border) / 2, 0, c.Item2 * (depth - border) / 2))));
    }

    public static void LuckyBox()
    {
        BoardScene.Build();
        Engine.Camera.Active!.Transform.Position = new Vector3(0, 0.6f, 0) - Engine.Camera.Active.Transform.Forward * 22;
        World.Show(LuckyNest.Nest(), new(0, Ground, 0));
        for (int i = 0; i < 9; i++)
            World.Show(LuckyNest.Egg(LuckyNest.Colours[i]), new((i % 3 - 1) * 1.55f, i == 4 ? 2 : Ground + 0.3f, (i / 3 - 1) * 1.55f), isStill: false);
    }
}
