/*
 * Shows a place of the day and leads it from empty through running to collected. New data redraws
 * the whole cell, and while a gig runs a loop counts down and offers the reward as soon as the
 * time is up. A tap goes by the same state: it looks for a gig, collects the reward or opens the
 * page for speeding up.
 */
import { app } from '../../../core/app';
import { HOUR } from '../../../core/time';
import { timer } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { GigCell, placeName } from './GigCell';
import { GigRequest, GigState, rewardOf, taskOf } from './gigs';
import { askGigs } from './requests';
import { type Gig, isOver } from './TonggaoMgr';

const FINISH = 0;

/** One of the five places of the day, with the gig that fills it. */
export class GigTaskRow extends GigCell {
  private gig: Gig | undefined;
  private readonly collecting = this.scope.asking();

  override set dataSource(gig: Gig | null) {
    // Comes before the early return, or the countdown of an earlier gig would go on drawing into
    // this cell.
    timer.clear(this, this.count);
    this.gig = gig ?? undefined;
    this.clear();
    if (!gig) return;
    this.view.label_type0.text = `${placeName(gig.index)}：`;
    // A request to collect is settled once the gig no longer has a reward waiting.
    this.collecting.answered(() => !isOver(gig));
    if (gig.id) this.showGig(gig);
    else this.showEmpty(gig);
  }

  private showEmpty({ index, isCur }: Gig): void {
    const { view } = this;
    view.image_bg.skin = `${AssetPath.ui}tonggao/tu_mqdi2_2.png`;
    view.label_type1.text = '暂未安排';
    view.box_tip.visible = true;
    // With places 0 and 1 filled, place 2 can take a gig, while place 3 tells the player to fill
    // place 2 first.
    view.label_tip.text = isCur ? '请前往接取通告' : `请先进行${placeName(index - 1)}的任务安排`;
    if (!isCur) return;
    const hours = app.tonggaoMgr.getThLimitTimeByIndex(index);
    view.box_limit2.visible = true;
    view.label_limit2.text = `可安排行程：${hours}小时`;
    this.showButton('接 取');
  }

  private showGig(gig: Gig): void {
    const { view } = this;
    const task = taskOf(gig.id);
    if (!task) return;
    const { player } = app;
    this.showTask(task, gig.score, rewardOf(gig.id, player, app.groupMgr));
    if (gig.state === GigState.COMPLETED) view.image_ywc.visible = true;
    else if (isOver(gig)) this.showButton('领 取');
    else {
      this.showButton('加 速');
      // `time` is the moment of the end and 0 before the start; until then the planned length from
      // the template is shown.
      if (gig.time) {
        timer.loop(1000, this, this.count);
        this.showRest(gig);
      } else view.label_time.text = `预计时间\n${Sync.getTimeShortStr2(task.time * HOUR)}`;
    }
  }

  private showRest({ time }: Gig): void {
    // In the very second of the end `isOver` is still false and the rest is 0.
    const rest = Math.max(time - app.now, 0);
    this.view.label_time.text = `剩余时间\n${Sync.getTimeShortStr2(rest)}`;
  }

  /** The gig may end before the server says so. */
  private count(): void {
    const { gig } = this;
    if (!gig) return;
    if (!isOver(gig)) {
      this.showRest(gig);
      return;
    }
    // Stopping the loop here keeps `UPDATE` from being asked again a second later.
    timer.clear(this, this.count);
    this.view.label_time.text = '';
    this.showButton('领 取');
    askGigs(GigRequest.UPDATE);
  }

  protected override act(): void {
    const { gig } = this;
    if (!gig || gig.state === GigState.COMPLETED) return;
    const { id, index } = gig;
    // An empty place has to be ruled out first, for `isOver` is false for it too and it would land
    // in the last branch.
    if (!id) app.open(PageId.TONGGAO_JQTG_PAGE, index);
    else if (isOver(gig)) this.collecting.ask(true, () => askGigs(GigRequest.COLLECT, index));
    else app.open(PageId.TONGGAO_RESET_PAGE, FINISH, index);
  }
}
