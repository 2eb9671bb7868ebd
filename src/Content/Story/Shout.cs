using Content.Ui.Kit;

namespace Content.Story;

/// <summary>Words so loud that they are part of the picture.</summary>
static class Shout
{
    public static SceneObject Make(string key, float size) => Texts.Fixed(key, Texts.White(size, 0xC0246C, 0xFFE9F4)).At(0, 0, size * 6, size * 2.6f);
}
