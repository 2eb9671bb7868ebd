namespace Engine.Tests;

public class InputFieldTests
{
    [Fact]
    public void WhatThePlayerTypesStandsThereLetterByLetter()
    {
        using var host = new TestHost();
        var field = new InputField { MaxLength = 12, Placeholder = "Your name" };
        var label = new Label();
        Canvas.Make("canvas").Holding(SceneObject.Ui("field").Holding(SceneObject.Ui("text").With(label)).With(new TouchArea(), field));
        var ended = new List<string>();
        field.EditEnded.AddListener(ended.Add);
        Type("lost");
        Assert.Equal(("", "Your name"), (field.Text, label.Text));

        host.Tap("field");
        Type("<b>no");
        Type("", Key.Left, Key.Backspace, Key.End);
        Assert.Equal(("<b>o", "<b>o|"), (field.Text, label.Text));
        Assert.Equal(5, label.Layout.Pieces.Length);
        host.Platform.Clipboard.Text = "ne\ntwo three";
        host.Platform.Devices.Next.Control = true;
        Type("", Key.V);
        Assert.Equal("<b>one two t", field.Text);

        // A press into the text sets the caret there.
        var third = label.Layout.Pieces[2];
        var left = label.RectTransform!.ScreenRect.Center.X - label.Layout.Size.X / 2 / Canvas.UnitsPerPixel;
        host.TapAt(new(left + (third.Place.X + 0.9f * third.Advance) / Canvas.UnitsPerPixel, label.RectTransform.ScreenRect.Center.Y));
        Type("", Key.Backspace);
        Assert.Equal("<bone two t", field.Text);
        // On an empty line too.
        field.Text = "one\n\ntwo";
        host.Tap("field");
        Assert.Equal("one\n|\ntwo", label.Text);

        // A press beside it takes the keyboard away.
        host.TapAt(new(3, 3));
        Type("lost");
        Assert.Equal(["one\n\ntwo"], ended);

        void Type(string text, params ReadOnlySpan<Key> keys)
        {
            host.Platform.Devices.Next.Typed.AddRange(text);
            host.Platform.Devices.Next.Pressed.AddRange(keys);
            host.Frame();
        }
    }
}
