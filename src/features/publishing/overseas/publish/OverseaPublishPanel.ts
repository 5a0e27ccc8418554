/*
 * Leads a record through the steps of a release, which follow from the server's data and not from
 * the presses: a button sends a request, the changed bag comes back as an event, and `updateState`
 * picks the step to show. Before a release has begun, `updateBagList` and `showBagInfo` decide
 * which waiting record is on view; afterwards it is the one at the player's current place.
 * Rankings arrive separately and are collected in `standings`. A chosen worker is kept on the slot
 * until `send`, which also stores a copy of the record for the result that comes later.
 */
import { app } from '../../../../core/app';
import { ClientData } from '../../../../core/platform/ClientData';
import { HtmlUtil } from '../../../../core/text/HtmlUtil';
import { timer, type ViewOf } from '../../../../engine';
import type { MessageRecord } from '../../../../net/protocol/codec';
import type { OperationResult } from '../../../../net/protocol/OperationResult';
import { Protocol } from '../../../../net/protocol/Protocol';
import { Sync } from '../../../../net/Sync';
import { itemIds } from '../../../../objects/player/itemIds';
import { PlayerData } from '../../../../objects/player/PlayerData';
import { updateOverseaFire } from '../../../../ui/display/composites';
import { TabPanelBase } from '../../../../ui/page/TabPanelBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { UIColor } from '../../../../ui/registry/UIColor';
import { NextDisk } from '../../../recording/disks/NextDisk';
import { STAFF_SELECT, staffChoice } from '../../../staff/staffChoice';
import { FaxingMgr } from '../../FaxingMgr';
import { MarketStandings, marketOf, rankTypes, readRanks } from '../MarketStandings';
import { OverseaBagSlot } from '../OverseaBagSlot';
import { refreshPrice } from '../overseaRules';
import { MusicRecordList2Page } from './MusicRecordList2Page';
import { photoOf, RecordCard, sizePicture } from './RecordCard';
import { type SentRecord, showSale } from './showSale';
import { campaignCost, TypeCards } from './TypeCards';
import { WorkerCard } from './WorkerCard';

const { ITEM_DIAMOND, ITEM_DISK } = itemIds;
const [PUBLISH, REFRESH] = [0, 1];
const [ORDINARY, ADVANCED] = [0, 1];
const TICK = 500;
const MOST_RANKS = 500;
/** What the guide says of the two markets. */
const MARKET_HINT = 11;
const PICK_FOR_MARKETING = 4;
const sides = [1, 2] as const;

const colorOf = (canPay: boolean) => (canPay ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED);

/** Sends a record abroad, step by step: its market, the way it is released, and who goes with it. */
export class OverseaPublishPanel extends TabPanelBase<'FaXingHaiWaiUI'> {
  static readonly STATE_NONE = 0;
  static readonly STATE_SELECT_TYPE = 1;
  static readonly STATE_SELECT_WORKER = 2;

  /**
   * -1 is none of the steps, so the first `updateState` after opening counts as a change.
   */
  private state = -1;
  private records: readonly OverseaBagSlot[] = [];
  /** The record that is shown, and its position among them. */
  private slot: OverseaBagSlot | undefined;
  private index = -1;
  /** The chosen one of the two markets, -1 for none. */
  private side = -1;
  /**
   * `staffChoice` is not this panel's own, so a choice counts just while its picker is open.
   */
  private isPicking = false;
  private standings = new MarketStandings();
  private sent: SentRecord | undefined;
  private nextDisk = new NextDisk();
  private readonly changing = this.scope.redrawing<number>();
  private card!: RecordCard;
  private types!: TypeCards;
  private worker!: WorkerCard;

  /** `pointAtWork` is called when something else is `wanted`. */
  constructor(
    view: ViewOf<'FaXingHaiWaiUI'>,
    private readonly showQueue: () => void,
    private readonly pointAtWork: () => void,
  ) {
    super(view);
  }

  private get tab() {
    return this.view.view_tab1;
  }

  /** The position of the record to show. */
  set curIndex(index: number) {
    this.index = index;
    // Forgetting the slot makes `updateBagList` go by the index; with a slot it would stay at that
    // record. While the tab is closed, the index waits for `onOpen`.
    this.slot = undefined;
    if (this.isTabOpen && this.state === OverseaPublishPanel.STATE_NONE) this.updateBagList();
  }

  protected override onOpen(): void {
    const { tab, scope } = this;
    tab.visible = true;
    this.state = -1;
    // The three cards have to exist before `updateState` and `updateChangeBtn` below, which draw
    // through them.
    this.card = new RecordCard(tab);
    this.types = new TypeCards(tab);
    this.worker = new WorkerCard(tab);
    this.selectMarket(-1);
    this.connect();
    this.updateState();
    this.updateChangeBtn();
    this.updateBtnState();
    timer.loop(TICK, this, this.tick);
    timer.loop(1000, this, this.updateDisk);
    this.showPeriod();
    this.askStandings();
    scope.add(() => {
      for (const part of [this.card, this.types, this.worker]) part.clear();
    });
  }

  private connect(): void {
    const { tab, scope } = this;
    for (const side of sides) scope.tap(tab[`box_market${side}`], this.selectMarket, [side - 1]);
    scope.tap(tab.btn_fx, this.publish);
    scope.tap(tab.btn_fq, this.openList);
    scope.tap(tab.btn_change, this.changeMarkets);
    scope.tap(tab.btn_left, this.turn, [-1]);
    scope.tap(tab.btn_right, this.turn, [1]);
    scope.tap(tab.btn_1, () => app.network.call_haiwaifx_select(ORDINARY));
    scope.tap(tab.btn_2, this.selectCampaign);
    for (const node of [tab.view_worker, tab.btn_xf1]) scope.tap(node, this.pickWorker);
    scope.tap(tab.btn_xf2, this.send);
    scope.tap(tab.box_empty, () => app.musicMgr.updateMusicProcess());
    scope.listen(app.faxingMgr.handel, FaxingMgr.OVERSEA_BAG_CHANGED, this.updateState);
    scope.listen(staffChoice, STAFF_SELECT, this.onWorker);
    scope.receive(Protocol.SMSG_GET_RANK_INFO_RESULT, this.onGetRankInfo);
    scope.result('OPRATE_FAXING_HW_FAXING_AWARD', this.onSale);
    scope.watch(app.globalMgr.globalObj, 'HaiWaiFaXingQuFeng', this.askStandings);
    scope.watch(app.player, ['HaiWaiFxSxCount', 'Diamond'], this.updateChangeBtn);
    scope.watch(app.player, ['FHaiWaiFxCount', 'Disk', 'RecordReplyTime', 'Vip'], this.updateBtnState);
  }

  protected override onClose(): void {
    this.tab.visible = false;
    // The choice of a worker lives just in this slot until it is sent, so it is dropped with the
    // tab.
    if (this.slot) this.slot.workerID = 0;
    this.slot = undefined;
    this.index = -1;
  }

  // How far the player is.

  /** With a place of the bag: what is there has changed. */
  private updateState(place?: number): void {
    const { NONE, TYPE, WORKER } = states;
    // Places count from 1, so no place at all means an update in any case. News of another place
    // is ignored while a slot is on view.
    if (place && this.slot && this.slot.index !== place) return;
    const current = app.faxingMgr.getBagInfoByIndex(app.player.GetHwFaXingCurIndex() - 1);
    const state = current ? stateOf(current) : NONE;
    // A plain redraw of the same step and record must not repeat the entrance. With a new record
    // in the same step the card moves in again.
    const hasChanged = state !== this.state || (state !== NONE && current !== this.slot);
    const { tab } = this;
    this.state = state;
    tab.box_1.visible = state === NONE;
    tab.box_steps.visible = state !== NONE;
    tab.box_2.visible = state === TYPE;
    tab.box_3.visible = state === WORKER;
    if (!current || state === NONE) {
      // This comes first because it sets `slot`, which `explain` needs and `wanted` reads.
      this.updateBagList();
      this.explain();
      this.pointAtWork();
      return;
    }
    this.slot = current;
    this.showGoal(current);
    const step = state === TYPE ? this.types : this.worker;
    step.show(current);
    if (hasChanged) step.moveIn();
    this.pointAtWork();
  }

  /** What takes the record one step further, "" without one. */
  get wanted(): string {
    const { state, side, slot } = this;
    if (!this.isTabOpen || !slot) return '';
    if (state === states.TYPE) return 'view_tab1,btn_1';
    if (state === states.WORKER) return slot.workerID ? 'view_tab1,btn_xf2' : 'view_tab1,btn_xf1';
    return side < 0 ? 'view_tab1,box_market1' : 'view_tab1,btn_fx';
  }

  private showGoal(slot: OverseaBagSlot): void {
    const { tab } = this;
    const market = slot.getMarketTemp();
    tab.image_market.skin = photoOf(market);
    tab.label_market.text = market?.name ?? '';
    tab.image_type.skin = sizePicture(market);
    updateOverseaFire(tab.view_fire, app.player.GetHwFaXingRenQiVal(slot.marketID - 1));
  }

  /** The first time the player reads what the markets are for. */
  private explain(): void {
    const { clientDataRemoteMgr: seen, uiRoot } = app;
    // Without a record the bit stays unset, so the explanation waits for the first one.
    if (seen.getCommonBit(ClientData.GUID_FIRST_HW) || !this.slot) return;
    seen.setCommonBit(ClientData.GUID_FIRST_HW, true);
    uiRoot.top.open(PageId.LOCK_MASK, (mask) => mask.setData(this.tab.box_market, true, false, MARKET_HINT));
  }

  // The records that wait.

  private updateBagList(): void {
    const { tab } = this;
    const { overseaBagList: records, maxOverseaBag } = app.faxingMgr;
    this.records = records;
    tab.label_kfx.text = `发行库：${records.length}/${maxOverseaBag}`;
    tab.box_empty.visible = records.length === 0;
    tab.box_info.visible = records.length > 0;
    // Whatever the player looks at stays there, as long as it is to be had.
    const at = this.slot ? records.indexOf(this.slot) : this.index;
    // The earliest end wins, and of two equal ones the first. With 9 and 3 hours left the result
    // is position 1; an empty list gives 0, where `showBagInfo` finds no slot.
    const next = records.reduce((first, { endTime }, i) => (endTime < records[first].endTime ? i : first), 0);
    this.showBagInfo(records[at] ? at : next);
  }

  private showBagInfo(index: number): void {
    const { tab, records } = this;
    const slot = records[index];
    // Slots are compared by identity, so a redraw of the same record, as after a late ranking,
    // keeps the chosen market.
    if (slot !== this.slot) this.selectMarket(-1);
    this.slot = slot;
    this.index = slot ? index : -1;
    tab.btn_left.visible = index > 0;
    // With an empty list 0 < -1 fails, so both arrows are hidden.
    tab.btn_right.visible = index < records.length - 1;
    if (slot) this.card.show(slot, this.standings);
  }

  private turn(step: number): void {
    const index = this.index + step;
    if (this.records[index]) this.showBagInfo(index);
  }

  private openList(): void {
    const { records, index } = this;
    app.uiRoot.general.open(
      PageId.MUSIC_RECORD_LIST2,
      (page) => page.setData(MusicRecordList2Page.TYPE_FX, records.map(MusicRecordList2Page.itemOf), index),
      ({ selectIndex }) => {
        // The position belongs to the list that the page was given, so it is dropped when the tab
        // has closed or `records` has been replaced meanwhile.
        if (this.isTabOpen && records === this.records && selectIndex >= 0) this.showBagInfo(selectIndex);
      },
    );
  }

  private selectMarket(side: number): void {
    this.side = side;
    this.tab.image_select1.visible = side === 0;
    this.tab.image_select2.visible = side === 1;
    this.pointAtWork();
  }

  // What a release takes.

  private tick(): void {
    this.showPeriod();
    const { slot } = this;
    // A record still in the list would bring the tip again at each tick, so `overseaBagList` has
    // to leave out what has expired.
    if (this.state !== states.NONE || !slot || slot.endTime > app.now) return;
    app.showTip(`《${slot.cpName}》已过发行期限~`);
    this.updateBagList();
  }

  private showPeriod(): void {
    // The time left is cut to whole seconds and held at 0, so the label does not turn negative
    // when the period ends.
    const rest = Math.max(0, Math.floor(app.faxingMgr.getOverseaEndTime()));
    this.tab.label_time.text = `市场重置：${Sync.getTimeShortStr5(rest)}`;
  }

  private get refreshCost(): number {
    return refreshPrice(app.player.GetHaiWaiFxSxCount());
  }

  private updateChangeBtn(): void {
    const { image_change_icon, label_change_count } = this.tab;
    image_change_icon.skin = `${AssetPath.icon}item_${ITEM_DIAMOND}.png`;
    label_change_count.text = this.refreshCost;
    label_change_count.color = colorOf(app.player.GetDiamond() >= this.refreshCost);
    this.types.showCost();
  }

  private updateBtnState(): void {
    const [done, allowed] = app.player.getOverseaRemainCount() ?? [0, 0];
    this.tab.label_gphf.text = `今日已发行:${done}/${allowed}`;
    this.updateDisk();
  }

  private updateDisk(): void {
    const { image_cost_icon, label_cost_count } = this.tab;
    const disks = app.player.GetDisk();
    image_cost_icon.skin = `${AssetPath.icon}item_${ITEM_DISK}.png`;
    // While `nextDisk` gives a hint, it stands in place of the count. The price of a release is
    // one disk.
    label_cost_count.text = this.nextDisk.hint || `${disks}/1`;
    label_cost_count.color = colorOf(disks >= 1);
  }

  // What the player asks for.

  private changeMarkets(): void {
    // The refresh count serves as a key: until the server raises it, another press for the same
    // count sends nothing. Market 0 goes along because none is chosen.
    const { slot } = this;
    if (!slot) app.showTip('没有可发行的唱片~');
    else if (app.itemMgr.checkItemCount([ITEM_DIAMOND, this.refreshCost]))
      this.changing.askNext(app.player.GetHaiWaiFxSxCount(), () =>
        app.network.call_haiwaifx_start(REFRESH, slot.index, 0),
      );
  }

  private publish(): void {
    const { slot, side } = this;
    // Without counts both become 0, and 0 >= 0 refuses the release with the VIP offer.
    const [done, allowed] = app.player.getOverseaRemainCount() ?? [0, 0];
    // A `side` of -1 finds no market, but that is told last: room in the queue, the count and the
    // disks are checked before.
    const market = slot?.marketInfoArr[side];
    if (!slot) app.showTip('没有可发行的唱片~');
    else if (app.faxingMgr.checkOverseaPublish()) {
      app.showTip('发行列表已满！~');
      this.showQueue();
    } else if (done >= allowed) offerVip();
    else if (app.player.GetDisk() < 1) {
      app.showTip('光盘不足！~');
      app.musicMgr.checkBuyDisk();
    } else if (!market) app.showTip('请选择一个发行市场！~');
    else app.network.call_haiwaifx_start(PUBLISH, slot.index, market.id);
  }

  private selectCampaign(): void {
    if (app.itemMgr.checkItemCount(campaignCost())) app.network.call_haiwaifx_select(ADVANCED);
  }

  private pickWorker(): void {
    if (app.staffMgr.getStaffsByPost(PlayerData.BM_TYPE_FXB).length === 0) {
      app.showTip('部门没有员工，快去招募吧');
      return;
    }
    // Set before the page opens and reset when it closes, so `onWorker` has to hear of the choice
    // before the closing callback runs.
    this.isPicking = true;
    app.uiRoot.general.open(
      PageId.PVE_STAFF_EDIT,
      (page) => page.setData(null, PICK_FOR_MARKETING, [], true),
      () => {
        this.isPicking = false;
      },
    );
  }

  private onWorker(chosen: string): void {
    const { slot } = this;
    if (!slot || !this.isPicking || this.state !== states.WORKER) return;
    // The text is a JSON array of ids: "[3]" sets 3, and an empty one sets 0, which means nobody.
    [slot.workerID = 0] = JSON.parse(chosen);
    this.worker.showWorker(slot);
    this.pointAtWork();
  }

  private send(): void {
    const { slot } = this;
    const staff = slot && app.staffMgr.getStaffById(slot.workerID);
    if (!slot || !staff) return;
    if (staff.action <= 0) {
      app.showTip('员工行动力不足！~');
      return;
    }
    // A copy is kept, together with the standing, points and level from before the sale, since the
    // slot itself can be cleared or filled anew by the time the result arrives.
    this.sent = {
      slot: Object.assign(new OverseaBagSlot(slot.index), slot),
      standing: this.standings.of(slot.marketID),
      points: app.player.GetJieQuJiFen(),
      level: app.player.GetCompanyLv(),
    };
    app.network.call_haiwaifx_staff(slot.workerID);
  }

  // What the server tells.

  /** With each week the markets and their rankings begin anew. */
  private askStandings(): void {
    // Until the answers arrive, each market counts as rank 999 with a share of 0.
    this.standings = new MarketStandings();
    for (const type of rankTypes) app.network.call_get_rank_info(type, 1, MOST_RANKS);
  }

  private onGetRankInfo(_: number, { typ, data }: MessageRecord<'get_rank_info_result'>): void {
    // The same message carries other rankings: type 32 gives market 2, while 12 gives 0 and is
    // ignored.
    const market = marketOf(typ);
    if (!market) return;
    this.standings.take(market, readRanks(data));
    // While a step is under way the standings are kept without a redraw.
    if (this.state === states.NONE) this.updateBagList();
  }

  private onSale({ text, object }: OperationResult): void {
    const { sent } = this;
    if (!text || !sent) return;
    // Cleared first, so a second result without a new `send` shows nothing.
    this.sent = undefined;
    // Not awaited: the market's ranking is asked for at once, for market 2 as type 31 - 1 + 2 =
    // 32.
    void showSale(object, sent);
    // The next one counts from here.
    app.network.call_get_rank_info(rankTypes[0] - 1 + sent.slot.marketID, 1, MOST_RANKS);
  }
}

/**
 * It reads static fields and so stands after the class; the methods use it once the module has
 * been evaluated.
 */
const states = {
  NONE: OverseaPublishPanel.STATE_NONE,
  TYPE: OverseaPublishPanel.STATE_SELECT_TYPE,
  WORKER: OverseaPublishPanel.STATE_SELECT_WORKER,
};

/** Whoever has chosen somebody has still to send him off. */
function stateOf({ state }: OverseaBagSlot): number {
  if (state === OverseaBagSlot.STATE_SELECT_TYPE) return states.TYPE;
  const isReady = state === OverseaBagSlot.STATE_SELECT_WORKER || state === OverseaBagSlot.STATE_PUBLISH;
  // Empty places and those without a market fall through to NONE.
  return isReady ? states.WORKER : states.NONE;
}

function offerVip(): void {
  const level = app.player.getNextVip(app.player.GetVip(), 'hwfx_time');
  if (level <= 0) {
    app.showTip('发行次数不足！~');
    return;
  }
  const vip = HtmlUtil.addHtmlColor(`VIP${level}`, UIColor.COLOR_ORANGE);
  app.uiRoot.alert(
    `提升至${vip}，可提升发行次数！`,
    () => void app.uiRoot.general.open(PageId.VIP_PAGE),
    '提升',
  );
}
