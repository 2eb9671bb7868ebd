using Content.Ui.Kit;
using Core.Events;
using Core.UI.Fly;
using Gameplay.Rewards;

namespace Content.Ui.Flying;

/// <summary>The rewards that fly to their counters.</summary>
static class FlyTemplates
{
    const string Label = "fly_objects";

    /// <summary>Over the popups, from which many of them come, and under the tooltips.</summary>
    const int SortingOrder = 290;

    /// <summary>Each shows the sprite of its name.</summary>
    static readonly string[] Currencies = ["gold", "dice", "key", "exp", "task", "ads"];

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddTemplate(Label, "FlyCanvas", Layer, Label);
        foreach (string currency in Currencies) catalogue.AddTemplate(Label, "fly_" + currency, () => Make(currency), Label);
        catalogue.AddTemplate(Label, "fly_generic", static () => Make("gift"), Label);
        catalogue.AddTemplate(Label, "fly_inslotitem", static () => Make("gift"), Label);
        catalogue.AddTemplate(Label, "fly_lootbox", static () => Make("chest"), Label);
        catalogue.AddTemplate(Label, "fly_spent_key", static () => Make("key", isReward: false), Label);
        catalogue.AddTemplate(Label, "fly_customaction", static () => Make("star"), Label);
    }

    static SceneObject Layer()
    {
        var canvas = Canvas.Make("flying", SortingOrder);
        return canvas.With(new FlyCanvasView { Container = canvas.Transform });
    }

    /// <param name="sprite">Used unless the request names another sprite for the reward.</param>
    /// <param name="isReward">Whether its arrival sounds like one.</param>
    static SceneObject Make(string sprite, bool isReward = true)
    {
        var icons = new UiParticles { Sprite = EngineHost.Current.Sprites.Find(sprite), GoesBeyondScreen = true };
        var flying = new FlyObject { Particles = icons, SpritesDatabase = SpriteList.Database };
        if (isReward) flying.FirstParticleArrived.AddListener(static () => EventBus.Instance.Fire(new RewardEvents.GetRewardEvent()));
        return SceneObject.Ui("flying").With(icons, flying).At(0, 0, 0, 0);
    }
}
