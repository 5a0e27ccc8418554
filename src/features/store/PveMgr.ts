import { app } from '../../core/app';
import { ClientData } from '../../core/platform/ClientData';
import { EngineEvent } from '../../engine/events/EngineEvent';
import { createTrunk } from '../../map/path/createTrunk';
import type { MessageRecord } from '../../net/protocol/codec';
import { OperationResult } from '../../net/protocol/OperationResult';
import { Protocol } from '../../net/protocol/Protocol';
import { GRASSROOTS } from '../../objects/artists';
import { StoreData } from '../../objects/company/StoreData';
import { SharedDefs } from '../../objects/SharedDefs';
import { ObjectManager } from '../../objects/sync/ObjectManager';
import { SyncEvent } from '../../objects/sync/SyncEvent';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import { isGuided, isOpen } from '../../ui/root/gates';
import { isTourDue } from '../recruitment/tour/offer';
import { STAFF_SELECT, staffChoice } from '../staff/staffChoice';
import { pveStaffList } from '../staff/staffRows';
import * as challenges from './challenges';
import * as forces from './forces';
import {
  hourlyIncome,
  MONEY_SKILL,
  type Owner,
  ownersAdd,
  publicistAdd,
  publicistsOf,
  publicity,
  SALES_SKILL,
} from './income';
import * as journey from './journey';
import { beats } from './ladder/duel';
import { advertisedBy, allPublicists, placeToBetter } from './publicists';
import { bonusOn, isBetterOn, saleOn } from './selling';
import { levelOf, SHELVES, STORES, shelvesOf } from './shelves';
import { findRecord, readStore, type ShelvedRecord, type StoreEntry } from './stores';
import * as tours from './tours';

const QUEST_BOSS = 11;
const places = Array.from({ length: SHELVES }, (_, i) => i);
/** The record stores of the company, and how far they have got in the country. Fires `CHANGED`. */
export class PveMgr extends StoreData {
  static readonly CHANGED = EngineEvent.CHANGE;
  static readonly MAX_PROVINCE = 63;
  static readonly MAX_MENDIAN = 10;
  static readonly MAX_SHOP = STORES;
  /** By how much an artist hits harder whom his enemy has nothing to set against. */
  static readonly KE_ZHI_PER = 0.1;
  static readonly DS_XISHU = 0.393;
  static readonly DRSC_CPXZ = 'drsc_cpxz';
  static readonly STAFF_SELECT = STAFF_SELECT;
  static readonly MENDIAN_HEAD_CLICK = 'mendian_head_click';
  static readonly PVE_MEN_DIAN_JIEZHANG = 'pve_men_dian_jiezhang';

  /** What the pages of the stores tell each other. */
  readonly handel = staffChoice;
  readonly GUKE_ASSET = [
    'erciyuan',
    'fanquannvhai',
    'guangchangwu',
    'huoxingren',
    'jianpanxia',
    'shamate',
    'shangbanzu',
    'zhongerbing',
  ] as const;
  /** Customers who have got a flyer and are on their way. */
  mendian_yuangong: string[] = [];
  /** The player has heard what his stores have earned while he was away. */
  is_show = false;

  private readonly owner: Owner = {
    get hasGoldCard() {
      return app.activityMgr.haveBuyYueKaGold;
    },
    get vip() {
      return app.player.GetVip();
    },
    skillAdd: forces.skillAdd,
  };

  constructor() {
    super();
    this._after_update = this.onUpdate;
  }

  /** The player has entered the game. */
  init(): void {
    app.network.addHanlder(Protocol.SMSG_OPERATION_FAILED, this, this.onOptHandler);
  }

  override dispose(): void {
    app.network.removeHanlder(Protocol.SMSG_OPERATION_FAILED, this, this.onOptHandler);
    this.handel.offAll();
    this.mendian_yuangong = [];
    this.is_show = false;
    super.dispose();
  }

  // Where the player stands.

  get proviceId(): number {
    return this.GetStoreProvinceId();
  }
  get cityId(): number {
    return this.GetStoreCityId();
  }
  get cityIndexId(): number {
    return this.GetStorePveCityId();
  }
  get pveId(): number {
    return this.GetStorePveId();
  }
  get isComplete(): boolean {
    return journey.isCountryWon(this.proviceId);
  }
  get completeProviceCount(): number {
    return journey.completedProvinces(this);
  }

  /** The provinces in the order of this player. */
  getProvincceList(): readonly Row<'tb_mdjy_province'>[] {
    return journey.provinceOrder(app.clientDataRemoteMgr.getIntFieldData(ClientData.CLIENTDATA_FIRST_PVE_ID));
  }
  /** The id of the n-th province of the way. */
  getProvinceId(n: number): number {
    return this.getProvincceList()[n - 1]?.id ?? 1;
  }
  getProvinceCount(province: number): number {
    return this.getProvincceList().findIndex(({ id }) => id === province) + 1;
  }
  get cityGuanKaAllInfo(): Row<'tb_mdjy_city'>[] {
    return journey.levelsOf(this.completeProviceCount + 1);
  }
  getCityInfoByID(province: number): Row<'tb_mdjy_details'>[] {
    return journey.citiesOf(province);
  }

  getProvinceIdAndCityId(level: number): [province: string, city: string] {
    const row = TemplateStore.getMdjy_cityTempById(level);
    const province = row && this.getProvincceList()[row.pass_province - 1];
    if (!province) return ['', ''];
    const city = journey.citiesOf(province.id).find(({ city_num }) => city_num === row.pass_city);
    return [province.name, city?.city_name ?? ''];
  }

  // What the current city asks for.

  get cityTargetId(): number {
    return journey.currentGoal(this)?.award.id ?? 0;
  }
  get canGetTargetReward(): boolean {
    return journey
      .goalsOf(this.pveId)
      .some(
        ({ index, award }) => !this.GetStorePveTargetBit(index) && this.GetStoreSale() >= award.sell_demand,
      );
  }
  /** Nothing but the boss of the city is left, also for a city that has none. */
  get isCityBoss(): boolean {
    if (!app.player.GetZhuXianBit(QUEST_BOSS) || isGuided() || this.isComplete) return false;
    if (!TemplateStore.getMdjy_cityTempById(this.pveId)) return false;
    const current = this.cityTargetId;
    return journey
      .goalsOf(this.pveId)
      .filter(({ kind }) => kind === journey.Goal.BOSS)
      .every(({ award }) => award.id === current && this.GetStoreSale() >= award.sell_demand);
  }

  // Stores and shelves. Stores count from 1, shelves from 0.

  get mendianIdList(): StoreEntry[] {
    return Array.from({ length: PveMgr.MAX_MENDIAN }, (_, i) => i)
      .filter((i) => this.GetStoreId(i) > 0)
      .map((i) => readStore(this, i));
  }
  getMendDianInfoById(store: number): StoreEntry | null {
    const i = store - 1;
    return i >= 0 && i < PveMgr.MAX_MENDIAN && this.GetStoreId(i) === store ? readStore(this, i) : null;
  }
  /** The newest store, 0 for none. */
  get maxMenDianId(): number {
    return this.mendianIdList.at(-1)?.id ?? 0;
  }
  getCpList(store: number): number[] {
    return shelvesOf(store).map(({ id }) => id);
  }

  getMendianIdByCpId(record: number): ShelvedRecord | null {
    return findRecord(this, record);
  }

  isHaveNewOpen(store: number): boolean {
    const row = TemplateStore.getMdjy_shopTempById(store);
    const completed = this.completeProviceCount;
    return !!row && !!this.getProvincceList()[row.open] && completed >= row.open;
  }

  getStoreLvInfo(store: number, slot: number, level: number): Row<'tb_mdjy_lv'> | null {
    return levelOf(store, slot - 1, level);
  }
  getStoreMaxLv(store: number, slot: number): number {
    const key = STORES * slot + store;
    const known = this.maxLevels.get(key);
    if (known) return known;
    const count = (TemplateStore.data.tb_mdjy_lv ?? []).filter(
      ({ shop_id, record_id }) => shop_id === store && record_id === slot,
    ).length;
    this.maxLevels.set(key, count);
    return count;
  }
  private readonly maxLevels = new Map<number, number>();

  /** By how many per cent a record would sell better on a shelf, at its level or another one. */
  getMenDianCpAddByPos(store: StoreEntry | null, place: number, record: number, level = 0): number {
    return bonusOn(store?.info[place], app.musicRecordMgr.getRecordById(record), level);
  }
  /** What a record would sell on a shelf. */
  getSaleByPos(store: StoreEntry | null, place: number, record: number, level = 0): number {
    return saleOn(store?.info[place], app.musicRecordMgr.getRecordById(record), level);
  }

  /** Whether a record would sell more than what stands on a shelf; without one, whether that has become better. */
  isMenDianCpCanChange(store: StoreEntry | null, place: number, record = 0): boolean {
    const slot = store?.info[place];
    const id = record || slot?.musicId || 0;
    // The store takes no weaker ones, however empty it is.
    if (this.getOriginalSale(id) < (store?.shop_temp?.sales_min ?? 0)) return false;
    return isBetterOn(slot, app.musicRecordMgr.getRecordById(id));
  }
  canOptCPJByMenDianInfo(stores: readonly number[]): boolean {
    const best = app.musicRecordMgr.getMaxRecord();
    if (!best) return false;
    return stores.some((id) => {
      const store = this.getMendDianInfoById(id);
      return places.some(
        (place) =>
          this.isMenDianCpCanChange(store, place) || this.isMenDianCpCanChange(store, place, best.id),
      );
    });
  }
  canChangeChangPian(record = 0): boolean {
    return this.mendianIdList.some((store) =>
      places.some((place) => this.isMenDianCpCanChange(store, place, record)),
    );
  }
  /** 1 if a record has become better than it sells in its store, 2 if it is in none and a store wants it, else 0. */
  getChangeCpType(record: number): number {
    if (!this.canChangeChangPian(record)) return 0;
    return this.getMendianIdByCpId(record) ? 1 : 2;
  }
  getSaleUpState(record: number): number {
    const rate = app.musicMgr.getMenDianRate(record, false);
    if (rate >= 1.1) return 1;
    return rate >= 0.8 ? 2 : 3;
  }
  getOriginalSale(record: number): number {
    return app.musicRecordMgr.getRecordById(record)?.max_sale ?? 0;
  }

  // What the stores earn.

  getMenDianXiaoYi(store: number): number {
    return hourlyIncome(this, store, this.owner);
  }
  getXuanChuanAdd(store: number): number {
    return this.getXuanChuanStarAdd(store) + ownersAdd(this.owner);
  }
  getXuanChuanStarAdd(store: number): number {
    return publicity(this, store, this.owner).percent;
  }
  singelAdd(requirement: readonly number[], artist: number, place: number): number {
    return publicistAdd(requirement, artist, place, this.owner);
  }
  getStarMenDianAdd(artist: number): number {
    return forces.skillAdd(artist, SALES_SKILL) + forces.skillAdd(artist, MONEY_SKILL);
  }
  /** The store that an artist advertises, 0 for none. */
  isXuanChuan(artist: number, store: number, skipOwn = true): number {
    return advertisedBy(this, artist, skipOwn ? store : 0);
  }
  getMaxStarAdd(store: number, place: number): number {
    const requirement = TemplateStore.getMdjy_shopTempById(store)?.requirement ?? [];
    const busy = allPublicists(this);
    return app.starMgr.starListUnsort
      .filter(({ starId }) => starId > GRASSROOTS && !busy.has(starId))
      .reduce((best, { starId }) => Math.max(best, this.singelAdd(requirement, starId, place)), 0);
  }
  /** The place whose artist somebody free would surpass, those that ask for somebody first; -1 for none. */
  getStarXuanChuanPos(store: number): number {
    const requirement = TemplateStore.getMdjy_shopTempById(store)?.requirement ?? [];
    return placeToBetter(
      requirement,
      publicistsOf(this, store),
      (place) => this.getMaxStarAdd(store, place),
      (artist, place) => this.singelAdd(requirement, artist, place),
    );
  }

  // Artists, tutors and their forces.

  getSkillAdd(artist: number, type: number, isExtra = false): number {
    return forces.skillAdd(artist, type, isExtra);
  }
  getTutorSkillAdd(tutor: number, kind: number): number {
    return forces.tutorSkillAdd(tutor, kind);
  }
  getTutorPveAdd(tutor: number): number {
    return forces.tutorAdd(tutor);
  }
  getPveAdd(artist: number): number {
    return forces.pveAdd(artist);
  }
  getStarPveSkillAdd(artist: number): number {
    return forces.starSkillsAdd(artist);
  }
  getTuFaRate(..._: unknown[]): number {
    return 0;
  }
  getPveStarForce(artist: number, extra = 0): number {
    return forces.starForce(artist, extra);
  }
  getPveForce(artists: readonly number[]): number {
    return forces.teamForce(artists);
  }

  /** Lines up as many of the strongest as the district allows. */
  oneKeyPlay(): void {
    const thresholds = TemplateStore.getConfigTempById(1)?.zhenrong_unlock ?? [];
    const count = thresholds.filter((district) => app.player.GetJieQu() >= district).length;
    app.network.call_pve_select_team(0, app.starMgr.getStarSortByForce(count));
  }
  pveStaffList(
    filter: { readonly tfB_limit: number } | null,
    type: number,
    chosen: readonly number[] = [],
    addJump = false,
  ) {
    return pveStaffList(filter?.tfB_limit ?? 0, type, chosen, addJump);
  }

  get canChallenge(): boolean {
    return challenges.canChallenge(this.pveId);
  }
  getChanllengeRateById(celebrity: number): string | undefined {
    return challenges.celebrityLabel(celebrity);
  }
  get starStrateList(): number[] {
    return challenges.strategyArtists();
  }
  /** Whether an artist of a kind beats one of another kind. */
  isKeZhi(own: number, other: number): boolean {
    return beats(own, other);
  }

  // Red dots.

  pveHaveRed(): boolean {
    return (
      this.hasFlyers ||
      this.canGetTargetReward ||
      this.canChangeChangPian() ||
      this.canChallenge ||
      this.starStrateRed
    );
  }
  get hasFlyers(): boolean {
    return this.GetChuanDanCount() > 0 && isOpen(SystemId.SYS_MENDIAN_XC);
  }
  get starStrateRed(): boolean {
    return challenges.hasStrategyRound();
  }
  getTourState(): boolean {
    return isTourDue();
  }
  getMqtzState(): boolean {
    return tours.hasSongChallenge();
  }
  checkMqtzBoxRed(): boolean {
    return tours.hasSongChest();
  }
  getRatioByAreaId(area: number): [owned: number, all: number] | [] {
    return tours.piecesOf(area);
  }

  readonly createTrunk = createTrunk;

  /** The way into the stores. A closed system tells what it takes. */
  openPve(): void {
    if (!app.guideMgr.getSysopen(SystemId.SYS_PVE)) return;
    const { general } = app.uiRoot;
    if (this.proviceId <= 0) {
      general.open(PageId.PVE_SELECT_LIST);
      return;
    }
    this.repairFirstProvince();
    general.open(PageId.PVE_ENTER_MAP);
  }

  sendHandel(event: string, data?: unknown): void {
    this.handel.event(event, data);
  }

  onOptHandler(_opcode: number, record: MessageRecord<'operation_failed'>): void {
    const result = new OperationResult(record);
    if (result.name === 'OPRATE_STORE_COMPLETE') app.open(PageId.PVE_MENDIAN_CITY_INFO, result.text);
  }

  /** The line may have dropped between the choice of the first province and its note. */
  private repairFirstProvince(): void {
    const { clientDataRemoteMgr } = app;
    const slot = ClientData.CLIENTDATA_FIRST_PVE_ID;
    if (this.completeProviceCount === 0 && clientDataRemoteMgr.getIntFieldData(slot) === 0)
      clientDataRemoteMgr.setIntFieldData(slot, this.proviceId);
  }

  private onUpdate(flags: number): void {
    if (!(flags & SyncEvent.OBJ_OPT_NEW)) this.event(PveMgr.CHANGED, 'updata');
  }
}

ObjectManager.own(SharedDefs.TYPE_STORE, () => app.pveMgr);
