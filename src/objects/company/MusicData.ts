import { fieldClass } from '../fields/fieldClass';

/** The records of the player. Record i belongs to the song with id i + 1, owned or not. */
export class MusicData extends fieldClass(
  'MUSIC',
  {
    record: {
      INT_MUSIC_UINT160: 'u16 MusicId',
      INT_MUSIC_XI_LIAN_LV: 'u8',
      INT_MUSIC_MAX_SALE: 'double',
      INT_MUSIC_BYTE1: 'u8 MusicMaxState MusicStar MusicSkilledLv MusicSkilledExp',
      INT_MUSIC_TOTAL_SALE: 'double',
      INT_MUSIC_XI_LIAN_NEW_LV: 'u8',
      INT_MUSIC_BYTE2: 'u8 MusicUse MusicStore DailyMusicCount',
      STR_MUSIC_INFO: 'string',
    },
    recordSize: [10, 5],
  },
  {
    MAX_MUSIC_INI: 10,
    MAX_MUSIC_STR: 5,
    MUSIC_LEVEL_TYPE_GOLD: 1,
    MUSIC_LEVEL_TYPE_SUPGOAL: 2,
    MUSIC_LEVEL_TYPE_MAX: 2,
    // How well a record sells, from a slow seller to a myth.
    SALES_TYPE_ZHIXIAO: 1,
    SALES_TYPE_LIANGHAO: 2,
    SALES_TYPE_DAMAI: 3,
    SALES_TYPE_CHAOMAI: 4,
    SALES_TYPE_CHUANQI: 5,
    SALES_TYPE_SHENHUA: 6,
  },
) {}
