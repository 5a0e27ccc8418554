import { fieldClass } from '../fields/fieldClass';

/** The planes of the player and the orders of their destinations. */
export class PlaneData extends fieldClass(
  'PLANE',
  {
    fields: {
      INT_PLANE_INT_YU_LIU: 'u32[100]',
      STR_PLANE_MALL: 'string[40]',
      STR_PLANE_STR_YU_LIU: 'string[60]',
    },
    record: {
      INT_PLANE_UINT160: 'i16 PlaneId',
      INT_PLANE_UINT161: 'i16 PlaneLv PlaneStar',
      INT_PLANE_START_TIME: 'i32',
      INT_PLANE_END_TIME: 'i32',
      INT_PLANE_FLAG: 'bits',
      INT_PLANE_ATTR: 'u32[5]',
      INT_PLANE_FORCE: 'u32',
      INT_PLANE_BYTE0: 'u8 PlaneMapId',
      STR_PLANE_ITEMS: 'string',
    },
    recordSize: [20, 10],
  },
  {
    MAX_PLANE_INI: 20,
    MAX_PLANE_STR: 10,
  },
) {}
