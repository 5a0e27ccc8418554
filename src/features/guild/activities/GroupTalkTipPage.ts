import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';

/** After a lost hand: the player pays for another try, or ends the negotiation. */
export class GroupTalkTipPage extends PageBase {
  override readonly viewName = 'JiTuanShangYeTanPan_TSUI';
  /** What the player has decided, for whoever has opened the page. */
  choice: 'luck' | 'end' | undefined;
  private hand = 0;

  /** It begins with the price, whatever it is told. */
  setData(_isPaying: boolean, hand: number): void {
    this.hand = hand;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    if (this.hand === 0) {
      this.close();
      return;
    }
    scope.tap(view.btn_buy, this.buy);
    scope.tap(view.btn_close_state, this.setState, [false]);
    scope.tap(view.btn_return, this.setState, [true]);
    scope.tap(view.btn_sure, this.decide, ['end']);
    scope.watch(app.player, 'Diamond', this.showPrice);
    this.setState(true);
    this.showPrice();
  }

  /** Whether the player may still pay, or is about to end the negotiation. */
  setState(isPaying: boolean): void {
    const { view } = this;
    view.box_con.visible = view.btn_buy.visible = view.btn_close_state.visible = isPaying;
    view.lab_end.visible = view.btn_sure.visible = view.btn_return.visible = !isPaying;
  }

  private get cost(): readonly number[] {
    return TemplateStore.getJt_negotiationTempById(this.hand)?.cost ?? [];
  }

  private showPrice(): void {
    const { view } = this;
    const [item, count] = this.cost;
    const row = TemplateStore.getItemTempById(item);
    if (!row) return;
    view.image_cost.skin = `${AssetPath.icon}${row.icon}.png`;
    view.label_price.text = TextHelper.sampleNum(count);
    view.label_num.text = `x${TextHelper.sampleNum(count)}`;
    const isPayable = app.itemMgr.getMaterialCount(item) >= count;
    view.label_price.color = isPayable ? UIColor.COLOR_WHITE : UIColor.COLOR_RED;
  }

  private buy(): void {
    if (app.itemMgr.checkItemCount(this.cost)) this.decide('luck');
  }

  private decide(choice: 'luck' | 'end'): void {
    this.choice = choice;
    this.close();
  }
}
