/*
 * Lets the player mark idle pieces of one kind, up to a limit, and reports their record numbers.
 * setData has to come before opening, as the list is filtered by its values. The rows share the
 * choice objects with the page: a tap reaches toggle, which changes isChosen in place and updates
 * the count. Confirming fires an event on starMgr and closes the page; consuming the pieces is
 * left to whoever listens.
 */
import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { StarMgr } from '../StarMgr';
import { type CostChoice, EquipCostRow } from './EquipCostRow';
import { ANY_EQUIPMENT } from './WearSpPage';

/** The player chooses idle pieces that another one consumes. */
export class StarEquipCostSelPage extends PageBase {
  override readonly viewName = 'HuiShou_XZSP2UI';
  private piece = 0;
  private MAX_SELECT_NUM = 1;
  private choices: CostChoice[] = [];

  /**
   * The piece is a template number, as compared with id below, and not a record number.
   */
  setData(piece: number, count = 1): void {
    this.piece = piece;
    this.MAX_SELECT_NUM = count;
  }

  protected override init(): void {
    const { list, label_tips1, label_tips2, label_chat } = this.view;
    list.itemRender = EquipCostRow;
    label_tips1.text = '暂无闲置装备';
    label_tips2.visible = false;
    label_chat.text = '前往获取>>>';
  }

  protected override onOpen(): void {
    const { scope, view } = this;
    view.image_title.skin = `${AssetPath.ui}yiren/bt_xzzb.png`;
    scope.listen(app.starMgr, EngineEvent.CHANGE, this.showIdle);
    scope.tap(view.btn_sure, this.confirm);
    scope.tap(view.label_chat, this.showSources);
    this.showIdle();
  }

  /**
   * Builds new, unmarked choices, so a change reported by starMgr while the page is open drops the
   * player's selection.
   */
  private showIdle(): void {
    const idle = app.equipMgr.getUnwearEquip().filter(({ id }) => id === this.piece);
    this.choices = idle.map((piece) => ({ piece, isChosen: false, toggle: (choice) => this.toggle(choice) }));
    this.view.list.array = this.choices;
    this.view.box_empty.visible = idle.length === 0;
    this.showCount();
  }

  private get chosen(): CostChoice[] {
    return this.choices.filter(({ isChosen }) => isChosen);
  }

  private toggle(choice: CostChoice): void {
    // The limit stops further marking but not unmarking. With a limit of 1, the player must clear
    // the first piece before choosing another.
    if (!choice.isChosen && this.chosen.length >= this.MAX_SELECT_NUM) {
      app.showTip('已达到最大选中个数');
      return;
    }
    choice.isChosen = !choice.isChosen;
    this.showCount();
  }

  private showCount(): void {
    this.view.txt_tip.text = `请选择要消耗的装备（${this.chosen.length}/${this.MAX_SELECT_NUM})`;
  }

  private confirm(): void {
    const records = this.chosen.map(({ piece }) => piece.index);
    // An empty selection leaves the page open and fires nothing.
    if (records.length === 0) {
      app.showTip('请选择消耗的装备');
      return;
    }
    // The list travels as JSON text, such as [3,7] for records 3 and 7.
    app.starMgr.event(StarMgr.EVENT_STAR_EQUIP_COST_SEL, JSON.stringify(records));
    this.close();
  }

  private showSources(): void {
    app.open(PageId.PROP_GET_WAY, ANY_EQUIPMENT);
  }
}
