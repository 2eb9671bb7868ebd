using Core.UI.Buttons;
using Engine;

namespace Game.Tests.Core.UI;

public sealed class ButtonTests : IDisposable
{
    readonly TestHost _host = new();
    readonly List<string> _heard = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void AHeldButtonCountsUntilItIsLeftOrReleased()
    {
        var button = Listen(Put(new ButtonEx()));
        _host.Press(Screen.Size / 2);
        _host.Frames(2);
        Assert.Equal(["down", "hold 1", "hold 2", "hold 3"], _heard);

        _heard.Clear();
        _host.Platform.Devices.Next.Pointer = new(2, 2);
        _host.Frames(2);
        _host.Release();
        Assert.Equal(["exit", "up"], _heard);

        // A button that is switched off ignores the pointer. A finger that still holds it counts from the beginning once it is on again.
        _heard.Clear();
        button.IsInteractive = false;
        _host.Tap("button");
        Assert.Empty(_heard);
        button.IsInteractive = true;
        _host.Press(Screen.Size / 2);
        button.IsInteractive = false;
        _host.Frames(3);
        button.IsInteractive = true;
        _host.Frame();
        _host.Release();
        Assert.Equal(["down", "hold 1", "hold 1", "up", "click"], _heard);
    }

    [Fact]
    public void APressIsNoClickIfTheWindowLosesTheFocusMeanwhile()
    {
        Listen(Put(new ButtonEx()));
        _host.Press(Screen.Size / 2);
        _heard.Clear();
        _host.Platform.Window.IsFocused = false;
        _host.Frames(2);
        _host.Release();
        Assert.Equal(["exit"], _heard);
    }

    [Fact]
    public void AToggleShowsItsStateAndTellsOfClicks()
    {
        var toggle = new ToggleEx { IsOn = true };
        toggle.TurnedOn.AddListener(() => _heard.Add("on"));
        toggle.TurnedOff.AddListener(() => _heard.Add("off"));
        toggle.StateChanged += isOn => _heard.Add($"changed {isOn}");
        Put(toggle);
        _host.Tap("button");
        toggle.SetState(true, withEventRise: false);
        toggle.SetState(false, withEventRise: true);
        Assert.Equal(["on", "off", "changed False", "on", "off", "changed False"], _heard);
    }

    [Fact]
    public void AButtonOnASharedListTakesItsEntriesWithIt()
    {
        var list = new PointerEventList();
        list.Listen(PointerEventKind.Click, _ => _heard.Add("other"));
        var button = new ButtonExUsingTrigger { EventTrigger = list };
        button.Clicked += () => _heard.Add("button");
        Put(button).SceneObject.Add(list);
        Assert.Equal(5, list.Entries.Count);
        _host.Tap("button");
        button.Enabled = false;
        Assert.Empty(list.Entries);
        button.Enabled = true;
        _host.Tap("button");
        Assert.Equal(["other", "button", "button"], _heard);
    }

    static T Put<T>(T button) where T : Component
    {
        Canvas.Make("canvas").Holding(SceneObject.Ui("button").With(new TouchArea(), button));
        return button;
    }

    ButtonEx Listen(ButtonEx button)
    {
        button.PointerDown += () => _heard.Add("down");
        button.PointerHold += seconds => _heard.Add($"hold {MathF.Round(seconds / TestHost.FrameTime)}");
        button.PointerExit += () => _heard.Add("exit");
        button.PointerUp += () => _heard.Add("up");
        button.Clicked += () => _heard.Add("click");
        return button;
    }
}
