/*
 * Draws one challenge as a banner with its possible items, lock, red dot and countdown, and opens
 * its page on a tap. What differs between the challenges stands in the modes table; dataSource
 * picks the mode and fills the fixed parts. showState redraws what depends on time and progress,
 * once with each entry and then every second for a mode with rounds. enter checks the conditions
 * again at the tap and does not rely on what is drawn.
 */
import { app } from '../../../core/app';
import { timer } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { isGuided, isOpen } from '../../../ui/root/gates';
import { currentStage } from './lineup';

export interface AvenueEntry {
  readonly type: keyof typeof modes;
}

interface Mode {
  readonly banner: string;
  readonly system?: number;
  readonly page: () => number;
  readonly isDue: () => boolean;
  /** The items that it can bring. */
  readonly items: () => readonly number[];
  /** It opens at a time, and then has rounds that end. */
  readonly hasRounds?: true;
}

/**
 * Keeps the even positions of a flat list of pairs: [2, 5, 7, 1] gives [2, 7]. A missing list
 * gives an empty one.
 */
const itemsOf = (pairs: readonly number[] = []) => pairs.filter((_, i) => i % 2 === 0);

const modes = {
  xgdd: {
    banner: 'tu_rk1',
    system: SystemId.SYS_AVENUE,
    page: () => PageId.AVENUE_XG101_PAGE,
    isDue: () => app.pvpMgr.checkXg101Red(),
    items: () => currentStage()?.row.show_award ?? [],
  },
  cwtz: {
    banner: 'tu_rk2',
    system: SystemId.SYS_CWTZ,
    page: () => PageId.AVENUE_CWTZ_PAGE,
    isDue: () => app.pvpMgr.checkCwtzRed(),
    items: () => itemsOf(TemplateStore.getCarry_debut_rankTempById(1)?.award),
  },
  sczl: {
    banner: 'tu_rk3',
    page: () => PageId.SHICHANGZHANLING_PAGE,
    isDue: () => app.player.getSczlRed(),
    // The award may be one value or a list of them; flat makes both a plain list, and a missing
    // row an empty one.
    items: () => [TemplateStore.getSczlconfigTempById(1)?.sczl_award ?? []].flat(),
    hasRounds: true,
  },
} satisfies Record<string, Mode>;

const places = [0, 1, 2, 3];
const SHELF = { edge: 22, item: 97 };

/** Leads to a challenge of a line-up. */
export class AvenueEntranceItem extends ItemViewBase {
  override readonly viewName = 'component.XingGuangDaDaoRuKouTUI';
  private mode: Mode = modes.xgdd;
  private cells: ItemTipGrid[] = [];

  protected override onCreate(): void {
    this.cells = places.map((i) => new ItemTipGrid(this.view[`view_item${i}`]));
    if (isGuided(GuideId.QUEST_XINGGUANGDADAO)) for (const cell of this.cells) cell.clearClick();
    this.scope.tap(this.view, this.enter);
  }

  protected override onDestroy(): void {
    // The cells were made by hand in onCreate, so they are destroyed here, before the base class
    // takes the view down.
    for (const cell of this.cells) cell.destroy();
    super.onDestroy();
  }

  override set dataSource(entry: AvenueEntry | null) {
    if (!entry) return;
    this.mode = modes[entry.type];
    const { view, mode } = this;
    const items = mode.items();
    view.image_bg.skin = `${AssetPath.ui}xingguangdadao_rk/${mode.banner}.jpg`;
    view.box_item.visible = items.length > 0;
    // Two items make 22 + 97 * 2 = 216. The width stops growing at four items, as there are no
    // more cells to fill.
    view.image_shelf.width = SHELF.edge + SHELF.item * Math.min(items.length, places.length);
    this.cells.forEach((cell, i) => {
      cell.viewUI.visible = i < items.length;
      if (i < items.length) cell.setData(items[i], 0);
    });
    // The same row can be given another entry. Without this, the loop of a mode with rounds would
    // go on under one that has none.
    timer.clear(this, this.showState);
    if (mode.hasRounds) timer.loop(1000, this, this.showState);
    this.showState();
  }

  /** Until it opens, in seconds. */
  private get wait(): number {
    return this.mode.hasRounds ? app.activityMgr.getSczlOpen() : 0;
  }

  private showState(): void {
    const { view, mode, wait } = this;
    // A mode without a system is locked by its waiting time alone, the others by their system
    // alone.
    const isLocked = mode.system === undefined ? wait > 0 : !isOpen(mode.system);
    // The -1 stands for no countdown, as the time box needs a rest of 0 or more. A round that is
    // over gives a negative rest too and hides the box in the same way.
    const rest = mode.hasRounds ? app.player.GetMarkHoldTime() - app.now : -1;
    view.box_lock.visible = isLocked;
    view.image_red.visible = !isLocked && mode.isDue();
    view.txt_lock.text = wait > 0 ? this.opening : '';
    view.box_time.visible = !isLocked && rest >= 0;
    view.txt_time.text = `挑战倒计时：${Sync.getTimeShortStr9(Math.max(rest, 0))}`;
  }

  private get opening(): string {
    return `${Sync.getTimeShortStr9(this.wait)}后开启`;
  }

  private enter(): void {
    const { system, page } = this.mode;
    if (system !== undefined && !app.guideMgr.getSysopen(system)) return;
    if (this.wait > 0) {
      app.showTip(this.opening);
      // A challenge that is still waiting answers with the time left and opens nothing.
      return;
    }
    const { general } = app.uiRoot;
    general.open(page(), null, null, general.getPage(PageId.AVENUE_ENTRANCE_PAGE)?.view);
  }
}
