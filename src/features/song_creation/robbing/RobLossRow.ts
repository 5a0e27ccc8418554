/*
 * Draws one suffered robbery and turns a tap on its button into a revenge. The tap is wired once
 * in onCreate, while dataSource stores whichever row the view shows at present, so the handler
 * looks the row up at the moment of the tap.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { headPicture } from '../../../ui/display/headPicture';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';

/** What the server remembers of a robbery that the company has suffered. */
export interface RobLoss {
  readonly item_id: number;
  readonly item_count: number;
  readonly own_head: string;
  readonly own_vip: number;
  readonly own_name: string;
  readonly force: number;
}

interface Row {
  readonly loss: RobLoss;
  /**
   * The number of the record at the player, which can differ from the place in the list, since
   * empty records are left out.
   */
  readonly index: number;
  readonly avenge: (index: number) => void;
}

/** Somebody who has robbed the company. */
export class RobLossRow extends ItemViewBase {
  override readonly viewName = 'component.GeQuChuangZuoT_CYSSUI';
  private row: Row | undefined;

  protected override onCreate(): void {
    // Until a row has been set, a tap does nothing.
    this.scope.tap(this.view.btn_go, () => this.row?.avenge(this.row.index));
  }

  override set dataSource(row: Row) {
    const { view } = this;
    const { item_id, item_count, own_head, own_vip, own_name, force } = row.loss;
    const item = TemplateStore.getItemTempById(item_id);
    this.row = row;
    if (item) view.label_item.text = `${item.name}X${item_count}`;
    view.view_head.img_head.skin = headPicture(own_head);
    // The name is written to the row's own label below, so the one at the head stays empty.
    view.view_head.label_name.text = '';
    view.view_vip.font_lv.value = `${own_vip}`;
    view.label_name.text = TextHelper.getPlayerName(own_name);
    view.label_ability.text = `能力：${TextHelper.sampleNum(force)}`;
    view.btn_go.label = '复 仇';
  }
}
