/*
 * Lists the dealer's goods for the company's racing grade and counts down to the next day. update
 * rebuilds the rows on opening and whenever items or the watched player fields change, so a
 * purchase shows in the stock left. The timer runs apart from it, once a second.
 */
import { app } from '../../../core/app';
import { DAY } from '../../../core/time';
import { EngineEvent } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { TemplateStore } from '../../../templates/TemplateStore';
import { InsertedPanel } from '../../../ui/page/InsertedPanel';
import { showNewCar } from './CarMakePanel';
import { type CarGoods, CarShopGoodsRow } from './CarShopGoodsRow';

const SLOTS = [0, 1, 2, 3] as const;

/** What the dealer offers today, by how well the company races. */
export class CarShopPanel extends InsertedPanel<'QiangCheWei_SSSCUI'> {
  protected override onOpen(): void {
    super.onOpen();
    const { view, scope } = this;
    view.list_shop.itemRender = CarShopGoodsRow;
    view.list_shop.scrollTo(0);
    scope.result('OPRATE_CAR_BUY_SUCCESS', showNewCar);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.update);
    scope.watch(app.player, ['Diamond', 'GaiZhuangBi', 'MountShopLimitCount'], this.update);
    scope.everySecond(this.updateTime);
    this.update();
    this.openEffList(view.list_shop);
  }

  private update(): void {
    const grade = TemplateStore.getRankTempById(app.carMgr.GetMountDuanWei());
    const player = app.player;
    this.view.list_shop.array = SLOTS.flatMap((slot): CarGoods[] => {
      const [item, count, limit] = grade?.[`car_shop${(slot + 1) as 1}`] ?? [];
      // An empty slot gives no row, so the goods carry their slot with them. A limit of 5 with 2
      // bought leaves 3.
      return item ? [{ slot, item, count, left: limit - player.GetMountShopLimitCount(slot) }] : [];
    });
  }

  private updateTime(): void {
    const now = app.now;
    // The start of today plus a day is the next midnight: at 22:00 two hours are left.
    const left = Sync.getDayZeroTime(now) + DAY - now;
    this.view.label_timer.text = `下次刷新时间：${Sync.getTimeShortStr2(left)}`;
  }
}
