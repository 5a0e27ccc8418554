import { fieldClass } from '../fields/fieldClass';

/** The collection items that tutors wear. A record without an id is an empty place, and so is record 0. */
export class CangpinData extends fieldClass(
  'CANGPIN',
  {
    fields: {
      INT_CANG_PIN_BABY: 'u32',
      INT_CANG_PIN_YU_LIU_INT: 'u32[11]',
      STR_CANG_PIN_YU_LIU_STR: 'string[2000]',
    },
    record: {
      INT_CANGPIN_UINT160: 'u16 CangpinId CangpinLv',
      INT_CANGPIN_UINT161: 'u16 CangpinJieJi CangpinTuorId',
      INT_CANGPIN_UINT162: 'u16 CangpinJieJiExp',
      INT_CANGPIN_EXP: 'u32',
    },
    recordSize: [6, 2],
  },
  {
    MAX_CANGPING_INI: 6,
    MAX_CANGPING_STR: 2,
  },
) {}
