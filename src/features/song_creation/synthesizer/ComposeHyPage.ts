/*
 * Plays back outcomes that are already fixed, one spin after another, and then sells the record.
 * The button calls goOn, which starts the spins or, once they are over, the sale. A spin ends in
 * take, which counts the outcome, updates board, sales and list, and starts the next spin itself
 * until sumUp closes the round. The field seen is the cursor that all of this shares: the outcomes
 * shown, the multiplier and the button's label are derived from it. The server's answer reaches
 * onSold, which opens the result page and closes this one.
 */
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { ClientData } from '../../../core/platform/ClientData';
import { timer, tween } from '../../../engine';
import { type OperationResult, readPairs } from '../../../net/protocol/OperationResult';
import { itemIds } from '../../../objects/player/itemIds';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { leadToLibrary } from '../../publishing/leadToLibrary';
import type { RecordResultData } from '../../recording/data/choices';
import { saleSteps } from '../../recording/rules/formulas';
import { MixingResultCell } from './MixingResultCell';
import { MixSales } from './MixSales';
import { type ComposeInfo, readCompose } from './synthesis';
import { WheelBoard, wordsFor } from './WheelBoard';
import {
  baseSales,
  CELLS,
  type Cell,
  MORE_TURNS,
  multiplierOf,
  Outcome,
  outcomesOf,
  saleOf,
  salesOf,
  thingOf,
} from './wheel';

/** A spin that hangs lets the player go. */
const PATIENCE = 20_000;
/** The last notes have landed by then. */
const NOTES_TIME = 1500;
const RESULT_TIME = 1200;
const SYNTHESIS = 1;
const SOLD = 0;

/** The mixing wheel: the server has drawn what it stops on, and the player watches his record sell better and better. */
export class ComposeHyPage extends PageBase {
  override readonly viewName = 'HeChengQi_HYUI';
  protected override _asset = [`${AssetPath.atlas_ui}hechengqi.atlas`];
  protected override _isTweenOpen = false;

  /**
   * Set together in onOpen, and just when the wheel can turn. Otherwise they stay undefined, so
   * nothing that reads them may be hooked up before that point.
   */
  private info!: ComposeInfo;
  private company!: Row<'tb_lz2_guochang'>;
  private pool: readonly Cell[] = [];
  private outcomes: readonly Cell[] = [];
  /** How many of them the player has seen. */
  private seen = 0;
  private board!: WheelBoard;
  private sales!: MixSales;
  private readonly sale = this.scope.asking(() => {
    // It has been sold, but nobody heard of it.
    if (!app.player.GetCphcInfo()) this.close();
  });

  protected override onOpen(): void {
    const { view, scope } = this;
    const info = readCompose(app.player.GetCphcInfo());
    const scale = TemplateStore.getLz2_guochangTempById(app.player.GetCompanyScale());
    const pool = TemplateStore.getComposeTurn(info?.hunyin_pool ?? 0) ?? [];
    view.image_double.visible = view.btn_recommend.visible = false;
    view.list.itemRender = MixingResultCell;
    // The wheel needs the outcomes, the row for the company's scale and enough cells to fill the
    // board.
    const canTurn = !!info?.star_list && !!scale && pool.length >= CELLS;
    // A wheel that can turn hides the way out until showButtons. One that cannot leaves closing as
    // the way on.
    view.btn_close.visible = !canTurn;
    if (!canTurn) {
      view.box_wheel.visible = view.box_sales.visible = view.box_list.visible = false;
      return;
    }
    Object.assign(this, { info, company: scale, pool, outcomes: outcomesOf(info) });
    this.board = new WheelBoard(view);
    this.sales = new MixSales(view, saleSteps(scale.id, !!info.gold_state), info.min_sale ?? 0);
    scope.add(() => this.board.clear());
    scope.add(() => this.sales.clear());
    scope.result('OPRATE_CHANGPIAN_HECHENG_SALE_SUCCESS', this.onSold);
    scope.tap(view.btn_recommend, this.goOn);
    this.showTurns(info.hunyin_count ?? 0);
    // The value returned by the drawing sets the delay, so the introduction waits for the cells.
    timer.once(this.drawCells() + 50, this, this.introduce);
  }

  // What the wheel can bring.

  private get base(): number {
    return baseSales(this.company, this.info);
  }
  private get shown(): readonly Cell[] {
    // The future outcomes are cut off, so the multiplier cannot give away a doubling that the
    // player has not seen yet.
    return this.outcomes.slice(0, this.seen);
  }
  private get multiplier(): number {
    return multiplierOf(this.shown);
  }

  private drawCells(): number {
    return this.board.draw(this.pool, this.company, this.base, this.multiplier);
  }

  /** The new record is presented before the first turn, once. */
  private introduce(): void {
    const { clientDataRemoteMgr: seen, uiRoot } = app;
    if (seen.getCommonBit(ClientData.COMPOSE_POP_SUCC)) this.showButtons();
    else {
      // The bit is set before the page opens, so the next mix goes straight to the buttons.
      seen.setCommonBit(ClientData.COMPOSE_POP_SUCC, true);
      uiRoot.general.open(PageId.COMPOSE_CREATE_PAGE, null, () => this.showButtons());
    }
  }

  private showButtons(): void {
    // Timers and page callbacks lead here and may come when the view is gone.
    if (!this.view) return;
    const { btn_close, btn_recommend } = this.view;
    // Also true for a mix without outcomes, which can then be sold at once.
    const isOver = this.seen === this.outcomes.length;
    btn_close.visible = btn_recommend.visible = true;
    btn_close.disabled = false;
    btn_recommend.label = isOver ? '下一步' : '开始混音';
  }

  private showTurns(turns: number): void {
    this.view.txt_times.text = `可混音${Math.max(turns, 0)}次`;
  }

  private countTurns(): void {
    const more = this.shown.some(({ type }) => type === Outcome.AGAIN) ? MORE_TURNS : 0;
    // With 3 turns granted, the second spin shows 3 - 2 = 1. An extra turn among the outcomes seen
    // adds MORE_TURNS on top.
    this.showTurns((this.info.hunyin_count ?? 0) - this.turn + more);
  }
  /** The turn that is being made or has just ended, from 1. */
  private turn = 0;

  // The turns.

  private goOn(): void {
    // A tap during a spin would start a second one on the same board.
    if (this.board.isRunning) return;
    if (this.seen === this.outcomes.length) this.sell();
    else this.spin();
  }

  private spin(): void {
    const { view, pool, outcomes, seen } = this;
    view.btn_recommend.visible = false;
    view.btn_close.disabled = true;
    timer.once(PATIENCE, this, this.showButtons);
    // countTurns subtracts this number, so it has to be set first.
    this.turn = seen + 1;
    this.countTurns();
    // indexOf compares by identity, so an outcome must be the very object that lies in the pool,
    // or the index is -1. The callback uses the seen of this spin's start, and so takes the cell
    // it stopped on.
    this.board.run(pool.indexOf(outcomes[seen]), () => this.take(outcomes[seen]));
  }

  private take(cell: Cell): void {
    const { view, company: scale, base, board, sales, pool } = this;
    // The place on the wheel is where the notes or the prize fly from.
    const from = board.placeOf(pool.indexOf(cell));
    // Counted before anything else, since shown and multiplier depend on it: a doubling must
    // already apply to its own limit, words and list.
    this.seen++;
    // The new limit has to stand before jumpToLimit or throwNotes moves the sales towards it.
    sales.limit = salesOf(this.shown, base);
    if (cell.type === Outcome.TWICE) this.doubleAll();
    else if (cell.type === Outcome.AGAIN) this.countTurns();
    else if (cell.type === Outcome.SALES) sales.throwNotes(from, saleOf(cell, base, this.multiplier));
    else app.uiRoot.top.itemCommonEffect([thingOf(cell, scale, 1)[0], 1], from);
    this.announce(wordsFor(cell, scale, base, this.multiplier));
    // Rows are rebuilt from the first one, because a doubling changes the earlier ones too.
    view.list.array = this.shown.map((one) => ({ cell: one, scale, multiplier: this.multiplier }));
    view.list.scrollTo(this.seen - 1);

    // One tap plays the whole series. After the last outcome the notes get time to land before the
    // summary.
    if (this.seen < this.outcomes.length) this.spin();
    else timer.once(NOTES_TIME, this, this.sumUp);
  }

  /** Everything counts twice, also what came before. */
  private doubleAll(): void {
    const { view } = this;
    view.image_double.visible = true;
    view.image_double.ani1.play(0, true);
    const fireworks = view.addChild(new FireworksEffect());
    this.scope.add(() => fireworks.clear());
    fireworks.Play();
    // The cells are drawn anew with the multiplier that now includes the doubling.
    this.drawCells();
    this.sales.jumpToLimit();
  }

  /** The player reads what he has won, in a flash in the middle of the wheel. */
  private announce(words: string): void {
    const { txt_result, image_flash } = this.view;
    // A spin may end while the last words still fade. Their tweens would go on to hide the new
    // text, so they are stopped first.
    for (const part of [txt_result, image_flash]) tween.clearAll(part);
    txt_result.text = words;
    txt_result.visible = true;
    txt_result.alpha = 1;
    txt_result.scaleBoth(0.3);
    tween.to(txt_result, { scaleX: 1, scaleY: 1 }, 260, 'backOut');
    // The fade waits 1200 and takes 250, so the words are gone after 1450.
    tween.to(txt_result, { alpha: 0 }, 250, 'linear', undefined, RESULT_TIME);
    image_flash.alpha = 1;
    image_flash.scaleBoth(0.5);
    tween.to(image_flash, { scaleX: 1.7, scaleY: 1.7, alpha: 0 }, 600, 'sineOut');
  }

  private sumUp(): void {
    const { company, multiplier, outcomes } = this;
    // The last spin has ended, so its patience timer has nothing left to rescue.
    timer.clear(this, this.showButtons);
    this.showButtons();
    // The result is a flat list of pairs. A cell with a show item enters with count 0, the others
    // with what they bring under the final multiplier.
    const summary = outcomes.flatMap((cell) =>
      cell.show ? [cell.show, 0] : thingOf(cell, company, multiplier),
    );
    // With nothing to list, the player goes on by the button, which now leads to the sale.
    if (summary.length === 0) return;
    app.soundMgr.playSound(SoundMgr.SOUND_42);
    app.uiRoot.topUnder.showReward(
      ...([summary, null, true, () => this.sell(), true, 0, 322, 640, null, 0, 0, false] as const),
    );
  }

  // The sale.

  private sell(): void {
    if (!this.view) return;
    // Recordings may have filled the library since the mix was begun.
    if (!app.faxingMgr.isCanLuZhi) leadToLibrary(this);
    else this.sale.ask(true, () => app.network.call_cphc_sale(SOLD));
  }

  private onSold({ object }: OperationResult): void {
    const { info } = this;
    const all = readPairs(object.reward);
    // Just even positions hold items, so a count that happens to equal the item's number is not
    // taken for it.
    const at = all.findIndex((item, i) => i % 2 === 0 && item === itemIds.ITEM_TUI_GUANG);
    // Cuts the points out of the list: with the item at index 2 of [5, 10, item, 30], jifen
    // becomes 30 and [5, 10] remains. Without the item it is 0 and the list stays whole.
    const [, jifen = 0] = at < 0 ? [] : all.splice(at, 2);
    const result: RecordResultData = {
      type: SYNTHESIS,
      cpID: info.id,
      cpTemp: TemplateStore.getChangpianTempById(info.compound_info[0]),
      name: info.name,
      posInfo: info.star_list ?? [],
      // The page leaves out the first pair: the points have a line of their own.
      reward: [itemIds.ITEM_TUI_GUANG, jifen, ...all],
      jifen,
      old_jifen: Math.max(app.player.GetJieQuJiFen() - jifen, 0),
      gener_exp: object.gener_exp ?? 0,
      total_sale: object.total_sale ?? 0,
      state: info.max_state,
      cpExp: 0,
    };
    const { uiRoot } = app;
    // By now the points are out of the list, so the rewards shown here do not repeat them.
    const showRest = () => {
      uiRoot.checkJieQu(false);
      uiRoot.topUnder.showReward(all);
    };
    // The page may still show what another record has brought.
    uiRoot.general.close(PageId.MUSIC_RESULT);
    uiRoot.general.open(PageId.MUSIC_RESULT, (page) => page.setData(result), showRest);
    this.close();
  }
}
