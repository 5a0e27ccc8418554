/*
 * Lists the player's winnings in the pack and animates each new one: the prize falls, its items
 * fly to the bag, and on landing the list is read anew from the player.
 */
import { app } from '../../../core/app';
import { timer, tween, type ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ViewHelper } from '../../../ui/page/tools/ViewHelper';
import type { PrizeFigure } from './PrizeFigure';
import { listWon } from './rules';
import { ShootingPackItem } from './ShootingPackItem';
import type { ShootingPrize } from './ShootingPrize';

const FALL = 375;

/** What has been won in this game: it falls off its hook and then flies to the others. */
export class Winnings {
  constructor(private readonly view: ViewOf<'YouXiZhongXinUI'>) {
    view.list_Pack.itemRender = ShootingPackItem;
  }

  show(): void {
    const rowOf = (item: number) => TemplateStore.getItemTempById(item);
    this.view.list_Pack.array = listWon(
      app.player.GetYxzxGetReward(),
      (item) => rowOf(item)?.quality ?? 0,
    ).flatMap(({ item, count }) => {
      const data = rowOf(item);
      return data ? [{ data, count }] : [];
    });
  }

  add(prize: ShootingPrize, won: readonly number[]): void {
    const { image_Bag: bag } = this.view;
    // Taken before hitFall changes the prize, since the flight begins 375 milliseconds later.
    const from = (prize.show as PrizeFigure).getFlyStart();
    prize.hitFall();
    const to = ViewHelper.targetToPageView(bag, { x: bag.width / 2, y: bag.height / 2 });
    const land = () => {
      // clear stops the waiting timers but no flight under way, so the bag may be gone on landing.
      if (bag.destroyed) return;
      this.show();
      // Prizes can land in quick succession; each starts the bounce afresh from 1.3.
      tween.clearAll(bag);
      bag.scaleBoth(1.3);
      tween.to(bag, { scaleX: 1, scaleY: 1 }, 300, 'backOut');
    };
    const fly = () => app.uiRoot.top.itemCommonEffectToPos(won, from, to, land);
    timer.once(FALL, this, fly, undefined, false);
  }

  clear(): void {
    timer.clearAll(this);
  }
}
