/*
 * Lets the player mark idle pieces for recycling and hands their numbers to the window behind.
 * chosen holds piece numbers and choices the rows on show: showIdle builds choices out of chosen,
 * and update derives chosen from choices again, so both agree after each call. setData has to come
 * before onOpen, which reads the earlier selection.
 */
import { app } from '../../../core/app';
import { StringUtil } from '../../../core/text/StringUtil';
import { EngineEvent } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import type { CostChoice } from '../../artists/equipment/EquipCostRow';
import { ANY_EQUIPMENT } from '../../artists/equipment/WearSpPage';
import { handOver } from './RecycleChosePage';
import { RecycleEquipRow } from './RecycleEquipRow';
import { MOST_AT_ONCE } from './refunds';
import { idlePieces } from './stock';

/** The player chooses idle pieces to recycle. */
export class RecycleSelEquipPage extends PageBase {
  static readonly MAX_SELECT_NUM = MOST_AT_ONCE;

  override readonly viewName = 'HuiShou_XZSP2UI';
  private choices: CostChoice[] = [];
  private chosen: readonly number[] = [];

  setData(selection?: readonly number[] | null): void {
    this.chosen = selection ?? [];
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    view.image_title.skin = `${AssetPath.ui}huishou/bt_xzzb.png`;
    view.label_tips1.text = '暂无闲置装备';
    view.label_tips2.visible = false;
    view.label_chat.text = '前往获取>>>';
    view.list.itemRender = RecycleEquipRow;
    scope.listen(app.equipMgr, EngineEvent.CHANGE, this.showIdle);
    scope.tap(view.btn_sure, this.confirm);
    scope.tap(view.label_chat, this.showSources);
    this.showIdle();
  }

  /** What was chosen before stays, as long as nobody wears it. */
  private showIdle(): void {
    // The rows are made anew, so the marks are restored by piece number; a piece no longer idle
    // gets no row and thereby leaves chosen in update.
    this.choices = idlePieces().map((piece) => ({
      piece,
      isChosen: this.chosen.includes(piece.index),
      toggle: (choice) => this.toggle(choice),
    }));
    this.view.list.array = this.choices;
    this.view.box_empty.visible = this.choices.length === 0;
    this.update();
  }

  private toggle(choice: CostChoice): void {
    // The limit holds for marking only; a marked piece can still be unmarked when it is reached.
    if (!choice.isChosen && this.chosen.length >= MOST_AT_ONCE) {
      app.showTip('已达到最大选中个数');
      return;
    }
    choice.isChosen = !choice.isChosen;
    this.update();
  }

  private update(): void {
    // The numbers follow the order of the list, not that of the taps.
    this.chosen = this.choices.flatMap(({ piece, isChosen }) => (isChosen ? [piece.index] : []));
    const text = '请选择要回收的装备（{0}/{1})';
    this.view.txt_tip.text = StringUtil.substitute(text, this.chosen.length, MOST_AT_ONCE);
  }

  private confirm(): void {
    if (this.chosen.length === 0) {
      app.showTip('请选择回收的装备');
      return;
    }
    handOver(this.chosen);
    this.close();
  }

  private showSources(): void {
    app.open(PageId.PROP_GET_WAY, ANY_EQUIPMENT);
  }
}
