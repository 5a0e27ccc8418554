import { fieldClass } from '../fields/fieldClass';

/** The equipment of the artists. A record without an id is an empty place. */
export class StarEquipData extends fieldClass(
  'STAREQUIP',
  {
    record: {
      INT_STAR_EQUIP_UINT160: 'u16 StarEquipId OwnerId',
      INT_STAR_EQUIP_UINT161: 'u16 StarEquipLv StarEquipJj',
      INT_STAR_EQUIP_BIT0: 'bits',
      INT_STAR_EQUIP_LV_ATTR_KEY: 'u8[4]',
      INT_STAR_EQUIP_LV_ATTR_VAL: 'float[4]',
      INT_STAR_EQUIP_JJ_ATTR_KEY: 'u8[4]',
      INT_STAR_EQUIP_JJ_ATTR_VAL: 'float[11]',
      STR_OWNER_NAME: 'string',
      STR_EQUIP_SUB_ITEM: 'string',
    },
    recordSize: [20, 5],
  },
  {
    MAX_STAR_EQUIP_INI: 20,
    MAX_STAR_EQUIP_STR: 5,
    MAX_STAR_EQUIP: 1000,
  },
) {}
