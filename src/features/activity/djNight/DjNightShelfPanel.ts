import { app } from '../../../core/app';
import type { ViewOf } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { EventType } from '../../../objects/global/timedEvents';
import { InsertedPanel } from '../../../ui/page/InsertedPanel';
import { ActivityMgr } from '../ActivityMgr';

/** Where the banner, the time on it and the list stand, from the upper edge of the screen on. */
const [BANNER, TIME, LIST] = [227, 397, 447];
const LIST_HEIGHT = 696;

/** A tab of the DJ night that sells something until the event ends. */
export abstract class DjNightShelfPanel extends InsertedPanel<'activity.DJZhiYeUI'> {
  constructor(
    view: ViewOf<'activity.DJZhiYeUI'>,
    protected readonly shelf: ViewOf<'activity.DJZhiYe_SDUI' | 'activity.DJZhiYe_LBUI'>,
  ) {
    super(view, view.box_tab, shelf);
  }

  protected abstract updateList(): void;
  /** Lets the goods come in. */
  protected abstract animeList(): void;

  protected override onOpen(): void {
    super.onOpen();
    this.scope.listen(app.activityMgr, ActivityMgr.ACTIVITY_YYSD_CHANGED, this.update);
    this.scope.everySecond(this.updateTime);
    this.update();
  }

  override layout(): void {
    const { image_banner, txt_time, box_list } = this.shelf;
    const { top_offsetY, bottom_offsetY } = app;
    image_banner.y = BANNER - top_offsetY;
    txt_time.y = TIME - top_offsetY;
    box_list.y = LIST - top_offsetY;
    box_list.height = LIST_HEIGHT + top_offsetY + bottom_offsetY;
  }

  protected get period(): number {
    return app.player.GetActiveQiShu(EventType.DJZY);
  }

  private update(): void {
    this.shelf.list.scrollTo(0);
    this.updateList();
    this.animeList();
    this.updateTime();
  }

  private updateTime(): void {
    const event = app.activityMgr.getYysdDataByType(EventType.DJZY);
    if (!event) return;
    const rest = event.end_time - app.now;
    this.shelf.txt_time.text = rest > 0 ? `活动剩余时间：${Sync.getTimeShortStr8(rest)}` : '已结束';
  }
}
