import type { TestGame } from '../../testing/TestGame';
import type { PageName } from '../../ui/registry/PageId';

/**
 * Where pages without a hand invite to tap, the first control that can be seen; "" is beside the window, "panel" what the
 * page shows at the time, and "free" the first artist of a list who is not on the stage yet.
 */
const ways: Partial<Record<PageName, readonly string[]>> = {
  CHANGE_PHOTO: ['btn_change'],
  CREATE_ROLE: ['btn_sure', 'img_ma', 'btn1', 'box_desc', 'image_talk'],
  NPC_TALK_PAGE: ['box_close1'],
  KAICHANG_SELECT_STAR: ['btn_go'],
  SELECT_RESULT_STAR: ['box_star_1'],
  TASK_MAINLINE_PAGE: ['btn_get'],
  TELEPHONE_TALK: ['btn_accept', 'btn_accept1', 'box_1'],
  STAGE_LEVELUP_PAGE: ['btn_close'],
  COMMON_REWARD_PAGE: [''],
  COMMON_ITEM_PAGE: ['btn_close', ''],
  BUMEN_MAIN_PAGE: ['btn_lvup'],
  BUSINESS_SEEK_PAGE: ['btn_accept'],
  FAXING_MAIN: ['view_xf.btn_start', 'btn_close'],
  FANG_CHAN_ZHENG: ['btn_open', 'btn_close'],
  GET_RECORD_PAGE: [''],
  MUSIC_CREATE: ['box_wishClose', 'btn_go'],
  MUSIC_RECORD_RESULT: [''],
  MUSIC_RECORD_SELECT: ['view_cp1', 'view_1'],
  MUSIC_DETAILS1: ['btn_lz2', 'btn_buy'],
  MUSIC_DETAILS2: ['btn_lz', 'btn_buy'],
  MUSIC_STAR_RENT_PAGE: ['btn_skip'],
  MUSIC_STAR_SELECT: ['list_Star.free.btn_Use', 'list_Star.free', 'btn_start'],
  MARKET_SUGGEST: ['view_0.btn_sure'],
  MUSIC_MARKET_PAGE: ['btn_close'],
  MUSIC_TS: [''],
  MUSIC_TIPS: ['btn_sure'],
  MUSIC_TUTOR_SELECT: ['btn_next'],
  MUSIC_TARGET: [''],
  MUSIC_FESTIVAL_MAIN_PAGE: ['btn_join', 'view_big0'],
  MUSIC_FESTIVAL_RIVAL_PAGE: ['btn_sure'],
  MUSIC_FESTIVAL_THEME_PAGE: ['btn_star', 'btn_normal'],
  MUSIC_GAME: ['btn_hit'],
  MUSIC_SCORE: ['btn_close'],
  MUSIC_REPORT: ['btn_close'],
  MUSIC_YS: ['view_1.btn_free', 'view_1.btn_buy'],
  MUSIC_YSSHOW: ['btn_next'],
  MUSIC_BUILD_SELECT: ['view_1.btn_zu'],
  MUSIC_FANS: ['btn_close'],
  MUSIC_FIRST_SALE: ['btn_close1'],
  MUSIC_RESULT: ['btn_next', ''],
  QIYE_NEW_POLICY: [''],
  ITEM_USE: ['btn_sure'],
  STAFF_GET_JL_PAGE: ['btn_sure'],
  SINGER_ENTER: ['btn_tz'],
  STAR_EQUIP_STRENG_QUICK_PAGE: ['btn_sure'],
  SINGER_BATTLE: ['panel.btn_sure', ''],
  SELECT_CARD_ONE_RESULT: ['btn_sure', 'box_star_1', 'box_eff'],
  DRAFT_FIGHT_PRE_PAGE: ['btn_challenge', 'btn_chanllenge_1'],
  PVE_EDIT_SEL_STAR_PAGE: ['btn_use', 'list.0'],
  PVE_CITY_XUANCHUAN: ['btn_go'],
  PVE_EDIT_TEAM_PAGE: ['btn_challenge'],
  PVE_MENDIAN_BOSS: ['btn_go'],
  PVE_MENDIAN_CITY_INFO: [''],
  PVE_MENDIAN_CP_CHANGE: ['btn_sure'],
  PVE_MENDIAN_SALE_ADD: [''],
  PUB_HYH_CREATE_PAGE: ['btn_create'],
  GEQU_CREATE_ONEROB_RESULT_PAGE: [''],
  COLLECTION_UP_RESULT_PAGE: [''],
  TUJIAN_GET_RECORD_PAGE: [''],
  RECORD_RECOM_STAR_UP: [''],
  MUSIC_SELECT_MODE: ['btn_sure'],
  AVENUE_BENIFIT: ['btn_sure'],
  AVENUE_STAR_FIGHT_PAGE: ['view_item_3'],
  AVENUE_RESULT_PAGE: [''],
  SHANGYEYANCHU_BATTLE_RESULT: [''],
  PLANE_GOT_PAGE: [''],
  GROUP_TALK: ['btn_end'],
  GROUP_TALK_TIP: ['btn_close_state', 'btn_sure'],
  GROUP_TALK_REWARD: [''],
  PVE_YZ_TZ_SUCCESS: [''],
  PVEMQ_HDBX: [''],
  ZHENGJIAOHUI_RESULT_PAGE: [''],
};

const MOST_TAPS = 300;
/** How long somebody looks in vain before he looks elsewhere: the game's time flies, the server's answers do not. */
const PATIENCE = { game: 5000, real: 1000 };

interface Sight {
  /** What draws the eye: a page whose control does, a hand or the hole of a mask. */
  name: string;
  /** The page that lies on top, also below a mask. */
  page: string;
  x: number;
  y: number;
}

/** Runs in the page: what somebody taps who knows nothing but what he sees. */
function look([known, patience]: readonly [[string, readonly string[]][], typeof PATIENCE]):
  | Sight
  | undefined {
  const memory = window as { since?: typeof patience; page?: unknown };
  const { app, engine, view: viewOf } = window.game;
  const { uiRoot } = app;
  if (!uiRoot?.mouseEnabled) return undefined;
  const mask: any = viewOf('LOCK_MASK')?.parent;
  const pages: any[] = [uiRoot.HUD, uiRoot.general, uiRoot.topUnder].flatMap(({ children }) => children);
  const page = pages.filter(({ isOpened, view }) => isOpened && view).at(-1);
  const [pageName, controls] = known.find(([id]) => page && viewOf(id as PageName) === page.view) ?? ['', []];
  const sight = (name: string, node: any, point: { x: number; y: number }): Sight => {
    const { x, y } = node.localToGlobal(point);
    memory.page = undefined;
    return { name, page: pageName, x: x / devicePixelRatio, y: y / devicePixelRatio };
  };
  if (mask?.hole) return sight('LOCK_MASK', mask.view, mask.hole.middle);
  const time = { game: engine.clock.now, real: performance.now() };
  if (page !== memory.page || !memory.since) memory.since = time;
  memory.page = page;
  const { since } = memory;
  const isLost = time.game - since.game > patience.game && time.real - since.real > patience.real;
  if (!page) return undefined;
  if (page.pointer?.hand.visible) return sight('hand', page.pointer.hand, { x: 0, y: 0 });
  const cells = (list: any): any[] => Array.from(list.array, (_, i) => list.getCell(i)?.view);
  const step = (node: any, part: string) => {
    if (part === 'panel') return page.panel?.view;
    if (part === 'free') return cells(node).find((cell) => cell && !cell.label_OnStage.visible);
    return node?.getCell ? node.getCell(Number(part))?.view : node?.[part];
  };
  const find = (path: string) => path.split('.').reduce(step, page.view);
  const canTap = (control: any) => {
    if (!control || control.disabled) return false;
    // Nobody confirms a choice that he has not made.
    if (page.chosen === 0 && control === page.view.btn_use) return false;
    let node = control;
    while (node !== page.view && node?.visible) node = node.parent;
    return node === page.view;
  };
  // The window of a department points at what the player has been sent for, which need not be its level.
  const isElsewhere = pageName === 'BUMEN_MAIN_PAGE' && app.guideMgr.hud_pk_target !== 'btn_lvup';
  const invites = isElsewhere ? [] : controls;
  // Where nothing invites to anything he looks at his quest, or for the way out.
  const others = isLost ? ['image_RW', 'btn_sure', 'btn_close'] : [];
  const control = [...invites, ...others].find((path) => path === '' || canTap(find(path)));
  if (control === undefined) return undefined;
  const node = find(control);
  // The way out of some pages is as large as the screen: their window lies before it.
  const isBehind = control === '' || (/close$/i.test(control) && node.height > 640);
  if (isBehind) return { name: pageName, page: pageName, x: innerWidth / 2, y: innerHeight - 20 };
  return sight(pageName, node, { x: node.width / 2, y: node.height / 2 });
}

/** A player who has never seen the game, and taps whatever it points at. */
export class Newcomer {
  constructor(private readonly game: TestGame) {}

  /** What the game invites to now; it may have to be waited for. */
  async sees(): Promise<Sight> {
    return this.game.until(look, [Object.entries(ways), PATIENCE] as const);
  }

  async taps({ x, y }: Sight): Promise<void> {
    await this.game.page.mouse.click(x, y);
    await this.game.pass(1000);
  }

  /**
   * Plays on until he has that many quests behind him. Before each tap `before` may do something else instead, or end it.
   */
  async playsUntil(quest: number, before?: (sight: Sight) => Promise<boolean | 'stops'>): Promise<void> {
    let sight: Sight | undefined;
    for (let i = 0; (await this.quest()) < quest; i++) {
      if (i > MOST_TAPS) throw new Error(`tapping leads nowhere: ${JSON.stringify(sight)}`);
      sight = await this.sees();
      const done = await before?.(sight);
      if (done === 'stops') return;
      if (!done) await this.taps(sight);
    }
  }

  /** What he has after his first quests. */
  company() {
    return this.game.page.evaluate(() => {
      const { objectMgr, starMgr } = window.game.app;
      const player = objectMgr.mainPlayerData;
      return {
        artists: starMgr.starList.length,
        records: player.GetTotalRecord(),
        hasSold: player.GetTotalSale() > 0,
        hasChest: player.GetDailyTaskBit(1),
        scale: player.GetCompanyScale(),
      };
    });
  }

  private quest(): Promise<number> {
    return this.game.page.evaluate(() => window.game.app.objectMgr?.mainPlayerData?.GetZhuXianId() ?? 0);
  }
}
