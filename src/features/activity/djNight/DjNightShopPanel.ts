import { app } from '../../../core/app';
import { tween, type ViewOf } from '../../../engine';
import { DjNightShelfPanel } from './DjNightShelfPanel';
import { DjNightShopItem } from './DjNightShopItem';
import { goodsOf } from './djNight';

/** When the first thing pops in, how long after it the next one does, and how long that takes. */
const [FIRST, NEXT, POP] = [150, 80, 300];

/** What the points of the DJ night buy. */
export class DjNightShopPanel extends DjNightShelfPanel {
  constructor(view: ViewOf<'activity.DJZhiYeUI'>) {
    super(view, view.view_shop);
  }

  protected override onOpen(): void {
    this.shelf.list.itemRender = DjNightShopItem;
    this.scope.watch(app.player, 'ActiveDjzyShopByte', this.updateList);
    super.onOpen();
  }

  protected updateList(): void {
    this.shelf.list.array = goodsOf(this.period);
  }

  protected animeList(): void {
    this.shelf.list.cells.forEach((cell, i) => {
      const { box_root } = (cell as DjNightShopItem).view;
      tween.clearAll(box_root);
      box_root.scaleBoth(0);
      tween.to(box_root, { scaleX: 1, scaleY: 1 }, POP, 'sineOut', undefined, FIRST + NEXT * i);
    });
  }
}
