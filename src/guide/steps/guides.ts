/*
 * Builds the table that gives each guide id its ordered list of steps, mostly plain data made by
 * small helpers that fill in a page, a control and delays. The four imported tables are spread in
 * first, so an entry written here wins over one of theirs with the same id. Order and position
 * both matter: the runner walks a list by index, and for GUID_LUZHI it also jumps to fixed indexes
 * 3, 4, 6 and 12, so a step inserted there shifts those targets. Step objects such as toOffice are
 * shared between guides, so changing one changes every guide that uses it.
 */
import { app } from '../../core/app';
import { GuideId } from '../../ui/registry/GuideId';
import { GuidePlace } from '../../ui/registry/GuidePlace';
import { PageId } from '../../ui/registry/PageId';
import type { GuideStep } from './GuideConfig';
import { peopleGuides } from './peopleGuides';
import { planeGuides } from './planeGuides';
import { songGuides } from './songGuides';
import { act, follow, leave, openTab, read, talk, tap, visit } from './steps';
import { storeGuides } from './storeGuides';

/**
 * Unpacked before the helpers because constants such as toOffice read these ids as soon as the
 * module loads; further down, they would be read before they are initialised and loading would
 * throw. As a step's page_id, an id also decides when the hand may point: a HUD_PAGE step needs
 * the general layer to be empty, while a step on a page such as FAXING_MAIN needs that page to be
 * the top one there. So a list has to close its pages, as QUEST_FAXING does with btn_close, before
 * a later step can point at the main screen.
 */
const {
  AVENUE_ENTRANCE_PAGE,
  AVENUE_STAR_DETAIL_PAGE,
  AVENUE_STAR_FIGHT_PAGE,
  AVENUE_XG101_PAGE,
  BUILDING_UP_PAGE,
  BUMEN_MAIN_PAGE,
  BUSINESS_MAIN_PAGE,
  BUSINESS_SEEK_PAGE,
  CAR_MYCAR_LIST_PAGE,
  CAR_SHOW_PAGE,
  COMMON_ITEM_PAGE,
  COMMON_REWARD_PAGE,
  DAILY_TASK_PAGE,
  DRAFT_FIGHT_PRE_PAGE,
  DRAFT_MAIN_PAGE,
  FAXING_MAIN,
  GEQU_CREATE,
  GEQU_ZHENGDUO,
  GET_NEW_TUTOR_PAGE,
  GET_RECORD_PAGE,
  GROUP_ACTIVITY,
  GROUP_INVEST_PAGE,
  GROUP_JOIN_PAGE,
  GROUP_MAIN_PAGE,
  GROUP_SKILL_PAGE,
  GROUP_TALK,
  HUD_PAGE,
  KAICHANG_SELECT_STAR,
  MUSIC_DETAILS2,
  MUSIC_FESTIVAL_MAIN_PAGE,
  MUSIC_FESTIVAL_RIVAL_PAGE,
  MUSIC_RECORD_SELECT,
  MUSIC_RESULT,
  MUSIC_STAR_SELECT,
  PUBLIC_RELATION_MUSICDAY,
  PUBLIC_RELATION_RESULT,
  PUBLIC_RELATION_TRAVELINVEST,
  PUB_HYH_MAIN_PAGE,
  PUB_HYH_PUB_PAGE,
  PUBLIC_RELATIONS_FANS_ADD_PAGE,
  PVP_ENTER_PAGE,
  PVE_ENTER_MAP,
  PVE_MENDIAN_CPK,
  PVE_SELECT_LIST,
  QIYE_GUIMO_MAIN,
  QIYE_POLICY_LIST,
  RECORD_LIST,
  RECORD_RECOM,
  RECORD_RECOM_STAR_UP,
  SELECT_CARD,
  SELECT_CARD_ONE_RESULT,
  SELECT_ENTRANCE_PAGE,
  SELECT_RESULT_STAR,
  SELECT_TUTOR_PAGE,
  SELECT_XHYC_PAGE,
  TEAM_CREATE_PAGE,
  TEAM_MIAN_PAGE,
  TEAM_PHONE_TIP_PAGE,
  TEAM_UP_PAGE,
  TELEPHONE_TALK,
  SHANGYEYANCHU_BATTLE_PAGE,
  SHANGYEYANCHU_MAIN_PAGE,
  SHANGYEYANCHU_ZD_PAGE,
  TONGGAO_JQTG_PAGE,
  TONGGAO_JUDGES_PAGE,
  TONGGAO_LINEUP_PAGE,
  TONGGAO_PAGE,
  TONGGAO_RESET_PAGE,
  TONGGAO_SELECT_LINEUP_PAGE,
  TONGGAO_SELECT_STAR_PAGE,
  YIRENSHANGZHEN_PAGE,
  ZHANG_JIE_PAGE,
  ZHENGJIAOHUI_PAGE,
} = PageId;

/** Something to tap in the window of the tasks. */
const task = (btn: string): GuideStep => ({ page_id: DAILY_TASK_PAGE, btn, open_delay: 400 });

/** The main quest leads to the office of the boss. */
const toOffice: GuideStep = {
  page_id: HUD_PAGE,
  btn: 'image_RW',
  is_Circle: 1,
  open_delay: 600,
  open_check: true,
  open_page_id: QIYE_GUIMO_MAIN,
};

/** The main quest leads to the practice rooms. */
const toGroups: GuideStep = {
  page_id: HUD_PAGE,
  btn: 'image_RW',
  is_Circle: 1,
  open_delay: 400,
  open_check: true,
  open_page_id: TEAM_MIAN_PAGE,
};

/** Something to tap there. */
const office = (btn: string, rest: Partial<GuideStep> = {}): GuideStep => ({
  page_id: QIYE_GUIMO_MAIN,
  btn,
  open_delay: 400,
  ...rest,
});

/** Where the player seats the artists of his first record. */
const lineUp = (btn: string, rest: Partial<GuideStep> = {}): GuideStep => ({
  page_id: MUSIC_STAR_SELECT,
  btn,
  ...rest,
});

/** Something to tap where records are released. */
const release = (btn: string, rest: Partial<GuideStep> = {}): GuideStep => ({
  page_id: FAXING_MAIN,
  btn,
  ...rest,
});

/** Into the guild. Whoever has been put out of his own finds another one on the way. */
const toGuild: readonly GuideStep[] = [
  tap(HUD_PAGE, 'btn_group', GROUP_MAIN_PAGE),
  { ...tap(GROUP_JOIN_PAGE, 'btn_all', GROUP_MAIN_PAGE), done: () => app.player.GetJiTuanGuid() !== '' },
];

/** The song that waits in the studio. */
const FIRST_SONG = 11;

/** The main quest leads to where artists are asked for. */
const toTrips: GuideStep = {
  page_id: HUD_PAGE,
  btn: 'image_RW',
  is_Circle: 1,
  open_delay: 400,
  open_check: true,
  open_page_id: PUBLIC_RELATION_TRAVELINVEST,
};

/** Something to tap there. */
const trip = (btn: string, rest: Partial<GuideStep> = {}): GuideStep => ({
  page_id: PUBLIC_RELATION_TRAVELINVEST,
  btn,
  is_Circle: 1,
  open_delay: 500,
  ...rest,
});

/** Something to tap on the way to a contest, and the page that it opens. */
const contest = (page_id: number, btn: string, open_page_id: number): GuideStep => ({
  page_id,
  btn,
  is_Circle: 1,
  open_delay: 800,
  open_check: true,
  open_page_id,
});

/** One of the ways to new people. */
const toRecruitment = (way: string, page: number): GuideStep[] => [
  visit(GuidePlace.RECRUITMENT, SELECT_ENTRANCE_PAGE),
  {
    page_id: SELECT_ENTRANCE_PAGE,
    btn: way,
    is_Circle: 1,
    open_delay: 600,
    open_check: true,
    open_page_id: page,
  },
];

/** The steps of each guide. A main quest names the guide that leads through it. */
export const guides: Readonly<Record<number, readonly GuideStep[]>> = {
  ...peopleGuides,
  ...storeGuides,
  ...songGuides,
  ...planeGuides,
  [GuideId.GUID_CREAT]: [
    talk([1, 2, 3, 4]),
    act(KAICHANG_SELECT_STAR, { close_page_id: SELECT_RESULT_STAR, is_lock: false, click_delay: 50 }),
    talk([5, 6]),
  ],
  [GuideId.GUID_LUZHI]: [
    read(BUILDING_UP_PAGE, '', { open_delay: 50, click_delay: 600 }),
    talk([7, 8, 9, 10, 11], 200),
    act(GET_RECORD_PAGE, { btn: [FIRST_SONG], open_delay: 50 }),
    visit(GuidePlace.STUDIO, MUSIC_RECORD_SELECT),
    {
      page_id: MUSIC_RECORD_SELECT,
      btn: 'view_1',
      is_Circle: 1,
      open_delay: 500,
      open_check: true,
      open_page_id: MUSIC_DETAILS2,
    },
    { page_id: MUSIC_DETAILS2, btn: 'btn_lz', close_page_id: MUSIC_DETAILS2, click_delay: 300 },
    talk([13], 200),
    lineUp('box_Star1', { click_delay: 400 }),
    lineUp('list_Star,0', { click_delay: 300 }),
    lineUp('list_Star,0,btn_Use', { click_delay: 1500 }),
    talk([14]),
    lineUp('btn_start', {
      open_check: true,
      open_page_id: MUSIC_RESULT,
      is_lock: false,
      click_delay: 300,
    }),
    read(MUSIC_RESULT, 'txt_close'),
    read(COMMON_REWARD_PAGE, 'txt_close'),
  ],
  [GuideId.QUEST_FAXING]: [
    talk([116], 200),
    {
      page_id: HUD_PAGE,
      btn: 'image_RW',
      is_Circle: 1,
      open_delay: 400,
      open_check: true,
      open_page_id: FAXING_MAIN,
    },
    release('view_xf,view_type_0', { is_Circle: 1, open_delay: 200 }),
    release('view_xf,btn_start', { open_delay: 100, quest_id: 11 }),
    { ...openTab(FAXING_MAIN, 1), open_delay: 50 },
    release('view_list,list,0,btn_quick', {
      open_delay: 300,
      open_check: true,
      open_page_id: COMMON_ITEM_PAGE,
    }),
    read(COMMON_ITEM_PAGE, '', { open_delay: 200 }),
    release('btn_close', { close_page_id: FAXING_MAIN, click_delay: 200 }),
  ],
  [GuideId.QUEST_CHOUKA]: [
    talk([156, 157], 200),
    ...toRecruitment('list,0', SELECT_CARD),
    {
      page_id: SELECT_CARD,
      btn: 'btn_one',
      is_Circle: 1,
      open_delay: 500,
      open_check: true,
      open_page_id: SELECT_CARD_ONE_RESULT,
    },
    read(SELECT_CARD_ONE_RESULT),
    {
      page_id: SELECT_CARD,
      btn: 'btn_close',
      open_delay: 300,
      close_page_id: SELECT_CARD,
    },
    { page_id: SELECT_ENTRANCE_PAGE, btn: 'btn_close', open_delay: 300, close_page_id: SELECT_ENTRANCE_PAGE },
  ],
  // The first search always finds somebody.
  [GuideId.QUEST_DS_TANXUN]: [
    talk([200, 201], 200),
    ...toRecruitment('list,2', SELECT_TUTOR_PAGE),
    {
      page_id: SELECT_TUTOR_PAGE,
      btn: 'btn_one',
      is_Circle: 1,
      open_delay: 500,
      open_check: true,
      open_page_id: GET_NEW_TUTOR_PAGE,
    },
    read(GET_NEW_TUTOR_PAGE),
    {
      page_id: SELECT_TUTOR_PAGE,
      btn: 'btn_close',
      open_delay: 300,
      close_page_id: SELECT_TUTOR_PAGE,
    },
    { page_id: SELECT_ENTRANCE_PAGE, btn: 'btn_close', open_delay: 300, close_page_id: SELECT_ENTRANCE_PAGE },
  ],
  [GuideId.QUEST_XUNHUI_TWO]: [
    talk([202, 203], 200),
    ...toRecruitment('list,1', SELECT_XHYC_PAGE),
    { ...tap(SELECT_XHYC_PAGE, 'btn_travel_0'), open_delay: 800, quest_id: 98 },
    read(COMMON_REWARD_PAGE, 'txt_close'),
    { page_id: SELECT_XHYC_PAGE, btn: 'btn_close', open_delay: 300, close_page_id: SELECT_XHYC_PAGE },
    { page_id: SELECT_ENTRANCE_PAGE, btn: 'btn_close', open_delay: 300, close_page_id: SELECT_ENTRANCE_PAGE },
  ],
  [GuideId.QUEST_SWB_QIATAB]: [
    talk([118, 119], 200),
    {
      page_id: HUD_PAGE,
      btn: 'image_RW',
      is_Circle: 1,
      open_delay: 400,
      open_check: true,
      open_page_id: BUSINESS_MAIN_PAGE,
    },
    {
      page_id: BUSINESS_MAIN_PAGE,
      btn: 'btn_seek',
      is_Circle: 1,
      open_delay: 400,
      open_check: true,
      open_page_id: BUSINESS_SEEK_PAGE,
    },
    {
      page_id: BUSINESS_SEEK_PAGE,
      btn: 'btn_accept',
      is_Circle: 1,
      open_delay: 400,
      close_page_id: BUSINESS_SEEK_PAGE,
    },
    { ...tap(BUSINESS_MAIN_PAGE, 'btn_add'), open_delay: 300, click_delay: 600, quest_id: 35 },
    { page_id: BUSINESS_MAIN_PAGE, btn: 'btn_close', close_page_id: BUSINESS_MAIN_PAGE, click_delay: 200 },
  ],
  [GuideId.QUEST_GONGGUAN]: [
    talk([135, 136], 200),
    {
      page_id: HUD_PAGE,
      btn: 'image_RW',
      is_Circle: 1,
      open_delay: 400,
      open_check: true,
      open_page_id: PUB_HYH_MAIN_PAGE,
    },
    {
      page_id: PUB_HYH_MAIN_PAGE,
      btn: 'list,0',
      is_Circle: 1,
      open_delay: 500,
      open_check: true,
      open_page_id: PUB_HYH_PUB_PAGE,
    },
    {
      page_id: PUB_HYH_PUB_PAGE,
      btn: 'btn_public',
      is_Circle: 1,
      open_delay: 600,
      open_check: true,
      open_page_id: PUBLIC_RELATIONS_FANS_ADD_PAGE,
    },
    // The new fans are seen first.
    { page_id: PUBLIC_RELATIONS_FANS_ADD_PAGE, btn: '', close_page_id: PUBLIC_RELATIONS_FANS_ADD_PAGE },
    { page_id: PUB_HYH_PUB_PAGE, btn: 'btn_close', open_delay: 1200, close_page_id: PUB_HYH_PUB_PAGE },
    { page_id: PUB_HYH_MAIN_PAGE, btn: 'btn_close', open_delay: 300, close_page_id: PUB_HYH_MAIN_PAGE },
    { page_id: BUMEN_MAIN_PAGE, btn: 'btn_close', open_delay: 300, close_page_id: BUMEN_MAIN_PAGE },
  ],
  // Nothing unforeseen happens on the first trip.
  [GuideId.QUEST_GONGGUAN_YRDT]: [
    talk([172, 173], 200),
    toTrips,
    trip('view_guest,btn_sz'),
    trip('view_guest,btn_cost_go', {
      open_check: true,
      open_page_id: PUBLIC_RELATION_MUSICDAY,
      quest_id: 22,
    }),
    read(PUBLIC_RELATION_RESULT),
    trip('btn_close', { close_page_id: PUBLIC_RELATION_TRAVELINVEST }),
  ],
  [GuideId.QUEST_GONGGUAN_YRCJ]: [
    talk([174, 175], 200),
    toTrips,
    openTab(PUBLIC_RELATION_TRAVELINVEST, 1),
    trip('view_nick,list_star,0'),
    trip('view_nick,list,0,btn_up', { quest_id: 24, close_page_id: PUBLIC_RELATION_TRAVELINVEST }),
    trip('btn_close', { close_page_id: PUBLIC_RELATION_TRAVELINVEST }),
  ],
  // Whoever has no lineup yet makes one first, and comes back to the fragment.
  [GuideId.QUEST_GQ_CREAT]: [
    talk([131, 132], 200),
    {
      page_id: HUD_PAGE,
      btn: 'image_RW',
      is_Circle: 1,
      open_delay: 400,
      open_check: true,
      open_page_id: GEQU_CREATE,
    },
    {
      page_id: GEQU_CREATE,
      btn: 'view0',
      is_Circle: 1,
      open_delay: 600,
      open_check: true,
      open_page_id: GEQU_ZHENGDUO,
    },
    { page_id: GEQU_ZHENGDUO, btn: 'player_list,1,btn_zd', open_delay: 600, close_page_id: GEQU_ZHENGDUO },
  ],
  [GuideId.QUEST_GQ_GAIBIAN]: [
    talk([133, 134], 200),
    {
      page_id: HUD_PAGE,
      btn: 'image_RW',
      is_Circle: 1,
      open_delay: 400,
      open_check: true,
      open_page_id: RECORD_LIST,
    },
    { page_id: RECORD_LIST, btn: 'list,0', open_delay: 600, open_check: true, open_page_id: RECORD_RECOM },
    {
      page_id: RECORD_RECOM,
      btn: 'btn_upgrade',
      open_delay: 700,
      open_check: true,
      open_page_id: RECORD_RECOM_STAR_UP,
    },
    read(RECORD_RECOM_STAR_UP),
    { page_id: RECORD_RECOM, btn: 'btn_close', open_delay: 300, close_page_id: RECORD_RECOM },
    { page_id: RECORD_LIST, btn: 'btn_close', open_delay: 300, close_page_id: RECORD_LIST },
  ],
  // Behind the foundation come the party and the news.
  [GuideId.QUEST_TEAM_CREAT]: [
    talk([158, 159], 200),
    toGroups,
    {
      page_id: TEAM_MIAN_PAGE,
      btn: 'list_team_type,0',
      is_Circle: 1,
      open_delay: 900,
      open_check: true,
      open_page_id: TEAM_CREATE_PAGE,
    },
    {
      page_id: TEAM_CREATE_PAGE,
      btn: 'view_member',
      open_delay: 500,
      open_check: true,
      open_page_id: TONGGAO_SELECT_STAR_PAGE,
    },
    { page_id: TONGGAO_SELECT_STAR_PAGE, btn: 'list,0', open_delay: 500 },
    { page_id: TONGGAO_SELECT_STAR_PAGE, btn: 'btn_use', close_page_id: TONGGAO_SELECT_STAR_PAGE },
    { page_id: TEAM_CREATE_PAGE, btn: 'btn_create', open_delay: 400, close_page_id: TEAM_CREATE_PAGE },
    read(TEAM_PHONE_TIP_PAGE),
    { page_id: TEAM_MIAN_PAGE, btn: 'btn_close', close_page_id: TEAM_MIAN_PAGE, click_delay: 200 },
  ],
  [GuideId.QUEST_TEAM_UP]: [
    talk([160, 161], 200),
    toGroups,
    { page_id: TEAM_MIAN_PAGE, btn: 'btn_up', open_delay: 900, close_page_id: TEAM_UP_PAGE },
    {
      page_id: TEAM_MIAN_PAGE,
      btn: 'btn_close',
      open_delay: 600,
      close_page_id: TEAM_MIAN_PAGE,
      click_delay: 200,
    },
  ],
  [GuideId.QUEST_MEN_DIAN0]: [
    talk([178, 179], 200),
    visit(GuidePlace.STORES, PVE_SELECT_LIST),
    {
      page_id: PVE_SELECT_LIST,
      btn: 'list0,0,btn_select',
      is_Circle: 1,
      open_delay: 900,
      close_page_id: PVE_SELECT_LIST,
    },
    {
      page_id: PVE_ENTER_MAP,
      btn: 'view_0,image_add',
      open_delay: 900,
      open_check: true,
      open_page_id: PVE_MENDIAN_CPK,
    },
    { page_id: PVE_MENDIAN_CPK, btn: 'cp_list,0', is_Circle: 1, open_delay: 600 },
    {
      page_id: PVE_MENDIAN_CPK,
      btn: 'btn_add',
      is_Circle: 1,
      open_delay: 300,
      close_page_id: PVE_MENDIAN_CPK,
    },
    { page_id: PVE_ENTER_MAP, btn: 'btn_close', open_delay: 2500, close_page_id: PVE_ENTER_MAP },
  ],
  [GuideId.QUEST_TONGGAO]: [
    talk([162, 163], 200),
    visit(GuidePlace.GIGS, TONGGAO_PAGE),
    {
      page_id: TONGGAO_PAGE,
      btn: 'btn_open',
      is_Circle: 1,
      open_delay: 600,
      open_check: true,
      open_page_id: TONGGAO_JUDGES_PAGE,
    },
    {
      page_id: TONGGAO_JUDGES_PAGE,
      btn: 'btn_sure',
      is_Circle: 1,
      open_delay: 500,
      open_check: true,
      open_page_id: TONGGAO_SELECT_LINEUP_PAGE,
    },
    tap(TONGGAO_SELECT_LINEUP_PAGE, 'btn_onekey'),
    {
      page_id: TONGGAO_SELECT_LINEUP_PAGE,
      btn: 'btn_go',
      is_Circle: 1,
      open_delay: 300,
      open_check: true,
      open_page_id: TONGGAO_LINEUP_PAGE,
    },
    read(TONGGAO_LINEUP_PAGE, 'txt_close'),
    {
      page_id: TONGGAO_PAGE,
      btn: 'list,0,btn_0',
      is_Circle: 1,
      open_delay: 600,
      open_check: true,
      open_page_id: TONGGAO_JQTG_PAGE,
    },
    leave(TONGGAO_JQTG_PAGE, 'list,0,btn_0'),
    tap(TONGGAO_PAGE, 'list,0,btn_0', TONGGAO_RESET_PAGE),
    leave(TONGGAO_RESET_PAGE, 'btn_buy'),
    { ...tap(TONGGAO_PAGE, 'list,0,btn_0'), quest_id: 80 },
    leave(TONGGAO_PAGE),
  ],
  [GuideId.QUEST_PVP]: [
    { ...talk([184, 185], 200), move_type: GuidePlace.CONTESTS },
    contest(PVP_ENTER_PAGE, 'list,0', DRAFT_MAIN_PAGE),
    contest(DRAFT_MAIN_PAGE, 'view_player0', DRAFT_FIGHT_PRE_PAGE),
    { page_id: DRAFT_FIGHT_PRE_PAGE, btn: 'btn_onekey', is_Circle: 1, open_delay: 600 },
    { ...contest(DRAFT_FIGHT_PRE_PAGE, 'btn_challenge', SHANGYEYANCHU_BATTLE_PAGE), open_delay: 2000 },
  ],
  [GuideId.QUEST_PVP_SHOP]: [
    { ...talk([186, 187], 200), move_type: GuidePlace.CONTESTS },
    contest(PVP_ENTER_PAGE, 'list,0', DRAFT_MAIN_PAGE),
    openTab(DRAFT_MAIN_PAGE, 2),
  ],
  // The window shows a map with a free venue.
  [GuideId.QUEST_SHANGYEYANCHU]: [
    { ...talk([188], 200), move_type: GuidePlace.CONTESTS },
    contest(PVP_ENTER_PAGE, 'list,1', SHANGYEYANCHU_MAIN_PAGE),
    contest(SHANGYEYANCHU_MAIN_PAGE, 'box_venue,suiting', SHANGYEYANCHU_ZD_PAGE),
    { page_id: SHANGYEYANCHU_ZD_PAGE, btn: 'btn_onekey', is_Circle: 1, open_delay: 1200 },
    { ...tap(SHANGYEYANCHU_ZD_PAGE, 'btn_start'), open_delay: 600, quest_id: 113 },
    leave(SHANGYEYANCHU_MAIN_PAGE),
    leave(PVP_ENTER_PAGE),
  ],
  [GuideId.QUEST_SYYC_SHOP]: [
    { ...talk([189], 200), move_type: GuidePlace.CONTESTS },
    contest(PVP_ENTER_PAGE, 'list,1', SHANGYEYANCHU_MAIN_PAGE),
    openTab(SHANGYEYANCHU_MAIN_PAGE, 1),
  ],
  // The first coins may wait on the avenue. Whoever loses is led to the stage again.
  [GuideId.QUEST_XINGGUANGDADAO]: [
    { ...talk([190, 191], 200), move_type: GuidePlace.AVENUE },
    contest(AVENUE_ENTRANCE_PAGE, 'list,0', AVENUE_XG101_PAGE),
    contest(AVENUE_XG101_PAGE, 'btn_lineup', YIRENSHANGZHEN_PAGE),
    { page_id: YIRENSHANGZHEN_PAGE, btn: 'btn_onekey', is_Circle: 1, open_delay: 600 },
    {
      page_id: YIRENSHANGZHEN_PAGE,
      btn: 'btn_challenge',
      is_Circle: 1,
      open_delay: 400,
      close_page_id: YIRENSHANGZHEN_PAGE,
    },
    contest(AVENUE_XG101_PAGE, 'view_round_0', AVENUE_STAR_DETAIL_PAGE),
    contest(AVENUE_STAR_DETAIL_PAGE, 'btn_sure', AVENUE_STAR_FIGHT_PAGE),
    { ...read(AVENUE_STAR_FIGHT_PAGE), quest_id: 105 },
    leave(AVENUE_XG101_PAGE),
    leave(AVENUE_ENTRANCE_PAGE),
  ],
  // The first song is anybody's.
  [GuideId.QUEST_YINYUEJIE]: [
    { ...talk([192, 193], 200), move_type: GuidePlace.FESTIVAL },
    tap(MUSIC_FESTIVAL_MAIN_PAGE, 'btn_join', MUSIC_FESTIVAL_RIVAL_PAGE),
    { ...leave(MUSIC_FESTIVAL_RIVAL_PAGE, 'btn_sure'), open_delay: 1000 },
    { ...tap(MUSIC_FESTIVAL_MAIN_PAGE, 'view_big0', MUSIC_DETAILS2), open_delay: 1500 },
    { ...leave(MUSIC_DETAILS2, 'btn_buy'), open_delay: 600 },
  ],
  // Some guilds take in everybody.
  [GuideId.QUEST_GROUP]: [
    tap(HUD_PAGE, 'btn_group', GROUP_JOIN_PAGE),
    tap(GROUP_JOIN_PAGE, 'btn_all', GROUP_MAIN_PAGE),
  ],
  [GuideId.QUEST_GROUP1]: [
    ...toGuild,
    tap(GROUP_MAIN_PAGE, 'box_build2,btn_go', GROUP_INVEST_PAGE),
    { ...tap(GROUP_INVEST_PAGE, 'list,0,btn_go'), quest_id: 106 },
  ],
  [GuideId.QUEST_GROUP_SKILL]: [
    ...toGuild,
    tap(GROUP_MAIN_PAGE, 'box_build5,btn_go', GROUP_SKILL_PAGE),
    { ...tap(GROUP_SKILL_PAGE, 'list,0,btn_study'), quest_id: 107 },
  ],
  [GuideId.QUEST_GROUP2]: [
    ...toGuild,
    tap(GROUP_MAIN_PAGE, 'btn_activity', GROUP_ACTIVITY),
    tap(GROUP_ACTIVITY, 'list,0', GROUP_TALK),
    tap(GROUP_TALK, 'btn_go'),
    { ...tap(GROUP_TALK, 'view_hand_0'), quest_id: 108 },
  ],
  [GuideId.QUEST_CAR0]: [
    follow(CAR_SHOW_PAGE),
    tap(CAR_SHOW_PAGE, 'view_0,box_add', CAR_MYCAR_LIST_PAGE),
    leave(CAR_MYCAR_LIST_PAGE, 'btn_sure', { quest_id: 109 }),
  ],
  // The window of the tasks leads from one of the last three steps to another, wherever the player is.
  [GuideId.QUEST_TASKS]: [
    talk([16, 17], 200),
    { page_id: HUD_PAGE, btn: 'btn_hqxhs', open_delay: 600, open_check: true, open_page_id: DAILY_TASK_PAGE },
    task('panel_list,row0,btn_get'),
    task('view_award0'),
    { ...task('btn_close'), close_page_id: DAILY_TASK_PAGE, click_delay: 200 },
  ],
  // The last chapter begins at the stock exchange.
  [GuideId.QUEST_SHANGSHI]: [
    { ...act(ZHANG_JIE_PAGE, { npc_talk: [5] }), open_delay: 200, check_page: GET_NEW_TUTOR_PAGE },
    follow(ZHENGJIAOHUI_PAGE),
  ],
  // The last step waits for what the new scale has brought.
  [GuideId.QUEST_QYGM]: [
    act(TELEPHONE_TALK, { npc_talk: [1] }),
    toOffice,
    office('view_guimo,btn_up', { click_delay: 400, quest_id: 3 }),
    office('btn_close', { close_page_id: QIYE_GUIMO_MAIN }),
  ],
  [GuideId.QUEST_QYGM_ZC]: [
    talk([12, 15]),
    toOffice,
    openTab(QIYE_GUIMO_MAIN, 2),
    office('view_policy_0', { open_check: true, open_page_id: QIYE_POLICY_LIST }),
    { page_id: QIYE_POLICY_LIST, btn: 'list,0,btn_check', open_delay: 600 },
    { page_id: QIYE_POLICY_LIST, btn: 'btn_pick', close_page_id: QIYE_POLICY_LIST },
    office('btn_sure', { quest_id: 4 }),
    office('btn_close', { close_page_id: QIYE_GUIMO_MAIN }),
  ],
};
