using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Debugs;
using Client.Gameplay.Ringroll.Profile;
using Client.Gameplay.RoomBuild.Room;
using Services.Debugging.RuntimeDebugs;
using Services.Profile;

namespace Game.Tests.Client.Ringroll;

public class BoardDebugPageTests
{
    [Fact]
    public void ItsButtonsDoWhatTheySay()
    {
        using var game = new RunningGame();
        game.Host.Run(3);
        var profile = game.Get<IProfileService>();
        var console = new Console();
        new DebugPanelConfigurer_Ringroll(game.Get<IRingrollActivity>(), profile, game.Get<IRoomService>()).AddPanel(console);
        var board = profile.GetProfileComponent<RingrollProfileComponent>();

        string[] looks = [.. Enumerable.Range(0, 3).Select(_ => console.Press("ACTOR_VIEW_TYPE_"))];
        Assert.Equal(["ACTOR_VIEW_TYPE_helmet", "ACTOR_VIEW_TYPE_none", "ACTOR_VIEW_TYPE_actor_gold"], looks);
        Assert.Equal(ActorVariantEnum.actor_gold, profile.GetProfileComponent<RingrollActorProfileComponent>().Variant);
        Assert.Equal("DICE_VIEW_TYPE_gold", console.Press("DICE_VIEW_TYPE_"));
        Assert.Equal("Change step 2", console.Press("Change step"));
        Assert.Equal("Step back 1", console.Press("Step back"));

        console.Press("Change rent ADD ALL");
        console.Press("Change rent RED -1");
        Assert.Equal((2, 3), (board.GetRentValue(1), board.GetRentValue(39)));
        console.Press("Add inslot Cherry1");
        console.Press("Add inslot Key");
        Assert.Equal(6, board.InnerItems.Count);
        console.Press("REMOVE All");
        Assert.Empty(board.InnerItems);
        game.Host.Run(1);
        Assert.Empty(game.Errors);
    }

    sealed class Console : IDebugConsole
    {
        readonly List<(Func<string> Label, Action Action)> _buttons = [];

        /// <summary>Presses the first button whose label begins so, and reads the label again.</summary>
        public string Press(string label)
        {
            var button = _buttons.First(button => button.Label().StartsWith(label, StringComparison.Ordinal));
            button.Action();
            return button.Label();
        }

        public void AddAction(string path, string name, Func<string>? actionNameGetter, Action? action) => _buttons.Add((actionNameGetter!, action!));
        public void AddInfo(string path, string name, Func<string> textGetter) { }
        public void RemoveAction(string actionName) { }
        public void OpenTab(string tabName) { }
        public void Dispose() { }
    }
}
