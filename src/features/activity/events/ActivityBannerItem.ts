/*
 * Shows one timed event in the hall and opens its page on a click. The owner hands over the
 * event's window through the dataSource setter, which stores it and draws picture, details,
 * countdown and red dot. Whether the event is only announced, runs or is over is worked out anew
 * from the window and app.now at each tick and click, so no stage is stored.
 */
import { app } from '../../../core/app';
import { type Node, timer, tween, type ViewOf } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { EventType, type TimedEventWindow } from '../../../objects/global/timedEvents';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistIdentifyImg } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { wishesOf } from '../wish/prizes';
import { type EventPage, isEventDue } from './eventPages';
import { skinGiftOf } from './skinGift';

type Small = 'activity.activity_c.YinYueShengDianT_1UI';
type Large = 'activity.activity_c.YinYueShengDianT_2UI';

/** Leads to a timed event, and tells how long it goes on or when it begins. */
export class ActivityBannerItem extends ItemViewBase {
  override readonly viewName: Small | Large;
  private event: TimedEventWindow | undefined;

  constructor(
    private readonly place: EventPage,
    /** Hidden while the event is open. */
    private readonly hall: Node,
  ) {
    super();
    const folder = 'activity.activity_c.YinYueShengDianT_';
    // Set only after super(), since place is a parameter property and has no value before that;
    // the base constructor can read neither.
    this.viewName = place.type === EventType.XYZM ? `${folder}2UI` : `${folder}1UI`;
  }

  get type(): number {
    return this.place.type;
  }

  protected override onCreate(): void {
    this.scope.tap(this.view.box_click, this.onClick);
  }

  override set dataSource(event: TimedEventWindow | null) {
    // A null leaves the last window and its drawing in place.
    if (!event) return;
    this.event = event;
    this.updateUI();
  }

  /** The event is announced, but has not begun. */
  private get isPreOpen(): boolean {
    const { event } = this;
    return !!event && event.khd_opentime !== 0 && app.now < event.start_time;
  }

  private updateUI(): void {
    const { view, type } = this;
    view.img_pic.skin = `${AssetPath.ui}yinyueshengdian1/${this.place.picture}.jpg`;
    // Hidden first, because an outfit that isn't found ends the method early and would leave a dot
    // from an earlier call.
    view.img_red.visible = false;
    if (type === EventType.XYZM) this.showWished(view as ViewOf<Large>);
    else if (!this.showOutfit()) return;
    this.scope.everySecond(this.updateTimer);
    view.img_red.visible = isEventDue(this.place);
  }

  /** Whom the period of the wishes features. */
  private showWished(view: ViewOf<Large>): void {
    // Before the start the period comes from the window itself, afterwards from the player.
    const period = this.isPreOpen ? this.event!.parameter : app.player.GetActiveQiShu(EventType.XYZM);
    const artist = TemplateStore.getArtistTempById(wishesOf(period)?.star[0] ?? 0);
    if (!artist) return;
    view.img_type.skin = getArtistIdentifyImg(artist.identity);
    view.lab_name.text = artist.name;
    view.img_star.skin = app.starMgr.getStarIcon(artist.id);
  }

  /** Shows whose outfit is sold. Tells whether there is anything to tell of the event. */
  private showOutfit(): boolean {
    const { lab_desc, img_skin } = this.view as ViewOf<Small>;
    const isGift = this.type === EventType.PFLB;
    lab_desc.visible = img_skin.visible = isGift;
    if (!isGift) return true;
    // The event is there: updateUI runs only from the setter, after the window is stored.
    const found = skinGiftOf(this.event!.parameter);
    const artist = TemplateStore.getArtistTempById(found?.gift.yr_id ?? 0);
    // False makes updateUI stop before the countdown and the dot.
    if (!found || !artist) return false;
    lab_desc.text = `${artist.name}限定皮肤`;
    img_skin.skin = `${AssetPath.icon}${found.outfit.icon}.png`;
    return true;
  }

  private updateTimer(): void {
    const { view, event, isPreOpen } = this;
    if (!event) return;
    const now = app.now;
    view.lab_jiesuo.visible = !isPreOpen;
    view.box_mask.visible = isPreOpen;
    // The start counts as open and the end as over: with 1000 and 5000, 999 still waits, 4999 has
    // one second left and 5000 is past.
    if (isPreOpen) view.label_time.text = `倒计时：${Sync.getTimeShortStr9(event.start_time - now)}`;
    else if (event.start_time <= now && now < event.end_time)
      view.lab_jiesuo.text = `${Sync.getTimeShortStr9(event.end_time - now)}后结束`;
    else {
      view.lab_jiesuo.text = '已结束';
      timer.clear(this, this.updateTimer);
    }
  }

  private onClick(): void {
    // Pages marked isAlwaysOpen skip this wait and open during the announcement.
    if (this.isPreOpen && !this.place.isAlwaysOpen) {
      const rest = this.event!.start_time - app.now;
      app.showTip(`${Sync.getTimeShortStr8(rest)}后开启`);
      return;
    }
    app.uiRoot.general.open<number>(this.place.page, null, null, this.hall);
  }

  protected override onDestroy(): void {
    // The hall slides a banner in with the banner as the timer's caller and the tween's target, so
    // both must end with it.
    timer.clearAll(this);
    tween.clearAll(this);
    super.onDestroy();
  }
}
