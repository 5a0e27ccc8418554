import { app } from '../../core/app';
import { highestFirst } from '../../core/highestFirst';
import { StringUtil } from '../../core/text/StringUtil';
import { EngineEvent } from '../../engine/events/EngineEvent';
import { TutorData } from '../../objects/company/TutorData';
import { BagItem } from '../../objects/player/BagItem';
import { SharedDefs } from '../../objects/SharedDefs';
import { ObjectManager } from '../../objects/sync/ObjectManager';
import { SyncEvent } from '../../objects/sync/SyncEvent';
import type { UpdateMask } from '../../objects/sync/UpdateMask';
import { TemplateStore } from '../../templates/TemplateStore';
import { getAttrLabel } from '../../ui/display/texts';
import { type Chance, chances, isTutorSystemOpen } from './chances';
import { setsValue } from './collections/sets';
import {
  bestFor,
  canFill,
  hasBetter,
  hasWork,
  isCollectionSystemOpen,
  setsText,
} from './collections/wearing';
import { genreBonus, lessons, missingExp } from './growth';
import { Tutor } from './Tutor';

const { MAX_TUTOR_INI, MAX_TUTOR_STR, MAX_TUTOR_CP_POS, TUTOR_BIT_BUSINESSING } = TutorData;
/** The bag that parts of tutors seem to lie in. */
const PARTS_BAG = 2;
const FAMOUS = 5;
const STAGES = [1, 2, 3, 4, 5] as const;
/** The server may offer a gift to whoever cannot raise a tutor. */
const LEVEL_GIFT = 36;
/** Asks for what can be done for all tutors together, and the other way carries it out. */
const ALL = 0;
const PLAN = 0;

const forceOf = ({ force }: Tutor) => force;
const levelOf = ({ lv }: Tutor) => lv;
const qualityOf = ({ quality }: Tutor) => quality;
const starsOf = ({ stars }: Tutor) => stars;
const isOwned = ({ id }: Tutor) => id > 0;
/** Of those in the gallery the company's own come first. */
const ownFirst = (tutor: Tutor) => Number(isOwned(tutor));
const rankOf = ({ row }: Tutor) => row?.stars ?? 0;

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
  /** Those of a quality, -1 for all, the strongest first. */
  getTutorsByQuality(quality: number): Tutor[] {
    return this.tutors
      .filter((tutor) => quality === -1 || tutor.quality === quality)
      .sort(highestFirst(forceOf, levelOf, starsOf));
  }
  /** All that there are of a main attribute, -1 for any, whether the company has them or not. */
  getTutorsByTypeTujian(type = -1): Tutor[] {
    return this.records
      .filter(({ row }) => row && (type === -1 || row.major_attr === type))
      .sort(highestFirst(ownFirst, rankOf, levelOf));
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

  getAttrNameByType(type: number): string {
    return getAttrLabel(type);
  }

  /** By how many per cent a tutor helps an artist. */
  getStyleAdd(tutor: number, artist: number): number {
    return genreBonus(TemplateStore.getDaoshiTempById(tutor), TemplateStore.getArtistTempById(artist));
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

  // Levels.

  /** What the player can give of the things that take a tutor to his next study, as [item, count …]. */
  getJinXiuCost(id: number): number[] | undefined {
    const tutor = this.getTutorById(id);
    if (!tutor?.temp) return undefined;
    let missing = missingExp(tutor.temp, tutor, tutor.exp);
    return lessons().flatMap(([item, exp]) => {
      const count = Math.min(app.itemMgr.getMaterialCount(item), Math.ceil(missing / exp));
      missing = Math.max(missing - count * exp, 0);
      return count > 0 ? [item, count] : [];
    });
  }

  /** Takes a tutor as far as he gets without studying, or leads to what he learns from. */
  jinXuiOneKey(id: number): void {
    const cost = this.getJinXiuCost(id);
    if (!cost || !this.getTutorById(id)?.isjinxiu()) return;
    if (cost.length > 0) {
      app.network.call_tutor_level(id, cost[1]);
      return;
    }
    app.uiRoot.gotoRechage(lessons()[0][0]);
    app.network.call_cost_push_gift(LEVEL_GIFT, id, 0, '');
  }

  /** Asks what can be done for all who guide an artist, if the first of them can be helped. */
  checkOneKeyUp(): void {
    const next = this.tutors.find((tutor) => tutor.guideStarId && (tutor.isjinxiu() || tutor.isShenzao()));
    if (!next) {
      app.showTip('没有可提升的导师哦~');
      return;
    }
    const isLevel = next.isjinxiu();
    const [[item, exp]] = lessons();
    const cost = isLevel ? [item, Math.ceil(next.getNeedExp() / exp)] : next.getShenzaoItems();
    if (app.itemMgr.checkItemCount(cost)) app.network.call_tutor_level(ALL, PLAN);
    else app.showTip(isLevel ? '升级材料不足~' : '深造材料不足~');
  }

  // Red dots.

  /** Whether anything can be done for a tutor. */
  checkTutorRed(): boolean {
    return (
      this.getUpLvState() ||
      this.getUpShenZaoState() ||
      this.getStarUpState() ||
      (isTutorSystemOpen() && this.getCpUpState()) ||
      this.getGuidStar()
    );
  }
  getUpLvState(): boolean {
    return this.some('level');
  }
  getUpShenZaoState(): boolean {
    return this.some('study');
  }
  getStarUpState(): boolean {
    return this.some('star');
  }
  getGuidStar(): boolean {
    return this.some('artist');
  }

  getCpUpState(): boolean {
    return isCollectionSystemOpen() && this.tutors.some(chances.collection);
  }

  getUpLvByIndex(index: number): boolean {
    return this.has('level', this.records[index]);
  }
  getUpShenZaoByIndex(index: number): boolean {
    return this.has('study', this.records[index]);
  }
  getStarUpByIndex(index: number): boolean {
    return this.has('star', this.records[index]);
  }
  checkGridStarByIndex(index: number): boolean {
    return this.has('artist', this.records[index]);
  }

  // Collections.

  /** Whether he could fill a place, or make more of what he wears. */
  getCpUpStateByIndex(index: number): boolean {
    const tutor = this.records[index];
    return !!tutor && isOwned(tutor) && isCollectionSystemOpen() && hasWork(tutor);
  }
  getCpWearState(index: number, place: number): boolean {
    const tutor = this.records[index];
    return !!tutor && canFill(tutor, place);
  }
  /** Whether wearing the best would change anything. */
  checkCpOneKeyWear(id: number): boolean {
    const tutor = this.getTutorById(id);
    return !!tutor && isCollectionSystemOpen() && hasBetter(tutor);
  }
  /** Anything that can be done about his collections. */
  getCpWorkByIndex(index: number): boolean {
    return this.getCpUpStateByIndex(index) || this.checkCpOneKeyWear(index + 1);
  }
  /** The best collection for each place, 0 for none. */
  getOneKeyCpListById(id: number): number[] {
    const tutor = this.getTutorById(id);
    return tutor ? bestFor(tutor) : [];
  }
  getCpGroupStrById(id: number): string {
    const tutor = this.getTutorById(id);
    return tutor ? setsText(tutor.getGroup()) : '';
  }
  getCpGroupAddById(id: number): number {
    return setsValue(this.getTutorById(id)?.getGroup() ?? []);
  }

  private some(chance: Chance): boolean {
    return isTutorSystemOpen() && this.records.some((tutor) => isOwned(tutor) && chances[chance](tutor));
  }
  private has(chance: Chance, tutor: Tutor | undefined): boolean {
    return !!tutor && isOwned(tutor) && isTutorSystemOpen() && chances[chance](tutor);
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
    tutor.equips = Array.from({ length: MAX_TUTOR_CP_POS }, (_, place) => [
      place,
      this.GetTutorWearCangPin(i, place),
    ]).flat();
    tutor.skills_lv = TemplateStore.getDaoshi_starSort(tutor.stars, tutor.quality)?.skill ?? [];
    tutor.attrScene = attribute(0);
    tutor.attrPlot = attribute(1);
    tutor.attrPlay = attribute(2);
    tutor.attrArt = attribute(3);
    tutor.attrLaugh = attribute(4);
  }
}

ObjectManager.own(SharedDefs.TYPE_TUTOR, () => app.tutorMgr);
