using System.Numerics;
using Core.Registry;
using Core.UI.Buttons;
using Engine;
using Players;
using Services.Debugging.RuntimeDebugs;

namespace Shots;

/// <summary>What developers switch on.</summary>
static class DebugScenes
{
    /// <summary>The menu's demo window, and a list that is open.</summary>
    public static void Menu() => GameScene.Run(static _ =>
    {
        Resources.Load<Template>("Tools/DebugMenu")!.Make();
        float bar = Screen.Height / 32f;
        Vector2 first = new(Screen.Width / 20f, bar / 2);
        Press(0.2f, first);
        Press(0.4f, new(30, bar * 3.6f));
        Press(0.6f, first);
        Press(0.8f, new(30, bar * 2.6f));
    }, at: 1);

    /// <summary>The console, on the page of this name.</summary>
    public static void Console(string tab)
    {
        EngineHost.Current.Platform.Data.WriteConfig("DebugConfig", """{"isConsoleOn":true}""");
        GameScene.Run(regs =>
        {
            EngineHost.Current.Scene.Objects.First(static thing => thing.Name == "debug_switch").Get<ToggleEx>()!.ExternalClick();
            regs.Need<IDebugService>().Console!.OpenTab(tab);
        }, at: 1);
    }

    /// <param name="place">From the top left.</param>
    static void Press(float at, Vector2 place)
    {
        var hand = Photographer.Hand;
        Tweens.After(at, () =>
        {
            hand.Next.Pointer = Screen.InWindow.Min + place with { Y = Screen.Height - place.Y };
            hand.Press();
        });
        Tweens.After(at + 0.1f, hand.Release);
    }
}
