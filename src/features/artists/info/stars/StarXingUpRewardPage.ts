/*
 * Lists the steps above star 1 that bring something, each marked as taken when maxStarsXing has
 * reached it: at 5, the step of star 5 is taken and that of star 8 is not.
 */
import { PageBase } from '../../../../ui/page/PageBase';
import type { StarData } from '../../StarData';
import { Award, ladderOf } from '../../starUp';
import { XingUpRewardRow } from './XingUpRewardRow';

/** Everything that an artist brings on his way to the last star. */
export class StarXingUpRewardPage extends PageBase {
  override readonly viewName = 'YiRen_JDJLUI';

  setData({ starId, maxStarsXing }: StarData): void {
    const { list } = this.view;
    list.itemRender = XingUpRewardRow;
    list.array = ladderOf(starId)
      .filter(({ star, award_type }) => star > 1 && award_type !== Award.NONE)
      .map((step) => ({ step, isTaken: maxStarsXing >= step.star }));
  }
}
