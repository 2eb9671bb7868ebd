using Services.JsonSerialization;

namespace Client.Gameplay.RoomBuild.Room.Data;

/// <summary>
/// Reads each step as the class of its "type". With a step that can't be read all rooms are left as they are built in: a room with a gap could not be
/// finished.
/// </summary>
public sealed class RoomStepConfigConverter : JsonCreationConverter<RoomStepConfig>
{
    const string TypeMember = "type";

    protected override RoomStepConfig? Create(Type objectType, JsonRecord record) =>
        Enum.TryParse(record.Text(TypeMember), ignoreCase: true, out RoomStepTypeEnum type) ? type switch
        {
            RoomStepTypeEnum.BUILD => new BuildRoomStepConfig(),
            RoomStepTypeEnum.UNBLOCK => new UnblockRoomStepConfig(),
            _ => throw new ArgumentOutOfRangeException(TypeMember, type, "No such step."),
        } : null;
}
