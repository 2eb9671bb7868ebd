using Content.Cameras;
using Content.Challenges;
using Content.Debugging;
using Content.Merge2;
using Content.Ringroll;
using Content.RoomBuild;
using Content.Sounds;
using Content.Story;
using Content.Ui;
using Content.Wording;

namespace Content;

/// <summary>Everything that the game finds by name or path.</summary>
public static class GameContent
{
    /// <summary>To be called before the game starts.</summary>
    public static void Register()
    {
        BuiltInTexts.Register();
        SpriteList.Register();
        CameraRig.Register();
        SoundLibrary.Register();
        TextTables.Register();
        UiContent.Register();
        RoomContent.Register();
        RingrollContent.Register();
        MergeContent.Register();
        TowerContent.Register();
        LuckyBoxContent.Register();
        StoryContent.Register();
        DebugTools.Register();
    }
}
