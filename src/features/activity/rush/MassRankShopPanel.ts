/*
 * Lists the packs of the current server day and counts down to the end of the sale. The packs are
 * chosen once, on opening; after that only their purchases, the player's diamonds and the time
 * left are followed.
 */
import { app } from '../../../core/app';
import { DAY } from '../../../core/time';
import { timer, type ViewOf } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { openingDay, serverDay } from '../../../objects/global/days';
import { InsertedPanel } from '../../../ui/page/InsertedPanel';
import { MassRankShopRow } from './MassRankShopRow';
import { packsOfDay, type RushPack } from './rush';

/** The first rows slide in. */
const [FIRST, NEXT, SLIDING] = [200, 80, 7];

/** Packs at a discount, as long as the rush goes on. */
export class MassRankShopPanel extends InsertedPanel<'QuanMinChongBangUI'> {
  private packs: readonly RushPack[] = [];

  constructor(view: ViewOf<'QuanMinChongBangUI'>) {
    super(view, view.box_body, view.box_buy);
  }

  protected override onOpen(): void {
    super.onOpen();
    const { list_gm } = this.view;
    this.packs = packsOfDay(serverDay());
    list_gm.itemRender = MassRankShopRow;
    this.scope.watch(app.player, ['ChongBangShop', 'Diamond'], this.updateList);
    this.updateList();
    list_gm.scrollTo(0);
    this.openEffList({ cells: list_gm.cells.slice(0, SLIDING) }, FIRST, NEXT);
    this.scope.everySecond(this.updateTime);
  }

  private updateList(): void {
    // The packs stay the same, but the rows read the bought count and the purse when they receive
    // their pack, so the list is set anew after either changes.
    this.view.list_gm.array = [...this.packs];
  }

  private updateTime(): void {
    const last = this.packs.at(-1)?.row.end_time ?? 0;
    // If the last pack ends on day 3, the sale runs until 3 days and one second after
    // openingDay(). No packs, or an end of 0, count as over.
    const rest = last ? openingDay() + last * DAY + 1 - app.now : 0;
    this.view.txt_buy_time.text = rest > 0 ? `剩余时间：${Sync.getTimeShortStr5(rest)}` : '活动已结束！';
    if (rest <= 0) timer.clear(this, this.updateTime);
  }
}
