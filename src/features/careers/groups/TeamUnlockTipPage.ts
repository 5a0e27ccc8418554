/*
 * Asks whether to open one place of a group, shows the price and sends the request. The page does
 * not close on the click: it waits for the `CHANGED` event of the group manager and closes once
 * the player's data shows the place as open. The price is drawn again whenever the diamonds
 * change, so its colour follows what the player can afford.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { UIColor } from '../../../ui/registry/UIColor';
import { TeamMgr } from './TeamMgr';

const { ITEM_DIAMOND } = itemIds;

/** Opens a place in a group for diamonds. */
export class TeamUnlockTipPage extends PageBase {
  override readonly viewName = 'TuanTiZhaoShengBan_TSUI';
  private readonly unlocking = this.scope.asking();
  private index = 0;
  /**
   * Counted from 0 within the group, as in `pos_unlocks` and the price table.
   */
  private place = 0;

  setData(index: number, place: number): void {
    this.index = index;
    this.place = place;
  }

  protected override onOpen(): void {
    const { scope, view } = this;
    scope.listen(app.teamMgr.handel, TeamMgr.CHANGED, this.onChange);
    scope.tap(view.btn_receive, this.unlock);
    scope.watch(app.player, 'Diamond', this.showPrice);
    view.btn_sure.visible = false;
    this.showPrice();
  }

  private get price(): number {
    // Each place has its own price, looked up by its position; it is 0 where the table has none.
    return TemplateStore.getTt_configTempById(1)?.open[this.place] ?? 0;
  }

  private showPrice(): void {
    const { label_desc1, box_desc1, label_price } = this.view;
    const price = TextHelper.sampleNum(this.price);
    label_desc1.text = `${price}可解锁`;
    // The sign of the diamonds stands before the text: both are in the middle.
    box_desc1.width = label_desc1.x + label_desc1.textWidth;
    box_desc1.centerX = 0;
    const isEnough = app.itemMgr.getMaterialCount(ITEM_DIAMOND) >= this.price;
    label_price.text = price;
    label_price.color = isEnough ? UIColor.COLOR_WHITE : UIColor.COLOR_RED;
  }

  private unlock(): void {
    const team = app.teamMgr.getTeamByIndex(this.index);
    if (!team?.id || !app.itemMgr.checkItemCount([ITEM_DIAMOND, this.price])) return;
    // The server counts places from 1, so place 0 is sent as 1. The request goes through
    // `unlocking`, and the group id is the one checked just above.
    this.unlocking.ask(true, () => app.network.call_temp_star_unlock(team.id, this.place + 1));
  }

  private onChange(): void {
    // `CHANGED` fires for any change to any group, for example a new name, so the page closes only
    // when its own place is open.
    if (!app.teamMgr.getTeamByIndex(this.index)?.pos_unlocks[this.place]) return;
    app.showTip('解锁成功~');
    this.close();
  }
}
