/*
 * Shows how close the line-up came to a song's targets and lets the experience bar grow. setData
 * must store song and gain before onOpen draws the state so far and starts a timer for grow. grow
 * moves the bar to its new value or, if the level is full, to the end and on to rise, which sets
 * up the next level. The moves go through the experience accessor, so bar and text change
 * together, and both depend on needed.
 */
import { app } from '../../../core/app';
import { timer, tween } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const BEGIN = 300;
const MOVE = 300;

const levelText = (level: number) => `唱片熟练程度:Lv.${level}`;
const bonusText = (add: number) => `熟练度加成:唱片分数+${add}%`;

/** The line-up has reached what a song asks for: the company knows the song better now. */
export class MusicTargetPage extends PageBase {
  override readonly viewName = 'LuZhi2_MBDCUI';
  protected override _asset = [`${AssetPath.atlas_ui}luzhi_xs.atlas`];
  private song: Row<'tb_changpian'> | null = null;
  private gained = 0;
  /** What the bar shows, and for which level. */
  private needed = 0;
  private current = 0;

  setData(song: Row<'tb_changpian'> | null, gained: number): void {
    this.song = song;
    this.gained = gained;
  }

  protected override onOpen(): void {
    const { view, song } = this;
    view.view_up.visible = view.box_tips.visible = false;
    const record = song && app.musicRecordMgr.getRecordById(song.id);
    // Without a song or its record the page stays open with the level-up sign and the tips hidden,
    // and no bar runs.
    if (!song || !record) return;
    const { musicMgr } = app;
    const recording = musicMgr.getMusicRecordData(true);
    const isGold = recording?.goldState === 1;
    const slots = recording?.posInfoArr ?? [];
    this.showTargets(musicMgr.getRecordAttrTarget(song, isGold) ?? [], musicMgr.getMusicAttr(song, slots));
    // A song that is sung for the first time begins there.
    const level = Math.max(record.level, 1);
    const row = TemplateStore.getShulianTempById(level);
    view.label_sl.text = levelText(level);
    view.box_tips.visible = musicMgr.isArriveAttrTarget(song, slots, isGold);
    // The first time brings nothing yet.
    view.label_tips.text = bonusText(record.getSkillAdd());
    // Has to be set before experience, whose setter divides by it. A missing row gives 0, which
    // counts as the last level.
    this.needed = row?.music ?? 0;
    this.experience = record.exp;
    // At the last level the bar is full already, so nothing is left to run.
    if (this.needed > 0) timer.once(BEGIN, this, this.grow, [level]);
  }

  private showTargets(targets: readonly number[], values: readonly number[]): void {
    const { view } = this;
    for (const i of [1, 2] as const) {
      // Targets come as one flat list of type and target by turns: i = 1 takes positions 0 and 1,
      // i = 2 takes 2 and 3. A list with one pair hides the second line.
      const [type, target] = targets.slice(2 * i - 2, 2 * i);
      const isKnown = type !== undefined;
      view[`image_Attr${i}`].visible = view[`label_Attr${i}`].visible = isKnown;
      if (!isKnown) continue;
      view[`image_Attr${i}`].skin = getSkinByAttrType(type);
      view[`label_Attr${i}`].text = `${Math.floor(values[type] ?? 0)}/${Math.floor(target)}`;
    }
  }

  /** The bar with its text. Beyond the last level nothing more is needed. */
  private get experience(): number {
    return this.current;
  }
  private set experience(exp: number) {
    const { progress_exp, label_exp } = this.view;
    // This also keeps the division below from running with 0.
    const isMax = this.needed <= 0;
    this.current = exp;
    progress_exp.value = isMax ? 1 : exp / this.needed;
    label_exp.text = isMax ? 'MAX' : `${Math.floor(exp)}/${this.needed}`;
  }

  private grow(level: number): void {
    const { needed, current, gained } = this;
    // With 10 needed, 9 held and 3 gained the sum is 12: the bar runs to 10, and 2 go on to the
    // next level. A sum of exactly 10 rises too, with a rest of 0.
    const sum = current + gained;
    this.view.view_up.visible = sum >= needed;
    if (sum < needed) this.moveTo(sum);
    else this.moveTo(needed, () => this.rise(level + 1, sum - needed));
  }

  /** However much was gained, one new level is shown. */
  private rise(level: number, rest: number): void {
    const { label_sl, label_tips } = this.view;
    const row = TemplateStore.getShulianTempById(level);
    label_sl.text = levelText(level);
    label_tips.text = bonusText(row?.add ?? 0);
    // The same order as in onOpen: the setter below must already see the need of the new level.
    this.needed = row?.music ?? 0;
    this.experience = 0;
    // A rest larger than the need stops at a full bar, since no further rise is passed on here.
    if (this.needed > 0) this.moveTo(Math.min(rest, this.needed));
  }

  private moveTo(experience: number, done?: () => void): void {
    // The tween writes to the accessor, not to a plain field, so the setter redraws bar and text
    // as it goes. The cast is needed because the accessor is private.
    tween.to(this as unknown as { experience: number }, { experience }, MOVE, 'sineOut', done);
  }
}
