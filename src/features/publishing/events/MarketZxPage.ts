/*
 * Shows an adviser's picture, a countdown and a filling bar for two seconds. The end of the tween
 * closes the page, while the timer only updates the number.
 */
import { clock, timer, tween } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const SECONDS = 2;

/** Somebody carries out his idea. */
export class MarketZxPage extends PageBase {
  override readonly viewName = 'FaXingBu_LGXZHUI';
  protected override _asset = [`${AssetPath.atlas_ui}faxingbu.atlas`];
  private icon = '';
  private over = 0;

  /** The name of his picture. */
  setData(icon: string): void {
    this.icon = icon;
  }

  protected override onOpen(): void {
    const { view } = this;
    view.image_icon.skin = `${AssetPath.icon}${this.icon}.png`;
    view.txt_time.text = `${SECONDS}`;
    view.pro.value = 0;
    this.over = clock.now + 1000 * SECONDS;
    timer.loop(1000, this, this.count);
    tween.to(view.pro, { value: 1 }, 1000 * SECONDS, 'sineOut', () => this.close());
    // The page can be closed from outside before the bar is full; the tween must not go on then.
    this.scope.add(() => tween.clearAll(view.pro));
  }

  private count(): void {
    // After one second 1000 ms remain, which shows 1; a late tick stays at 0.
    this.view.txt_time.text = `${Math.max(Math.round((this.over - clock.now) / 1000), 0)}`;
  }
}
