/*
 * Offers the records that sell enough for a store and previews what the chosen one would do to
 * total sales and the city's goal. `onOpen` looks up the store, shows the present state and builds
 * the rows once; `onRow` decides whether a tap counts, and `choose` redraws the figures and marks
 * the row. Nothing reaches the server until `place` sends the choice and closes the page. Other
 * buttons lead to the goals or to recording.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { ratio, whole } from '../../../core/math/rounding';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, Handler, type PointerInput, tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { UIColor } from '../../../ui/registry/UIColor';
import { isWanted } from '../../../ui/root/gates';
import { showStars } from '../floor/showShelf';
import { currentGoal } from '../journey';
import { raised } from '../shelves';
import type { StoreEntry } from '../stores';
import { aboutGenre, percent } from './bonusTexts';
import { PveShelfRecordRow, type ShelfRecordRowData } from './PveShelfRecordRow';
import type { PveSlotRequest } from './PveSlotRequest';

/**
 * Applied after sorting, so only the rows at the end of the order are dropped.
 */
const MOST_ROWS = 60;
/** The main quest that wants records in the store, and when its first choice has come in. */
const SETTLED = 600;
const STAR = 32;

/** Lets the player choose a record for a shelf, and shows what that does for his city. */
export class PveMendianCpkPage extends PageBase {
  override readonly viewName = 'MenDianJingYing_CPKUI';
  protected override _asset = [`${AssetPath.atlas_ui}mendianjingying.atlas`];

  private request: PveSlotRequest | undefined;
  /**
   * Looked up once in `onOpen`. The total, the shelf and the rows all describe the store found
   * there.
   */
  private store: StoreEntry | null = null;
  /**
   * Kept in the same order as the array of the list, so that the index of a tapped row fits both.
   */
  private rows: readonly ShelfRecordRowData[] = [];
  private chosen = 0;

  /** The chosen record, 0 for none. */
  get cpId(): number {
    return this.chosen;
  }
  /**
   * What the current goal asks for, 0 when no goal is left. `showTotal` then draws a full bar, and
   * `onRow` refuses a choice.
   */
  private get demand(): number {
    return currentGoal(app.pveMgr)?.award.sell_demand ?? 0;
  }
  /**
   * What the shelf sells now: first from the store, else from the request, else 0. Without a
   * request the index is -1, which finds no shelf.
   */
  private get current(): number {
    const { store, request } = this;
    return store?.info[request?.postion ?? -1]?.musicSale ?? request?.cur_sale ?? 0;
  }

  /** The main quest wants one of these records here. */
  private get isLed(): boolean {
    // Reads the visibility of `image_worse`, so it is only right after `onOpen` has set that.
    return isWanted(QuestType.SELLING) || (isWanted(QuestType.CITIES) && !this.view.image_worse.visible);
  }

  setData(request: PveSlotRequest): void {
    this.request = request;
  }

  protected override onOpen(): void {
    const { view, scope, request } = this;
    scope.tap(view.btn_add, this.place);
    scope.tap(view.btn_get, this.openGoals);
    scope.tap(view.btn_go, this.record);
    scope.tap(view.label_chat, this.record);
    view.cp_list.itemRender = PveShelfRecordRow;
    view.cp_list.selectEnable = false;
    view.cp_list.mouseHandler = Handler.create(this, this.onRow);
    this.store = request ? app.pveMgr.getMendDianInfoById(request.mendian_id) : null;
    this.showTotal();
    this.showShelf();
    this.rows = this.offered();
    view.cp_list.array = [...this.rows];
    view.btn_add.visible = this.rows.length > 0;
    view.box_empty.visible = this.rows.length === 0;
    // Shown when there are rows but no free record would sell strictly more than the shelf does
    // now. With 1200 on the shelf, a free record of 1000 with 20 per cent is not enough.
    view.image_worse.visible =
      this.rows.length > 0 &&
      !this.rows.some(({ is_mendian, cp, add }) => !is_mendian && raised(cp.max_sale, add) > this.current);
    // The hint points at the first row, so that one must be free to be chosen. It waits for
    // `SETTLED` and is left out if the player has chosen by then.
    if (this.isLed && this.rows[0]?.is_mendian === false)
      scope.play([[SETTLED, () => this.chosen || this.addGuideEffect('cp_list,0')]]);
  }

  private showTotal(): void {
    const { view, demand } = this;
    const sales = app.pveMgr.GetStoreSale();
    view.txt_sale.innerHTML = `总销量：${TextHelper.sampleNum(sales)}`;
    // Without a demand the part is 1, which avoids a division by 0 and shows 100%.
    const part = demand ? ratio(sales, demand) : 1;
    view.pro.value = view.pro_pre.value = part;
    view.txt_rate.text = `${whole(100 * part)}%`;
    // Repeats to draw the eye to a goal that is reached, but not once all is complete.
    if (demand && part >= 1 && !app.pveMgr.isComplete) view.ani_get.play(0, true);
  }

  private showShelf(): void {
    const { view, request, store } = this;
    if (!request) return;
    const { postion, postion_temp, mendian_id } = request;
    const { sales_min = 0 } = TemplateStore.getMdjy_shopTempById(mendian_id) ?? {};
    view.txt_limit.text = `本店销量不可低于${TextHelper.sampleNum(sales_min)}`;
    // A missing store or shelf counts as level 0. A level without a row is shown as having no
    // bonus.
    const level = store?.info[postion]?.storeLv ?? 0;
    const row = app.pveMgr.getStoreLvInfo(mendian_id, postion + 1, level);
    view.txt_lv.innerHTML = row ? `LV.${level} 销量+${percent(row.add)}` : `LV.${level} (无加成)`;
    const { add, limit, star_number, star_add } = postion_temp;
    const hasStars = add <= 0 && star_number > 0;
    view.txt_label.visible = add > 0;
    view.txt_star.visible = hasStars;
    view.image_none.visible = add <= 0 && !hasStars;
    if (add > 0) view.txt_label.innerHTML = aboutGenre('放置{0}曲风唱片，总销量+{1}', limit, add);
    // No record is chosen yet, so no star is counted and the text below names the gain of a single
    // star. `choose` replaces both.
    showStars(view, hasStars ? star_number : 0, 0, 200, STAR);
    view.txt_star.innerHTML = `(满足1颗星总销量+${percent(star_add)})`;
  }

  /** Records that sell well enough, those without a store first. */
  private offered(): ShelfRecordRowData[] {
    const { store, request } = this;
    if (!request) return [];
    const { pveMgr, musicRecordMgr } = app;
    const least = TemplateStore.getMdjy_shopTempById(request.mendian_id)?.sales_min ?? 0;
    // Keeps recorded ones with sales that reach the store's minimum: at 1000, a record with 999 is
    // left out. Without a row for the store the minimum is 0, and records without sales still drop
    // out. Free records come first, then higher sales, and the higher id settles a tie.
    return musicRecordMgr.records
      .filter(({ is_lock2, max_sale }) => is_lock2 && max_sale > 0 && max_sale >= least)
      .map((cp) => ({
        cp,
        is_mendian: cp.is_mendian,
        add: pveMgr.getMenDianCpAddByPos(store, request.postion, cp.id),
        mendian_info: store,
        shop_info: cp.is_mendian ? pveMgr.getMendianIdByCpId(cp.id) : null,
      }))
      .sort(
        highestFirst(
          ({ is_mendian }) => Number(!is_mendian),
          ({ cp }) => cp.max_sale,
          ({ cp }) => cp.id,
        ),
      )
      .slice(0, MOST_ROWS);
  }

  private onRow({ type }: PointerInput, index: number): void {
    const row = this.rows[index];
    // Other pointer events, an index without a row and a second tap on the chosen record end here,
    // so the preview is not played again.
    if (type !== EngineEvent.CLICK || !row || row.cp.id === this.chosen) return;
    // A record that stands in a store cannot be chosen, and this is told before the question of
    // goals comes up.
    if (row.is_mendian) app.showTip('需要先撤下此唱片');
    else if (this.demand === 0) app.showTip('中国已经走遍了~期待下一个国家吧~');
    else this.choose(row);
  }

  private choose({ cp, add }: ShelfRecordRowData): void {
    const { view, demand, request } = this;
    // Set first, as it also stops the delayed hint on the list from taking the guide back from the
    // button.
    this.chosen = cp.id;
    if (this.isLed) this.addGuideEffect('btn_add');
    const sales = app.pveMgr.GetStoreSale();
    // The record replaces what stands on the shelf, so its sales there count less the present
    // ones: 1000 with 20 per cent against 900 gives +300.
    const change = (cp.max_sale * (100 + add)) / 100 - this.current;
    // `demand` is not 0 here, because `onRow` lets no choice through without a goal. A total below
    // 0 counts as 0.
    const part = ratio(Math.max(whole(sales + change), 0), demand);
    // Stops the run of an earlier choice, or two of them would pull at the same bar. `pro` is left
    // alone and keeps showing the real sales.
    tween.clearAll(view.pro_pre);
    tween.to(view.pro_pre, { value: part }, 200, 'sineOut');
    const difference = `(${change > 0 ? '+' : '-'}${TextHelper.sampleNum(Math.abs(change))})`;
    view.txt_sale.innerHTML = `总销量：${TextHelper.sampleNum(sales)} ${HtmlUtil.addHtmlColor(difference, UIColor.COLOR_DARK_GREEN)}`;
    view.txt_rate.text = `${whole(100 * part)}%`;
    const { star_number = 0, star_add = 0, add: genreAdd = 0 } = request?.postion_temp ?? {};
    if (genreAdd <= 0 && star_number > 0) {
      // Only as many stars as the shelf rewards: 7 stars on a shelf for 5 at 2 per cent each give
      // 5 stars and 10 per cent.
      const counted = Math.min(cp.starLv ?? 0, star_number);
      showStars(view, star_number, counted, 200, STAR);
      view.txt_star.innerHTML = `(满足${counted}颗星总销量+${percent(counted * star_add)})`;
    }
    // The cells show a window of the rows, so the row of a cell is the start index plus its place:
    // start 6 and cell 2 mean row 8. All cells are gone through, which also takes the mark off the
    // earlier choice.
    for (const cell of view.cp_list.cells as PveShelfRecordRow[])
      cell.setSelect?.(
        this.rows[view.cp_list.startIndex + view.cp_list.cells.indexOf(cell)]?.cp.id === cp.id,
      );
  }

  private place(): void {
    const { request, chosen } = this;
    // The page stays open after the tip, so that the player can still choose.
    if (!chosen) {
      app.showTip('请先选择唱片~');
      return;
    }
    // The server's answer is not awaited; the page closes at once.
    if (request) app.network.call_store_add_music(request.mendian_id, request.postion, chosen);
    this.close();
  }

  private openGoals(): void {
    // With everything complete there is no goal to show, so the page stays and only a tip appears.
    if (app.pveMgr.isComplete) {
      app.showTip('已经通关，敬请期待~');
      return;
    }
    app.uiRoot.general.open(PageId.PVE_MENDIAN_REWARD);
    this.close();
  }

  /**
   * Serves both the button and the hint for an empty list. The map is closed before the music
   * process is updated, and this page goes last.
   */
  private record(): void {
    app.uiRoot.general.close(PageId.PVE_ENTER_MAP);
    app.musicMgr.updateMusicProcess();
    this.close();
  }
}
