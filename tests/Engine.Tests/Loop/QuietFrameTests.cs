namespace Engine.Tests;

public class QuietFrameTests
{
    sealed class Busy : Component
    {
        protected override void OnUpdate(float delta) { }
        protected override void OnLateUpdate(float delta) { }
    }

    sealed class NoPainter : IUiPainter
    {
        public void Place(System.Numerics.Matrix3x2 toScreen, float alpha, Rect? clip) { }
        public void Plate(Rect rect, PlateStyle style, Color tint) { }
        public void Picture(Rect rect, Sprite sprite, Color tint, Rect part) { }
        public void PicturePie(Rect rect, Sprite sprite, Color tint, float share) { }
        public void Mask(Rect rect, Sprite sprite) { }
        public void PictureOutsideMask(Rect rect, Sprite sprite, Color tint, Rect part) { }
        public void Text(TextLayout text, System.Numerics.Vector2 topLeft, Color tint, TextStyle style) { }
        public void Triangles(ReadOnlySpan<(System.Numerics.Vector2 Place, Color Color)> corners) { }
    }

    [Fact]
    public void Five_hundred_objects_and_two_hundred_elements_allocate_nothing_while_nothing_happens()
    {
        using var host = new TestHost();
        for (int i = 0; i < 500; i++) new SceneObject("thing").With(new Busy(), new ModelView(), new Animator());
        var canvas = Canvas.Make("canvas");
        var column = SceneObject.Ui("column").With(new VerticalLayout());
        canvas.Holding(column.Holding([.. Enumerable.Range(0, 200).Select(
            i => SceneObject.Ui("row").With(i % 2 == 0 ? new Panel { IsPointerTarget = true } : new Label { Text = $"row {i}" }))]));
        var painter = new NoPainter();
        for (int i = 0; i < 100; i++) Frame();

        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++) Frame();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Frame()
        {
            host.Frame();
            canvas.Get<Canvas>()!.Paint(painter);
        }
    }
}
