/*
 * Shows one prize of the timeline, either with the player's result or with a countdown to its next
 * stage. setData chooses between the two, and a loop started in the constructor refreshes the
 * countdown. When the time is up, onEnd tells the owner, who is expected to fetch new data and
 * call setData again. The loop runs until clear is called.
 */
import { app } from '../../../../../core/app';
import { StringUtil } from '../../../../../core/text/StringUtil';
import { timer, tween, type ViewOf } from '../../../../../engine';
import { Sync } from '../../../../../net/Sync';
import { TemplateStore } from '../../../../../templates/TemplateStore';
import { AwardState } from '../../awardDay';
import { Outcome, type PrizeThemeRecord } from './prizeRecords';

const ARTIST = 0;
const waiting: Readonly<Record<number, string>> = {
  [AwardState.NOMINATING]: '{0}后公布入围名单',
  [AwardState.WAITING]: '{0}后进行颁奖',
};

/** A prize on the way through the day. */
export class SingerProcessNode {
  /**
   * 0 means that no countdown is running; countDown then returns at once.
   */
  private endTime = 0;
  private pattern = '';

  constructor(
    private readonly view: ViewOf<'PingJiang_JXLCUI'>['view_info1'],
    /** What was waited for has come. */
    private readonly onEnd: () => void,
  ) {
    view.visible = false;
    timer.loop(500, this, this.countDown);
  }

  setData(record: PrizeThemeRecord): void {
    const { label_name, label_player } = this.view;
    this.endTime = 0;
    label_name.text = TemplateStore.getPrize_themeTempById(record.id)?.name ?? '';
    if (record.state === Outcome.OPEN) {
      const [state, endTime, theme] = app.singerMgr.getSingerAwardState();
      // Only the prize now under way counts down, and only in a state listed in waiting. Other
      // open prizes show their fixed text.
      const pattern = theme === record.id ? waiting[state] : undefined;
      label_player.text = pattern ? '' : record.stateStr;
      if (!pattern) return;
      this.endTime = endTime;
      this.pattern = pattern;
      this.countDown();
      return;
    }
    const isForArtist = TemplateStore.getPrize_eventTempById(record.eventID)?.type === ARTIST;
    // A nominated or winning record gets a name after its text, the artist's for event type 0 and
    // the company's otherwise. After a miss both names are empty, so only the text remains.
    label_player.text = record.stateStr + (isForArtist ? record.starName : record.cpName);
  }

  show(delay: number): void {
    const { view } = this;
    view.visible = true;
    view.scaleBoth(0);
    tween.to(view, { scaleX: 1, scaleY: 1 }, 300, 'backOut', undefined, delay);
  }

  clear(): void {
    timer.clearAll(this);
    tween.clearAll(this.view);
  }

  private countDown(): void {
    if (this.endTime === 0) return;
    const left = this.endTime - app.now;
    if (left > 0) {
      this.view.label_player.text = StringUtil.substitute(this.pattern, Sync.getTimeShortStr5(left));
      return;
    }
    // Reset before the call, so that the loop reports the end once and not again every half second
    // while the answer is awaited.
    this.endTime = 0;
    this.onEnd();
  }
}
