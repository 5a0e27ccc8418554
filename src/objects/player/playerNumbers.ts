import type { Fields } from '../fields/fieldTypes';

/** The number slots of the player object. */
export const playerNumbers = {
  // The player
  INT_REG_TIME: 'u32',
  INT_ON_LINE_TIME: 'u32',
  INT_OFF_LINE_TIME: 'u32',
  INT_PLAYER_RESET_TIME: 'u32[24]', // by hour
  INT_MAX_MAIL_ID: 'u32',
  INT_PLAYER_BYTE0: 'u8 Sex Vip ChouKaRedStarCount MingQuShuaXinCount',
  INT_LEVEL: 'u32',
  INT_EXP: 'u32',
  INT_PLAYER_ID: 'u32',
  INT_DIAMOND: 'u32',
  INT_DOLLAR: 'double',
  INT_PLAYER_UINT161: 'u16 StarGrid RecordingMusicId',
  INT_PLAYER_UINT162: 'u16 YxzxScore YxzxBullet',
  INT_PLAYER_BYTE1: 'u8 StarGridBuyCount YxzxBuyBulletCount JieQu ZsToJbCount',
  INT_PLAYER_BYTE2: 'u8 YxzxGameType YxzxPause YxzxBuyTickets YxzxScoreID',
  // Shooting game
  INT_YXZX_BEGIN_TM: 'u32',
  INT_YXZX_PAUSE_END_TM: 'u32',
  INT_YXZX_SHOTGUN_END_TM: 'u32',
  INT_YXZX_MAX_JI_FEN: 'u32',
  // Gift codes, purchase limits and the common flags
  INT_C_D_KEY_FLAG: 'bits[256]',
  INT_BUY_LIMIT: 'u16[100]',
  INT_PLAYER_BIT: 'bits[320]',
  INT_TOTAL_RECHARGE: 'u32',
  INT_ZHU_XIAN_ID_BU_YONG_LE_HA_HA: 'u32',
  INT_ONLINE_TIME: 'u32',
  // Releases
  INT_FA_XING_FIGHT: 'u32',
  INT_FA_XING_COUNT: 'u32',
  INT_FA_XING_TIME: 'u32',
  // Departments
  INT_LV: 'u16[60] as buildLv', // by building type − 1
  INT_JOB_STAFF: 'u8[120] as buildJobStaff', // by tb_job id − 1
  INT_HE_TONG_MONEY: 'u32',
  // Gigs and recordings
  INT_TONG_GAO_HISTORY_COUNT: 'u32',
  INT_RECORD_REPLY_TIME: 'u32',
  INT_PLAYER_BYTE3: 'u8 BuyAfflatusCount RecordMusicState RecordReplyCount RecordBuyCount',
  INT_RECORD_STYLE: 'u8[8]',
  INT_OLD_STAR_TONG_GAO_ID: 'u8',
  INT_OLD_STAR_TONG_GAO_STATE: 'u8',
  INT_OLD_STAR_TONG_GAO_STAR_ID: 'u8',
  INT_PLAYER_BYTE4: 'u8 StarTongGaoFinish StarTongGaoBuy ChouKaHdCount TongGaoRefresh',
  INT_OLD_STAR_TONG_GAO_LIMIT: 'u8',
  INT_RECORD_STYLE_VAL: 'u16[4]',
  INT_CHOU_KA_FREE_TIME: 'u32',
  INT_DISK: 'u32',
  INT_MY_CHOU_KA_END_TIME: 'u32',
  INT_STAFF_FIGHT: 'u32',
  // Store operation
  INT_PLAYER_BYTE5: 'u8 PveCountryId PveAreaId PveProvinceId PveCityId',
  INT_PVE_COUNTRY_BIT: 'bits',
  INT_PVE_AREA_BIT: 'bits[64]',
  INT_PVE_PROVINCE_BIT: 'bits[256]',
  INT_PVE_PROVINCE_AWARD_BIT: 'bits[256]',
  INT_PVE_ID: 'u32',
  INT_PVE_CUR_ID: 'u32',
  // National karaoke, album chart and fans
  INT_PLAYER_BYTE6: 'u8 QuanMinKGeJieQu QuanMinKGeState ZhuanJiDaBangState ZhuanJiDaBangJieQu',
  INT_MALE_FANS: 'u32',
  INT_FEMALE_FANS: 'u32',
  INT_CHILDREN_FANS: 'u32',
  INT_PLAYER_UINT163: 'u16 JieQuJiFen ChouKaCount',
  // Record genres
  INT_RECORD_STYLE_LEVEL: 'u8[8]', // by genre − 1
  INT_RECORD_STYLE_EXP: 'u16[8]', // by genre − 1
  // Famous songs, C position and world tour
  INT_PLAYER_BYTE7: 'u8 MingQuCount MingQuBuyCount CState CBuffId',
  INT_YUE_PU_ID: 'u8',
  INT_YUE_PU_LV: 'u16[4]',
  INT_TOUR_ID: 'u32',
  INT_TOUR_TIME: 'u32',
  INT_TOUR_RESET_TIME: 'u32',
  // Photo album
  INT_PHOTOS_BIT: 'bits[3200]',
  INT_ALL_PHOTOS_BIT: 'bits[320]', // by photo id − 1
  INT_PHOTOS_AWARD_BIT: 'bits[96]', // by region id − 1
  // Store operation, public relations and sales
  INT_PVE_TOTAL_CITY: 'u32',
  INT_GG_GROUP_ARTIST: 'u16[6]',
  INT_PLAYER_BYTE8: 'u8 GgBuyHotSearch GgHotSearch TourType TourCount',
  INT_QUAN_MIN_K_GE_SALE: 'double',
  INT_ZHUAN_JI_DA_BANG_SALE: 'double',
  // Income
  INT_DOLLAR_SPEED: 'double',
  INT_DOLLAR_SPEED_PERCENT: 'u32',
  INT_PLAYER_BYTE9: 'u8 StaffFuliCount SwbSearchCount BuyMusicalCoinCount NewPlayerChouKa',
  // Department forces
  INT_BU_MEN_FIGHT: 'u32[20]', // by department type − 1
  // Star avenue, tickets and commercial performances
  INT_AOS_ID: 'u32',
  INT_PLAYER_BYTE10: 'u8 TrainTicketBuy PlaneTicketBuy NewPlayerChouKaId SevenDayId',
  INT_BUSINESS_EXPLORE_TIME: 'u32',
  INT_PLAYER_BYTE11: 'u8 BusinessFightCount BusinessBuffCount BusinessFightBuyCount SignId',
  INT_PLAYER_RESET_WEEKLY: 'u32[7]',
  // Sign-in and seven-day event
  INT_SIGN_IN_BEGIN_TM: 'u32',
  INT_SIGN_IN_GET_BIT: 'bits', // by day − 1
  INT_SEVEN_DAY_BIT: 'bits[128]',
  INT_SEVEN_DAY_VAL: 'u32[40]',
  // Draft arena
  INT_PLAYER_BYTE12: 'u8 DraftFightCount DraftBuffCount DraftFightBuyCount DailyTaskExp',
  INT_DRAFT_RANK: 'u32',
  INT_DRAFT_HISTORY_RANK: 'u32',
  INT_DRAFT_FORCE: 'u32',
  // Records and appraisals
  INT_RECORD_QUALITY_COUNT: 'u16[8]', // by quality
  INT_PLAYER_UINT164: 'u16 MaxMusicSaleId AppraisalFirstCount',
  INT_PLAYER_BYTE13: 'u8 GiftCount JiTuanGongXianCount RecordType WeekTotalRecord',
  // Guild
  INT_JI_TUAN_JOIN_CD: 'u32',
  INT_JI_TUAN_GONG_XIAN: 'u32',
  INT_JI_TUAN_SKILL_LV: 'u16[10]', // by skill
  INT_YU_LIU666777: 'u32',
  // Main quest and company force
  INT_PLAYER_UINT166: 'u16 ZhuXianId ZhuXianVal',
  INT_FORCE: 'double',
  INT_YU_LIU888999: 'u32[2]',
  // Guild battle and tasks
  INT_PLAYER_BYTE14: 'u8 JiTuanFightBuyRecord JiTuanFightRecordCount StarGongLueDoubleCount StarGongLueCount',
  INT_DAILY_TASK_BIT: 'bits',
  INT_WEEK_TOTAL_SALE: 'double',
  // Catalogue albums
  INT_ALBUM_UNLOCK_FLAG: 'bits[160]', // by album
  INT_ALBUM_REWAD_FLAG: 'bits[160]', // by album
  INT_PLAYER_UINT167: 'u16 AlbumUnlockCount AlbumMaxLevelCount',
  // Currencies and recording
  INT_FRIEND_SHIP: 'u32',
  INT_STAR_TONG_GAO_LV: 'u8',
  INT_TOTAL_RECORD: 'u32',
  INT_ALBUM_LEVEL_REWARD: 'u8[16]',
  INT_CURRENCY_DRAFT: 'u32',
  INT_CURRENCY_XHB: 'u32',
  INT_CURRENCY_ACC_DEBRIS: 'u32',
  INT_CURRENCY_MUSIC: 'u32',
  INT_CANG_PIN_COUNT: 'u32',
  INT_PLAYER_BYTE15: 'u8 RecordOutputStyle RecordRefreshStyleCount BuyPenCount CangPinMaxLv',
  INT_PLAYER_UINT168: 'u16 RecordRandomAfflatus TotalXingChengCount',
  INT_SIGNATURE_PEN: 'u32',
  INT_MEDIA_ID: 'u16[4]',
  // Server-opening offers and VIP
  INT_KF_CHAO_ZHI_XIAN_GOU: 'u8[60]', // by offer id − 1
  INT_VIP_AWARD_BIT: 'bits', // by VIP level − 1
  INT_VIP_JI_FEN: 'u32',
  // Mini-games
  INT_RECORD_QUALITY: 'u8[8]',
  INT_RECORD_QUALITY_VAL: 'u16[4]',
  INT_DT_END_TIME: 'u32',
  INT_PLAYER_BYTE16: 'u8 DtCount DtRightCount DtCurLife YiRenTaskId',
  INT_DT_LIFE_C_D_TIME: 'u32',
  INT_DT_ANSWER_C_D_TIME: 'u32',
  INT_JYDS_END_TIME: 'u32',
  INT_PLAYER_BYTE17: 'u8 JydsJiFen JydsGuanKa JydsCount FirstStarId',
  INT_JYDS_PASS_TIME: 'u32',
  // Banknotes
  INT_BANKNOTE: 'double',
  // Achievements and honours
  INT_MING_REN_TZ_ID: 'u32',
  INT_ACHIEVEMENT_VAL: 'u32[100]', // by type
  INT_TOTAL_SALE: 'double',
  INT_ACHIEVEMENT_EXP: 'u32',
  INT_ACHIEVEMENT_BIT: 'bits[160]', // by achievement id − 1
  INT_ACHIEVEMENT_EXP_BIT: 'bits', // by reward id − 1
  INT_RECEIVE_DISK_FLAG: 'bits',
  INT_SHOW_TIME_VAL: 'u32[100]', // by tb_guanghui type
  INT_SHOW_TIME_BIT: 'bits[160]', // by tb_guanghui id − 1
  INT_SHOW_TIME_GET_TIME: 'u32[160]',
  // Titles
  INT_TITLES_BIT: 'bits[96]', // by title id − 1
  INT_TITLES_ID: 'u32',
  // Resident singing
  INT_ZHU_CHANG_XL: 'double',
  INT_ZHU_CHANG_START_TIME1: 'u32',
  INT_ZHU_CHANG_START_TIME2: 'u32',
  INT_MY_ZHU_CHANG_END_TIME: 'u32',
  INT_MY_ZHU_CHANG_ZHU_TI: 'u32',
  INT_ZHU_CHANG_BUFF: 'u32',
  INT_OLD_STAR_JI_BAN_LV: 'u8[40]',
  // Fans assessment and award show
  INT_PLAYER_UINT169: 'u16 TaskFskhCount JieQuMaxTaskId',
  INT_TASK_FSKH_EXP: 'u32',
  INT_PJ_LIKE_FLAG: 'bits', // by event
  // Banknote income and business department
  INT_BANKNOTE_BENEFIT: 'double',
  INT_SWB_REWARD_FLAG: 'bits',
  // Rankings, sign-in and recording boom
  INT_PLAYER_BYTE18: 'u8 FansRankGrade SwbBuyTopCount RepairSignInCount QiRiHaoLiId',
  INT_RECORD_ERUPTIO: 'u32',
  // Departments and albums
  INT_BUILD_EXTEND_LV: 'u16[60]', // by building type − 1
  INT_ALBUM_ADDWEIGHT: 'u16[8]',
  INT_BANKNOTE_BENEFIT_PRO: 'u32',
  INT_BANKNOTE_BENEFIT_BASE: 'u32',
  // Main quests, guides and world tour
  INT_ZHU_XIAN_BIT: 'bits[640]', // by quest id
  INT_YIN_DAO_BIT: 'bits[160]', // by guide id
  INT_PLAYER_UINT170: 'u16 TourPhotoId1 TourPhotoId2',
  INT_TOTAL_MUSIC_NUM: 'u32',
  INT_HISTORY_MAX_SALE: 'double',
  // Retired, limited offers and the seven-day gift
  INT_DEL0001: 'u32',
  INT_DEL0002: 'u32',
  INT_PLAYER_UINT171: 'u16 CzxgId CzxgCount',
  INT_QI_RI_HAO_LI_BIT: 'bits',
  // District tasks
  INT_FIRST_JIE_QU_REWARD_TIME: 'u32',
  INT_JIE_QU_TASK_ID: 'u16[12]',
  INT_JIE_QU_TASK_VAL: 'u8[12]',
  INT_JIE_QU_TASK_COUNT: 'u8[12]',
  INT_JIQ_QU_TASK_YU_LIU: 'u32[2]',
  // Celebrity tasks
  INT_PLAYER_UINT172: 'u16 CurMxmbType CurMxmbExp',
  INT_MXMB_TASK_FLAG: 'bits',
  INT_MXMB_TASK_VAL: 'u8[20]',
  // District gift packs and milestones
  INT_JIE_QU_GIFT_ID: 'u16[6]',
  INT_JIE_QU_GIFT_TIME: 'u32[6]',
  INT_MILESTONES_BIT: 'bits[320]',
  // Music box
  INT_PLAYER_BYTE19: 'u8 CurDesignerId CurGqczFightCount GqczFightBuyCount JtPveCount',
  INT_GQCZ_TIME: 'u32',
  INT_GQCZ_CHANG_PIAN_ID: 'u16[20]',
  INT_GQCZ_CHANG_PIAN_TYPE: 'u16[20]',
  INT_GQCZ_CHANG_PIAN_STATE: 'u8[20]',
  // Daily sales target and mini-games
  INT_PLAYER_BYTE20: 'u8 JtGrabCount SaleTargetCount HaiWaiFxCount HaiWaiFxSxCount',
  INT_JZDS_TIME: 'u32',
  INT_TNWZ_TIME: 'u32',
  INT_CHANG_PIAN_JUAN: 'u32',
  INT_GQCZ_CHANG_PIAN_TIME: 'u32[19]',
  INT_GQCZ_BIT: 'bits', // by designer id
  // Game centre and guild red packets
  INT_GAME_CENTER_COUNT: 'u8[20]', // by game
  INT_JI_TUAN_RED_PACKE_FLAG: 'bits[320]',
  // Daily sales target
  INT_PLAYER_UINT173: 'u16 WeekTaskExp SaleTargetId',
  INT_SALE_TARGET: 'double',
  INT_SALE_MAX_TARGET: 'double',
  // Overseas publishing
  INT_HW_FA_XING_COUNT: 'u32',
  INT_HW_FA_XING_CUR_INDEX: 'u32',
  INT_HW_FA_XING_REN_QI_VAL: 'u16[4]', // by market − 1
  // Medals
  INT_XUN_ZHANG_COUNT: 'u32',
  INT_XUN_ZHANG_AWARD_BIT: 'bits',
  INT_AUTO_INCREMENT_ID: 'u32',
  INT_HW_FA_XING_OLD_RANK: 'u16[4]',
  // Guild games and brand pass
  INT_PLAYER_BYTE21: 'u8 MusicCountReward JtCaiQuanCount JtCaiQuanState JtHdlCount',
  INT_PLAYER_BYTE22: 'u8 ZhanLingId ZhanLingLv ZhanLingBuyExp',
  INT_ZHAN_LING_END_TIME: 'u32',
  INT_ZHAN_LING_EXP: 'u32',
  INT_ZHAN_LING_BIT: 'bits[128]', // by reward row id − 1
  INT_ZHAN_LING_PAY_BIT: 'bits[128]', // by reward row id − 1
  INT_ZHAN_LING_TASK_BIT: 'bits',
  INT_ZHAN_LING_TASK_VAL: 'u8[32]',
  // Wish recruitment and recruitment
  INT_PLAYER_BYTE23: 'u8 JtCaiQuanId ZDZMStarId BusinessAddTime1 BusinessAddTime2',
  INT_Z_D_Z_M_RE_COUNT: 'u32',
  INT_YING_YUAN_BANG: 'u32',
  INT_ZHAO_MU_COUNT: 'u32',
  INT_ZHAO_MU_AWARD_BIT: 'bits', // by tb_time_box id
  // Recharge and seven-day event
  INT_LEI_JI_CHONG_ZHI_BIT: 'bits',
  INT_SEVEN_DAY_BIT_MORE: 'bits[64]',
  INT_SEVEN_DAY_VAL_MORE: 'u32[20]',
  // Artist fetters and tutor search
  INT_STAR_JI_BAN_LV: 'u8[400]', // by artist id − 1
  INT_TAN_XUN_COUNT: 'u32',
  INT_ACHIEVEMENT_BIT_MORE: 'bits[160]', // by achievement id − 161
  // Award show, auction and outfits
  INT_PLAYER_BYTE24: 'u8 KfpjNum KfpjType RecordWishUseCount ZhuTiChouKaId',
  INT_JING_PAI_MONEY: 'u32',
  INT_JING_PAI_CHONG_ZHI_BIT: 'bits',
  INT_STAR_CLOTHE_BIT: 'bits[640]', // by outfit id
  INT_CLOTH_SHOP_NUM: 'u32',
  INT_CLOTH_SHOP_TIME: 'u32',
  // Plane and server-opening contests
  INT_PLAYER_UINT174: 'u16 AircraftId QuanMinKGeDaoShiId',
  INT_AIRCRAFT_STAFF_ID: 'u8[12]',
  INT_AIRCRAFT_TIME: 'u32',
  INT_CHIEF_LIST_REWARD0: 'bits', // by contest id − 1
  INT_CHIEF_LIST_REWARD1: 'bits', // by contest id − 1
  // Seven-day targets
  INT_QRMB_JI_FEN: 'u32',
  INT_QRMB_JI_FEN_BIT: 'bits',
  INT_LIMIT_QRMB_VAL: 'u32[19]',
  INT_LIMIT_QRMB_BIT: 'bits[160]',
  INT_LIMIT_QRMB_FINISH_BIT: 'bits[160]',
  // Record wishes and recording
  INT_RECORD_WISH_LIST: 'u16[12]',
  INT_RECORD_WISH_COUNT: 'u8[12]',
  INT_RECORD_FIXED_ID: 'u16[8]',
  INT_PLAYER_BYTE25: 'u8 RecordEventCount QuanMinKGeDaoShiWeiDu CphcMateriaRefreshCount CphcCount',
  INT_RECORD_TUTOR_DIMSN: 'i32[6]',
  // Artist teams
  INT_TEAM_LV: 'u8', // by team 0 to 3
  INT_TEAM_ID: 'u8', // by team 0 to 3
  INT_TEAM_STAR_ID: 'u16[32]', // by 8 × team + position
  INT_TEAM_POS_UNLOCK: 'bits', // by 8 × team + position
  INT_TEAM_ARCHIVE_COLLECT: 'bits[96]', // by archive id − 1
  INT_TEAM_STAR_NUM_COLLECT: 'bits', // by 8 × team + chest id − 1
  // Paparazzi targets
  INT_PAPARAZZI_TARGET: 'u16[6]',
  INT_PAPARAZZI_REWARD: 'i32[10]',
  INT_PAPARAZZI_TIME: 'i32',
  // Gold recordings and themed draws
  INT_PLAYER_BYTE26: 'u8 RecordGoldCount RecordGoldBuyCount FirstRechargeAwardId ActChouKaCount',
  INT_ZHU_TI_CHOU_KA_END_TIME: 'u32',
  INT_PLAYER_BYTE27: 'u8 FHaiWaiFxCount FHeChengCpCount NewPlayer180ChouKa AircraftStep',
  // Pushed gift offers
  INT_READ_PUSH_GIFT_BIT: 'bits', // by offer index
  INT_PUSH_GIFT_ID: 'u16[30]',
  INT_PUSH_GIFT_TIME: 'u32[30]',
  INT_PUSH_GIFT_VAL: 'u16[60]',
  INT_PUSH_GIFT_COUNT: 'u32[69]',
  // Guided recording and rentals
  INT_PLAYER_UINT175: 'u16 GuideRecordId StarEquipMaxIndex',
  INT_GUIDE_RECORD_COMPLETE: 'bits',
  INT_RECORD_LIMIT_GENRE: 'u8', // by genre slot
  INT_PLAYER_BYTE28: 'u8 RentStarCount BorrowStarCount BaseTripCount WeekTaskType',
  // Company level, scale and policies
  INT_COMPANY_LV: 'u32',
  INT_COMPANY_SCALE: 'u32',
  INT_COMPANY_POLICY_ID: 'bits[256]', // by policy id − 1
  INT_COMPANY_POLICY_POS: 'u8[8]',
  INT_COMPANY_POLICY_FREE_TIME: 'u32',
  // Salaries, furniture and decoration
  INT_BUILD_SALARY_RATE: 'u8[20]', // by department type − 1
  INT_BUILD_FURNITURE_FLAG: 'bits[224]', // by tb_zhuangxiu id
  INT_BUILD_USE_FURNITURE_ID: 'u8[192]', // by (building type − 1) × MAX_BUILD_SPACE + space
  INT_BUILD_DECORATE_LV: 'u8[24]', // by department type − 1
  // Earnings of the day and the week
  INT_TODAY_CHAO_PIAO: 'double',
  INT_TODAY_YIN_YUE_BI: 'u32',
  INT_SHANG_WU_HE_TONG: 'float',
  INT_WEEK_CHAO_PIAO: 'double',
  INT_WEEK_YIN_YUE_BI: 'double',
  INT_WEEK_RANK: 'u8',
  INT_WEEK_TASK_COUNT: 'u32',
  // Business department and auction
  INT_SWB_IMPACT: 'u32',
  INT_JETTON: 'u32',
  // Department income
  INT_BUILD_BENEFIT: 'double[24]', // by building type − 1
  // Cars and star fund
  INT_CAR_COUNT: 'u32',
  INT_JIJIN_STAR_TEMP_ID: 'u16',
  INT_NOT_BUY_GOLD_STAR_TIME: 'u32',
  INT_NOT_BUY_RED_STAR_TIME: 'u32',
  INT_BUY_GOLD_STAR_TIME: 'u32',
  INT_BUY_RED_STAR_TIME: 'u32',
  INT_BUY_GOLD_STAR_BIT: 'bits',
  INT_BUY_RED_STAR_BIT: 'bits',
  // Gains of the day and the week
  INT_PLAYER_BYTE29: 'u8 JettonCount TodayRank TodayPrize AircraftItemType',
  INT_TODAY_FORCE: 'double',
  INT_TODAY_XIAO_YI: 'double',
  INT_WEEK_FORCE: 'double',
  INT_WEEK_XIAO_YI: 'double',
  // Limited-time welfare
  INT_XIAN_SHI_FU_LI_BIT: 'bits[64]', // by reward id − 1
  INT_XIAN_SHI_FU_LI_END_TIME: 'u32',
  // Albums and currencies
  INT_ALBUM_LEVEL: 'u8[400]', // by album id − 1
  INT_GAI_ZHUANG_BI: 'u32',
  INT_MEDIA_HEAT: 'u32',
  // Seven-day targets and plane
  INT_QRMB_FU_LI_VAL: 'u8',
  INT_QRMB_FU_LI_BIT: 'bits',
  INT_AIRCRAFT_START_TIME: 'u32',
  // Ranking rush
  INT_RECHARGE_DETAILS: 'u16[8]', // by kind
  INT_CHONG_BANG_SHOP: 'u8[16]', // by goods
  INT_CHONG_BANG_RECHARGE: 'bits[96]', // by reward id
  INT_CHONG_BANG_RANK: 'bits[96]', // by rank type − 10000
  // Recharge and garages
  INT_TODAY_RECHARGE: 'u32',
  INT_GARAGES_COUNT: 'u32',
  // Headhunting
  INT_PLAYER_BYTE30: 'u8 StaffRecruitCount StaffRecruitJinDu StaffRecruitId StaffTaskCount',
  INT_STAFF_RECRUIT_SHANG_ZHEN: 'u8[8]',
  INT_PLAYER_UINT176: 'u16 StaffRecruitTaskId StaffRecruitTaskIndex',
  INT_STAFF_RECRUIT_TASK_VAL: 'double',
  INT_STAFF_TASK_JIN_DU_AWARD: 'bits',
  // Artist strategy
  INT_PLAYER_BYTE31: 'u8 BuyStaffTaskCount StarGongLueBuyCount StarGongLueRewardId TodayTongGaoType',
  INT_SEVEN_DAY_VAL_MORE2: 'u32[40]',
  INT_PLAYER_UINT177: 'u16 StarGongLueID SwbPaiMaiStaff',
  INT_STAR_GONG_LUE_USE_COUNT: 'u8[100]', // by target position
  // Gigs
  INT_STAR_TONG_GAO_ID: 'u8[8]', // by slot
  INT_STAR_TONG_GAO_STATE: 'u8[8]', // by slot
  INT_STAR_TONG_GAO_LIMIT: 'u8',
  INT_STAR_TONG_GAO_TIME: 'u32[5]',
  INT_STAR_TONG_GAO_SCORE: 'u32[5]',
  INT_STAR_TONG_GAO_BYTE: 'u8',
  INT_STAR_TONG_GAO_ALL_SCORE: 'u32',
  // National karaoke
  INT_QUAN_MIN_K_GE_STAR_ID: 'u32',
  // Company tree
  INT_TREE_EXP: 'u32',
  INT_TREE_TIME: 'u32',
  INT_PLAYER_BYTE32: 'u8 TreeNurse TreeExtract TreeExtracted TreeQuality',
  INT_TREE_ID: 'u32',
  // Chests of the famous songs
  INT_PLAYER_BYTE33: 'u8 MingQuExp MingQuBoxBuff MingQuZuFuCount MingQuJinDuId',
  INT_MING_QU_BOX_COUNT: 'u8[40]', // by kind id − 1
  INT_MING_QU_BOX_POS_ID: 'u8',
  INT_MING_QU_BOX_POS_TIME: 'u32[4]',
  // Counters
  INT_PLAYER_BYTE34: 'u8 StarSkillAddJiFen DailyDraftFightCount TongGaoBoxId SwbTotalCount',
  INT_PLAYER_BYTE35: 'u8 FaXingTotalCount GlmTop UseStarEnergyCount ZhuanJiDaBangIndex',
  INT_TODAY_C_WEI_SCORE: 'u32',
  INT_MOUNT_SHOP_LIMIT_COUNT: 'u8', // by row
  INT_TOTAL_MUSIC_BOX_COUNT: 'u32',
  INT_TOTAL_STAR_LEARN_COUNT: 'u32',
  INT_C_WEI_AWARD: 'u32',
  INT_TONG_GAO_TOTAL_SCORE: 'u32',
  // Star fund
  INT_JI_JIN_QI_SHU: 'u32',
  INT_JI_JIN_END_TIME: 'u32',
  INT_JI_JIN_BUY_TIME: 'u32[8]',
  INT_JI_JIN_AWARD_BIT: 'bits[256]', // by 32 × fund + day
  // Star avenue, showroom and planes
  INT_XING_HUI_BI_SHOU_YI: 'u32',
  INT_XING_HUI_BI_SHOU_YI_TIME: 'u32',
  INT_SHOW_ROOM_TIME: 'u32',
  INT_PLAYER_BYTE36: 'u8 PlaneFlight BuyPlaneFlight JiJinOrderIdGold JiJinOrderIdRed',
  // Guild daily tasks
  INT_JT_DAILY_TASK_VAL: 'u8[40]', // by type
  INT_JT_DAILY_TASK_FLAG: 'bits', // by task id
  INT_JT_DAILY_TASK_REWARD: 'bits', // by chest id
  // Seven-day assistance
  INT_NSD_ZSXF_COUNT: 'u32',
  INT_NSD_ZSXF_BIT: 'bits', // by row order
  INT_NSD_CZKZ_BIT: 'bits', // by row order
  INT_NSD_XSLB_BIT: 'bits', // by pack id − 1
  INT_NSD_CZZK_BIT: 'bits',
  INT_NSD_QRRW_COUNT: 'u16[100]', // by type
  INT_NSD_QRRW_BIT: 'bits[320]', // by row order
  INT_NSD_QRDL_COUNT: 'u32',
  INT_NSD_QRDL_BIT: 'bits', // by row id − 1
  // Privileges and daily gift packs
  INT_PRIVILEGE_GIFT_BIT: 'bits',
  INT_PRIVILEGE_GIFT_TIME: 'u32[32]', // by privilege id
  INT_LOCAL_DAILY_GIFT_VAL: 'u16[24]', // by pack id
  INT_LOCAL_DAILY_GIFT_TIME: 'u32',
  INT_DAILY_RECHARGE_GIFT: 'u16',
  // Timed events
  INT_ACTIVE_QI_SHU: 'u8[8]', // by event id
  INT_ACTIVE_PI_FU_BIT: 'bits',
  INT_ACTIVE_ZDZM_BIT: 'bits',
  // DJ night
  INT_ACTIVE_DJZY_SHOP_BYTE: 'u8[12]', // by sort id − 1
  INT_ACTIVE_DJZY_LI_BAO_BYTE: 'u8[12]', // by sort id − 1
  INT_ACTIVE_DJZY_COUNT: 'u32',
  INT_ACTIVE_DJZY35: 'u32',
  INT_ACTIVE_DJZY36: 'u32',
  // Album chart, wish recruitment and recruitment
  INT_ZHUAN_JI_DA_BANG_TASK_BIT: 'bits', // by row order
  INT_PLAYER_BYTE37: 'u8 ZdzmFreeCount ZdzmZsCount TutorJiJinOrderId GjTutorJiJinOrderId',
  INT_CHOUKA_JI_FEN: 'u32',
  INT_ZHUAN_JI_DA_BANG_MAX_SALE: 'double',
  INT_HD_SIMPLE_GIFT_BASE: 'bits[96]',
  INT_LOGIN_BIT: 'bits', // by day
  INT_ACTIVE_ZDZM_COUNT: 'u8[32]', // by sort id − 1
  // Back-stage events
  INT_BACK_STAGE_START_TIME: 'u32[30]', // by event id
  INT_BACK_STAGE_END_TIME: 'u32[30]', // by event id
  INT_BACK_STAGE_BYTE: 'u8[32]', // by event id
  INT_ACTIVE_QI_SHU_END: 'u8[8]',
  // Music box, salaries and questionnaires
  INT_TODAY_YING_YUAN_BANG: 'u32',
  INT_PLAYER_UINT178: 'u16 MusicTotal MusicBoxLevelId',
  INT_BUILD_SALARY_RATE_BIT: 'bits', // by department type − 1
  INT_WEN_JUAN_BIT: 'bits[320]', // by questionnaire id
  // Staff, tutor and car funds
  INT_PLAYER_BYTE38: 'u8 StaffJiJinOrderId GjStaffJiJinOrderId MountJiJinOrderId GjMountJiJinOrderId',
  INT_PLAYER_BYTE39: 'u8 StaffJiJinQiShu TutorJiJinQiShu MountJiJinQiShu CurGameType',
  INT_STAFF_JI_JIN_END_TIME: 'u32',
  INT_TUTOR_JI_JIN_END_TIME: 'u32',
  INT_MOUNT_JI_JIN_END_TIME: 'u32',
  // Listing on the stock exchange
  INT_LISTED_TASK_FLAG: 'bits', // by task id
  INT_PLAYER_UINT179: 'u16 ListedRankMake ListedRankCount',
  INT_MUSIC_TOP_SALE_ID: 'u16[10]',
  INT_LISTED_REWARD_FLAG: 'bits[96]', // by reward row id
  INT_LISTED_VALUE: 'double',
  INT_PLAYER_BYTE40: 'u8 ListedId ListedInfoIndex',
  INT_LISTED_RANK: 'u32',
  // World draft
  INT_WORLD_DRAFT_FIGHT_COUNT: 'u32',
  INT_WORLD_DRAFT_BOX_BIT: 'bits',
  INT_WORLD_DRAFT_BUY_COUNT: 'u32',
  INT_WORLD_DRAFT_RANK: 'u32',
  INT_WORLD_DRAFT_MAX_RANK: 'u32',
  INT_WORLD_DRAFT_AWARD_BIT: 'bits', // by reward id − 1
  INT_LISTED_RANDOM: 'u8',
  INT_LISTED_VALUATION: 'double',
  INT_WORLD_DRAFT_WEEK_FIGHT_COUNT: 'u32',
  INT_WORLD_DRAFT_MONEY: 'u32',
  // Titles
  INT_TITLES_TIME: 'u32[50]', // by title id − 1
  // Store promotion
  INT_STORE_TUI_GUANG_SALE: 'u32',
  INT_STORE_SEND_FLYER_COUNT: 'u32',
  INT_STORE_TUI_GUANG_COUNT: 'u32',
  // Stock exchange
  INT_STOCK_DATE: 'u32',
  INT_STOCK_CAPITAL: 'u32',
  INT_STOCK_BIT: 'bits',
  INT_STOCK_LLAVE: 'u32',
  INT_STOCK_USE_CARD: 'u16',
  INT_STOCK_FINAL_CAPITAL: 'u32',
  INT_STOCK_CUR_COUNT: 'u32[30]', // by stock id − 1
  INT_STOCK_BUY_MONEY: 'u32[30]',
  INT_STOCK_SELL_MONEY: 'u32[30]',
  INT_STOCK_DAILY_COUNT: 'u32[30]',
  // Avatar
  INT_HEAD_ID: 'u32',
  // Market occupation
  INT_MARK_HOLD_TIME: 'u32',
  INT_MARK_HOLD_SALE: 'double',
  INT_MARK_HOLD_AWARD_BIT: 'bits', // by reward index
  INT_PLAYER_BYTE41: 'u8 MarkHoldId MarkHoldBoss MarkHoldQuFeng MarkHoldShenFen',
  INT_PLAYER_BYTE42: 'u8 MarkHoldMoneyCount BuyStockMoneyCount',
  INT_PLAYER_UINT180: 'u16 MarkHoldQiShu',
} as const satisfies Fields;
