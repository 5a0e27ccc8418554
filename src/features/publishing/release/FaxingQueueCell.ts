/*
 * Draws one release of the queue and sells its immediate end. Setting dataSource fills the cell
 * and, for a running release, starts a loop of one second in which count renews clock, bar and
 * price. The price stays in a field that finish reads on a tap, so showPrice must run whenever
 * time, diamonds or player bits change.
 */
import { app } from '../../../core/app';
import { MINUTE } from '../../../core/time';
import { timer } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { itemIds } from '../../../objects/player/itemIds';
import { PlayerData } from '../../../objects/player/PlayerData';
import { getRecordQualitySkinByType } from '../../../ui/display/pictures';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { UIColor } from '../../../ui/registry/UIColor';
import type { ReleaseRecord } from '../records';
import { recordTitle } from '../recordTitle';
import { finishPrice } from '../releaseRules';

const NAME_WIDTH = 13;
const REWARDS = 3;
const FINISH_NOW = 2;

/** A release that runs or waits for its turn. */
export class FaxingQueueCell extends ItemViewBase {
  override readonly viewName = 'component.FaXingBu1T_FXDLUI';
  private cover!: RecordIcon;
  private release!: ReleaseRecord;
  private price = 0;

  protected override onCreate(): void {
    const { view, scope } = this;
    this.cover = new RecordIcon(view.view_cp);
    this.initGridView('grid{0}', 0, REWARDS);
    scope.add(() => this.cover.clear());
    scope.tap(view.btn_quick, this.finish);
    scope.watch(app.player, ['Diamond', 'PlayerBit'], this.showPrice);
  }

  override set dataSource(release: ReleaseRecord) {
    const { view, cover } = this;
    const isRunning = release.time !== 0;
    this.release = release;
    view.txt_name.innerHTML = recordTitle(release.name, NAME_WIDTH);
    view.image_state.skin = getRecordQualitySkinByType(release.state);
    cover.setData(release.id, 0, release.gold_state === 1, false, release.compound_info);
    this.updateGridView(release.reward);
    view.box_xfing.visible = isRunning;
    view.txt_len.visible = !isRunning;
    view.txt_len.text = `时长：${release.total_time}m`;
    // The cell may have shown another release before; its loop has to end first, or it would go on
    // for one that just waits.
    timer.clear(this, this.count);
    if (isRunning) timer.loop(1000, this, this.count);
    this.count();
  }

  /** Seconds that the release still takes. */
  private get rest(): number {
    const { time, total_time } = this.release;
    // A waiting release has time 0 and its whole length ahead. For a running one time is the
    // second at which it ends, and rest stays at 0 once that is past.
    return time === 0 ? MINUTE * total_time : Math.max(0, time - app.now);
  }

  private count(): void {
    const { view, rest, release } = this;
    view.txt_time.text = Sync.getTimeShortStr2(Math.ceil(rest));
    // 20 minutes in total with 300 seconds left give 1 - 300 / 1200 = 0.75, and a waiting release
    // gives 0. A total of 0 shows a full bar instead of dividing by it.
    view.pro.value = release.total_time ? 1 - rest / (MINUTE * release.total_time) : 1;
    if (rest === 0) timer.clear(this, this.count);
    this.showPrice();
  }

  private showPrice(): void {
    // The watch from onCreate can fire before the cell has a release, and rest needs one.
    if (!this.release) return;
    const { txt_num } = this.view;
    // Ending costs nothing until this bit is set.
    this.price = app.player.GetPlayerBit(PlayerData.BIT_FIRST_FAXING) ? finishPrice(this.rest) : 0;
    txt_num.text = this.price;
    txt_num.color = app.player.GetDiamond() >= this.price ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
  }

  private finish(): void {
    if (app.itemMgr.checkItemCount([itemIds.ITEM_DIAMOND, this.price]))
      app.network.call_faxing_end(this.release.index, FINISH_NOW);
  }
}
