/*
 * Lists the gift packs of the wish event in order of worth, under a banner with the time left.
 * Changes to the player's counts, diamonds or items rebuild the list alone, while new event data
 * also refreshes the time.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { EngineEvent } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { EventType } from '../../../objects/global/timedEvents';
import { InsertedPanel } from '../../../ui/page/InsertedPanel';
import { ActivityMgr } from '../ActivityMgr';
import { GiftPackRow } from '../packs/GiftPackRow';
import { type PackEntry, packsOf } from '../packs/packs';

/** Where the banner, the time on it and the list stand, from the upper edge of the screen on. */
const [BANNER, TIME, LIST] = [227, 397, 447];
const LIST_HEIGHT = 826;
const { XYZM } = EventType;

/** Presents come first, then what can be bought, the cheapest in front; what is sold out comes last. */
const worth = ({ pack, isLeft }: PackEntry): number =>
  (isLeft ? 100_000 : 0) +
  (isLeft && pack.type === 0 ? 1_000_000 : 0) +
  (pack.goal ? 100_000 - pack.goal : 0);

/** Packs with tickets for wishes. */
export class WishGiftPackPanel extends InsertedPanel<'activity.XinYuanZhaoMu_XYLBUI'> {
  protected override onOpen(): void {
    super.onOpen();
    const { view, scope } = this;
    const player = app.player;
    view.list.itemRender = GiftPackRow;
    view.list.scrollTo(0);
    scope.listen(app.activityMgr, ActivityMgr.ACTIVITY_YYSD_CHANGED, this.update);
    scope.watch(player, ['Diamond', 'ActiveZdzmCount', 'ActiveQiShu'], this.updateList);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.updateList);
    this.update();
    scope.everySecond(this.updateTime);
  }

  override layout(): void {
    const { image_banner, txt_time, list } = this.view;
    const { top_offsetY, bottom_offsetY } = app;
    image_banner.y = BANNER - top_offsetY;
    txt_time.y = TIME - top_offsetY;
    list.y = LIST - top_offsetY;
    // The list starts higher by the upper offset and grows by both. With offsets of 40 and 30 it
    // begins at 407, is 896 high and ends at 1303.
    list.height = LIST_HEIGHT + top_offsetY + bottom_offsetY;
  }

  private update(): void {
    this.updateList();
    this.openEffList(this.view.list);
    this.updateTime();
  }

  private updateList(): void {
    // With goals of 60 and 300, packs still left weigh 199940 and 199700. Sold out, the first
    // weighs 99940 and falls behind both.
    this.view.list.array = packsOf(XYZM).sort(highestFirst(worth));
  }

  private updateTime(): void {
    const event = app.activityMgr.getYysdDataByType(XYZM);
    // Without an event the end counts as 0, so the rest is negative and the label keeps its text,
    // as it does after the end.
    const rest = (event?.end_time ?? 0) - app.now;
    if (rest >= 0) this.view.txt_time.text = `活动剩余时间：${Sync.getTimeShortStr8(rest)}`;
  }
}
