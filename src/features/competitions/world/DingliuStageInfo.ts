import { app } from '../../../core/app';
import { StringUtil } from '../../../core/text/StringUtil';
import { EventDispatcher } from '../../../engine/events/EventDispatcher';
import { Sync } from '../../../net/Sync';
import { nameOf, roundOf, showsWinners } from './stages';

/** The short duration until a time, in a text; nothing once it is over. */
function until(end: number, text = '{0}'): string {
  const rest = end - app.now;
  return rest < 0 ? '' : StringUtil.substitute(text, Sync.getTimeShortStr8(rest));
}

/** Where the season of the world draft stands. */
export class DingliuStageInfo extends EventDispatcher {
  static readonly STAGE_CHANGE = 'STAGE_CHANGE';

  /** When the stage and the season end, in seconds. */
  stageEndTime = 0;
  endTime = 0;
  private current = 0;

  get stage(): number {
    return this.current;
  }
  set stage(stage: number) {
    if (stage === this.current) return;
    this.current = stage;
    this.event(DingliuStageInfo.STAGE_CHANGE);
  }

  getStageName(stage: number): string {
    return nameOf(stage) ?? '';
  }

  /** The round of the knock-out from 0, -1 in the auditions. */
  getStageType(): number {
    return roundOf(this.stage);
  }

  isShowResult(): boolean {
    return showsWinners(this.stage);
  }

  getHXTimeTips(): string {
    return this.stage === 0 ? until(this.stageEndTime, '海选倒计时：{0}') : '';
  }

  getJSTimeTips(): string {
    return until(this.stageEndTime, `{0}后开始${this.getStageName(this.stage + 1)}`);
  }

  getDingliuEndTime(): string {
    return until(this.endTime);
  }
}
