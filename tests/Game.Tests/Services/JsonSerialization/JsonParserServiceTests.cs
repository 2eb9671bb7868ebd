using System.Numerics;
using Client.Gameplay.RoomBuild;
using Core.Logging;
using Services.JsonSerialization;

namespace Game.Tests.Services.JsonSerialization;

public class JsonParserServiceTests
{
    readonly RecordedLogs _logs = new();
    readonly JsonParserService _json;

    public JsonParserServiceTests() => _json = new(_logs);

    [Fact]
    public void WritesWhatIsStoredInTheDialectOfTheSaves()
    {
        var record = new Record
        {
            Count = 3, Share = 0.1f, Spot = new(1.5f, -2), Place = new(1, 2.5f, 0), Mood = Mood.Good, Size = Size.Big, Name = "Ünï \"x\"",
        };
        record.ByMood[Mood.Bad] = 7;

        Assert.Equal(
            """{"rev":5,"count":3,"share":"0.1","spot":"1.5,-2,","place":"1,2.5,0","mood":"Good","size":1,"name":"Ünï \"x\"","byMood":{"Bad":7},"hidden":4}""",
            _json.Serialize(record));
    }

    [Fact]
    public void ReadsBackEqualWithoutRunningSetters()
    {
        var record = new Record { Count = 3, Share = 1 / 3f, Name = "a", Kept = ["x"] };
        Assert.True(_json.TryDeserialize<Record>(_json.Serialize(record), out var read));
        Assert.Equal((3, 0.3333333f, "a", record.Revision), (read.Count, read.Share, read.Name, read.Revision));
        Assert.Equal(["x"], read.Kept!);
    }

    [Theory]
    [InlineData("""{"COUNT":4,"unknown":[{"a":1}]}""", 4, 0.5f, "start")]
    [InlineData("""{"share":1,"name":null}""", 0, 1f, "start")]
    [InlineData("""{"share":0.25,"size":"big","mood":2}""", 0, 0.25f, "start")]
    public void ReadsOtherSpellings(string text, int count, float share, string name)
    {
        Assert.True(_json.TryDeserialize<Record>(text, out var read));
        Assert.Equal((count, share, name), (read.Count, read.Share, read.Name));
    }

    [Theory]
    [InlineData(1.5f, "1.5")]
    [InlineData(1 / 3f, "0.3333333")]
    [InlineData(1e8f, "1E+08")]
    [InlineData(1e-5f, "1E-05")]
    [InlineData(1234567f, "1234567")]
    [InlineData(float.NegativeInfinity, "-Infinity")]
    [InlineData(float.NaN, "NaN")]
    public void FloatsKeepTheirText(float value, string text)
    {
        Assert.Equal($"\"{text}\"", _json.Serialize(value));
        Assert.True(_json.TryDeserialize<float>($"\"{text}\"", out float read) && text == read.ToString("G7"));
    }

    [Theory]
    [InlineData("\"3,4\"", 3, 4)]
    [InlineData("\"3,4,\"", 3, 4)]
    [InlineData("\"3\"", 3, 0)]
    [InlineData("\"x, 2 \"", 0, 2)]
    [InlineData("null", 0, 0)]
    public void VectorsForgiveWhatIsMissing(string text, float x, float y)
    {
        Assert.True(_json.TryDeserialize<List<Vector2>>($"[{text}]", out var read));
        Assert.Equal(new Vector2(x, y), Assert.Single(read));
    }

    [Theory]
    [InlineData("{")]
    [InlineData("""{"count":"many"}""")]
    [InlineData("""{"share":{"a":1}}""")]
    [InlineData("""{"spot":[1,2]}""")]
    [InlineData("""{"size":"huge"}""")]
    public void DamagedTextIsLoggedAndAnsweredWithFalse(string text)
    {
        Assert.False(_json.TryDeserialize<Record>(text, out _));
        Assert.StartsWith("Failed to deserialize JSON for type Record: ", Assert.Single(_logs.At(LogslevelEnum.Exception)));
    }

    [Fact]
    public void UntypedValuesComeBackAsPlainKinds()
    {
        var values = new Dictionary<string, object> { ["i"] = 5, ["f"] = 1.5f, ["d"] = 2.5, ["s"] = "2020-01-02T03:04:05Z", ["b"] = true };
        Assert.True(_json.TryDeserialize<Dictionary<string, object>>(_json.Serialize(values), out var read));
        Assert.Equal<object>([5L, "1.5", 2.5, "2020-01-02T03:04:05Z", true], read.Values);
    }

    [Fact]
    public void RecordsOfSeveralClassesAreChosenByTheirMark()
    {
        Assert.True(_json.TryDeserialize<List<Shape>>("[]", out _));
        _json.RegisterConverter<Shape>(new ShapeConverter("none"));
        _json.RegisterConverter<Shape>(new ShapeConverter("circle"));
        Assert.StartsWith("Converter already registered for type Shape", Assert.Single(_logs.At(LogslevelEnum.Warning)));

        string text = _json.Serialize(new Shape[] { new Circle { Radius = 2, Inner = new Circle { Radius = 1 } } });
        Assert.Equal("""[{"kind":"circle","radius":"2","inner":{"kind":"circle","radius":"1"}}]""", text);
        Assert.True(_json.TryDeserialize<List<Shape>>(text, out var read));
        Assert.Equal(1, Assert.IsType<Circle>(Assert.IsType<Circle>(read[0]).Inner).Radius);

        Assert.False(_json.TryDeserialize<List<Shape>>("""[{"kind":"star"}]""", out _));
        Assert.Contains("The Create method for", _logs.At(LogslevelEnum.Exception).Single());
    }

    [Fact]
    public void EnumerationsThatFilesHoldAsNamesAreMarked()
    {
        var marked = new[] { typeof(JsonParserService), typeof(RoomIdEnum) }.SelectMany(static type => type.Assembly.GetTypes())
            .Where(static type => type.IsDefined(typeof(JsonByNameAttribute), false)).Select(static type => type.Name);
        Assert.Empty(WrittenByName.Split((char[])[' ', '\n'], StringSplitOptions.RemoveEmptyEntries).Except(marked));
    }

    [Theory]
    [InlineData(" [1,2] ", true)]
    [InlineData("abc", false)]
    [InlineData(" ", false)]
    public void KnowsJsonFromOtherText(string text, bool isValid) => Assert.Equal(isValid, _json.IsValidJson(text));

    /// <summary>Saves and configurations hold these as names: without its mark a type would be written as numbers.</summary>
    const string WrittenByName = """
        PurchaseErrorHandleTypeEnum PiggyBankTrackActionEnum ProductPriceTypeEnum OfferActionIdEnum OfferResultEnum OfferStateEnum
        InventoryItemTypeEnum ServiceTypeEnum ScenarioStepIdEnum FocusCameraTargetIdEnum TowerStateEnum GameplayStateCommandEnum GameplayStateEnum
        RoomBuildUIViewStateEnum RoomBuildPurchasePointEnum RoomLoopStateEnum RoomItemChangeSourceEnum LockAnimationNameEnum BuildRoomItemStateEnum
        RoomItemMovingTypeEnum HiddenPrizeStateEnum RoomIdEnum RoomStateEnum DiceViewTypeEnum ChallengeTypeEnum ActorVariantEnum CustomerIconTypeEnum
        OrderChangeTypeEnum M2MissionIdEnum Merge2MissionStateEnum M2BlockGroupEnum M2CellBlockLevelEnum M2ContentEnum LogslevelEnum GameLocationEnum
        ServiceStateEnum GameTaskCheckpointStateEnum GameTaskGroupEnum GameTaskStateEnum RewardGroupEnum RewardRarityGroupEnum RewardTypeEnum
        EventTriggerPassedEnum CompareTypeEnum ProfileComponentTypeEnum SaveProfileLocationEnum ProductRewardGroupEnum PlayerLevelStateEnum
        ExpLevelPopupStateEnum AdsStatusEnum DoOfflineEnum CutsceneIdEnum CutsceneViewStateEnum DialogActorSideEnum DialogActorIdEnum DialogIdEnum
        ActorEmotionEnum DialogViewStateEnum ScenarioGroupEnum AnalyticsTypeEnum
        """;

    [JsonByName] enum Mood { Bad = 1, Good = 2 }
    enum Size { Small, Big }

    class Base
    {
        [JsonMember("rev")] public long Revision { get; private set; }
        protected void Touch() => Revision++;
    }

    sealed class Record : Base
    {
        [JsonMember("hidden")] int _hidden = 4;

        public int Count { get; set { field = value; Touch(); } }
        public float Share { get; set { field = value; Touch(); } } = 0.5f;
        public Vector2 Spot { get; set { field = value; Touch(); } }
        public Vector3 Place { get; set { field = value; Touch(); } }
        public Mood Mood { get; set; }
        public Size Size { get; init; }
        public string? Name { get; set { field = value; Touch(); } } = "start";
        public Dictionary<Mood, int> ByMood { get; } = [];
        public List<string>? Kept { get; set; }
        public int Twice => Count * 2 + _hidden++;
        [JsonSkip] public int Skipped { get; set; } = 9;
    }

    abstract class Shape
    {
        public abstract string Kind { get; set; }
    }

    sealed class Circle : Shape
    {
        public override string Kind { get; set; } = "circle";
        public float Radius { get; set; }
        public Shape? Inner { get; set; }
    }

    sealed class ShapeConverter(string circle) : JsonCreationConverter<Shape>
    {
        protected override Shape? Create(Type objectType, JsonRecord record) => record.Text("Kind") == circle ? new Circle() : null;
    }
}
