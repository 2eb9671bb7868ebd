using System.Numerics;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.HiddenPrizes;
using Client.Gameplay.RoomBuild.Room.Profile;
using Content.Models.Rooms;
using Engine;
using Services.Profile;

namespace Game.Tests.Client.RoomBuild;

public sealed class HiddenPrizePlacesTests
{
    /// <summary>Shares of the prize, as the camera sees it when the room is entered.</summary>
    const float MustBeSeen = 0.7f, MustBeTouched = 0.7f;

    /// <summary>In the first rooms the camera goes to the prize that is searched for.</summary>
    const int RoomsWithHelp = 2;

    /// <summary>The nearest thing takes the tap, and a prize that can't be tapped stays. So every place in every finished room is checked.</summary>
    [Fact]
    public void EveryPlaceCanBeSeenAndTapped()
    {
        using var game = new RunningGame();
        game.Host.Run(2);
        var rooms = game.Get<IRoomService>();
        var prizes = game.Get<IHiddenPrizeService>();
        var saved = game.Get<IProfileService>().GetProfileComponent<RoomProfileComponent>().Rooms;
        foreach (var design in RoomDesigns.Playable)
        {
            var id = Enum.Parse<RoomIdEnum>(design.Name);
            saved[id] = new(id, saved.Count + (saved.ContainsKey(id) ? 0 : 1))
            {
                BuildStep = rooms.GetRoomConfig(id)!.MaxBuildStep, RoomState = RoomStateEnum.Done, LastRechargeTimestamp = 1,
            };
        }
        RoomBuildActivity.Instance.SetActiveAsync(true).Forget();
        game.Host.Run(4);
        // The first room still looks run-down: it was shown before it was finished. So it comes last.
        Assert.True(rooms.TryChangeRoomIndex(saved.Count - 1, null));

        var hidden = new List<string>();
        do
        {
            game.Host.Run(4);
            var room = rooms.CurrentRoomId;
            Assert.Equal((HiddenPrizeStateEnum.ShowWaiting, true), (prizes.CurrentRoomHiddenPrizeState, rooms.CurrentRoomSlotsCount > 1));
            prizes.ChangeCurrentRoomSlotIndex(room, -rooms.CurrentRoomSlotsCount);
            for (int place = 0; place < rooms.CurrentRoomSlotsCount; place++)
            {
                game.Host.Frame();
                Check($"{room} {place + 1}");
                if (rooms.CurrentRoomIndex <= RoomsWithHelp)
                {
                    game.Host.Tap("find_prize");
                    game.Host.Run(3);
                    Check($"{room} {place + 1}, searched for");
                    RoomBuildActivity.Instance.ResetCameraToDefaults(Vector3.Zero);
                    game.Host.Run(2);
                }
                prizes.ChangeCurrentRoomSlotIndex(room, 1);
            }
        }
        while (rooms.TryChangeRoomIndex(-1, null));
        Assert.Equal(RoomDesigns.Playable.Count, saved.Count);
        Assert.True(hidden.Count == 0, string.Join("; ", hidden));
        Assert.Empty(game.Errors);

        void Check(string place)
        {
            var (seen, touched) = Look(game);
            if (seen < MustBeSeen || touched < MustBeTouched) hidden.Add($"{place}: {seen:P0} seen, {touched:P0} touched");
        }
    }

    static (float Seen, float Touched) Look(RunningGame game)
    {
        var prize = game.Host.Scene.Objects.Select(thing => thing.Get<HiddenPrize3DView>()).Single(view => view is { Collider.Enabled: true })!;
        var camera = Camera.Active!;
        var middle = prize.Transform.Position + Vector3.UnitY;
        var (right, up) = (Vector3.Transform(Vector3.UnitX, camera.Transform.Rotation), Vector3.Transform(Vector3.UnitY, camera.Transform.Rotation));
        var others = game.Host.Scene.Objects.Where(thing => thing.ActiveInTree && !thing.Transform.IsWithin(prize.Transform))
            .Select(thing => thing.Get<ModelView>()).OfType<ModelView>().Where(view => view.Model is not null).ToList();
        int points = 0, seen = 0, touched = 0;
        var hits = new RayHit[20];
        for (float x = -0.8f; x <= 0.81f; x += 0.4f)
            for (float y = -0.8f; y <= 0.81f; y += 0.4f)
            {
                var at = camera.WorldToScreen(middle + x * right + y * up);
                Vector2 pixel = new(at.X, at.Y);
                var ray = camera.ScreenRay(pixel);
                points++;
                if (!Screen.SafeArea.Contains(pixel) || UiPointer.At(pixel) is not null) continue;
                if (Rays.Cast(ray, hits) > 0 && hits[0].Collider == prize.Collider) touched++;
                float distance = Vector3.Distance(ray.Origin, middle) - 1;
                if (!others.Exists(view => Covers(view, ray, distance))) seen++;
            }
        return ((float)seen / points, (float)touched / points);
    }

    /// <summary>Whether the ray meets one of its triangles before that distance.</summary>
    static bool Covers(ModelView view, Ray ray, float distance)
    {
        if (!Matrix4x4.Invert(view.Transform.ToWorld, out var toLocal)) return false;
        var (origin, direction) = (Vector3.Transform(ray.Origin, toLocal), Vector3.TransformNormal(ray.Direction, toLocal));
        var (min, max) = view.Model!.Bounds;
        var (a, b) = ((min - origin) / direction, (max - origin) / direction);
        var (near, far) = (Vector3.Min(a, b), Vector3.Max(a, b));
        float enter = MathF.Max(near.X, MathF.Max(near.Y, near.Z));
        if (enter > MathF.Min(far.X, MathF.Min(far.Y, far.Z)) || enter > distance) return false;

        var (corners, triangles) = (view.Model.Vertices, view.Model.Triangles);
        for (int i = 0; i < triangles.Length; i += 3)
        {
            var corner = corners[triangles[i]].Position;
            var (one, two) = (corners[triangles[i + 1]].Position - corner, corners[triangles[i + 2]].Position - corner);
            var across = Vector3.Cross(direction, two);
            float size = Vector3.Dot(one, across);
            if (MathF.Abs(size) < 1e-9f) continue;
            var from = origin - corner;
            float u = Vector3.Dot(from, across) / size, v = Vector3.Dot(direction, Vector3.Cross(from, one)) / size;
            float met = Vector3.Dot(two, Vector3.Cross(from, one)) / size;
            if (u >= 0 && v >= 0 && u + v <= 1 && met > 0 && met < distance) return true;
        }
        return false;
    }
}
