/*
 * Lets the player pick five favourite artists and buy extra bullets with diamonds, then sends both
 * to the server in one request, which plays the game without the player shooting. The number of
 * batches bought is the single source for the bullets, the cost and the choice between the two
 * start buttons. Artists arrive from the selection page as JSON text through an event on
 * app.starMgr. The server's result shows the rewards and closes the page.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { StarMgr } from '../../artists/StarMgr';

const FAVOURITES = 5;

/** Bullets and favourite artists for a game that the server plays. */
export class GameCenterFastsetPage extends PageBase {
  override readonly viewName = 'YouXiZhongXin_KSTZUI';
  protected override _asset = [`${AssetPath.atlas_ui}youxizhongxin.atlas`];
  private favourites: number[] = [];
  private batches = 0;
  private readonly playing = this.scope.asking();

  private get config() {
    return TemplateStore.getGame_configTempById(1)!;
  }
  /**
   * buy_bullet is read as a pair: bullets per batch, then diamonds per batch. With a star_bullet
   * of 30 and a pair of [10, 20], two batches give 50 bullets for 40 diamonds.
   */
  private get bullets(): number {
    return this.config.star_bullet + this.batches * this.config.buy_bullet[0];
  }
  private get cost(): number {
    return this.batches * this.config.buy_bullet[1];
  }
  private get slots() {
    const { view_star0, view_star1, view_star2, view_star3, view_star4 } = this.view;
    return [view_star0, view_star1, view_star2, view_star3, view_star4];
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    for (const slot of this.slots) {
      slot.box_view.visible = slot.box_up.visible = slot.img_type.visible = false;
      scope.tap(slot, this.pick);
    }
    scope.tap(view.btn_add, this.buyMore, [1]);
    scope.tap(view.btn_less, this.buyMore, [-1]);
    for (const button of [view.btn_start, view.btn_buy]) scope.tap(button, this.start);
    // Artists come as the text that all pickers send.
    scope.listen(app.starMgr, StarMgr.EVENT_SEL_STAR_PAGE_CONFIRM, this.updateStars);
    scope.watch(app.player, 'Diamond', this.updateCost);
    scope.result('OPRATE_YXZX_OUT_SUCCESS', this.onPlayed);
    // The empty list puts each slot in its state without an artist, and the change of 0 below
    // writes labels, buttons and cost without buying.
    this.updateStars('[]');
    this.buyMore(0);
  }

  private pick(): void {
    app.open(PageId.GAME_CENTER_SELECT_STAR_PAGE, this.favourites);
  }

  private updateStars(chosen: string): void {
    this.favourites = readList<number>(chosen);
    this.slots.forEach((slot, i) => {
      // With two artists chosen, slots 2 to 4 fall back to id 0; a slot without a template row
      // shows the add picture.
      const row = TemplateStore.getArtistTempById(this.favourites[i] ?? 0);
      slot.img_head.visible = !!row;
      slot.img_add.visible = !row;
      if (row) slot.img_head.skin = `${AssetPath.icon}${row.icon}.png`;
    });
  }

  private buyMore(change: number): void {
    const { view, config } = this;
    // Kept from 0 to buy_times: with a limit of 3, a step up from 3 stays at 3.
    this.batches = Math.min(Math.max(this.batches + change, 0), config.buy_times);
    view.label_bullet.text = `炮弹数：${this.bullets}`;
    view.btn_less.disabled = this.batches === 0;
    view.btn_add.disabled = this.batches >= config.buy_times;
    this.updateCost();
  }

  private updateCost(): void {
    const { view, cost } = this;
    const isPaid = this.batches > 0;
    view.btn_start.visible = !isPaid;
    view.btn_buy.visible = view.box_buy.visible = isPaid;
    view.image_cost.skin = `${AssetPath.icon}item_1.png`;
    view.label_cost.text = TextHelper.sampleNum(cost);
    const isPayable = app.itemMgr.getMaterialCount(itemIds.ITEM_DIAMOND) >= cost;
    view.label_cost.color = isPayable ? UIColor.COLOR_WHITE : UIColor.COLOR_RED;
  }

  private start(): void {
    const { favourites, bullets, cost } = this;
    // Diamonds are checked first, so the tip about artists appears only once that check has
    // passed. Without a batch the cost is 0.
    if (!app.itemMgr.checkItemCount([itemIds.ITEM_DIAMOND, cost])) return;
    if (favourites.length < FAVOURITES) {
      app.showTip('需设置5个心仪艺人才可进行快速挑战');
      return;
    }
    // Sends the total of bullets, the free ones included, not the number of batches.
    this.playing.ask(true, () => app.network.call_buyu_fast_game(bullets, JSON.stringify(favourites)));
  }

  private onPlayed({ rewards }: OperationResult): void {
    if (rewards.length > 0) app.uiRoot.topUnder.showReward(rewards);
    this.close();
  }
}
