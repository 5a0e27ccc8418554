import { fieldClass } from '../fields/fieldClass';

/** The stores of the player and the way through provinces and cities. Record i belongs to the store with id i + 1. */
export class StoreData extends fieldClass('STORE', {
  fields: {
    INT_STORE_PVE_ID: 'u32',
    INT_STORE_PVE_CITY_ID: 'u32',
    INT_STORE_PVE_TARGET_BIT: 'bits',
    INT_STORE_CITY_ID: 'u32',
    INT_STORE_PROVINCE_ID: 'u32',
    INT_STORE_REGION_ID: 'u32',
    INT_STORE_CITY_BIT: 'bits[960]',
    INT_STORE_PROVINCE_BIT: 'bits[64]',
    INT_STORE_REGION_BIT: 'bits',
    INT_STORE_SALE: 'double',
    INT_STORE_ALL_XIAO_YI: 'double',
    INT_CHUAN_DAN_COUNT: 'u32',
    INT_CHUAN_DAN_TIME: 'u32',
    INT_CHUAN_DAN_STATE: 'u32',
    INT_CHUAN_DAN_BUY_COUNT: 'u32',
    INT_STORE_SHOU_YI_TIME: 'u32',
  },
  record: {
    INT_STORE_ID: 'u32',
    INT_STORE_XIAO_YI: 'u32',
    INT_STORE_MUSIC_OPEN: 'u8[8]',
    INT_STORE_MUSIC_ID: 'u16[6]',
    INT_STORE_MUSIC_STARS: 'u8[8]',
    INT_STORE_MUSIC_SALE: 'double[6]',
    INT_STORE_MUSIC_LV: 'u8[8]',
    STR_STORE_MUSIC_NAME: 'string[6]',
    STR_STORE_STAR_LIST: 'string',
  },
  recordSize: [30, 15],
}) {}
