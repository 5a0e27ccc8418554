/*
 * Lists the artists of the period except the one wished for now, and sends the player's choice to
 * the server. A tap on a row stores its id in `chosen` and builds the list anew, since the rows
 * hold plain data and would not notice the change. Both buttons go by `chosen`.
 */
import { app } from '../../../core/app';
import { Handler } from '../../../engine';
import { EventType } from '../../../objects/global/timedEvents';
import { PageBase } from '../../../ui/page/PageBase';
import { PageId } from '../../../ui/registry/PageId';
import { wishesOf } from './prizes';
import { type Wish, WishStarRow } from './WishStarRow';

const CELL_SCALE = 0.9;
const CHOOSE = 0;

/** Lets the player wish for another artist. */
export class ActivityXyzmStarPage extends PageBase {
  override readonly viewName = 'activity.XinYuanZhaoMu_XYYRUI';
  /** The chosen artist, 0 for nobody. */
  private chosen = 0;

  protected override onOpen(): void {
    const { view, scope } = this;
    view.list.itemRender = WishStarRow;
    // The false keeps the handler for further selections, as the player may choose again.
    view.list.selectHandler = Handler.create(this, this.selectHandler, undefined, false);
    scope.tap(view.btn_use, this.wish);
    scope.tap(view.btn_remove, this.showDetails);
    this.showArtists();
    for (const cell of view.list.cells) cell.scaleBoth(CELL_SCALE);
  }

  private get wished(): number {
    return app.player.GetZDZMStarId();
  }

  private showArtists(): void {
    const period = app.player.GetActiveQiShu(EventType.XYZM);
    this.view.list.array = (wishesOf(period)?.star ?? [])
      .filter((id) => id !== this.wished)
      .map((id): Wish => ({ id, select: id === this.chosen }));
  }

  private selectHandler(index: number): void {
    const wish = this.view.list.array[index] as Wish | undefined;
    if (!wish) return;
    // The list leaves the wished artist out, so this holds only if the wish has changed since the
    // list was built.
    if (wish.id === this.wished) {
      app.showTip('该艺人为当前指定艺人~');
      return;
    }
    this.chosen = wish.id;
    this.showArtists();
  }

  private get isChosen(): boolean {
    if (!this.chosen) app.showTip('还没有指定艺人哦~');
    return this.chosen > 0;
  }

  private showDetails(): void {
    // The details page takes the id less one: artist 21 opens with 20.
    if (this.isChosen) app.open(PageId.TUJIAN_YIREN_XQ_PAGE, this.chosen - 1);
  }

  private wish(): void {
    if (!this.isChosen) return;
    app.network.call_zhiding_zhaomu(CHOOSE, this.chosen);
    this.close();
  }
}
