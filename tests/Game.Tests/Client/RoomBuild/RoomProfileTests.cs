using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room.Profile;
using Game.Tests.Services;
using Newtonsoft.Json;
using Services.JsonSerialization;
using Services.Storage.Runtime;
using static Client.Gameplay.RoomBuild.RoomIdEnum;

namespace Game.Tests.Client.RoomBuild;

public sealed class RoomProfileTests
{
    /// <summary>In each room the copy with more progress wins, and the player stays in the room that this device shows.</summary>
    [Theory]
    [InlineData(DataSourceEnum.Local, DataSourceEnum.Remote, japan)]
    [InlineData(DataSourceEnum.Remote, DataSourceEnum.Merged, indian)]
    [InlineData(DataSourceEnum.Remote, DataSourceEnum.Current, indian)]
    public void TwoCopiesJoinWithoutLosingAStep(DataSourceEnum sourceA, DataSourceEnum sourceB, RoomIdEnum current)
    {
        var a = new RoomProfileComponent(new() { [japan] = new(japan, 1) { BuildStep = 5, RoomState = RoomStateEnum.InProgress } }, japan);
        var b = new RoomProfileComponent(
            new() { [indian] = new(indian, 2) { BuildStep = 4 }, [japan] = new(japan, 1) { BuildStep = 3, RoomState = RoomStateEnum.Done } }, indian);
        var merged = (RoomProfileComponent)a.Merge(new(a, b, sourceA, sourceB));
        Assert.Equal((5, RoomStateEnum.Done, 4), (merged.Rooms[japan].BuildStep, merged.Rooms[japan].RoomState, merged.Rooms[indian].BuildStep));
        Assert.Equal((2, current), (merged.MaxAvailableRoomIndex, merged.CurrentRoomId));
    }

    /// <summary>With such numbers the next step would have no price.</summary>
    [Theory]
    [InlineData(1, 5, 1, 5), InlineData(0, 0, 1, 1), InlineData(40, -3, 1, 1), InlineData(-1, 5, 1, 5)]
    public void ARoomWithDamagedNumbersCanBeBuiltFurther(int index, int step, int expectedIndex, int expectedStep)
    {
        string json = $$$$"""
            {"type":"Rooms","currentRoomId":"japan","rooms":{
            "japan":{"id":"japan","index":{{{{index}}}},"buildStep":{{{{step}}}},"roomState":"InProgress"},
            "indian":{"id":"indian","index":2,"buildStep":1,"roomState":"Start"},
            "30":{"id":"indian","index":9,"buildStep":1,"roomState":"Start"}}}
            """;
        Assert.True(new JsonParserService(new RecordedLogs()).TryDeserialize<RoomProfileComponent>(json, out var saved));
        Assert.Equal((expectedIndex, expectedStep, 2), (saved.CurrentRoom!.Index, saved.CurrentRoomStep, saved.Rooms[indian].Index));
        Assert.Equal(2, saved.MaxAvailableRoomIndex);
    }

    [Theory]
    [InlineData("40", "InProgress")]
    [InlineData("41", "41")]
    [InlineData("\"Done\"", "Done")]
    [InlineData("true", null)]
    public void AStateIsReadFromItsNameOrNumber(string json, string? state)
    {
        if (state is null) Assert.Throws<JsonSerializationException>(Read);
        else Assert.Equal(state, Read());

        string? Read() => JsonConvert.DeserializeObject<string>(json, new RoomStateConverter());
    }
}
