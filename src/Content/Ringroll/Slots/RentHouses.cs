using Client.Gameplay.Ringroll.Rent.Houses;
using Content.Models.Board;
using Core.Audio;

namespace Content.Ringroll.Slots;

/// <summary>The houses on rent slots.</summary>
public static class RentHouses
{
    const string Label = "rent_house_view";

    /// <summary>Behind the price.</summary>
    const float Back = 0.28f;

    public static void Register(Catalogue catalogue)
    {
        var small = new Lazy<Model>(static () => Houses.Small().ToModel());
        var big = new Lazy<Model>(static () => Houses.Big().ToModel());
        catalogue.AddTemplate("ringroll", "house_green", () => House(small.Value, "house_show", SlotFrame.Stars(0x9BE86A, 0xFFFFFF, 0x3FB650)), Label);
        catalogue.AddTemplate("ringroll", "house_red", () => House(big.Value, "house_complete", SlotFrame.Stars(0xFFE27A, 0xFFFFFF, 0xFF8A6A)), Label);
    }

    /// <summary>The part of a rent slot that its houses stand on. Its front is −z, its ground the slot's upper side.</summary>
    public static SceneObject Row()
    {
        var row = new SceneObject("houses");
        row.Transform.LocalPosition = new(0, SlotTiles.Surface, Back);
        return row.With(new RentHousesView { HousesContainer = row.Transform, DefaultAreaWidth = 2 * Houses.Pitch });
    }

    /// <param name="stars">Thrown when the house appears. They fly so high that they are seen over a token that hides the house.</param>
    static SceneObject House(Model model, string appearSound, Particles stars)
    {
        SceneObject moving = new("moving"), body = new("body");
        var audio = new AudioComponent();
        var house = new RentHouseView { Container = moving.Transform, Audio = audio, AppearSound = appearSound, HideSound = "house_hide" };
        Tween? shrinking = null;
        void Stand()
        {
            shrinking?.Kill();
            body.Transform.LocalScale = System.Numerics.Vector3.One;
            body.SetActive(true);
        }

        house.BeforeAppear.AddListener(Stand);
        house.Shown.AddListener(Stand);
        // The house also shrinks while it sinks: the slot is not deep enough to hide it.
        house.BeforeHide.AddListener(() => shrinking = body.Transform.ScaleTo(0, 0.25f).SetEase(Ease.InQuad));
        house.Hidden.AddListener(() => body.SetActive(false));

        stars.Speed = new(4.6f, 6.4f);
        house.BeforeAppear.AddListener(() => Tweens.After(0.15f, stars.Play, stars));
        moving.Holding(new SceneObject("stars").With(stars));
        return new SceneObject("house").With(audio, house).Holding(moving.Holding(body.With(new ModelView { Model = model, ShadowRadius = 0 })));
    }
}
