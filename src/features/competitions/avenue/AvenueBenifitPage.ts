/*
 * Shows how long the avenue has been earning and how much came of it. onOpen reads what setData
 * stored, so the data has to be set first. The button merely closes the page; the flying icon
 * belongs to onClose, which skips it for an award of 0.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { Sync } from '../../../net/Sync';
import { itemIds } from '../../../objects/player/itemIds';
import { PageBase } from '../../../ui/page/PageBase';

const MOST_HOURS = 12;

/** What the star avenue has brought since the player was last there. */
export class AvenueBenifitPage extends PageBase {
  override readonly viewName = 'XingGuangDaDao_CXSYUI';
  private seconds = 0;
  private award = 0;

  setData(seconds: number, award: number): void {
    this.seconds = seconds;
    this.award = award;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    view.txt_time.text = `累计时间:${Sync.getTimeShortStr6(this.seconds)}`;
    view.txt_max.text = `最大累计：${MOST_HOURS}小时`;
    view.txt_award.text = TextHelper.sampleNum(this.award);
    view.ani1.play();
    scope.tap(view.btn_sure, this.close);
  }

  protected override onClose(): void {
    if (this.award > 0) app.uiRoot.topUnder.flyIcon([itemIds.ITEM_CURRENCY_XHB, 1]);
  }
}
