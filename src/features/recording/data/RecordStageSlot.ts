import { TextHelper } from '../../../core/text/TextHelper';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { StarData } from '../../artists/StarData';

/** One place on the stage, and who stands there. */
export class RecordStageSlot {
  /** The two attributes that count here. */
  readonly attrArr: readonly [number, number];
  /** The identity that an artist needs here, 0 for any. */
  readonly posType: number;
  /** The genre of the place in a gold challenge, else 0. */
  readonly posStyle: number;
  readonly cpStyle: number;
  /** Kept for the artist whose song it is. */
  readonly isSpecialPos: boolean;
  isIgnorePosType = false;
  /** The song belongs to who stands here. */
  isSpecial = false;
  isNpc = false;
  /** What the artist adds to the record. */
  force = 0;

  // Places may ask for others before they open.
  isNeedLock = false;
  isOpen = true;
  /** The place has just opened: that is shown once. */
  isPlayLock = false;
  /** The conditions that have come nearer or gone further, by their place. */
  changeLockArr: number[] = [];

  private seated: StarData | null = null;
  private conditions: readonly number[] = [];

  constructor(
    readonly cpTemp: Row<'tb_changpian'>,
    /** Counts from 0. */
    readonly index: number,
    isGold = false,
  ) {
    const { attr, star_pos, position_style, label, only_stars } = cpTemp;
    this.attrArr = [attr[2 * index], attr[2 * index + 1]];
    this.posType = star_pos[index] ?? 0;
    this.posStyle = isGold ? (position_style[index] ?? 0) : 0;
    this.cpStyle = label[0];
    this.isSpecialPos = only_stars > 0 && index === 0;
  }

  get star(): StarData | null {
    return this.seated;
  }
  set star(star: StarData | null) {
    this.seated = star;
    this.isNpc = false;
    this.isSpecial = !!star && star.starId === this.cpTemp.only_stars;
  }

  /** Seats somebody who belongs to no company. */
  setNpc(artist: number): void {
    const row = TemplateStore.getArtistTempById(artist);
    const star = new StarData(artist - 1);
    star.starId = artist;
    star.starName = TextHelper.getPlayerName(row?.name ?? '');
    star.starAllName = star.starName;
    star.starStage = 1;
    star.starLv = 1;
    star.starXing = 1;
    [star.attrTianFu, star.attrJiQiao, star.attrQiZhi, star.attrYiShu, star.attrCaihua] =
      row?.npc_attribute ?? [0, 0, 0, 0, 0];
    star.energy = star.maxEnergy;
    this.star = star;
    this.isNpc = true;
  }

  /** What opens the place: [genre, seated artists who are good at it, needed ones …]. */
  get openCondition(): readonly number[] {
    return this.conditions;
  }
  set openCondition(conditions: readonly number[]) {
    if (conditions.length % 3 !== 0) return;
    this.changeLockArr = [];
    for (let i = 0; i < conditions.length; i += 3)
      if (conditions[i + 1] !== this.conditions[i + 1]) this.changeLockArr.push(i / 3);
    this.conditions = conditions;
  }

  checkLockState(): void {
    const isMet = this.conditions.every((have, i, all) => i % 3 !== 1 || have >= all[i + 1]);
    if (!isMet) {
      this.isPlayLock = false;
      this.star = null;
    } else if (!this.isOpen) this.isPlayLock = true;
    this.isOpen = isMet;
  }
}

/** The empty stage of a song. */
export function stageOf(record: number, isGold = false): RecordStageSlot[] {
  const row = TemplateStore.getChangpianTempById(record);
  return Array.from({ length: row?.star_number ?? 0 }, (_, i) => new RecordStageSlot(row!, i, isGold));
}
