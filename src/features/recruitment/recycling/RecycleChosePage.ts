/*
 * Lets the player pick how many parts of which contracts to recycle, and hands the result to the
 * window behind. setData stores the earlier selection, which onOpen turns into choices; showParts
 * then rebuilds them from the parts held, on opening and at each change of starMgr. The rows call
 * change on their choice, which leads to the page's own change, where the limits are kept. A
 * selection travels as a flat list of id and count, such as [101, 2, 105, 1].
 */
import { app } from '../../../core/app';
import { pairsOf } from '../../../core/pairs';
import { StringUtil } from '../../../core/text/StringUtil';
import { EngineEvent } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { PageId } from '../../../ui/registry/PageId';
import { RecycleChoseCell } from './RecycleChoseCell';
import type { RecyclePanel } from './RecyclePanel';
import { MOST_AT_ONCE } from './refunds';
import { partsHeld } from './stock';

/** Parts of a contract: how many there are, and how many are given away. */
export interface PartsChoice {
  readonly id: number;
  readonly total: number;
  /**
   * Written by the page's change and kept between 0 and total.
   */
  num: number;
  /** Chooses another number, if the page allows that. */
  change(choice: PartsChoice, num: number): void;
}

/** The player chooses contracts to recycle. */
export class RecycleChosePage extends PageBase {
  static readonly MAX_SELECT_NUM = MOST_AT_ONCE;

  override readonly viewName = 'HuiShou_XZSPUI';
  private choices: PartsChoice[] = [];
  private chosen: readonly number[] = [];

  setData(selection?: readonly number[] | null): void {
    this.chosen = selection ?? [];
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    view.label_tips1.text = '暂无物品';
    view.label_tips2.visible = false;
    view.list.itemRender = RecycleChoseCell;
    const { chosen } = this;
    // The total is unlimited only for a moment: showParts needs these entries just for their
    // counts and replaces them with capped ones.
    this.choices = pairsOf(chosen).map(([id, count]) => this.choiceOf(id, Number.POSITIVE_INFINITY, count));
    scope.listen(app.starMgr, EngineEvent.CHANGE, this.showParts);
    scope.tap(view.btn_sure, this.confirm);
    scope.tap(view.label_chat, this.goRecruiting);
    this.showParts();
  }

  private choiceOf(id: number, total: number, num: number): PartsChoice {
    return { id, total, num, change: (choice, count) => this.change(choice, count) };
  }

  /** What was chosen before stays, as far as there are parts. */
  private showParts(): void {
    const before = new Map(this.choices.map(({ id, num }) => [id, num]));
    // Counts are carried over by id: 5 chosen with 3 left becomes 3, a new contract starts at 0,
    // and one no longer held drops out.
    this.choices = [...partsHeld()].map(([id, total]) =>
      this.choiceOf(id, total, Math.min(before.get(id) ?? 0, total)),
    );
    this.view.list.array = this.choices;
    this.view.box_empty.visible = this.choices.length === 0;
    this.showCount();
  }

  private get kinds(): PartsChoice[] {
    return this.choices.filter(({ num }) => num > 0);
  }

  private showCount(): void {
    const text = '一次只能回收5种不同的资料（{0}/{1})';
    this.view.txt_tip.text = StringUtil.substitute(text, this.kinds.length, MOST_AT_ONCE);
  }

  private change(choice: PartsChoice, num: number): void {
    // With a total of 5, 7.9 becomes 5, 2.9 becomes 2 and -1 becomes 0.
    const count = Math.min(Math.max(Math.floor(num), 0), choice.total);
    // Only a contract that goes from 0 to more adds a kind, so the counts of those already chosen
    // can change even when the limit is reached.
    if (choice.num === 0 && count > 0 && this.kinds.length >= MOST_AT_ONCE) {
      app.showTip('一次只能回收5种不同类型的资料~');
      return;
    }
    choice.num = count;
    this.showCount();
  }

  private confirm(): void {
    const selection = this.kinds.flatMap(({ id, num }) => [id, num]);
    if (selection.length === 0) {
      app.showTip('请选择要回收的资料');
      return;
    }
    handOver(selection);
    this.close();
  }

  private goRecruiting(): void {
    const { general } = app.uiRoot;
    for (const page of [PageId.STAR_MAIN_PAGE, PageId.STAR_INFO_PAGE, PageId.RECYCLE_MAIN_PAGE])
      general.close(page);
    general.open(PageId.SELECT_CARD);
    this.close();
  }
}

/** Gives a choice to the window behind the picker. */
export function handOver(selection: readonly number[]): void {
  const window = app.uiRoot.general.getPage(PageId.RECYCLE_MAIN_PAGE);
  // The method is looked up at run time: without the window, or with a tab in front that has no
  // setRecycleData, the selection is dropped silently.
  (window?.curTab as RecyclePanel | undefined)?.setRecycleData?.(selection);
}
