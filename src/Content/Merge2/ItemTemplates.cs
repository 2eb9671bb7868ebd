using Client.Gameplay.Merge2.Merge2Field.Views;
using Content.Models.Items;

namespace Content.Merge2;

/// <summary>The items of the merge board, one unit large. The first of each chain also lie on the dice board.</summary>
static class ItemTemplates
{
    public static void Register(Catalogue catalogue)
    {
        foreach (var (chain, _) in MergeItems.Chains)
            for (int level = 1; level <= MergeItems.Levels; level++)
            {
                string item = $"{chain}{level}";
                catalogue.AddTemplate("merge2", item, () => Item(item), "merge2_views");
            }
    }

    /// <summary>Turned by 180 degrees, so that the picture faces the way its parent looks.</summary>
    public static SceneObject Picture(string sprite)
    {
        var picture = new SceneObject("picture").With(new WorldPicture { Sprite = EngineHost.Current.Sprites.Find(sprite) });
        picture.Transform.LocalEuler = new(0, 180, 0);
        return picture;
    }

    static SceneObject Item(string sprite)
    {
        var lookAt = new LookAtCameraComponent();
        var offset = new SceneObject("offset");
        return new SceneObject("item").With(new M2ContentView { LookAtCamera = lookAt, OffsetPoint = offset.Transform })
            .Holding(offset.Holding(new SceneObject("turned").With(lookAt).Holding(Picture(sprite))));
    }
}
