/*
 * Tells which slots and events each thing on the main screen follows from, as one table that is
 * built when the module loads. The helpers turn slot names into numbers, and the table groups
 * these by the object they belong to. Refresher walks the table on opening, listens to each source
 * and marks the entry's name as stale when one changes; the function of the same name in shown
 * then brings it up to date. Since the table is a Record over Shown, a new entry there does not
 * compile until its sources are given here.
 */
import type { AppServices } from '../../core/app';
import { ClientData } from '../../core/platform/ClientData';
import { EngineEvent } from '../../engine';
import { StarMgr } from '../../features/artists/StarMgr';
import { ItemMgr } from '../../features/items/ItemMgr';
import { SystemGates } from '../../guide/gates/SystemGates';
import { JituanMainData } from '../../objects/guild/JituanMainData';
import { ActivityData } from '../../objects/player/ActivityData';
import { PlayerData } from '../../objects/player/PlayerData';
import { MainPlayerData } from '../../profile/player/MainPlayerData';
import { UIRoot } from '../../ui/root/UIRoot';
import type { Shown } from './shown';

/**
 * The event that many managers below are listened to for; the others are named by their own
 * strings or constants.
 */
const { CHANGE } = EngineEvent;

/**
 * Gives the names of a class's static members that begin with the prefix, with the prefix cut off:
 * PLAYERDATA_INT_LV becomes 'LV', and members with another beginning become never and drop out of
 * the union. The inferred Key is what makes the inner condition run name by name instead of on the
 * whole union at once. This lets the compiler refuse a misspelt slot in the table below.
 */
type NameIn<Class, Prefix extends string> = keyof Class extends infer Key
  ? Key extends `${Prefix}${infer Name}`
    ? Name
    : never
  : never;

/** A slot by its name, so many from one on, or from one up to another, which is not part of them. */
type Field<Name> = Name | readonly [from: Name, count: number] | readonly [from: Name, next: Name];
/**
 * Plain numbers, so the type cannot tell a player's slot from a guild's. Which object they are
 * watched on is decided only by the property of Sources that they are put under.
 */
export type Slots = readonly number[];

/**
 * Binds a table of constants and a prefix, and returns a function that turns short names into slot
 * numbers. Name has to be given by hand, as in the four calls below, because table is typed as a
 * bare object from which no names can be inferred.
 */
function slotsOf<Name extends string>(table: object, prefix: string) {
  // The cast drops the type of the class, so nothing checks the lookup while the program runs. A
  // name that is not in the table would give undefined here; the Name type keeps such names out at
  // compile time.
  const at = (name: string) => (table as Record<string, number>)[prefix + name];
  // Takes single names and ranges in any mixture and returns one flat list in the order given. For
  // example, ['WEN_JUAN_BIT', 10] followed by 'COMPANY_LV' gives 11 numbers. Slots that are named
  // twice or lie in two ranges are not merged.
  return (...fields: Field<Name>[]): Slots =>
    fields.flatMap((field) => {
      // A lone string is one slot. It has to be told apart before the next line, which would
      // otherwise take the string to pieces letter by letter.
      if (typeof field === 'string') return [at(field)];
      const [name, end] = field as readonly [string, string | number];
      const first = at(name);
      // A number as the end is a count, a name is a border that is left out. If a name stands at
      // 40 and the next at 43, [name, next] gives 40, 41 and 42, and so does [name, 3]. To have
      // the border as well, it is named again after the range, as 'LOCAL_DAILY_GIFT_TIME' is under
      // gifts. A range between two names grows when slots are added between them, and one whose
      // end does not come after its start is empty, without an error.
      return Array.from({ length: typeof end === 'number' ? end : at(end) - first }, (_, i) => first + i);
    });
}

/**
 * Numbers of the player, watched together through AddListens.
 */
const player = slotsOf<NameIn<typeof PlayerData, 'PLAYERDATA_INT_'>>(PlayerData, 'PLAYERDATA_INT_');
/**
 * Texts are numbered by constants of their own, with the prefix PLAYERDATA_STR_. Their slots
 * belong under texts and not under player, because Refresher registers the two in different ways.
 */
const texts = slotsOf<NameIn<typeof PlayerData, 'PLAYERDATA_STR_'>>(PlayerData, 'PLAYERDATA_STR_');
const activity = slotsOf<NameIn<typeof ActivityData, 'ACTIVITY_INT_'>>(ActivityData, 'ACTIVITY_INT_');
const guild = slotsOf<NameIn<typeof JituanMainData, 'JITUANMAIN_INT_'>>(JituanMainData, 'JITUANMAIN_INT_');
/**
 * Unlike the ranges of slotsOf, this one includes its last slot: client(5, 8) gives 5, 6, 7 and 8.
 * That suits the pairs of constants used below, where the second one names the end itself. It
 * takes numbers and not names, so the caller writes out the constants of ClientData.
 */
const client = (first: number, last: number): Slots =>
  Array.from({ length: last - first + 1 }, (_, i) => first + i);

/** An event of a manager, or of what it holds under a name. */
type Event = readonly [
  manager: keyof AppServices,
  event: string,
  held?: 'handel' | 'info' | 'mainPlayerData',
];

/** What something on the main screen follows from. */
export interface Sources {
  /** Numbers and texts of the player, and of the objects of other managers. */
  player?: Slots;
  /**
   * Listened to one slot at a time with AddListenString, and always on the player.
   */
  texts?: Slots;
  /**
   * Watched on activityMgr itself. If a manager is not there when Refresher opens, its slots are
   * passed over without an error.
   */
  activity?: Slots;
  /**
   * Watched on groupMgr. Entries that also need to know of the manager's own CHANGE event list it
   * under events.
   */
  guild?: Slots;
  /**
   * Watched on clientDataRemoteMgr, with numbers that come from client().
   */
  client?: Slots;
  /**
   * The source is looked up once, when Refresher opens: app[manager], or what that holds under the
   * third name. ['tonggaoMgr', 'event_update_tonggao', 'handel'] therefore listens to
   * app.tonggaoMgr.handel. If nothing is found there at that moment, no listener is added, and an
   * object put in its place later is not listened to.
   */
  events?: readonly Event[];
}

/** Everything that is shown, with what it follows from: a change there brings it up to date. */
export const dependencies: Record<Shown, Sources> = {
  dots: {
    player: player(
      'VIP_AWARD_BIT',
      'TAN_XUN_COUNT',
      ['STAR_JI_BAN_LV', 10],
      'CHOU_KA_FREE_TIME',
      'ZHAO_MU_AWARD_BIT',
      'ZHAO_MU_COUNT',
      'DAILY_TASK_BIT',
      'PAPARAZZI_TARGET',
      ['PHOTOS_BIT', 'PVE_TOTAL_CITY'],
      'WORLD_DRAFT_FIGHT_COUNT',
      'WORLD_DRAFT_BUY_COUNT',
      'WORLD_DRAFT_WEEK_FIGHT_COUNT',
      'WORLD_DRAFT_BOX_BIT',
      'WORLD_DRAFT_MAX_RANK',
      'WORLD_DRAFT_AWARD_BIT',
      'MARK_HOLD_AWARD_BIT',
      ['ALBUM_LEVEL', 100],
      ['RECORD_STYLE_EXP', 4],
      'ACHIEVEMENT_EXP',
      'ACHIEVEMENT_EXP_BIT',
      ['SHOW_TIME_VAL', 100],
      ['SHOW_TIME_BIT', 5],
      ['ACHIEVEMENT_VAL', 100],
      ['ACHIEVEMENT_BIT', 5],
      'TOUR_TIME',
      'SIGNATURE_PEN',
      ['JI_TUAN_SKILL_LV', 5],
      'STAFF_TASK_JIN_DU_AWARD',
      'STAFF_RECRUIT_TASK_VAL',
      ['PLAYER_BIT', 'TOTAL_RECHARGE'],
      'PLAYER_UINT173',
      'PLAYER_BYTE4',
      'PLAYER_BYTE7',
      'PLAYER_BYTE8',
      'PLAYER_BYTE11',
      'PLAYER_BYTE12',
      'PLAYER_BYTE13',
      'PLAYER_BYTE14',
      'PLAYER_BYTE19',
      'PLAYER_BYTE21',
      'PLAYER_BYTE23',
      'PLAYER_BYTE28',
      'PLAYER_BYTE30',
      'PLAYER_BYTE31',
      'PLAYER_BYTE34',
      'PLAYER_BYTE41',
      'PLAYER_BYTE42',
    ),
    texts: texts(['QUAN_MIN_K_GE_INFO', 3], ['MY_BUSINESS_INFO', 3], 'DAILY_TASK', 'JI_TUAN_GUID'),
    activity: activity('ACT_YUEKA_SILVER_TIME', 'ACT_YUEKA_GOLD_TIME'),
    guild: guild('BYTE4', 'POLICY_FLAG', 'JI_TUAN_HDL_TIME', ['JI_TUAN_BUILD_LV', 'POLICY_TIME']),
    client: [
      ...client(ClientData.CLIENTDATA_NEW_TUTOR_FLAG_STAR, ClientData.CLIENTDATA_NEW_RECORD_FLAG_END),
      ...client(ClientData.CLIENTDATA_NEW_YIREN_FLAG_STAR, ClientData.CLIENTDATA_NEW_YIREN_FLAG_END),
    ],
    events: [
      ['activityMgr', 'ACTIVITY_COMMON_CHECK'],
      ['clientDataRemoteMgr', ClientData.EVENT_UPDATE_FLAG],
      ['collectionMgr', CHANGE],
      ['groupMgr', CHANGE],
      ['itemMgr', CHANGE],
      ['mailMgr', CHANGE],
      ['musicRecordMgr', CHANGE],
      ['socialMgr', 'FRIEND_INFO_CHANGED'],
      ['socialMgr', 'APPLY_COUNT_CHANGED'],
      ['staffMgr', CHANGE],
      ['starMgr', CHANGE],
      ['starMgr', StarMgr.EVENT_HYH_CHECK_STATE],
      ['tonggaoMgr', 'event_update_tonggao', 'handel'],
      ['tutorMgr', CHANGE],
      ['uiRoot', UIRoot.UPDATE_ZX_RED],
    ],
  },
  bagDot: {
    events: [
      ['itemMgr', CHANGE],
      ['starMgr', CHANGE],
      ['tutorMgr', CHANGE],
    ],
  },
  storeDot: { player: player('MING_REN_TZ_ID'), events: [['pveMgr', CHANGE]] },
  gigDot: { player: player('STAR_TONG_GAO_BYTE', 'STAR_TONG_GAO_ALL_SCORE') },
  mail: { player: player('PLAYER_BYTE28'), events: [['mailMgr', CHANGE]] },

  playerBar: {
    player: player('COMPANY_LV', 'COMPANY_SCALE', 'PLAYER_BYTE0', 'PLAYER_UINT163'),
    texts: texts('NAME', 'HEAD'),
    events: [['uiRoot', UIRoot.PROVINCE]],
  },
  ability: {
    player: player(['FORCE', 2], ['DOLLAR_SPEED', 2], ['BANKNOTE_BENEFIT', 2]),
    events: [['tutorMgr', CHANGE]],
  },
  playerDot: {
    player: player(
      ['JIE_QU_TASK_ID', 6],
      ['JIE_QU_TASK_VAL', 3],
      ['JIE_QU_TASK_COUNT', 3],
      ['LV', 2],
      ['RECORD_QUALITY_COUNT', 4],
      ['PLAYER_BIT', 'TOTAL_RECHARGE'],
      'PVE_TOTAL_CITY',
      'PLAYER_UINT164',
    ),
  },
  district: { player: player('PLAYER_BYTE1') },
  placing: { events: [['singerMgr', 'get_rank_data']] },

  quest: {
    player: player('TOTAL_RECORD', 'PLAYER_UINT166', 'YIN_DAO_BIT'),
    events: [['clientDataRemoteMgr', CHANGE]],
  },
  saleTarget: { player: player(['JIE_QU_TASK_ID', 6], ['SALE_TARGET', 2], 'PLAYER_UINT173') },
  locks: {
    client: client(ClientData.CLIENTDATA_FINISH_SYS_BIT_STAR, ClientData.CLIENTDATA_FINISH_SYS_BIT_END),
    events: [
      ['clientDataRemoteMgr', CHANGE],
      ['guideMgr', SystemGates.EVENT_SYS_OPEN],
    ],
  },

  firstRecharge: {
    player: player('LEI_JI_CHONG_ZHI_BIT', 'TOTAL_RECHARGE'),
    activity: activity('ACT_SHOU_CHONG_TIME', 'ACT_SHOU_CHONG_FLAG', 'ACT_SHOU_CHONG'),
    events: [['activityMgr', CHANGE]],
  },
  newcomerGift: { activity: activity(['ACT_NEW_PLAYER', 5], 'ACT_NEW_PLAYER_BIT') },
  pushedGift: { player: player(['READ_PUSH_GIFT_BIT', 'PUSH_GIFT_COUNT']) },
  worldDraft: { events: [['dingliuMgr', 'STAGE_CHANGE', 'info']] },
  redPackets: {
    player: player('PLAYER_BYTE20'),
    texts: texts('JI_TUAN_GUID'),
    guild: guild('JI_TUAN_HDL_TIME'),
    events: [['groupMgr', CHANGE]],
  },
  chest: {
    events: [
      ['itemMgr', CHANGE],
      ['itemMgr', ItemMgr.EVENT_THBX],
    ],
  },
  banquet: {
    player: player(['PLAYER_BIT', 'TOTAL_RECHARGE']),
    texts: texts('JI_TUAN_GUID'),
    guild: guild('JI_TUAN_HDL_TIME'),
    events: [['groupMgr', CHANGE]],
  },

  activities: {
    events: [
      ['activityMgr', 'ACTIVITY_INFO_CHANGED'],
      ['activityMgr', 'ACTIVITY_YYSD_CHANGED'],
    ],
  },
  hall: {
    player: player('SIGN_IN_GET_BIT', 'SIGN_IN_BEGIN_TM', 'DIAMOND', 'RECEIVE_DISK_FLAG', [
      'PLAYER_BIT',
      'TOTAL_RECHARGE',
    ]),
    activity: activity('ACT_JI_JIN_COUNT_FLAG', 'ACT_LOGIN_FLAG', 'ACT_SEVEN_DAYS'),
  },
  sevenDays: { player: player(['NSD_ZSXF_COUNT', 'NSD_QRDL_BIT'], 'NSD_QRDL_BIT', 'QRMB_JI_FEN') },
  timedEvents: {
    player: player(
      'ACTIVE_DJZY35',
      'PLAYER_BYTE37',
      'ACTIVE_PI_FU_BIT',
      'CHIEF_LIST_REWARD0',
      'CHIEF_LIST_REWARD1',
      'ZHUAN_JI_DA_BANG_TASK_BIT',
      ['ACTIVE_ZDZM_COUNT', 8],
      'GAME_CENTER_COUNT',
      ['PLAYER_BIT', 'TOTAL_RECHARGE'],
    ),
    events: [
      ['activityMgr', 'ACTIVITY_COMMON_CHECK'],
      ['clientDataRemoteMgr', ClientData.EVENT_UPDATE_FLAG],
    ],
  },
  funds: {
    events: [
      ['activityMgr', 'ACTIVITY_STOCK_CHECK'],
      ['objectMgr', MainPlayerData.EVENT_JIJIN_CHANGED, 'mainPlayerData'],
    ],
  },
  gifts: {
    player: player(
      'HD_SIMPLE_GIFT_BASE',
      ['PRIVILEGE_GIFT_TIME', 'LOCAL_DAILY_GIFT_TIME'],
      'LOCAL_DAILY_GIFT_TIME',
      'DAILY_RECHARGE_GIFT',
      'TODAY_RECHARGE',
    ),
    activity: activity(
      ['ACT_TIAN_TIAN', 'ACT_TIAN_TIAN_TIME'],
      'ACT_TIAN_TIAN_TIME',
      ['ACT_LEI_JI', 'ACT_LEI_JI_TIME'],
      'ACT_LEI_JI_TIME',
    ),
  },
  dailyGifts: {
    activity: activity(
      ['ACT_RI_LI_BAO', 'ACT_LIMIT_LIBAO_TIME'],
      'ACT_LIMIT_LIBAO_TIME',
      'ACT_ZHONG_SHEN_FLAG',
      'ACT_RI_LI_BAO_PAY_TIME',
    ),
  },
  rankingRush: {
    player: player(
      ['RECHARGE_DETAILS', 'CHONG_BANG_SHOP'],
      ['CHONG_BANG_RECHARGE', 'TODAY_RECHARGE'],
      'TOTAL_MUSIC_NUM',
      ['WEEK_TOTAL_SALE', 2],
      ['XIAN_SHI_FU_LI_BIT', 2],
    ),
    events: [
      ['carMgr', CHANGE],
      ['staffMgr', CHANGE],
      ['starMgr', CHANGE],
      ['tutorMgr', CHANGE],
    ],
  },
  questionnaire: { player: player(['WEN_JUAN_BIT', 10], 'COMPANY_LV') },
};
