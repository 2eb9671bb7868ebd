using Client.Gameplay.Ringroll.Chargers;
using Content.Models;
using Content.Models.Board;

namespace Content.Ringroll.Slots;

/// <summary>The battery on charger slots. It fills from below; the newest charge throws sparks.</summary>
public static class ChargerMeter
{
    const float Size = 0.64f;

    /// <summary>Facing −z, its foot on the ground. Connect the slot's events to <see cref="ChargerProgressView"/>.</summary>
    public static SceneObject Build()
    {
        var holders = new SceneObject[Emblems.MostCharges];
        var bars = new SceneObject[Emblems.MostCharges];
        for (int i = 0; i < Emblems.MostCharges; i++)
        {
            holders[i] = new SceneObject("holder").With(Seen(Emblems.Charge(i, isFull: false)));
            // A little wider than its holder, which shows only in the seams between them.
            bars[i] = new SceneObject("charge").With(Seen(Emblems.Charge(i).Scale(1.06f, 1, 1.06f)));
        }
        var sparks = new Particles
        {
            Models = [Forms.Ball(0.5f).Paint(0xFFFFFF, 0, 0.6f).ToModel()], Tints = [Color.Of(0xBFFF9A), Color.Of(0x58D64A), Color.Of(0xFFF6A8)],
            Burst = 10, Size = new(0.08f, 0.16f), Speed = new(1.6f, 3.2f),
        };
        var flash = new SceneObject("sparks").With(sparks);
        var meter = new ChargerProgressView
        {
            ProgressBarSlotViews = Array.ConvertAll(holders, static holder => holder.Transform),
            ProgressBarViews = Array.ConvertAll(bars, static bar => bar.Transform),
            ProgressScales = [1],
        };
        meter.FxPositionChanged.AddListener(place => flash.Transform.Position = place + 0.4f * System.Numerics.Vector3.UnitY);
        meter.ShowFx.AddListener(sparks.Play);
        var battery = new SceneObject("battery").With(meter, Seen(Emblems.Battery())).Holding(holders).Holding(bars).Holding(flash);
        battery.Transform.LocalScale = new(Size);
        battery.Transform.LocalEuler = new(10, 0, 0);
        return battery;
    }

    static ModelView Seen(Shape shape) => new() { Model = shape.ToModel(), ShadowRadius = 0 };
}
