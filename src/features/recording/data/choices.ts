import { app } from '../../../core/app';
import { RecordQuality } from '../../../objects/qualities';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

/** A song that the player may choose. */
export class RecordChoice {
  name = '';
  quality = 0;
  /** Its genre. */
  type = 0;
  /** It belongs to one artist. */
  isZs = false;
  /** The award show looks for its genre. */
  isPj = false;
  isWish = false;
  isLock = false;
  /** The VIP level that opens it. */
  unLockVip = 0;
  isMenDian = false;
  protected song = 0;

  get id(): number {
    return this.song;
  }
  set id(id: number) {
    this.song = id;
    const row = TemplateStore.getChangpianTempById(id);
    if (row) {
      this.name = row.name;
      this.quality = row.quality;
      this.type = row.label[0];
      this.isZs = row.only_stars > 0;
    }
    this.isPj = app.singerMgr.isPjStyle(this.type);
    this.isWish = app.musicMgr.isWishRecord(id);
  }
}

/** A song that the player wants to be offered. */
export class WishRecord extends RecordChoice {
  oldID = 0;
  /** It has been recorded. */
  isRecord = false;
  star = 0;

  override get id(): number {
    return this.song;
  }
  override set id(id: number) {
    super.id = id;
    this.star = app.musicRecordMgr.getRecordById(id)?.starLv ?? 0;
  }

  clear(): void {
    this.song = 0;
    this.name = '';
    this.quality = 0;
    this.type = 0;
    this.isZs = false;
    this.isPj = false;
    this.isWish = false;
  }
}

/** One of the records that the studio offers. */
export class OfferedRecord {
  guide_id = 0;
  /** The stars of the player's own copy. */
  starLv = 0;
  isVipLock = false;
  unLockVip = 0;
  isLock = false;
  readonly quality: number;
  private gold = false;

  constructor(
    readonly index: number,
    readonly id: number,
    readonly name: string,
    /** What the studio thinks of it. */
    readonly baseScore: number,
  ) {
    this.quality = TemplateStore.getChangpianTempById(id)?.quality ?? 0;
  }

  /** Only good songs go for gold: a simpler one is locked then. */
  get isGold(): boolean {
    return this.gold;
  }
  set isGold(isGold: boolean) {
    this.isLock = isGold && this.quality < RecordQuality.SR;
    this.gold = isGold && !this.isLock;
  }
}

/** A skill of a tutor that can help a recording. */
export class TutorSkillSlot {
  skillLv = 0;
  readonly skillName: string;

  constructor(
    readonly tutorID: number,
    readonly skillID: number,
  ) {
    this.skillName = TemplateStore.getDaoshi_skillTempById(skillID)?.name ?? '';
    const tutor = this.tutor;
    const place = tutor?.skills.indexOf(skillID) ?? -1;
    if (place >= 0) this.skillLv = tutor!.getSkillLvByIndex(place);
  }

  get tutor() {
    return app.tutorMgr.getTutorById(this.tutorID);
  }

  get skillDesc(): string {
    return app.tutorMgr.getSkillDesc(this.skillID, this.skillLv);
  }
}

/** What the page of the result shows. */
export interface RecordResultData {
  /** 0 a recording, 1 a release or a synthesis. */
  type: number;
  cpID: number;
  cpTemp: Row<'tb_changpian'> | null;
  name: string;
  posInfo: readonly number[];
  /** [item, count …]. */
  reward: readonly number[];
  /** Points of the district that were won, and those before. */
  jifen: number;
  old_jifen: number;
  gener_exp: number;
  /** One of the `SALES_TYPE_` codes. */
  state: number;
  total_sale: number;
  cpExp: number;
}

/** What the page of the new fans shows. */
export interface MusicFansData {
  /** For each place on the stage, the fans before and those that came: [before, added …]. */
  add_fans: readonly number[];
  /** The venue. */
  fans_id: number;
  posInfo: readonly number[];
  totalFans?: number;
  /** How well the venue was filled, from 1 to 6. */
  fans_lv?: number;
  build_sale?: number;
}

/** What has brought the sales of a record, in one row of its analysis. */
export interface RecordAnalyzeItem {
  icon: string;
  name: string;
  curValue: number;
  maxValue: number;
  /** Where the player can do something for it, −1 for nowhere. */
  pageID: number;
  tabID: number;
  /** A count of matching genres. */
  isBQ: boolean;
}
