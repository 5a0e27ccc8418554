import { fieldClass } from '../fields/fieldClass';

/** The staff of the player. Record i belongs to the staff member with id i + 1, hired or not. */
export class StaffData extends fieldClass(
  'STAFF',
  {
    fields: {
      INT_STAFF_SHOP: 'u8',
      INT_STAFF_BYTE0: 'u8 StaffRefresh StaffActivate StaffRefreshReward',
      INT_STAFF_INT_YU_LIU: 'u32[17]',
    },
    record: {
      INT_STAFF_FLAG: 'bits',
      INT_STAFF_BYTE1: 'u8 StaffId StaffJobs StaffStar StaffTaskIndex',
      INT_STAFF_UINT160: 'u16 StaffLevel StaffFavor',
      INT_STAFF_TASK_ID: 'u8',
      INT_STAFF_TASK_VAL: 'u8',
      INT_STAFF_BANKNOTE_SPEED: 'double',
      INT_STAFF_BYTE2: 'u8 StaffConcentration StaffState',
      STR_STAFF_YU_LIU: 'string',
    },
    recordSize: [15, 5],
  },
  {
    STAFF_INT_MAX: 15,
    STAFF_STR_MAX: 5,
    /** The flag of a dismissed member in STAFF_FLAG. */
    STAFF_ENUM_DISMISSAL: 0,
  },
) {}
