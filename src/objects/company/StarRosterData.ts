import { fieldClass } from '../fields/fieldClass';

/** The artists of the player. Record i belongs to the artist with id i + 1, signed or not. */
export class StarRosterData extends fieldClass(
  'STAR',
  {
    record: {
      INT_STAR_UINT160: 'u16 StarId StarLv',
      INT_STAR_UINT161: 'u16 StarSuiPian StarZhuZi',
      INT_STAR_BYTE0: 'u8 StarStage StarStars StarDirection StarMileage',
      INT_STAR_BIT0:
        'bits IsStarFirstName IsTouring IsBusinessing IsGgFreeRefresh IsCreateHyh IsRenameHyh IsFirstFriendMsg',
      INT_STAR_EQUIP_INDEX: 'u16[4]',
      INT_STAR_SKILL_ID: 'u16[4]',
      INT_STAR_SKILL_LV: 'u16[4]',
      INT_STAR_ATTR: 'float[10]',
      INT_STAR_TOTAL_FANS: 'i32',
      INT_STAR_POPULARITY: 'i32',
      INT_STAR_CHILDREN_FANS: 'i32',
      INT_STAR_MAX_TITLE_ID: 'u16[6]',
      INT_STAR_TITLE_ID_FLAG: 'bits[192]',
      INT_STAR_JOURNEY_ID: 'u16[4]',
      INT_STAR_BYTE1: 'u8 QuanMinKGeCount StarEnergy StarTeamId StarHyhLvGift',
      INT_STAR_FORCE: 'i32',
      INT_STAR_COURSES_ID: 'i32',
      INT_STAR_CLOTHE_ID: 'i32',
      INT_STAR_UINT162: 'u16 StarMountId StarMountIndex',
      INT_STAR_EXCLUSIVE_BIT: 'bits',
      INT_STAR_CORE_FANS: 'i32',
      INT_STAR_PRESTIGE_LV: 'u8[4]',
      INT_STAR_BYTE2: 'u8 StarTitleId StarBuyMileage StarCoreLv StarStarsReward',
      INT_STAR_UINT163: 'i16 StarFriendly StarAsstTutor',
      INT_STAR_FRIENDLY_BIT: 'bits',
      INT_STAR_ZHU_SHOU_LV: 'u8[20]',
      STR_STAR_NAME: 'string',
      STR_STAR_SUB_ITEM: 'string',
      STR_STAR_HYH_NAME: 'string',
    },
    recordSize: [50, 5],
  },
  {
    MAX_STAR_INI: 50,
    MAX_STAR_STR: 5,
  },
) {}
