/*
 * Draws one activity as an icon that opens its page when tapped. The panel builds it anew with
 * each rebuild, then feeds it the seconds left and the state of its dot; the button itself keeps
 * no clock and asks no manager.
 */
import { EffectTable } from '../../core/assets/EffectTable';
import { Image } from '../../engine';
import { Sync } from '../../net/Sync';
import { EffectSprite } from '../../ui/effects/EffectSprite';
import { ItemViewBase } from '../../ui/page/ItemViewBase';
import { PageId } from '../../ui/registry/PageId';
import { openPage } from '../../ui/root/openPage';
import type { Activity } from './activities';

const DOT = 'ui/hud/tu_tips1.png';

/** The way to an activity, with the time that is left and a red dot when something waits there. */
export class HudActivityButton extends ItemViewBase {
  override readonly viewName = 'component.HudT_HDUI';
  /**
   * Made when something is due for the first time, then kept for the next time.
   */
  private dot: Image | undefined;
  private shine: EffectSprite | undefined;

  constructor(private readonly activity: Activity) {
    super();
    const { btn_Icon, txt_rank, box_time } = this.view;
    btn_Icon.skin = activity.icon;
    txt_rank.visible = false;
    box_time.visible = false;
    // Only the ranking rush shines.
    if (activity.pageID === PageId.MASSES_RANK_PAGE) this.showShine();
    this.scope.tap(btn_Icon, openPage, [activity.pageID]);
  }

  get pageID(): number {
    return this.activity.pageID;
  }
  get activityName(): string {
    return this.activity.name;
  }

  /** Seconds that are left; nothing is shown below 0. */
  setTime(seconds: number): void {
    const { box_time, txt_time } = this.view;
    // At exactly 0 the box still shows; a negative number hides it and leaves the old text in
    // place.
    box_time.visible = seconds >= 0;
    if (seconds >= 0) txt_time.text = Sync.getTimeShortStr8(seconds);
  }

  updataRed(isDue: boolean): void {
    if (!isDue) {
      this.dot?.removeSelf();
      return;
    }
    this.dot ??= new Image(DOT);
    // Measured from the right edge of the icon: a width of 100 would put the dot at x 62.
    this.dot.position.set(this.view.btn_Icon.width - 38, -10);
    this.addChild(this.dot);
  }

  protected override onDestroy(): void {
    // A dot that was taken off has no parent, so destroying the button's children would not reach
    // it.
    this.dot?.destroy();
    this.shine?.destroy();
    super.onDestroy();
  }

  private showShine(): void {
    this.shine = this.addChild(new EffectSprite(EffectTable.EFFECT_CB_TX));
    this.shine.blendMode = 'add';
    this.shine.position.set(-4, -8);
    this.shine.play(true);
  }
}
