/*
 * Shows the artists that can be chosen, filtered by quality in three tabs, and lets the player
 * mark up to five. The choice lives in one list of ids, from which the marks in the visible rows
 * are derived. Confirming sends it as JSON text through app.starMgr and closes the page.
 */
import { app } from '../../../core/app';
import { EngineEvent, Handler } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { popIn } from '../../../ui/page/services/popIn';
import { StarMgr } from '../../artists/StarMgr';
import { type Favourite, FavouriteStarRow } from './FavouriteStarRow';
import { candidates } from './favourites';

const MOST = 5;
/** The qualities of each tab. */
const tabs = [[5, 6], [6], [5]];
const FIRST_CELL = 150;

/** Up to five artists whose contracts the server shall aim at. */
export class GameCenterSelectStarPage extends PageBase {
  override readonly viewName = 'YouXiZhongXin_XZYRUI';
  private chosen: number[] = [];
  private endPopIn: (() => void) | undefined;

  setData(chosen: readonly number[]): void {
    // Copied because selectStarHandler pushes into the list; otherwise the caller's own choice
    // would change before it is confirmed.
    this.chosen = [...chosen];
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    view.list.itemRender = FavouriteStarRow;
    view.list.mouseHandler = Handler.create(this, this.onMouse);
    view.btn_tab.selectHandler = Handler.create(this, this.showTab);
    view.btn_tab.selectedIndex = 0;
    scope.tap(view.btn_sure, this.confirm);
    // Reads the field at closing time, so it ends the pop-in of the latest tab, not just the
    // first.
    scope.add(() => this.endPopIn?.());
    this.showTab(0);
  }

  private showTab(tab: number): void {
    const { list } = this.view;
    this.endPopIn?.();
    // Marks are worked out from the ids again, so a choice made in one tab survives a change to
    // another.
    list.array = candidates(tabs[tab]).map(({ id }): Favourite => ({ id, select: this.chosen.includes(id) }));
    list.scrollTo(0);
    this.endPopIn = popIn(list, FavouriteStarRow.SIZE, FIRST_CELL);
  }

  private onMouse({ type }: { type: string }, index: number): void {
    const one = this.view.list.array[index] as Favourite | undefined;
    if (type === EngineEvent.CLICK && one) this.selectStarHandler(one.id);
  }

  private selectStarHandler(id: number): void {
    const { chosen } = this;
    const { list } = this.view;
    if (chosen.includes(id)) this.chosen = chosen.filter((one) => one !== id);
    else if (chosen.length < MOST) chosen.push(id);
    else app.showTip('每局最多只可设置5个心仪艺人');
    // Must read the field, not the local variable: a removal has put a new array there. Tapping 3
    // in [3, 8] leaves [8].
    for (const one of list.array as Favourite[]) one.select = this.chosen.includes(one.id);
    list.refresh();
  }

  private confirm(): void {
    if (this.chosen.length === 0) {
      app.showTip('未选择心仪艺人~');
      return;
    }
    app.starMgr.event(StarMgr.EVENT_SEL_STAR_PAGE_CONFIRM, JSON.stringify(this.chosen));
    this.close();
  }
}
