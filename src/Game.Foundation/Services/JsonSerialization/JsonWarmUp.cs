using System.Numerics;

namespace Services.JsonSerialization;

/// <summary>The first use of JSON would hold up many frames, so a worker thread does it during the loading screen.</summary>
public static class JsonWarmUp
{
    public static void Begin() => _ = Task.Run(static () =>
    {
        var json = new JsonParserService(new LogsService(new ClientLogger(nameof(JsonWarmUp), LogslevelEnum.Error)));
        json.TryDeserialize<Sample>(json.Serialize(new Sample { Inner = new() }), out _);
    });

    sealed class Sample
    {
        public string Text { get; set; } = "text";
        public bool Flag { get; init; } = true;
        public long Whole { get; set; } = 1;
        public Vector2 Vector { get; set; }
        public LogslevelEnum Level { get; set; }
        public Dictionary<string, int> Counts { get; } = new() { ["one"] = 1 };
        public Dictionary<string, float> Shares { get; } = new() { ["half"] = 0.5f };
        public List<string> Names { get; } = ["name"];
        public int[] Numbers { get; set; } = [1];
        public Sample? Inner { get; set; }
    }
}
