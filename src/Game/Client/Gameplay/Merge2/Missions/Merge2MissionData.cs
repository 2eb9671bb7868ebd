using Services.JsonSerialization;

namespace Client.Gameplay.Merge2.Missions;

[JsonByName]
public enum Merge2MissionStateEnum
{
    None = 0,
    InProgress = 2,
    GetReward = 4,
    Done = 9,
}

/// <summary>The saved mission.</summary>
public sealed class Merge2MissionData
{
    [JsonMember("state")] Merge2MissionStateEnum _state;

    public event Action? StateChanged;

    /// <summary>The mission that was started last.</summary>
    public M2MissionIdEnum CurrentMissionId { get; set; }

    public Merge2MissionStateEnum State
    {
        get => _state;
        set
        {
            _state = value;
            StateChanged?.Invoke();
        }
    }

    public void Replace(Merge2MissionData other) => (CurrentMissionId, _state) = (other.CurrentMissionId, other._state);

    public override string ToString() => $"{CurrentMissionId} {State}";
}
