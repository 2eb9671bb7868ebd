using Client.Gameplay.Ringroll.Statuses.Presentation.StatusPanel;
using Content.Story.Tutorials;
using Content.Ui.Kit;
using Core.UI.Buttons;
using Core.UI.Fly;
using Features.Tutorials;

namespace Content.Ringroll.Screens;

/// <summary>The boosters that the player holds, each with its number.</summary>
static class BoosterColumn
{
    const int Boosters = 4;
    const float Size = 104, Gap = 18;

    public static SceneObject Build()
    {
        var boosters = new SceneObject[Boosters];
        for (int i = 0; i < Boosters; i++) boosters[i] = SceneObject.Repeatable(Booster);
        return SceneObject.Ui("boosters")
            .With(
                new VerticalLayout { Spacing = new(0, Gap), Align = new(0.5f, 1) },
                new StatusPanelView { StatusItemViews = [.. boosters.Select(static booster => booster.Get<StatusItemView>()!)] })
            .Holding(boosters).Sized(Size, Boosters * (Size + Gap));
    }

    static SceneObject Booster()
    {
        var image = new Image();
        var icon = SceneObject.Ui("icon").Holding(SceneObject.Ui("picture").With(image).At(0, 0, 82, 82)).At(0, 4, 0, 0);
        var number = Texts.White(34);
        // Its right end stays in place, so that a longer number grows to the left.
        var count = SceneObject.Ui("count")
            .With(
                new Panel { Style = Plates.Tag(Palette.Merge, 22) with { RimWidth = 4 } },
                new HorizontalLayout { Padding = new(14, 0, 14, 0), FitsWidth = true })
            .Holding(Texts.Open("number", number).With(new LayoutElement { FitsText = true }).Sized(0, 44));
        count.RectTransform!.Pivot = new(1, 0.5f);
        var button = new ButtonEx();
        var made = SceneObject.Ui("booster").With(new Panel { Style = Plates.Night with { Radius = Size / 2 }, IsPointerTarget = true }, button)
            .Holding(icon, count.At(1, 0, 14, 2, 0, 44)).Sized(Size, Size);
        button.PointerDownEvent.AddListener(() => made.Hop(0.94f));

        var view = new StatusItemView { Button = button, IconContainer = icon.Transform };
        var target = new FlyAttractorComponent { Type = FlyAttractorTypeEnum.inventory, Target = icon.Transform, IsAutoRegister = false };
        bool isAwaited = false;
        view.BecameVisible.AddListener(() => made.SetActive(true));
        view.BecameInvisible.AddListener(() => made.SetActive(isAwaited));
        view.CountChanged.AddListener(text => number.Text = text);
        view.IconNameChanged.AddListener(sprite => image.Sprite = EngineHost.Current.Sprites.Find(sprite));
        view.ItemIdChanged.AddListener(id =>
        {
            made.Name = id;
            target.Id = id;
        });

        // A new booster gets its place in the column before it has flown there.
        view.BeforeCountAnimation.AddListener(() => isAwaited = true);
        view.AfterCountAnimation.AddListener(() => isAwaited = false);
        int heldBack = 0;
        target.HeldBack.AddListener(delta => view.HoldBack(heldBack += delta));
        target.BeforeFly.AddListener(view.SetCountOffset);
        target.FlyEnd.AddListener(view.ResetCountOffset);
        target.FirstFlyObjectArrived.AddListener(Sound.Of("reward_arrive"));
        return made.With(view, target).Holding(Buttons.Whole(-10, -34, -30, -10)).ExplainedBy(TutorialFocusTargetTypeEnum.Tutorial_Focus_Ringroll_StatusPanel);
    }
}
