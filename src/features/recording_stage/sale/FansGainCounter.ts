/*
 * Fills one row of the fans page and counts its number up. The row is hidden until setData is
 * called. The bar and the number then run side by side for 1500 ms after a wait of 500 ms.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { tween, type ViewOf } from '../../../engine';

/** The new fans of one artist, beside how many he can have. */
export class FansGainCounter {
  /** Those counted so far. */
  private readonly count = { fans: 0 };

  constructor(private readonly view: ViewOf<'LuZhi2_FSZJ#view_1UI'>) {
    view.visible = false;
  }

  setData(artist: number, before: number, added: number): void {
    const { view, count } = this;
    const star = app.starMgr.getStarById(artist);
    view.visible = true;
    if (!star) return;
    const most = app.starMgr.getStarTopFans(star);
    // With 900 before, 300 added and a limit of 1000 the share is 1.2: the maximum mark shows and
    // the bar stops at 1.
    const share = most > 0 ? (before + added) / most : 0;
    view.view_head.img_head.skin = app.starMgr.getStarIcon_1(artist);
    view.image_fans_max.visible = share >= 1;
    view.progress_jd.value = 0;
    this.show();
    tween.to(view.progress_jd, { value: Math.min(share, 1) }, 1500, 'sineOut', undefined, 500);
    tween.to(count, { fans: added }, 1500, 'sineOut', undefined, 500, () => this.show());
  }

  clear(): void {
    // Otherwise the count would go on writing to the label after the page has closed.
    tween.clearAll(this.count);
  }

  private show(): void {
    this.view.label_fans.text = `粉丝+${TextHelper.sampleNum(this.count.fans)}`;
  }
}
