import { fieldClass } from '../fields/fieldClass';

/** The cars of the player, the showroom and the races. Showroom places are counted from 1. */
export class MountData extends fieldClass(
  'MOUNT',
  {
    fields: {
      INT_MOUNT_UINT160: 'u16 MountCount MountCurIndex',
      INT_MOUNT_UINT161: 'u16 MountFightState MountRank',
      INT_MOUNT_BYTE0: 'u8 MountTodayFightCount MountDuanWei MountFightAward',
      INT_SHOW_ROOM_ID: 'u32',
      INT_SHOW_ROOM_MOUNT_INDEX: 'u16[80]',
      INT_SHOW_ROOM_MOUNT_TIME: 'u32[80]',
      STR_MOUNT_FIGHT_TARGET_INFO: 'string',
    },
    record: {
      INT_MOUNT_UINT162: 'u16 MountId MountLv',
      INT_MOUNT_UINT163: 'u16 MountUserId MountFightCount',
      INT_MOUNT_UINT164: 'u16 MountShowRoomPos',
      INT_MOUNT_REFIT: 'u8[8]',
      INT_MOUNT_ATTR: 'u32[5]',
      INT_MOUNT_FORCE: 'u32',
      STR_MOUNT_CAI_LIAO: 'string',
    },
    recordSize: [20, 5],
  },
  {
    MAX_MOUNT: 1000,
    MAX_SHOWROOM: 20,
  },
) {}
