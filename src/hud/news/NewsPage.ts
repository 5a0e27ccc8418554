/*
 * Types a headline on a timer and, depending on its type, shows a record, a prize or sales figures
 * with it. `setData` prepares the headline and must come before `onOpen`, which picks the visible
 * parts by type and starts the timer. `go` then runs on that timer and moves both the typing and
 * the clock, while the smaller news restart themselves through their tween.
 */
import { app } from '../../core/app';
import { StringUtil } from '../../core/text/StringUtil';
import { TextHelper } from '../../core/text/TextHelper';
import { clock, timer, tween } from '../../engine';
import { Sync } from '../../net/Sync';
import { TemplateStore } from '../../templates/TemplateStore';
import { HtmlTextHelper } from '../../ui/display/HtmlTextHelper';
import { getRecordQualitySkinByType } from '../../ui/display/pictures';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { type Headline, headline, lengthOf, TYPE_GTGZ, TYPE_SJ, TYPE_WJXW, typed } from './headlines';

const LETTER_EVERY = 100;
/** Texts that run below the news, with a gap for an artist. */
const TICKER = 96;
const TICKER_START = 561;
const TICKER_TIME = 8000;

/** The news tell of a success: the headline is typed, a clock runs, and smaller news pass below. */
export class NewsPage extends PageBase {
  static readonly TYPE_GTGZ = TYPE_GTGZ;
  static readonly TYPE_WJXW = TYPE_WJXW;
  static readonly TYPE_SJ = TYPE_SJ;

  override readonly viewName = 'XinWen_GTGZUI';
  protected override _asset = [`${AssetPath.atlas_ui}xinwen.atlas`];
  protected override _isTweenOpen = false;
  private type = TYPE_GTGZ;
  /** Nothing to say until `setData`. */
  private headline: Headline = { title: '', pieces: [], template: '' };
  /**
   * How many letters the next step draws; one more than the headline has means that typing is
   * over.
   */
  private letters = 0;
  private begun = 0;
  private second = 0;

  setData(type: number, player: string, detail = '', third = ''): void {
    const { label_title, label_sale, image_cppj } = this.view;
    this.type = type;
    this.headline = headline(type, player, detail, third);
    label_title.text = this.headline.title;
    if (type === TYPE_WJXW) {
      label_sale.text = TextHelper.sampleNum(Number(detail));
      // Starts at nothing, so that `go` can let the figure grow once the headline is complete.
      label_sale.scaleBoth(0);
    }
    if (type === TYPE_SJ) image_cppj.skin = getRecordQualitySkinByType(Number(third));
  }

  protected override init(): void {
    const { box_news, box_record, image_pj, label_sale } = this.view;
    for (const part of [box_news, box_record, image_pj, label_sale]) part.visible = false;
  }

  protected override onOpen(): void {
    const { box_news, box_record, image_pj, label_sale } = this.view;
    const isRecord = this.type === TYPE_SJ;
    box_record.visible = isRecord;
    box_news.visible = !isRecord;
    image_pj.visible = this.type === TYPE_GTGZ;
    label_sale.visible = this.type === TYPE_WJXW;
    this.begun = clock.now;
    // The loop goes on after the last letter, because the clock depends on it too.
    timer.loop(LETTER_EVERY, this, this.go);
    if (!isRecord) this.runTicker();
  }

  private go(): void {
    if (this.type !== TYPE_SJ) this.runClock();
    const total = lengthOf(this.headline);
    // Not `>=`: with 3 letters, the step where `letters` is 3 still has to draw the last one.
    if (this.letters > total) return;
    const { label_content, lab_typer1, label_sale } = this.view;
    const label = this.type === TYPE_SJ ? lab_typer1 : label_content;
    HtmlTextHelper.setHtmlText(label, typed(this.headline, this.letters));
    // Goes on by at least one letter, and catches up by the clock when steps come late: 1000 ms
    // after the start the count is at least 10, however few steps have run.
    this.letters = Math.max(this.letters + 1, Math.floor((clock.now - this.begun) / LETTER_EVERY));
    // True in one step at most, since the next call returns before it gets here; the figure
    // therefore grows once.
    if (this.letters > total && this.type === TYPE_WJXW)
      tween.to(label_sale, { scaleX: 1, scaleY: 1 }, 300, 'backOut', undefined, 100);
  }

  private runClock(): void {
    const second = Math.floor((clock.now - this.begun) / 1000);
    // Steps come several times a second, but the labels change and `label_mao` blinks once per
    // full second.
    if (second === this.second) return;
    this.second = second;
    const { label_hour, label_min, label_mao } = this.view;
    const now = app.now * 1000;
    label_hour.text = Sync.getHours(now);
    label_min.text = StringUtil.paddingLeft(Sync.getMinutes(now), '0', 2);
    label_mao.visible = !label_mao.visible;
  }

  private runTicker(): void {
    const { label_tips } = this.view;
    const texts: string[] = TemplateStore.getPhb_goodTempById(TICKER)?.word.split('|') ?? [];
    const artist = pick(TemplateStore.data.tb_artist ?? []);
    label_tips.text = StringUtil.substitute(pick(texts), artist?.name ?? '');
    // The width has to match the new text, because the tween ends at minus that width, where the
    // text has just left on the left side.
    label_tips.width = label_tips.textWidth;
    label_tips.x = TICKER_START;
    // The time is fixed, so a longer text passes faster. On arrival a new text is picked and
    // starts again from the right.
    tween.to(label_tips, { x: -label_tips.width }, TICKER_TIME, 'linear', () => this.runTicker());
  }
}

/**
 * An empty list gives index 0 and so undefined, which the callers have to expect.
 */
const pick = <T>(list: readonly T[]): T | undefined => list[Math.floor(Math.random() * list.length)];
