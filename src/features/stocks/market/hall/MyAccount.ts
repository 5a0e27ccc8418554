/*
 * Draws the player's side of the stock market and plays the short motion that follows a trade. On
 * the rest day it shows the envelopes, otherwise the capital, the held stocks, the time left and
 * the rank. While a trade is in motion its id in `traded` makes show() return at once, so that
 * redraws from outside leave the sliding cells alone. endMotion then clears the id and draws what
 * is true by that time.
 */
import { app } from '../../../../core/app';
import { TextHelper } from '../../../../core/text/TextHelper';
import { type List, timer, tween, type ViewOf } from '../../../../engine';
import { Sync } from '../../../../net/Sync';
import { itemIds } from '../../../../objects/player/itemIds';
import type { Scope } from '../../../../ui/page/Scope';
import { itemPicture } from '../../../../ui/popups/purchase/itemPicture';
import type { StockRecord } from '../../records';
import { Envelopes, ownKeys } from '../Envelopes';
import { askForRanks, ownPlace, placeText } from '../ranks';
import { StockHoldingRow } from './StockHoldingRow';

const { ITEM_STOCK_CAPITAL: CAPITAL } = itemIds;
/** The second of the weekly resets. */
const SETTLEMENT = 1;
const OUTSIDE = 720;
/**
 * Milliseconds of a two-step motion: the first step runs from 150 to 450, the second from 530 to
 * 830, which is when the motion ends. END has to stay at SECOND + SLIDE or later, or the second
 * step is cut off.
 */
const [PAUSE, SLIDE, SECOND, END] = [150, 300, 530, 830];

/** What the player has: on Mondays his red envelopes, else his capital and his stocks. */
export class MyAccount {
  private readonly envelopes: Envelopes;
  /** The stock whose trade is still on its way through the list. */
  private traded = 0;

  constructor(
    private readonly view: ViewOf<'ZhengJiaoHui3UI'>['view_my'],
    scope: Scope<object>,
  ) {
    view.box_state1.list.itemRender = StockHoldingRow;
    this.envelopes = new Envelopes(view.box_state0, scope);
    // Without this the timer of a running motion could still call show() after the page has
    // closed.
    scope.add(() => this.stopMotion());
  }

  get list(): List {
    return this.view.box_state1.list;
  }

  show(): void {
    if (this.traded !== 0) return;
    const { box_state0, box_state1 } = this.view;
    const isRestDay = app.zhengjiaohuiMgr.isMonday();
    box_state0.visible = isRestDay;
    box_state1.visible = !isRestDay;
    if (isRestDay) {
      box_state0.label_key.text = TextHelper.sampleNum(ownKeys());
      this.envelopes.show();
      return;
    }
    box_state1.image_icon.skin = itemPicture(CAPITAL);
    box_state1.label_money.text = TextHelper.sampleNum(app.itemMgr.getMaterialCount(CAPITAL));
    box_state1.label_key.text = TextHelper.sampleNum(ownKeys());
    this.showStocks(app.zhengjiaohuiMgr.allMyStock);
    this.showTime();
    // When a request has just gone out, the place is written later, once the page hears of new
    // ranks and calls showPlace itself.
    if (!askForRanks()) this.showPlace();
  }

  showPlace(): void {
    // ownPlace gives -1 while there are no ranks, and the label would then claim that the player
    // has no place.
    if (!app.zhengjiaohuiMgr.stock_ranks) return;
    this.view.box_state1.label_rank.text = `股金排名：${placeText(ownPlace())}`;
  }

  showTime(): void {
    const left = app.globalMgr.globalObj.GetGlobalResetWeekly(SETTLEMENT) - app.now;
    this.view.box_state1.label_time.text = `距离结算：${Sync.getTimeShortStr8(Math.max(left, 0))}`;
  }

  /** Shows a trade: the stock comes in at the top or, when all of it was sold, leaves the list. */
  move(id: number, heldBefore: readonly StockRecord[], isBuy: boolean): void {
    const held = app.zhengjiaohuiMgr.allMyStock;
    // Only a sale can empty a holding: the stock is gone from the current list, so its row has to
    // be taken from heldBefore.
    const leaves = !isBuy && !held.some((stock) => stock.id === id);
    const isFirst = (stock: StockRecord) => Number(stock.id === id);
    // This must come before `traded` is set, because stopMotion puts it back to 0.
    this.stopMotion();
    this.traded = id;
    // The traded stock moves to the front and the others keep their order: a trade of 3 among 1,
    // 2, 3 gives 3, 1, 2. The copy leaves the given lists unsorted.
    this.showStocks([...(leaves ? heldBefore : held)].sort((a, b) => isFirst(b) - isFirst(a)));
    this.list.scrollTo(0);
    const [first, ...others] = this.list.cells;
    if (!first) {
      // Nothing can slide, yet `traded` still has to be cleared, or show() would stay blocked.
      timer.once(PAUSE, this, this.endMotion);
      return;
    }
    const row = first.height + this.list.spaceY;
    if (leaves) {
      tween.to(first, { x: OUTSIDE }, SLIDE, 'sineOut', undefined, PAUSE);
      for (const cell of others) tween.to(cell, { y: cell.y - row }, SLIDE, 'sineOut', undefined, SECOND);
    } else {
      first.x = -OUTSIDE;
      tween.to(first, { x: 0 }, SLIDE, 'sineOut', undefined, SECOND);
      // The others start one row higher and first make room: with a row of 138 the second cell
      // goes from 0 to 138. Only then does the traded stock slide in.
      for (const cell of others) {
        const { y } = cell;
        cell.y = y - row;
        tween.to(cell, { y }, SLIDE, 'sineOut', undefined, PAUSE);
      }
    }
    timer.once(END, this, this.endMotion);
  }

  private showStocks(stocks: readonly StockRecord[]): void {
    this.list.array = stocks;
    this.view.box_state1.view_empty.visible = stocks.length === 0;
  }

  private endMotion(): void {
    // The order matters, since show() does nothing until `traded` is 0 again.
    this.stopMotion();
    this.show();
  }

  private stopMotion(): void {
    this.traded = 0;
    timer.clearAll(this);
    // The scope calls this too when it ends, and the list may be gone by then.
    if (this.list.destroyed) return;
    for (const cell of this.list.cells) tween.clearAll(cell);
    // Cells that come anew stand at their places.
    this.list.array = [];
  }
}
