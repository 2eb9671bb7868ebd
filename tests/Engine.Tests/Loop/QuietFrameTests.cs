namespace Engine.Tests;

public class QuietFrameTests
{
    sealed class Busy : Component
    {
        protected override void OnUpdate(float delta) { }
        protected override void OnLateUpdate(float delta) { }
    }

    [Fact]
    public void FiveHundredObjectsAndTwoHundredElementsAllocateNothingWhileNothingHappens()
    {
        using var host = new TestHost();
        for (int i = 0; i < 500; i++)
        {
            var thing = new SceneObject("thing");
            thing.With(new Busy(), new ModelView(), new Animator().State(new AnimationClip("Idle").Scale(thing.Transform, 1, 1.1f).Looping(), isDefault: true));
        }
        var canvas = Canvas.Make("canvas");
        var column = SceneObject.Ui("column").With(new VerticalLayout());
        var list = SceneObject.Ui("list").With(new ScrollArea { Content = column.RectTransform }, new ClipArea(), new HoleGraphic { IsPointerTarget = true });
        canvas.Holding(list.Holding(column.Holding([.. Enumerable.Range(0, 200).Select(
            i => SceneObject.Ui("row").With(i % 2 == 0 ? new Panel { IsPointerTarget = true } : new Label { Text = $"row {i}" }))])));
        host.Platform.Devices.Next.Pointer = Screen.Size / 2;
        var painter = new NoPainter();
        for (int i = 0; i < 100; i++) Frame();

        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++) Frame();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.True(UiPointer.IsOverUi);

        void Frame()
        {
            host.Frame();
            canvas.Get<Canvas>()!.Paint(painter);
        }
    }
}
