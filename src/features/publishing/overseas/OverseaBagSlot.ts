import { app } from '../../../core/app';
import { readObject } from '../../../core/readJson';
import { readPairs } from '../../../net/protocol/OperationResult';
import { extensionOf } from '../../../objects/company/extensionOf';
import { itemIds } from '../../../objects/player/itemIds';
import { PlayerData } from '../../../objects/player/PlayerData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { errandAbility } from '../../staff/errands';
import { rateOf } from '../releaseRules';
import { OverseaMarket } from './OverseaMarket';
import { getSpokeManArr, type OverseaSpokesman } from './OverseaSpokesman';
import { columns, earningsAbroad, workerAdd } from './overseaRules';

const { ITEM_BANKNOTE } = itemIds;
const { BM_TYPE_FXB } = PlayerData;

/** A place for a record that the player wants to sell abroad, and how far he is with that. */
export class OverseaBagSlot {
  static readonly STATE_EMPTY: number = 0;
  static readonly STATE_SELECT_MARKET: number = 1;
  static readonly STATE_SELECT_TYPE: number = 2;
  static readonly STATE_SELECT_WORKER: number = 3;
  static readonly STATE_PUBLISH: number = 4;

  /** The song, 0 while the place is empty. */
  cpID = 0;
  cpTemp: Row<'tb_changpian'> | null = null;
  cpName = '';
  isGold = false;
  /** 0 for an ordinary release, 1 for an advanced one, -1 until the player has chosen. */
  type = -1;
  marketID = 0;
  /** The markets that it is offered to. */
  marketInfoArr: readonly OverseaMarket[] = [];
  sale = 0;
  /** How well it sells. */
  pjState = 0;
  star = 0;
  /** In server seconds. */
  endTime = 0;
  /** Who speaks for an ordinary release, and for an advanced one. */
  spokeMan1: OverseaSpokesman | null = null;
  spokeMan2: OverseaSpokesman | null = null;
  baseMoney = 0;
  /** Who of the staff goes there. Only the player knows until the publication begins. */
  workerID = 0;

  /** Places count from 1. */
  constructor(readonly index: number) {}

  get state(): number {
    if (!this.cpID) return OverseaBagSlot.STATE_EMPTY;
    if (!this.marketID) return OverseaBagSlot.STATE_SELECT_MARKET;
    if (this.type === -1) return OverseaBagSlot.STATE_SELECT_TYPE;
    return this.workerID ? OverseaBagSlot.STATE_PUBLISH : OverseaBagSlot.STATE_SELECT_WORKER;
  }

  /** Takes what the server has written down; nothing for an empty place. */
  read(text: string): void {
    this.clear();
    const data = readObject(text);
    if (data) this.fill(data);
  }

  clear(): void {
    this.cpID = 0;
    this.cpTemp = null;
    this.cpName = '';
    this.marketInfoArr = [];
    this.marketID = 0;
    this.type = -1;
    this.spokeMan1 = null;
    this.spokeMan2 = null;
    this.workerID = 0;
    this.isGold = false;
  }

  protected fill(data: Record<string, any>): void {
    this.fillRecord(data);
    const reward = readPairs(data.reward);
    const offered: readonly number[] = Array.isArray(data.market_id_temp) ? data.market_id_temp : [];
    this.sale = data.sale;
    this.pjState = data.state;
    this.star = data.music_star;
    this.endTime = data.time;
    this.marketInfoArr = offered.filter(Boolean).map((id) => new OverseaMarket(id));
    this.baseMoney = reward[reward.findIndex((item, i) => i % 2 === 0 && item === ITEM_BANKNOTE) + 1] ?? 0;
  }

  /** What is known of a record before and after it has been published. */
  protected fillRecord(data: Record<string, any>): void {
    this.cpID = data.id;
    this.cpTemp = TemplateStore.getChangpianTempById(data.id);
    this.cpName = `${data.name ?? ''}`;
    this.isGold = data.gold_state === 1;
    this.type = data.type ?? -1;
    this.marketID = data.market_id ?? 0;
    const speakers = getSpokeManArr(data);
    this.spokeMan1 = speakers.at(-1) ?? null;
    this.spokeMan2 = speakers[0] ?? null;
  }

  getMarketTemp(): Row<'tb_hwfx_market'> | null {
    return TemplateStore.getHwfx_marketTempById(this.marketID);
  }
  getSelectMarketInfo(): OverseaMarket | undefined {
    return this.marketInfoArr.find(({ id }) => id === this.marketID);
  }
  /** Minutes. */
  getFaxingTime(): number {
    return this.getMarketTemp()?.[`time_${columns[this.type]}`] ?? 0;
  }
  getSpokeMan(): OverseaSpokesman | null {
    return [this.spokeMan1, this.spokeMan2][this.type] ?? null;
  }
  getPublishCompName(): string {
    return this.getMarketTemp()?.[`name_${columns[this.type]}`] ?? '';
  }

  /** By how many per cent the one who goes there raises the income. */
  getWorkerAttr(): number {
    const staff = this.workerID ? app.staffMgr.getStaffByIndex(this.workerID - 1) : null;
    if (!staff) return 0;
    return workerAdd(errandAbility(staff, BM_TYPE_FXB), app.player.GetJieQu());
  }

  getPublishAward(): number[] {
    return this.getPublishAwardByType(this.type);
  }
  /** [item, count …]; the money may be a fraction. */
  getPublishAwardByType(type: number): number[] {
    const row = this.getMarketTemp();
    const fire = this.getSelectMarketInfo()?.getFireAdd() ?? 1;
    const money = this.baseMoney * rateOf(extensionOf(BM_TYPE_FXB));
    return row ? earningsAbroad(row, type, money, fire + this.getWorkerAttr() / 100) : [];
  }
}
