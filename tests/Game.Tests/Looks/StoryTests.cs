using Content.Models;
using Content.Story;
using Content.Story.Cutscenes;
using Content.Wording;
using Core.UI.Localization;
using Core.UI.Motion;
using Engine;

namespace Game.Tests.Looks;

public class StoryTests
{
    static readonly Func<SceneObject>[] Pages =
    [
        IntroCutscene.Build, IndianCutscene.Build, MedievalCutscene.Build, VintageCutscene.Build, NewYorkCutscene.Build, SimCutscene.Build,
        BarCutscene.Build, ChristmasCutscene.Build, BeachCutscene.Build, RecordCutscene.Build,
    ];

    [Fact]
    public void EveryCutsceneHasItsWordsAndNobodyInItJumpsToWhereTheyBegin()
    {
        using var host = new TestHost();
        SpriteCatalogue.Register(host.Engine.Sprites);
        TextTables.Register();
        var known = Resources.LoadAll<LocalizationTable>("Localization").SelectMany(static table => table.Texts.Keys).ToHashSet();
        foreach (var build in Pages)
        {
            var page = build();
            var (slides, texts) = (new List<StorySlide>(), new List<LocalizationComponent>());
            page.GetAllInChildren(slides, includeInactive: true);
            page.GetAllInChildren(texts, includeInactive: true);
            Assert.Empty(texts.Select(static text => text.LocalizationKey).Except(known));
            Assert.InRange(slides.Count, 3, 4);
            foreach (var slide in slides) BeginsAtRest(slide);
        }
    }

    /// <summary>Creates all motions beforehand, as the game does. Then each figure must already stand where its first motion begins.</summary>
    static void BeginsAtRest(StorySlide slide)
    {
        slide.SceneObject.SetActive(true);
        foreach (var step in slide.Steps) Make(step);
        foreach (var motions in slide.Steps.GroupBy(static step => (step.Target, step.Type.ToString()[..4])))
        {
            var first = motions.MinBy(static step => step.At);
            var before = Pose(first.Target);
            Make(first);
            Assert.Equal(before, Pose(first.Target));
        }

        static void Make(StoryStep step) => TweenLibClientUtils.GetRoomItemAnimationTween(step.Type, step.Target, step.Length, step.Amplitude, step.Ease);
        static object Pose(Transform target) => (target.LocalPosition, target.LocalScale, target.SceneObject.Get<CanvasGroup>()?.Alpha);
    }
}
