import { app } from '../../core/base/app';
import { highestFirst } from '../../core/base/highestFirst';
import { StringUtil } from '../../core/base/text/StringUtil';
import { EngineEvent } from '../../engine/events/EngineEvent';
import { TutorData } from '../../objects/company/TutorData';
import { SharedDefs } from '../../objects/SharedDefs';
import { ObjectManager } from '../../objects/sync/ObjectManager';
import { SyncEvent } from '../../objects/sync/SyncEvent';
import type { UpdateMask } from '../../objects/sync/UpdateMask';
import { TemplateStore } from '../../templates/TemplateStore';
import { BagItem } from '../items/BagItem';
import { Tutor } from './Tutor';

const { MAX_TUTOR_INI, MAX_TUTOR_STR, TUTOR_BIT_BUSINESSING } = TutorData;
/** The bag that parts of tutors seem to lie in. */
const PARTS_BAG = 2;
const FAMOUS = 5;
const STAGES = [1, 2, 3, 4, 5] as const;

const forceOf = ({ force }: Tutor) => force;
const levelOf = ({ lv }: Tutor) => lv;
const qualityOf = ({ quality }: Tutor) => quality;
const isOwned = ({ id }: Tutor) => id > 0;

/** The tutors of the company. Fires `CHANGE`, after an update with the places of those who changed. */
export class TutorMgr extends TutorData {
  static TUTOR_MAX_NUM = 0;
  /** A tutor has been chosen. Value: his id in a list, as JSON. */
  static readonly TUTOR_SEL_EVENT = 'tutor_sel_event';

  private records: readonly Tutor[];

  constructor() {
    super();
    TutorMgr.TUTOR_MAX_NUM = TemplateStore.data.tb_daoshi?.length ?? 0;
    this.records = Array.from({ length: TutorMgr.TUTOR_MAX_NUM }, (_, i) => new Tutor(i));
    this._after_update = this.onUpdate;
  }

  /** The best ones first. */
  get tutors(): Tutor[] {
    return this.records.filter(isOwned).sort(highestFirst(qualityOf, levelOf));
  }
  getTutorByIndex(index: number): Tutor | undefined {
    return this.records[index];
  }
  getTutorById(id: number): Tutor | null {
    return this.records.find((tutor) => isOwned(tutor) && tutor.id === id) ?? null;
  }
  getTutorCountByLevel(level = 1): number {
    return this.tutors.filter(({ lv }) => lv >= level).length;
  }
  get TutorMaxForce(): Tutor[] {
    return this.tutors.sort(highestFirst(forceOf));
  }
  get sortTutorCompany(): Tutor[] {
    return this.records
      .filter(({ id, quality }) => id > 0 && quality >= FAMOUS)
      .sort(highestFirst(qualityOf, forceOf));
  }
  /** The ids of the strongest as JSON. */
  getTutorSortByForce(count: number, skipBusy = false): string {
    const free = this.TutorMaxForce.filter(
      ({ index }) => !skipBusy || !this.GetTutorBit(index, TUTOR_BIT_BUSINESSING),
    );
    return JSON.stringify(free.slice(0, count).map(({ id }) => id));
  }
  calcTutorForce(): number {
    return this.tutors.reduce((sum, { force }) => sum + force, 0);
  }

  /** By how many per cent a tutor helps an artist, if one of his genres is the artist's. */
  getStyleAdd(tutor: number, artist: number): number {
    const { stars, qufeng } = TemplateStore.getDaoshiTempById(tutor) ?? { stars: 0, qufeng: [] };
    const best = TemplateStore.getArtistTempById(artist)?.best ?? [];
    const adds = TemplateStore.getDaoshi_configTempById(1)?.qufeng_add;
    return (qufeng.some((genre) => best.includes(genre)) && adds?.[stars - 1]) || 0;
  }

  /** What a skill does at a level. */
  getSkillDesc(skill: number, level: number): string {
    const row = TemplateStore.getDaoshi_skill_level_sort(skill, level || 1);
    const { tips } = TemplateStore.getDaoshi_skillTempById(skill) ?? {};
    if (!row || !tips) return '';
    const values = STAGES.flatMap((stage) => row[`add_stage${stage}`].filter((_, i) => i % 2 === 1));
    const [first, second = ''] = [...values, row.add[1]];
    return StringUtil.substitute(tips, first, second);
  }

  /** The parts of contracts as they lie in the bag. */
  itemTutorDebrisList(): BagItem[] {
    return this.records.flatMap(({ index, debris }) => {
      const row = TemplateStore.getDaoshiTempById(index + 1);
      return row && debris > 0 ? [new BagItem(PARTS_BAG, 0, 2 * index, row.fragment_id, debris)] : [];
    });
  }

  override dispose(): void {
    this.records = [];
    super.dispose();
  }

  private onUpdate(flags: number, ints: UpdateMask, texts: UpdateMask): void {
    if (flags & SyncEvent.OBJ_OPT_NEW) {
      for (const tutor of this.records) this.updateTutor(tutor);
      this.event(EngineEvent.CHANGE);
      return;
    }
    const changed = this.records.filter(
      ({ index }) =>
        ints.GetBits(index * MAX_TUTOR_INI, MAX_TUTOR_INI) ||
        texts.GetBits(index * MAX_TUTOR_STR, MAX_TUTOR_STR),
    );
    for (const tutor of changed) {
      this.updateTutor(tutor);
      tutor.event(EngineEvent.CHANGE, tutor);
    }
    this.event(EngineEvent.CHANGE, [changed.map(({ index }) => index)]);
  }

  private updateTutor(tutor: Tutor): void {
    const i = tutor.index;
    const attribute = (type: number) => Math.floor(this.GetTutorAttrs(i, type));
    tutor.id = this.GetTutorId(i);
    tutor.name = this.GetTutorName(i);
    tutor.lv = this.GetTutorLv(i);
    tutor.szLv = this.GetTutorStudyLevel(i);
    tutor.exp = this.GetTutorExp(i);
    tutor.stars = this.GetTutorStarLv(i);
    tutor.debris = this.GetTutorDebris(i);
    tutor.force = this.GetTutorForce(i);
    tutor.guideStarId = this.GetTutorSupportStarId(i);
    tutor.skills_lv = TemplateStore.getDaoshi_starSort(tutor.stars, tutor.quality)?.skill ?? [];
    tutor.attrScene = attribute(0);
    tutor.attrPlot = attribute(1);
    tutor.attrPlay = attribute(2);
    tutor.attrArt = attribute(3);
    tutor.attrLaugh = attribute(4);
  }
}

ObjectManager.own(SharedDefs.TYPE_TUTOR, () => app.tutorMgr);
