using Client.Gameplay.Ringroll.InSlotItems;
using Client.Gameplay.RoomBuild.Room.Data;
using Client.Gameplay.RoomBuild.Room.HiddenPrizes;
using Client.Gameplay.RoomBuild.Room.StepPointer;
using Core.Cameras.Motion;
using Gameplay.Conditions;
using Gameplay.Conditions.Kinds;
using Services.Attention;

namespace Client.Gameplay.RoomBuild.Room;

public static class RoomConsts
{
    /// <summary>What most build steps give: an item for a slot of the dice board.</summary>
    public const string INSLOT_KEY = nameof(InSlotItemTypeEnum.Key);

    /// <summary>The label of the rooms' layouts, which are named after this prefix and the room.</summary>
    public const string LAYOUT_LABEL = "room_layout", LAYOUT_PREFIX = "room_layout_";

    /// <summary>In the order in which they are played.</summary>
    static readonly RoomIdEnum[] Rooms =
    [
        RoomIdEnum.japan, RoomIdEnum.indian, RoomIdEnum.medieval, RoomIdEnum.vintage, RoomIdEnum.newyork, RoomIdEnum.sim, RoomIdEnum.bar,
        RoomIdEnum.christmas, RoomIdEnum.beach, RoomIdEnum.record,
    ];

    /// <summary>New records at every read.</summary>
    public static Dictionary<string, object?> DEFAULT_CONFIGS
    {
        get
        {
            var table = new Dictionary<string, object?>
            {
                [nameof(RoomProjectConfigKeyEnum.RoomsOrder)] = new RoomsOrderConfig
                {
                    RoomsOrder = [.. PlayableRooms.Prepend(RoomIdEnum.none).Select(static room => room.ToString())],
                },
                [nameof(RoomProjectConfigKeyEnum.Rooms)] = RoomPresetDefaults.Create(),
                [nameof(RoomProjectConfigKeyEnum.RoomPointer)] = new RoomPointerConfig(),
                [nameof(RoomProjectConfigKeyEnum.Economy_RoomsStepRewards)] = new RoomStepsConfig(),
                [nameof(RoomProjectConfigKeyEnum.RoomLockAnimZoomParams)] = new ZoomParametersConfig
                {
                    ZoomMode = nameof(ZoomModeEnum.ByDistance), ZoomMin = 86, ZoomMax = 86, ZoomDefault = 86, LerpSpeed = 2, Speed = 1,
                },
                [nameof(RoomProjectConfigKeyEnum.RoomLockAnimMoveParams)] = new MoveParametersConfig { SpeedMult = 5, LerpSpeed = 8 },
                [nameof(RoomProjectConfigKeyEnum.RoomsCommonConfig)] = new RoomsCommonConfig(RoomSwitchWaitingTime: 1.5f),
                [nameof(RoomProjectConfigKeyEnum.NextRoomButtonAttention)] = WhenPrizeIsReady(CompareTypeEnum.GREATER),
                [nameof(RoomProjectConfigKeyEnum.PrevRoomButtonAttention)] = WhenPrizeIsReady(CompareTypeEnum.LESS),
            };
            RoomEconomyDefaults.AddTo(table);
            return table;
        }
    }

    /// <summary>For a prize in a later or an earlier room. The triggers always pass: they only cause it to be checked again.</summary>
    static AttentionConfig WhenPrizeIsReady(CompareTypeEnum side)
    {
        return new()
        {
            Condition = new CombinedConditionConfig(
                [
                    new IsHiddenPrizeReadyRelativeConditionConfig(side), Watch(GameEventTriggerTypeEnum.RoomIndexChangeEnded),
                    Watch(GameEventTriggerTypeEnum.HiddenPrizeReadyStateChanged), Watch(GameEventTriggerTypeEnum.GameBalanceChanged),
                ],
                CombineTypeEnum.AND),
        };

        static EventTriggerConditionConfig Watch(GameEventTriggerTypeEnum trigger) => new(trigger.ToString(), EventTriggerPassedEnum.AlwaysTrue);
    }

    /// <summary>Mistakes because of which the player would never reach a room that has a design.</summary>
    public static IEnumerable<string> Gaps
    {
        get
        {
            var presets = RoomPresetDefaults.Create().RoomPresets;
            foreach (string name in DesignedRooms)
                if (!Enum.TryParse(name, out RoomIdEnum room) || !presets.ContainsKey(room))
                    yield return $"The room \"{name}\" has a design but no preset: it never comes.";
                else if (!Rooms.Contains(room))
                    yield return $"The room \"{name}\" has no place in the order of the rooms: it never comes.";
        }
    }

    static IEnumerable<string> DesignedRooms => EngineHost.Current.Catalogue.WithLabel(LAYOUT_LABEL)
        .Select(static layout => Path.GetFileNameWithoutExtension(layout.Key)[LAYOUT_PREFIX.Length..]);

    /// <summary>Up to the last room that can be shown. The first is always there: without a room there is no board.</summary>
    static IEnumerable<RoomIdEnum> PlayableRooms
    {
        get
        {
            string[] designed = [.. DesignedRooms];
            int last = Array.FindLastIndex(Rooms, room => designed.Contains(room.ToString()));
            return Rooms.Take(Math.Max(last, 0) + 1);
        }
    }
}
