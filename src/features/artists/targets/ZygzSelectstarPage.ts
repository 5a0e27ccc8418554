/*
 * Lets the player choose up to maxCount artists from four tabs and sends their ids. The ids in
 * chosen are the state that counts; the entries of the list carry a copy of it in isChosen, which
 * is rebuilt when a tab is shown and updated after each choice. That is how a choice outlives a
 * change of tab. The page opens on the tab where the player's own artists are strongest.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { EngineEvent, Handler } from '../../../engine';
import { ArtistQuality } from '../../../objects/qualities';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { StarMgr } from '../StarMgr';
import { PaparazziStarRow, type Target } from './PaparazziStarRow';

/** What the artists of each tab sing. Their genres count together. */
const tabs = [
  [1, 8],
  [2, 3],
  [4, 6],
  [5, 7],
];
/** Where the recommendation stands. */
const BADGE = { x: 151, step: 140 };

/**
 * The sums of the tabs are 9, 5, 10 and 12. As they all differ, an artist belongs to one tab at
 * most, and the order of his two genres does not matter: [8, 1] and [1, 8] both give 9.
 */
const sum = (genres: readonly number[]) => genres.reduce((total, genre) => total + genre, 0);
const belongsTo = ({ best, quality }: Row<'tb_artist'>, tab: number): boolean =>
  quality >= ArtistQuality.SSR &&
  quality < ArtistQuality.UR &&
  best.length === 2 &&
  sum(best) === sum(tabs[tab]);

/** Whom the paparazzi shall follow. */
export class ZygzSelectstarPage extends PageBase {
  override readonly viewName = 'RenWu_YWYRUI';
  protected override _asset = [`${AssetPath.atlas_ui}renwu.atlas`];
  private maxCount = 1;
  /** The chosen artists of all tabs in their order. */
  private chosen: number[] = [];

  /**
   * Has to run before the page opens, since onOpen already draws the count and the marks from it.
   */
  setData(count = 1): void {
    this.maxCount = count;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const best = this.strongestTab();
    this.chosen = [];
    view.view_empty.visible = false;
    // The third tab, index 2, puts the badge at 151 + 140 * 2 = 431.
    view.image_pj.x = BADGE.x + BADGE.step * best;
    view.list_star.itemRender = PaparazziStarRow;
    view.list_star.mouseHandler = Handler.create(this, this.onMouse);
    // The index is set before the handler, so the first filling of the list is left to the call of
    // showTab at the end.
    view.tab_style.selectedIndex = best;
    view.tab_style.selectHandler = Handler.create(this, this.showTab);
    scope.tap(view.btn_add, this.confirm);
    this.showTab();
  }

  private strongestTab(): number {
    const forces = tabs.map((_, tab) =>
      app.starMgr.starList
        .filter(({ starTemp }) => belongsTo(starTemp!, tab))
        .reduce((total, { starForce }) => total + starForce, 0),
    );
    // On a tie the first tab wins, and with no fitting artists all sums are 0, which also gives
    // tab 0. indexOf finds nothing if a sum is NaN, and the lower bound then turns -1 into 0.
    return Math.max(forces.indexOf(Math.max(...forces)), 0);
  }

  private showTab(): void {
    const { list_star, tab_style } = this.view;
    // The table can have gaps, which the check of row skips.
    list_star.array = TemplateStore.data.tb_artist
      .filter((row) => row && belongsTo(row, tab_style.selectedIndex))
      .map((row): Target => ({ row, isChosen: this.chosen.includes(row.id), isSingle: this.maxCount === 1 }))
      .sort(highestFirst(({ row }) => row.quality));
    this.showCount();
  }

  private showCount(): void {
    // The first number is the places still open, not those taken: two chosen of five read 3/5 in
    // red, and a full choice reads 0/5 in green.
    const rest = this.maxCount - this.chosen.length;
    const color = rest > 0 ? UIColor.COLOR_RED : UIColor.COLOR_GREEN;
    const count = HtmlUtil.addHtmlColor(`${rest}/${this.maxCount}`, color);
    HtmlTextHelper.setHtmlText(this.view.lab_tip, `还需上阵${count}个SSR以上的艺人`);
  }

  private onMouse({ type }: { type: string }, index: number): void {
    const target = this.view.list_star.array[index] as Target | undefined;
    // The handler gets other mouse events too, and an index may have no entry behind it.
    if (type === EngineEvent.CLICK && target) this.choose(target.row.id);
  }

  private choose(artist: number): void {
    const { chosen, maxCount } = this;
    // A second tap takes an artist out again. With one place a new choice replaces the old one;
    // with more, a tap beyond the limit changes nothing.
    if (chosen.includes(artist)) this.chosen = chosen.filter((id) => id !== artist);
    else if (maxCount === 1) this.chosen = [artist];
    else if (chosen.length < maxCount) this.chosen = [...chosen, artist];
    // The entries are changed in place and redrawn, so the list keeps its array and order.
    for (const target of this.view.list_star.array as Target[])
      target.isChosen = this.chosen.includes(target.row.id);
    this.view.list_star.refresh();
    this.showCount();
  }

  private confirm(): void {
    const { chosen, maxCount } = this;
    // A choice that is begun but not full keeps the page open. An empty one passes both checks and
    // closes the page without sending anything.
    if (chosen.length > 0 && chosen.length < maxCount) {
      app.showTip('选择的目标数量不足~');
      return;
    }
    if (chosen.length > 0) {
      // The server and the listeners of the event get the same JSON text, with the ids in the
      // order of the taps.
      const list = JSON.stringify(chosen);
      app.network.call_paparazzi_target(list);
      app.starMgr.event(StarMgr.EVENT_SEL_STAR_PAGE_CONFIRM, list);
    }
    this.close();
  }
}
