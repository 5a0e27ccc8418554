import { app } from '../../../../core/app';
import { SoundMgr } from '../../../../core/assets/SoundMgr';
import { StringUtil } from '../../../../core/text/StringUtil';
import type { ViewOf } from '../../../../engine';
import { stampOf } from './pictures';

/** What he calls when so many seconds are left. */
const calls: Readonly<Record<number, string>> = {
  3: '{0}，第一次！',
  2: '{0}，第二次！',
  1: '{0}，最后一次！',
};
const FULL = 100;

/** Calls the prices, counts the last seconds and swings the hammer. */
export class Auctioneer {
  private seconds = -1;

  constructor(private readonly view: ViewOf<'JingPaiUI'>) {}

  say(text: string): void {
    this.view.txt_call.text = text;
  }

  /** The time that a lot has left, of all that it had. Runs in every frame. */
  showTime(left: number, all: number, price: number): void {
    const { pro, txt_time, ani_knock } = this.view;
    // Steps that nobody can see would be drawn for nothing.
    pro.value = all > 0 ? Math.round(FULL * 4 * (1 - left / all)) / (FULL * 4) : 1;
    const seconds = Math.ceil(left / 1000);
    if (seconds === this.seconds) return;
    this.seconds = seconds;
    txt_time.text = seconds;
    if (!(seconds in calls) || price === 0) return;
    this.say(StringUtil.substitute(calls[seconds], price));
    app.soundMgr.playSound(SoundMgr.SOUND_34);
    ani_knock.play(0, false);
  }

  /** The lot is gone, or nobody wanted it. */
  hammer(isSold: boolean): void {
    const { ani_knock, image_stamp } = this.view;
    image_stamp.skin = stampOf(isSold);
    this.say(isSold ? '成交！' : '流拍……');
    ani_knock.stop();
    app.soundMgr.playSound(isSold ? SoundMgr.SOUND_13 : SoundMgr.SOUND_14, 1, null, null, 0, 300);
  }

  rewind(): void {
    this.seconds = -1;
    this.view.ani_knock.gotoAndStop(0);
    this.view.ani_stamp.gotoAndStop(0);
  }
}
