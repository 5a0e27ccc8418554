import type { Fields } from '../fields/fieldTypes';

/** The texts of the player object. Most hold JSON or lists joined by "|". */
export const playerTexts = {
  // The player
  STR_NAME: 'string',
  STR_HEAD: 'string',
  STR_RAHMEN: 'string',
  STR_AREA: 'string',
  STR_CREATE_I_P: 'string',
  STR_LAST_RECHARGE: 'string',
  // Recording and shooting game
  STR_RECORDING_ALL_MUSIC: 'string',
  STR_RECORDING_MUSIC_NAME: 'string',
  STR_RECORDING_STAR: 'string',
  STR_YXZX_GET_REWARD: 'string',
  STR_YXZX_RANK_REWARD: 'string',
  STR_YXZX_JI_FEN_REWARD: 'string',
  // Shops and releases
  STR_MYSTERY_SHOP_INFO: 'string',
  STR_MAKE_RECORD: 'string[10]',
  STR_FA_XING_RECORD_BAG: 'string[20]',
  STR_FA_XING_RECORD_LIST: 'string[20]',
  STR_HE_TONG_SHOP: 'string',
  STR_CAI_LIAO_ZHUAN_HUA: 'string',
  // The recording under way
  STR_RECORD_RANDOM_INFO: 'string[8]',
  STR_RECORD_INFO: 'string',
  STR_RECORD_STAR_INFO: 'string',
  STR_RECORD_TUTOR_INFO: 'string',
  STR_RECORD_RESULT_INFO: 'string',
  // Store operation
  STR_PVE_STAR_TEAM: 'string',
  STR_PVE_TUTOR_TEAM: 'string',
  // Music festival and album chart
  STR_QUAN_MIN_K_GE_KEY: 'string',
  STR_QUAN_MIN_K_GE_INFO: 'string[3]',
  STR_ZHUAN_JI_DA_BANG_KEY: 'string',
  STR_ZHUAN_JI_DA_BANG_INFO: 'string[7]',
  STR_MUSIC_FESTIVAL_SHOP: 'string',
  STR_GG_ATTACK_FANS_INFO: 'string',
  // Star avenue and C position
  STR_AOS_SHOP: 'string',
  STR_AOS_STAR_LIST: 'string',
  STR_AOS_TUTOR_LIST: 'string',
  STR_C_STAR_LIST: 'string',
  STR_C_TUTOR_LIST: 'string',
  // Business department and commercial performances
  STR_SWB_SEARCH_INFO: 'string',
  STR_SWB_LIST: 'string[10]',
  STR_MY_BUSINESS_INFO: 'string[10]',
  STR_MY_BUSINESS_RECORD: 'string[10]',
  STR_BUSINESS_KEY: 'string',
  // Draft arena
  STR_DRAFT_SHOP: 'string',
  STR_DRAFT_STAR_LIST: 'string',
  STR_DRAFT_TUTOR_LIST: 'string',
  STR_DRAFT_RECORD: 'string[10]',
  STR_DRAFT_RANK_KEY: 'string',
  // Guild, tasks and friends
  STR_JI_TUAN_GUID: 'string',
  STR_DAILY_TASK: 'string',
  STR_WEEK_MAX_SALE_INFO: 'string',
  STR_CD_KEY_LIST: 'string',
  STR_FRIEND_SHOP: 'string',
  // Best records and market events
  STR_QU_FENG_TOP: 'string[8]', // by genre − 1
  STR_RECORD_EVENT_LIST: 'string',
  // Resident singing and award show
  STR_ZHU_CHANG_C_LIST: 'string',
  STR_ZHU_CHANG_A_LIST: 'string',
  STR_ZHU_CHANG_H_LIST: 'string',
  STR_ZHU_CHANG_ITEM_LIST: 'string',
  STR_PING_JIANG_TI_MING: 'string',
  STR_GG_FANS_RANK_OLD: 'string',
  STR_AUTO_STAR_EQUIP_QH_DATA: 'string',
  STR_DATA_VERSION: 'string',
  // Song creation
  STR_GQCZ_FIGHT_TARGET: 'string[4]',
  STR_GQCZ_FIGHT_INFO: 'string',
  STR_DEL_PLAYER_YULIU000: 'string',
  STR_GQCZ_SHOP: 'string',
  STR_GQCZ_RECORD: 'string[15]',
  // Gigs and overseas publishing
  STR_TONG_GAO_SZ_INFO: 'string',
  STR_YXZX_STAGE_REWARD: 'string',
  STR_HW_FA_XING_RECORD_BAG: 'string[10]',
  STR_HW_FA_XING_RECORD_LIST: 'string[10]',
  STR_BUSINESS_SHOP: 'string',
  // Cross-server award show and auction
  STR_KFPJ_RECORD_INFO: 'string',
  STR_JING_PAI_JI_SHOU_LIST: 'string[4]',
  STR_KFPJ_FLOWERS_INFO: 'string',
  // Plane, tutors and teams
  STR_AIRCRAFT_ITEMS: 'string',
  STR_RECORD_TUTOR_QUESTION: 'string',
  STR_TEAM_NAME: 'string[4]',
  // Record synthesizer
  STR_CPHC_RECORD_LIST: 'string[20]',
  STR_CPHC_INFO: 'string',
  STR_CPHC_USE_MATERIAL_ID: 'string',
  // Rentals and trips
  STR_STAR_RENT_INFO: 'string',
  STR_TRIP_LIST: 'string[20]',
  STR_OLD_TRIP_INFO: 'string',
  // Company scale and newspapers
  STR_COMPANY_SCALE_STAR: 'string',
  STR_COMPANY_SCALE_TUTOR: 'string',
  STR_LATELY_RECORD_MUSICS: 'string',
  STR_QI_YE_RI_BAO: 'string',
  STR_TODAY_RECORD_INFO: 'string',
  STR_QI_YE_ZHOU_BAO: 'string',
  STR_WEEK_RECORD_INFO: 'string',
  // Auction and pushed gifts
  STR_AUCTION_LIST: 'string[20]',
  STR_PVE_CITY_NAME: 'string',
  STR_PVE_PROVINCE_NAME: 'string',
  STR_PAI_MAI_RANDOM_NAME: 'string',
  STR_DAILY_PUSH_GIFT_LIST: 'string',
  STR_ALL_PUSH_GIFT_LIST: 'string',
  STR_ALL_PUSH_GIFT_TAKE: 'string',
  STR_AIRCRAFT_SELECT_REWARD: 'string',
  STR_RECORD_STAR_RENT_INFO: 'string',
  // Music festival, artist strategy and gigs
  STR_QUAN_MIN_K_GE_REWARD_INFO: 'string',
  STR_STAR_GONG_LUE_REWARD: 'string',
  STR_STAR_TONG_GAO_TASK_LIST: 'string',
  // Blessings of the famous songs
  STR_MING_QU_BOX_SEND_INVITE_LIST: 'string',
  STR_MING_QU_BOX_GET_INVITE_LIST: 'string',
  STR_MING_QU_BOX_SEND_ZHU_FU_LIST: 'string',
  STR_MING_QU_BOX_GET_ZHU_FU_LIST: 'string',
  // Overseas publishing or synthesis
  STR_HWFX_OR_CPHC_DATA: 'string',
  // Phone messages of the artists
  STR_FRIEND_MSG: 'string[50]',
  // Tutor skills and album chart
  STR_RECORD_TUTOR_SKILL: 'string',
  STR_RECORD_TUTOR_SKILL_EFFECT: 'string',
  STR_ZHUAN_JI_DA_BANG_RANK_KEY: 'string',
  // Shops, listing and world draft
  STR_ZHAO_MU_SHOP: 'string',
  STR_LISTED_INFO: 'string[20]',
  STR_WORLD_DRAFT_SHOP_INFO: 'string',
  STR_WORLD_DRAFT_FIGHT_INFO: 'string[10]',
  STR_WORLD_DRAFT_TEAM_INFO: 'string',
} as const satisfies Fields;
