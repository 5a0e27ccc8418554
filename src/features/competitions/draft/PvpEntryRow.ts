/*
 * Draws one entry of the contest list and opens its page on a tap. The data chooses a contest from
 * a table whose pictures, red dots and pages are functions, so each drawing reads the present
 * state. A contest with stages also counts down every second and redraws itself when the time has
 * run out.
 */
import { app } from '../../../core/app';
import { timer } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { SharedDefs } from '../../../objects/SharedDefs';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { SOON } from '../../../ui/root/openPage';

/** Where players meet others. */
export interface PvpEntry {
  readonly key: keyof typeof contests;
  readonly id: number;
}

/**
 * What is left out switches a part off: no banner leaves the picture alone, no isDue hides the red
 * dot, no system skips the check for being unlocked, and no page answers a tap with a tip.
 */
interface Contest {
  readonly banner?: () => string;
  readonly isDue?: () => boolean | undefined;
  readonly system?: number;
  readonly page?: () => number;
  /** It has stages that end. */
  readonly hasStages?: true;
}

const { WORLD_DRAFT_STATE_AUDITIONS: AUDITIONS, WORLD_DRAFT_STATE_FIVE_READY: LAST_ROUND } = SharedDefs;
/**
 * A function, because the stage changes while the game runs.
 */
const stage = () => app.dingliuMgr.info.stage;

const contests = {
  jjc: {
    banner: () => 'tu_hb2',
    isDue: () => app.pvpMgr.haveDraftCount,
    system: SystemId.SYS_DRAFT,
    page: () => PageId.DRAFT_MAIN_PAGE,
  },
  syyc: {
    banner: () => 'tu_hb1',
    isDue: () => app.pvpMgr.haveSyycCount,
    system: SystemId.SYS_SHANGYEYANCHU,
    page: () => PageId.SHANGYEYANCHU_MAIN_PAGE,
  },
  dlzz: {
    banner: () => (stage() === AUDITIONS ? 'tu_dl1' : stage() < LAST_ROUND ? 'tu_dl2' : 'tu_dl3'),
    // The first reason counts during the auditions only, the second in any stage.
    isDue: () => (stage() === AUDITIONS && app.dingliuMgr.getHxRed()) || app.dingliuMgr.getJfJlRed(),
    system: SystemId.SYS_DL,
    page: () => app.dingliuMgr.mainPage,
    hasStages: true,
  },
  jqqd: {},
} satisfies Record<string, Contest>;

/** Leads to a contest. */
export class PvpEntryRow extends ItemViewBase {
  override readonly viewName = 'component.PVPT_1UI';
  /**
   * The empty contest, so a tap before any data has come shows the tip.
   */
  private contest: Contest = contests.jqqd;

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_go, this.go);
  }

  override set dataSource(entry: PvpEntry | null) {
    if (!entry) return;
    this.contest = contests[entry.key];
    this.showContest();
  }

  private showContest(): void {
    const { view, contest } = this;
    const { banner, isDue, hasStages } = contest;
    // The row is drawn again and again, perhaps for another contest, so the former countdown ends
    // before a new one may start.
    timer.clear(this, this.tick);
    if (banner) view.btn_go.skin = `${AssetPath.ui}pvp/${banner()}.jpg`;
    view.img_red.visible = isDue?.() ?? false;
    view.image_remain.visible = !!hasStages && this.rest > 0;
    if (!view.image_remain.visible) return;
    this.scope.everySecond(this.tick);
  }

  /** Until the end of the stage, in seconds. */
  private get rest(): number {
    // With an end at 1000 this gives 11 at 990, 1 at 1000 and 0 at 1001. At 1002 it is below zero,
    // and tick redraws the row, which hides the countdown unless a later end has come.
    return app.dingliuMgr.info.stageEndTime - app.now + 1;
  }

  private tick(): void {
    const { rest } = this;
    if (rest < 0) {
      this.showContest();
      return;
    }
    const name = app.dingliuMgr.info.getStageName(stage()) ?? '';
    this.view.txt_remain_time.text = `${name}倒计时:${Sync.getTimeShortStr8(rest)}`;
  }

  private go(): void {
    const { system, page } = this.contest;
    if (!page) app.showTip(SOON);
    else if (system === undefined || app.guideMgr.getSysopen(system)) {
      // The view of the entrance page goes along with the call, or undefined if that page is not
      // there.
      const entrance = app.uiRoot.general.getPage(PageId.PVP_ENTER_PAGE)?.view;
      app.uiRoot.general.open(page(), null, null, entrance);
    }
  }
}
