import { fieldClass } from '../fields/fieldClass';

/** The bags of the player, one after the other. A place without an entry is empty. */
export class ItemData extends fieldClass(
  'ITEM',
  {
    record: {
      INT_ENTRY: 'u32',
      INT_ITEM_COUNT: 'u32',
      INT_FAIL_TIME: 'u32',
      INT_FLAG: 'bits',
    },
    recordSize: [4, 0],
  },
  {
    BAG_TYPE_PACK: 0,
    BAG_TYPE_CAILIAO: 1,
    BAG_TYPE_CLOTHE: 2,
    MAX_BAG_TYPE: 3,
    // Where each bag begins, and the end of the last.
    MAX_BAG_SIZE_0: 0,
    MAX_BAG_SIZE_1: 1000,
    MAX_BAG_SIZE_2: 2000,
    MAX_BAG_SIZE_3: 3000,
    // What a request does with an item.
    ITEM_OPT_BUY: 0,
    ITEM_OPT_SELL: 1,
    ITEM_OPT_USE: 2,
    // Kinds of items, as their rows name them.
    ITEM_TYPE_HUOBI: 0,
    ITEM_TYPE_CAILIAO: 1,
    ITEM_TYPE_STAR: 2,
    ITEM_TYPE_STAR_SUIPIAN: 3,
    ITEM_TYPE_MUSIC: 4,
    ITEM_TYPE_ITEM: 5,
    ITEM_TYPE_RANDOM: 6,
    ITEM_TYPE_TUTOR: 8,
    ITEM_TYPE_TUTOR_SUIP: 9,
    ITEM_TYPE_CANGPIN: 10,
    ITEM_TYPE_EQUIP: 11,
    ITEM_TYPE_BEAD: 12,
    ITEM_TYPE_JITUAN: 14,
    ITEM_TYPE_RECORD: 15,
    ITEM_TYPE_STAFF: 19,
    ITEM_TYPE_RECORD_PART: 23,
    ITEM_TYPE_CLOTHE: 26,
    ITEM_TYPE_CAR: 28,
  },
) {}
