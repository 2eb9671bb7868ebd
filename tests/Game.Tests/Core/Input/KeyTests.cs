using Core.Input;
using Engine;

namespace Game.Tests.Core.Input;

public class KeyTests
{
    [Fact]
    public void TabGoesRoundTheFieldsAndACombinationMayBeginAnew()
    {
        using var host = new TestHost();
        InputField name = new(), message = new();
        int copied = 0;
        var tabs = new InputSwitchComponent();
        Canvas.Make("screen").Holding(SceneObject.Ui("form").Holding(SceneObject.Ui("name").With(name), SceneObject.Ui("message").With(message)).With(tabs));
        tabs.AddKeyCodeEvent([Key.Up, Key.Up, Key.Down], () => copied++);

        Press(Key.Tab);
        Assert.False(name.IsFocused || message.IsFocused);
        name.Focus();
        Press(Key.Tab);
        Assert.True(message.IsFocused);
        Press(Key.Tab);
        Assert.True(name.IsFocused);

        foreach (var key in new[] { Key.Up, Key.Left, Key.Up, Key.Up, Key.Down, Key.Down }) Press(key);
        Assert.Equal(1, copied);

        void Press(Key key)
        {
            host.Platform.Devices.Next.Pressed.Add(key);
            host.Frame();
        }
    }
}
