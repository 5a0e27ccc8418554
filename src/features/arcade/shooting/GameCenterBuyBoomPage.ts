/*
 * Offers two packs of bullets and asks the server for the chosen one. The offers come from the
 * game template; a tap on one marks it and shows its price, and `buy` sends its number. A purchase
 * does not close the page by itself: the page closes when the player's score or bullets change.
 */
import { app } from '../../../core/app';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { BulletBuyOption } from './BulletBuyOption';

/** More bullets in the middle of a game, whose clock stands still meanwhile. */
export class GameCenterBuyBoomPage extends PageBase {
  override readonly viewName = 'YouXiZhongXin_GMPDUI';
  protected override _asset = [`${AssetPath.atlas_ui}youxizhongxin.atlas`];
  private options: readonly BulletBuyOption[] = [];
  /**
   * Counts from 1, and goes to the server like this.
   */
  private selected = 1;
  private readonly buying = this.scope.asking();

  private get offers(): readonly number[] {
    // Pairs of bullets and price, one after the other: [bullets, price, bullets, price].
    return TemplateStore.getGame_configTempById(1)?.buy_bullet ?? [];
  }
  private get price(): number {
    // Option 1 has its price at place 1 and option 2 at place 3; the bullets stand just before, at
    // 0 and 2.
    return this.offers[2 * this.selected - 1] ?? 0;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const places = [view.view_pd1, view.view_pd2];
    this.options = places.map((place) => new BulletBuyOption(place));
    this.options.forEach((option, kind) => {
      option.setData(kind, this.offers[2 * kind]);
      scope.tap(places[kind], this.select, [kind + 1]);
    });
    const times = TemplateStore.getGame_configTempById(1)?.buy_times;
    view.lab_limit.text = `每场游戏限购${times}次`;
    this.initMoneyView();
    // Needs the options made above, as it sets the mark on each of them.
    this.select(1);
    scope.tap(view.btn_buy, this.buy);
    // Also points that a late hit brings: the next tap opens the page again.
    scope.watch(app.player, ['YxzxScore', 'YxzxBullet'], this.close);
  }

  private select(option: number): void {
    this.selected = option;
    this.options.forEach((one, i) => {
      one.isSelect = i + 1 === option;
    });
    this.view.txt_cost.text = `${this.price}`;
  }

  private buy(): void {
    // Without enough diamonds nothing is sent, and the page stays open.
    if (!app.itemMgr.checkItemCount([itemIds.ITEM_DIAMOND, this.price])) return;
    this.buying.ask(true, () => app.network.call_shooting_buy_bullet(this.selected));
  }
}
