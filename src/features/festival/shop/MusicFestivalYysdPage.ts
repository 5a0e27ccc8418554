/*
 * Shows the player's festival coins beside a single tab that holds the mall's festival shop panel.
 * initTab builds the tab and onOpen selects it. The coin label is filled once on opening and again
 * whenever the watch on CurrencyMusic reports a change, and a tap on the coin box opens the page
 * of sources for that currency.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { itemIds } from '../../../objects/player/itemIds';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { FestivalShopPanel } from '../../items/mall/FestivalShopPanel';

/** What can be had for the coins of the festival: the same as in the mall. */
export class MusicFestivalYysdPage extends TabbedPageBase {
  override readonly viewName = 'YinYueJie_YYSDUI';
  protected override _asset = ['yinyuejie', 'yinyueshangcheng'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;

  protected override initTab(): void {
    this.addTabPage(0, new FestivalShopPanel(this.view));
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    this.initMoneyView();
    scope.watch(app.player, 'CurrencyMusic', this.showCoins);
    scope.tap(view.box_coin, this.showSources);
    this.showCoins();
    // initTab adds just this one tab, so it is selected by hand and no strip of tabs is wired up.
    this.selectTab(0);
  }

  private showCoins(): void {
    this.view.label_coin.text = TextHelper.sampleNum(app.player.GetCurrencyMusic());
  }

  private showSources(): void {
    app.open(PageId.ITEM_GET_TUJING, itemIds.ITEM_CURRENCY_MUSIC);
  }
}
