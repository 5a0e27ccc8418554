/*
 * Lets the player spend turns on a wheel of eight prizes and shows what the server has granted. A
 * draw sends the request and locks the button; the answer stores the prize and starts the wheel
 * towards its slot; the stop event shows the prize and unlocks the button. These steps share the
 * prize field, which is filled only while a prize waits to be shown. Apart from them, a frame loop
 * moves the pictures for as long as the wheel gives a rotation.
 */
import { app } from '../../../../core/app';
import { clock, timer } from '../../../../engine';
import type { OperationResult } from '../../../../net/protocol/OperationResult';
import { readPairs } from '../../../../net/protocol/OperationResult';
import { Sync } from '../../../../net/Sync';
import { SharedDefs } from '../../../../objects/SharedDefs';
import { ItemTipGrid } from '../../../../ui/page/cells/ItemTipGrid';
import { InsertedPanel } from '../../../../ui/page/InsertedPanel';
import { PageId } from '../../../../ui/registry/PageId';
import { assessment, percent, progress } from './points';
import { WheelSpinner } from './WheelSpinner';

const SLOTS = 8;
const SLOT = 360 / SLOTS;
const TURNS = 8;

/** A wheel of prizes, turned by what recordings and stores have done for the fans. */
export class FansAssessmentPanel extends InsertedPanel<'activity.HuoDongDaTing_FSKH1UI'> {
  private readonly wheel = new WheelSpinner(TURNS, undefined, undefined, SLOTS);
  private readonly asking = this.scope.asking(this.free);
  private prize: readonly number[] = [];

  protected override onOpen(): void {
    super.onOpen();
    const { view, scope, wheel } = this;
    const player = app.player;
    const prizes = assessment()?.reward ?? [];
    for (let i = 0; i < SLOTS; i++) {
      const cell = new ItemTipGrid(view[`grid${i + 1}` as 'grid1']);
      // The rewards are a flat list of items and counts in turn, so the slot with i = 2 reads
      // entries 4 and 5.
      cell.setData(prizes[2 * i], prizes[2 * i + 1], true);
      scope.add(() => cell.destroy());
    }
    this.turnTo(0);
    this.free();
    this.showPoints();
    scope.tap(view.btn_chou, this.draw);
    scope.tap(view.btn_add, () => app.uiRoot.general.open(PageId.FANS_WAY));
    scope.watch(player, ['TaskFskhExp', 'TaskFskhCount'], this.showPoints);
    scope.result('OPRATE_TASK_FSKH_REWARD', this.onPrize);
    scope.listen(wheel, WheelSpinner.EVENT_STOP, this.showPrize);
    timer.frameLoop(1, this, this.turn);
    scope.everySecond(this.updateTime);
  }

  /** What has been won is shown, also to whoever does not wait for the wheel. */
  protected override onClose(): void {
    super.onClose();
    this.showPrize();
  }

  private showPoints(): void {
    const { label_times, progress_jd, label_jd } = this.view;
    label_times.text = `剩余次数：${app.player.GetTaskFskhCount()}`;
    progress_jd.value = progress();
    label_jd.text = percent(progress());
  }

  private updateTime(): void {
    const { label_time } = this.view;
    const end = app.globalMgr.globalObj.GetActOpenTime(SharedDefs.GLOBAL_ACT_FSKH);
    const left = end - Math.floor(app.now);
    label_time.visible = left > 0;
    label_time.text = `${Sync.getTimeShortStr10(left)}后结束`;
  }

  private draw(): void {
    // A spin under way has to end first, since its prize is still waiting to be shown.
    if (this.wheel.isPlaying) return;
    if (app.player.GetTaskFskhCount() <= 0) {
      app.showTip('次数不足！~');
      return;
    }
    this.asking.ask(true, () => app.network.call_teak_fskh());
    this.view.btn_chou.disabled = true;
  }

  private onPrize({ object }: OperationResult): void {
    this.asking.answered();
    // After a silent line two answers may come at once.
    if (this.prize.length > 0) this.showPrize();
    this.prize = readPairs(object.reward);
    // The answer counts slots from 1, the wheel from 0.
    this.wheel.play(object.index - 1);
    // If the wheel has not started, no stop event can be expected, so the prize is shown at once.
    if (!this.wheel.isPlaying) this.showPrize();
  }

  private turn(): void {
    const rotation = this.wheel.getRotation(clock.delta);
    // A negative rotation means that there is nothing to move in this frame.
    if (rotation >= 0) this.turnTo(rotation);
  }

  private turnTo(rotation: number): void {
    const { image_zhen, image_select } = this.view;
    image_zhen.angle = rotation + SLOT / 2;
    // The needle glides and is set off by half a slot, while the highlight jumps by whole slots:
    // rotation 100 gives 122.5 for the one and 135 for the other.
    image_select.angle = SLOT * Math.floor((rotation % 360) / SLOT) + SLOT;
  }

  private showPrize(): void {
    const { prize } = this;
    // Emptied before the reward is shown, so that a prize appears once even if the wheel stops and
    // the panel closes.
    this.prize = [];
    this.free();
    if (prize.length > 0) app.uiRoot.topUnder.showReward(prize);
  }

  private free(): void {
    this.view.btn_chou.disabled = false;
  }
}
