import { app } from '../../core/app';
import type { Node } from '../../engine';
import { EngineEvent } from '../../engine/events/EngineEvent';
import { watchFields } from '../../objects/fields/watchFields';
import { JituanMainData } from '../../objects/guild/JituanMainData';
import { sameGuid } from '../../objects/guild/sameGuid';
import { ObjectManager } from '../../objects/sync/ObjectManager';
import { SyncEvent } from '../../objects/sync/SyncEvent';
import type { UpdateMask } from '../../objects/sync/UpdateMask';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import { guildGoods, inRows, type ShopGoodsEntry } from '../items/goods/ShopGoodsEntry';
import { type GroupFightStar, GroupMember } from './records/GroupMember';
import { GroupRedPacket } from './records/GroupRedPacket';
import { Applications } from './rules/Applications';
import { type BanquetPhase, banquetPhase } from './rules/banquet';
import { lineUpOf, poolOf } from './rules/battle';
import * as dots from './rules/dots';
import { OFFERS, type RentOffer, readOffers } from './rules/offers';
import { openPackets } from './rules/packets';
import { postNames } from './rules/posts';

const {
  JITUAN_CEO,
  JITUAN_PS_MANAGER,
  JITUAN_SC_MANAGER,
  JITUAN_INT_OFFSET: NUMBERS,
  JITUAN_STR_OFFSET: TEXTS,
  JITUANMAIN_INT_MEMBER_GU_FEN: FIRST_NUMBER,
  JITUANMAIN_STR_MEMBER_NAME: FIRST_TEXT,
  JITUANMAIN_STR_JI_TUAN_RED_PACKE_INFO: FIRST_PACKET,
  JITUANMAIN_STR_JI_TUAN_STAR_RENT_INFO: FIRST_RENT,
  MAX_JITUAN_MEMBER_NUM,
} = JituanMainData;
const MEMBER_TEXTS = 6;
const PACKETS = 50;
/** Until the level of the guild is known. */
const FIGHT_STARS = 12;
const SEEN = 2;

/**
 * The player's guild, empty while he has none. Its numbers are those of the replicated object; members and red packets
 * are records that stay for good. `CHANGE` tells which places for members have changed, `GROUP_INFO_CHANGE` that the
 * whole guild has arrived: pages of the guild hear both through `followGuild`.
 */
export class GroupMgr extends JituanMainData {
  static readonly GROUP_INFO_CHANGE = 'group_info_change';
  static readonly GROUP_STAR_RENT_LIST = 'group_star_rent_list';

  readonly MEMBER_POST_NAME = postNames;
  /** The guild has arrived. */
  is_creat = false;
  /** How many members were online when they were listed last. */
  activityNum = 0;
  /** How many artists the guild sends into battle. */
  maxFightStarCount = FIGHT_STARS;
  /** The player has asked to leave: when his guild is gone, nobody has removed him. */
  isLeaving = false;

  private readonly members = Array.from({ length: MAX_JITUAN_MEMBER_NUM }, (_, i) => new GroupMember(i));
  private readonly packets = Array.from({ length: PACKETS }, (_, i) => new GroupRedPacket(i));
  /** The player's own record, as it was found last. */
  private mine: GroupMember | undefined;
  private offers: readonly RentOffer[] = [];
  private readonly applications = new Applications();
  /** The end of the battle that the player has watched last. */
  private seenBattle = Number.NaN;
  private endWatch: (() => void) | undefined;

  constructor() {
    super();
    this._after_update = this.onUpdate;
  }

  init(): void {
    this.endWatch = watchFields(app.player, ['JiTuanGuid'], this, this.onGuild);
    this.updateRentInfo();
  }

  override dispose(): void {
    this.endWatch?.();
    this.applications.clear();
    super.dispose();
    this.forget();
  }

  // What the server changes.

  override onBaseDeleted(): void {
    super.onBaseDeleted();
    this.forget();
    this.event(EngineEvent.CHANGE, [this.members.map(({ index }) => index)]);
  }

  /** Nothing of a guild stays when the player has left it. */
  private onGuild(): void {
    if (app.player.GetJiTuanGuid()) {
      this.isLeaving = false;
      return;
    }
    this.resetValues();
    this.forget();
  }

  private forget(): void {
    for (const record of [...this.members, ...this.packets]) record.read(this);
    this.is_creat = false;
    this.maxFightStarCount = FIGHT_STARS;
    this.updateRentInfo();
  }

  private onUpdate(flags: number, ints: UpdateMask, texts: UpdateMask): void {
    const isNew = (flags & SyncEvent.OBJ_OPT_NEW) !== 0;
    const members = this.members.filter(
      ({ index }) =>
        isNew ||
        ints.GetBits(FIRST_NUMBER + index * NUMBERS, NUMBERS - 1) ||
        texts.GetBits(FIRST_TEXT + index * TEXTS, MEMBER_TEXTS),
    );
    const packets = this.packets.filter((_, i) => isNew || texts.GetBit(FIRST_PACKET + i));
    const changed = [...members, ...packets];
    for (const record of changed) record.read(this);
    if (isNew || texts.GetBits(FIRST_RENT, OFFERS)) this.updateRentInfo();
    const row = TemplateStore.getJt_developTempById(this.GetLevel());
    if (row) this.maxFightStarCount = row.fight_population;
    if (isNew) {
      this.is_creat = true;
      this.event(GroupMgr.GROUP_INFO_CHANGE);
      return;
    }
    for (const record of changed) record.event(EngineEvent.CHANGE, record);
    this.event(EngineEvent.CHANGE, [members.map(({ index }) => index)]);
  }

  // Members and posts.

  get allMember(): GroupMember[] {
    const all = this.members.filter(({ guid }) => guid);
    this.activityNum = all.filter(({ isOnline }) => isOnline).length;
    return all;
  }

  get allMemberWithoutManager(): GroupMember[] {
    return this.allMember.filter(({ post }) => post !== JITUAN_CEO && post !== JITUAN_PS_MANAGER);
  }

  get memberNum(): number {
    return this.allMember.length;
  }

  /** The player's own place, -1 if he has none. */
  get myIndex(): number {
    return this.getMyMemberInfo()?.index ?? -1;
  }

  getMyMemberInfo(): GroupMember | null {
    const guid = app.player.getGuid();
    if (!sameGuid(this.mine?.guid ?? '', guid))
      this.mine = this.members.find((one) => sameGuid(one.guid, guid));
    return this.mine ?? null;
  }

  getMyPos(): number | undefined {
    return this.getMyMemberInfo()?.index;
  }

  getMemberByIdx(index: number): GroupMember | null {
    return this.members[index] ?? null;
  }

  getCeoInfo(): GroupMember | null {
    return this.getInfoByPost(JITUAN_CEO);
  }

  getInfoByPost(post: number): GroupMember | null {
    return this.holders(post)[0] ?? null;
  }

  getManagerInfo(n = 0): GroupMember | null {
    return this.holders(JITUAN_PS_MANAGER)[n] ?? null;
  }

  getManagerCount(): number {
    return this.holders(JITUAN_PS_MANAGER).length;
  }

  getEliteCount(): number {
    return this.holders(JITUAN_SC_MANAGER).length;
  }

  private holders(post: number): GroupMember[] {
    return this.members.filter((member) => member.guid && member.post === post);
  }

  postNameBypost(post: number): string {
    return postNames[post] ?? postNames[0];
  }

  getQualityImgByPost(post: number): string {
    return post >= 1 && post <= 4 ? `ui/tongyong/tu_zhiwei${Math.min(post, JITUAN_SC_MANAGER)}.png` : '';
  }

  /** Who has sold something in the sales war, the best first. */
  getDevoteData(): GroupMember[] {
    return this.allMember.filter(({ gxsale }) => gxsale !== 0).sort((a, b) => b.gxsale - a.gxsale);
  }

  getGufenByIndex(): number {
    return this.getMyMemberInfo()?.stock ?? -1;
  }

  GetMemberShopInfoByIdx(): string | -1 {
    return this.getMyMemberInfo()?.buyStop ?? -1;
  }

  /** What the shop of the guild sells, three goods in a row. */
  getShopInfo(): ShopGoodsEntry[][] {
    return inRows(guildGoods(this.GetJiTuanShopInfo()));
  }

  GetLevel(): number {
    return this.GetJiTuanBuildLv(JituanMainData.JT_BUILD_TYPE_MAIN);
  }

  /** How many members the dormitory has room for; undefined without its row. */
  get memberCap(): number | undefined {
    const { JT_BUILD_TYPE_DORMITORY } = JituanMainData;
    const level = this.GetJiTuanBuildLv(JT_BUILD_TYPE_DORMITORY);
    return TemplateStore.getGroup_build_develop_sort(JT_BUILD_TYPE_DORMITORY, level)?.val;
  }

  static getGroupName(text: string): string {
    return text.includes(',') ? text.slice(text.lastIndexOf(',') + 1) : '';
  }

  // Applications of the player. After one a guild is left in peace for a while.

  setApplyGroupTime(guild: string): void {
    this.applications.add(guild, app.now);
  }
  resetApplyGroupTime(guild: string): void {
    this.applications.remove(guild);
  }
  getApplyGroupTime(guild: string): number | undefined {
    this.refreshApplyTime();
    return this.applications.timeOf(guild);
  }
  refreshApplyTime(): void {
    this.applications.forget(app.now, TemplateStore.getJt_configTempById(1)?.group_cool ?? 0);
  }
  /** Whether the player has not applied to a guild. */
  checkApply(guild: string): boolean {
    return this.applications.timeOf(guild) === undefined;
  }

  // The guild battle.

  enterIntoBattle(previous?: Node): void {
    const state = app.globalMgr.globalObj?.GetJiTuanFightState() ?? 0;
    if (state === 0) app.showTip('商会战未开启');
    else if (state === 2 && !this.hasSeenBattle) this.watchBattle(previous);
    else app.uiRoot.general.open(PageId.GROUP_BATTLE_MAIN_PAGE, null, null, previous);
  }

  /** What the player has opened in this session counts before the server says so. */
  get hasSeenBattle(): boolean {
    const index = this.getMyPos();
    return this.seenBattle === this.battleEnd || (index !== undefined && this.IsMemberFightSee(index));
  }

  /** Shows how the guilds have fought. */
  watchBattle(previous?: Node, onClosed?: () => void): void {
    const isFirst = !this.hasSeenBattle;
    this.seenBattle = this.battleEnd;
    app.uiRoot.general.open(PageId.GROUP_BATTLE_MATCH, null, onClosed, previous);
    if (isFirst) app.network.call_buy_add_timer(SEEN, 0);
  }

  private get battleEnd(): number {
    return app.globalMgr.globalObj?.GetJiTuanFightTime() ?? 0;
  }

  getBattleRemainTime(): number {
    return this.battleEnd - app.now;
  }

  /** The state of the battle and how long it lasts. */
  getGroupBattleState(): readonly [state: number, seconds: number] | undefined {
    const state = app.globalMgr.globalObj?.GetJiTuanFightState() ?? 0;
    return state <= 2 ? [state, this.getBattleRemainTime()] : undefined;
  }

  /** The genres that count in the guild battle of this season. */
  getGroupBattleStyle(): readonly number[] {
    const season = app.globalMgr.globalObj?.GetJiTuanGenre() || 1;
    return TemplateStore.getGwzb_yirenTempById(season)?.type ?? [];
  }

  getGroupFightStars(): Record<number, GroupFightStar | null> {
    return lineUpOf(this.allMember, this.maxFightStarCount);
  }

  getGroupFightStarsPool(withPlaced = false): GroupFightStar[] {
    return poolOf(this.allMember, withPlaced);
  }

  /** The pairing of this guild in a stage, from 1 on. */
  getMyRoundInfo<Pairing extends { jituan1?: { guid: string }; jituan2?: { guid: string } }>(
    stages: readonly (readonly Pairing[])[],
    stage: number,
  ): Pairing | null {
    const isOurs = (side?: { guid: string }) => !!side && sameGuid(side.guid, this.guid);
    return stages[stage - 1]?.find(({ jituan1, jituan2 }) => isOurs(jituan1) || isOurs(jituan2)) ?? null;
  }

  // The sales war.

  private get pveRows() {
    const difficulty = app.globalMgr.globalObj?.GetJiTuanPveDifficulty() ?? 0;
    return (TemplateStore.data.tb_jt_pve ?? []).filter(({ hard }) => hard === difficulty);
  }

  checkPveOver(rows: readonly object[] = this.pveRows): boolean {
    return rows.length > 0 && this.GetPveJinDu() >= rows.length;
  }

  getPveBaseId(): number {
    const rows = this.pveRows;
    return (rows[this.GetPveJinDu()] ?? rows.at(-1))?.id ?? 0;
  }

  // The banquet.

  get banquetPhase(): BanquetPhase {
    const config = TemplateStore.getJt_configTempById(1);
    return banquetPhase(this.GetJiTuanHdlTime(), app.now, config);
  }

  get banquetIsOpen(): boolean {
    return this.GetJiTuanHdlTime() > 0;
  }

  get isPrepare(): boolean {
    return this.banquetPhase === 'preparation';
  }

  get banquetIsOver(): boolean {
    return this.banquetPhase === 'over';
  }

  // Red packets.

  /** All places for packets. Those without an index are free. */
  get redPackets(): readonly GroupRedPacket[] {
    return this.packets;
  }

  /** The packets of which the player may take a share. */
  getRedPacketList(): GroupRedPacket[] {
    const player = app.player;
    if (!player.GetJiTuanGuid()) return [];
    const limit = TemplateStore.getJt_configTempById(1)?.award_number_times ?? 0;
    return openPackets(this.packets, {
      guid: player.getGuid(),
      joined: this.getMyMemberInfo()?.joinTime ?? 0,
      hasAll: player.GetJtGrabCount() >= limit,
      now: app.now,
    });
  }

  // Artists whom members lend.

  updateRentInfo(): void {
    this.offers = readOffers(this);
    this.event(GroupMgr.GROUP_STAR_RENT_LIST);
  }

  get rentInfo(): RentOffer[] {
    return [...this.offers];
  }

  /** Those of other members. */
  get memberRentInfo(): RentOffer[] {
    const guid = app.player.getGuid();
    return this.offers.filter((offer) => !sameGuid(offer.player_guid, guid));
  }

  getRentStarByIndex(index: number): RentOffer | null {
    return this.offers.find((offer) => offer.index === index) ?? null;
  }

  // What waits for the player.

  checkGroupSkiillRed(): boolean {
    return dots.canLearn(this);
  }
  checkGroupBuildRed(): boolean {
    return dots.canBuild(this);
  }
  checkGroupPolicyRed(): boolean {
    return dots.canPublish(this);
  }
  checkGroupInvestRed(): boolean {
    return dots.canInvest();
  }
  checkHYBXRed(): boolean {
    return dots.hasDailyReward(this);
  }
  checkBanquetRed(): boolean {
    return dots.isBanquetDue(this);
  }
  checkGroupTalkRed(): boolean {
    return dots.canNegotiate();
  }
  checkGroupPveRed(): boolean {
    return dots.canSell(this);
  }
  checkRentReward(): boolean {
    return dots.hasRentIncome();
  }

  /** Leads into the guild, or to those that the player can join. */
  openGroupPage(): void {
    if (!app.guideMgr.getSysopen(SystemId.SYS_GROUP)) return;
    const hasGuild = app.player.GetJiTuanGuid() !== '';
    app.uiRoot.general.open(hasGuild ? PageId.GROUP_MAIN_PAGE : PageId.GROUP_JOIN_PAGE);
  }
}

ObjectManager.own('jituanmain', () => app.groupMgr);
