import { MathUtil } from '../../../core/math/MathUtil';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { Worker } from '../Worker';
import { WorkStatus } from '../workerStates';
import { ACTION_INTERVAL, Action } from './Action';

const TALK_TIME = 1.5;
const FIRE_TIME = 8;
/** The row of `tb_phb_good` with what people say who work hard. */
const WORDS = 57;

const STEP_TALK = 1;
const STEP_FIRE = 2;

/** A burst of hard work, begun with a word. */
export class ActionWorkFire extends Action<Worker> {
  private timer = 0;
  private step = 0;

  override update(): boolean {
    this.timer -= ACTION_INTERVAL;
    if (this.timer > 0) return false;
    this.step++;
    if (this.step === STEP_TALK) this.talk();
    else if (this.step === STEP_FIRE) {
      this.timer = FIRE_TIME;
      this.owner.workStatus = WorkStatus.FIRE;
    } else this.owner.workStatus = WorkStatus.NONE;
    return this.step > STEP_FIRE;
  }

  /** Only who can be seen takes the time to speak. */
  private talk(): void {
    const { avatar } = this.owner;
    if (!avatar) return;
    const words: string[] = TemplateStore.getPhb_goodTempById(WORDS)?.word.split('|') ?? [''];
    avatar.speakString = words[MathUtil.randomRange(0, words.length - 1)];
    this.owner.speakEndTime = TALK_TIME;
    this.timer = TALK_TIME;
  }
}
