import { app } from '../../core/app';
import { EventDispatcher } from '../../engine/events/EventDispatcher';
import { PolicyKind } from '../../objects/company/policyKinds';
import { type FieldOf, watchFields } from '../../objects/fields/watchFields';
import { PlayerData } from '../../objects/player/PlayerData';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import { isOpen } from '../../ui/root/gates';
import { errandAbility, ownSkill } from '../staff/errands';
import { StaffMgr } from '../staff/StaffMgr';
import { type AuctionGoods, lotPrice, PriceKind, readLot } from './AuctionGoods';
import { type Exchange, exchangeFor, worthOf } from './auction/chips';
import { type Brand, completionReward, type Endorsement, readBrand, readEndorsement } from './endorsements';

const { BM_TYPE_TGB } = PlayerData;
const SLOTS = 10;
const LOTS = 20;
/** The policies that make business partners more generous. */
const POLICY = PolicyKind.BUSINESS;

const config = (): Row<'tb_business_config'> | null => TemplateStore.getBusiness_configTempById(1);
const numbersTo = (count: number) => Array.from({ length: count }, (_, i) => i);

/** The business department: brands that artists stand for, contracts, and the auction that they lead to. */
export class BusinessMgr {
  static readonly BUSINESS_CHANGED = 'Business_changed';
  static readonly BUSINESS_CLICK = 'Business_click';

  /** Tells of every change. */
  readonly handel = new EventDispatcher();

  private found: Brand | null = null;
  private endorsements: readonly Endorsement[] = [];
  private lots: readonly AuctionGoods[] = [];
  private isVisited = false;
  /** The contracts that the player knows of. */
  private knownContracts = 0;
  /** What the player sees before he is invited to the auction. */
  private readonly holds = new Set<object>();
  private ends: (() => void)[] = [];

  /** The player has entered the game. */
  init(): void {
    if (this.ends.length > 0) return;
    this.follow('SwbSearchInfo', this.updateBrandInfo);
    this.follow('SwbList', this.updateBrandList);
    this.follow('AuctionList', this.updateGoodsList);
    this.follow('SwbImpact', this.chechAuctionInvite);
    this.follow('ShangWuHeTong', this.updateOldContractNum);
    this.isVisited = false;
    this.knownContracts = this.getContractNum();
    this.updateBrandInfo();
    this.updateBrandList();
    this.updateGoodsList();
  }

  dispose(): void {
    for (const end of this.ends) end();
    this.ends = [];
    this.holds.clear();
    this.handel.offAll();
  }

  private follow(field: FieldOf<PlayerData>, method: () => void): void {
    this.ends.push(watchFields(app.player, [field], this, method));
  }

  /** Whether the player has been in the department's window since he came. Any value says that he has. */
  get isClick(): boolean {
    return this.isVisited;
  }
  set isClick(_value: boolean) {
    this.isVisited = true;
    this.handel.event(BusinessMgr.BUSINESS_CLICK);
  }

  // Brands.

  /** The brand that has been found or is being prepared. */
  get brand(): Brand | null {
    return this.found;
  }
  /** Those on the market. */
  get brandList(): readonly Endorsement[] {
    return this.endorsements;
  }

  updateBrandInfo(): void {
    this.found = readBrand(app.player.GetSwbSearchInfo());
    this.handel.event(BusinessMgr.BUSINESS_CHANGED);
  }

  updateBrandList(): void {
    const places = Math.min(config()?.position ?? 0, SLOTS);
    this.endorsements = numbersTo(places).flatMap((i) => readEndorsement(app.player.GetSwbList(i), i) ?? []);
    this.handel.event(BusinessMgr.BUSINESS_CHANGED);
  }

  /** The banknotes for each step of the preparation, and the grade of the department's ability. */
  getBrandCostByScale(): [cost: number, grade: number] {
    const cost = TemplateStore.getQiye_zongheTempById(app.player.GetCompanyScale())?.cost_gold ?? 0;
    return [cost, app.player.getBumenForceIdx(BM_TYPE_TGB)];
  }

  /** What an endorsement brings as soon as it is on the market: [item, count …] */
  getWcReward(quality: number): number[] {
    const skill = app.staffMgr.getBuildSkillAddByType(BM_TYPE_TGB, StaffMgr.STAFF_SKILL_SW_YYB);
    return completionReward(quality, app.player.GetCompanyScale(), app.qiyeMgr.getPolicyAdd(POLICY) + skill);
  }

  // Contracts.

  getContractNum(): number {
    return app.itemMgr.getMaterialCount(config()?.cost[0] ?? 0);
  }

  /** No more contracts can be kept. */
  isMaxContract(): boolean {
    const limit = config()?.max_swht;
    return isOpen(SystemId.SYS_TUIGUANG) && limit !== undefined && this.getContractNum() >= limit;
  }

  /** Whether there are more contracts than the player knows of. From now on he knows, at the latest once he has seen. */
  checkShowContract(open = false): boolean {
    if (!isOpen(SystemId.SYS_TUIGUANG)) return false;
    const [known, count] = [this.knownContracts, this.getContractNum()];
    if (count <= known) return false;
    const remember = () => {
      this.knownContracts = count;
    };
    if (open)
      app.uiRoot.general.open(
        PageId.BUSINESS_CONTRACT_RESERVE_PAGE,
        (page) => page.setData(true, known),
        remember,
      );
    else remember();
    return true;
  }

  /** Contracts have been spent. */
  updateOldContractNum(): void {
    this.knownContracts = Math.min(this.knownContracts, this.getContractNum());
  }

  // The way to the auction.

  /** How well the company's brands are known. */
  getSwblmpact(): number {
    return app.player.GetSwbImpact();
  }

  isJoinAuction(): boolean {
    const needed = config()?.lmpact;
    return isOpen(SystemId.SYS_SHANGWU_JP) && needed !== undefined && this.getSwblmpact() >= needed;
  }

  /** Invites the player if he may come, unless he is about to see something else first. */
  chechAuctionInvite(): void {
    if (this.holds.size > 0 || !this.isJoinAuction()) return;
    const { general } = app.uiRoot;
    general.close(PageId.BUSINESS_MAIN_PAGE);
    general.open(PageId.BUSINESS_AUCTION_INVITE_NOTICE_PAGE);
  }

  /** Keeps the invitation back until the returned function is called. */
  holdInvite(): () => void {
    const hold = {};
    const impact = this.getSwblmpact();
    this.holds.add(hold);
    return () => {
      if (this.holds.delete(hold) && this.getSwblmpact() !== impact) this.chechAuctionInvite();
    };
  }

  /** What somebody of the staff can change into chips. Without him there is neither cost nor gain. */
  getExchangeData(staffId: number): Partial<Exchange> {
    const staff = app.staffMgr.getStaffById(staffId);
    if (!staff) return {};
    const ability = errandAbility(staff, BM_TYPE_TGB);
    const extension = app.player.GetBuildExtendLv(BM_TYPE_TGB - 1);
    const more = ownSkill(staff, StaffMgr.STAFF_SKILL_SW_CM);
    return exchangeFor(ability, app.player.GetCompanyScale(), extension, more) ?? {};
  }

  /** How often chips can still be bought in this auction. */
  getExchangeCount(): number {
    const settings = config();
    return settings ? settings.convert_count - app.player.GetJettonCount() : 0;
  }

  // Lots.

  /** The lots of the auction, the cheapest first. */
  get goodsList(): readonly AuctionGoods[] {
    return this.lots;
  }

  updateGoodsList(): void {
    const opening = ({ id, fix_price }: AuctionGoods) => lotPrice(id, fix_price, PriceKind.OPENING);
    this.lots = numbersTo(LOTS)
      .flatMap((i) => readLot(app.player.GetAuctionList(i), i) ?? [])
      .sort((a, b) => opening(a) - opening(b));
    this.handel.event(BusinessMgr.BUSINESS_CHANGED);
  }

  /** A price in chips, by `PriceKind`; `base` is the lot's `fix_price`. */
  getGoodsPriceById(goodsId: number, base: number, kind: number = PriceKind.RAISE): number {
    const company = TemplateStore.getQiye_auctionTempById(app.player.GetCompanyScale());
    return company ? lotPrice(goodsId, base, kind) : 0;
  }

  getGoodsById(goodsId: number): AuctionGoods | null {
    return this.lots.find(({ id }) => id === goodsId) ?? null;
  }

  /** What a lot is worth in music coins, 0 for things that nobody sells. */
  getGoodsChangeById(goodsId: number): number {
    return worthOf(goodsId, app.player.GetCompanyScale());
  }

  // Red dots.

  /** A reward waits in the department. */
  checkHudRed(): boolean {
    return isOpen(SystemId.SYS_TUIGUANG) && (this.checkBusinessRed() || this.checkBusinessNumRed());
  }
  /** The player has not been there yet. */
  checkClickRed(): boolean {
    return isOpen(SystemId.SYS_TUIGUANG) && !this.isVisited;
  }
  /** There are contracts for a search. */
  checkSeekRed(): boolean {
    const cost = config()?.cost[1];
    return cost !== undefined && this.getContractNum() >= cost;
  }
  /** An endorsement has ended. */
  checkBusinessRed(): boolean {
    const now = app.now;
    return this.endorsements.some(({ end_time }) => end_time < now);
  }
  /** So many endorsements have been completed that a reward waits. */
  checkBusinessNumRed(): boolean {
    const completed = app.player.GetSwbSearchCount();
    return (TemplateStore.data.tb_number_award ?? []).some(
      ({ need }, i) => completed >= need && !app.player.GetSwbRewardFlag(i),
    );
  }
}
