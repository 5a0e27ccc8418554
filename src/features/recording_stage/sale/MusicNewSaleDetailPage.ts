/*
 * Plays the sale in the venue as one or two waves of fans. A wave runs from announce through
 * fillSeats, where fillSeat drops a banknote for each seat and cash later sends it to the sales
 * figure. The core wave leads on to the normal one, and that to endSale, which btn_skip can also
 * reach at any moment. nextSeat and paidSeats run on through both waves, while banknotes and
 * isCheered start afresh with each. Finally endSale sets the true totals and opens the fans page
 * or the result.
 */
import { app } from '../../../core/app';
import { MathUtil } from '../../../core/math/MathUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { Handler, type List, tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import type { Sequence, Step } from '../../../ui/page/Sequence';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import type { MusicFansData } from '../../recording/data/choices';
import { resultOf } from '../../recording/data/resultOf';
import { ExpLevelBar } from '../widgets/ExpLevelBar';
import { MoneyFlyNode, NoteFlyNode } from '../widgets/FlyingNode';
import { FlyingNoteLayer } from '../widgets/FlyingNoteLayer';
import { RecordScoreSprite } from '../widgets/RecordScoreSprite';
import { SaleFanSlotCell } from './SaleFanSlotCell';
import { type Audience, gatherAudience } from './seats';

const FOLDER = `${AssetPath.ui}luzhi_xs/`;
const FANS_LEVEL = `${FOLDER}tu_fsrq{0}.png`;
const INFO_Y = 989;
/** Where the sales stand on the card of the record, and where the bar of the fans is. */
const SALES = { x: 304, y: 131 };
const FANS_BAR = { x: 275, y: 177 };
/** How large the seats of each venue are, and the edge of its stage. */
const houses = [
  { scale: 1, line: 'tu_qdbx7' },
  { scale: 0.7, line: 'tu_qdbx7_1' },
  { scale: 0.56, line: 'tu_qdbx7_2' },
];
/** The money flies as a stream: at most so long, and never slower than this. */
const STREAM = 800;
const MOST_APART = 40;
/** Kinds of fans, as the banner knows them. */
const NORMAL = 1;
const CORE = 2;

/** The house fills, first with core fans, then with all others; every seat brings money. */
export class MusicNewSaleDetailPage extends PageBase {
  static readonly LIGHT_MIN = 100;
  static readonly LIGHT_MAX = 200;

  override readonly viewName = 'LuZhi2_XS2UI';
  /** With that of the page that follows, which then opens without a gap. */
  protected override _asset = ['luzhi_xs', 'luzhi_tongyong', 'luzhi3', 'ribaozhoubao_ty'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;

  /**
   * Read once when the page is made. If there is none, init leaves the audience and list unset and
   * onOpen closes at once.
   */
  private readonly recording = app.musicMgr.getMusicRecordData();
  private readonly money = new FlyingNoteLayer(MoneyFlyNode);
  private readonly notes = new FlyingNoteLayer(NoteFlyNode);
  private audience!: Audience;
  private list!: List<number>;
  private seats: number[] = [];
  private nextSeat = 0;
  private card!: RecordScoreSprite;
  private bar!: ExpLevelBar;
  private shownLevel = 1;
  private paidSeats = 0;
  /** What the seats of this wave have brought, until it flies. */
  private banknotes: MoneyFlyNode[] = [];
  private isCheered = false;
  private steps: Sequence | undefined;
  private isEnded = false;

  override layout(): void {
    super.layout();
    if (this.view) this.view.view_info.y = INFO_Y + app.bottom_offsetY;
  }

  protected override init(): void {
    const { view, recording } = this;
    if (!recording) return;
    const { fans_id } = recording;
    this.audience = gatherAudience(recording);
    this.seats = Array(this.audience.seats).fill(SaleFanSlotCell.TYPE_NONE);
    // fans_id counts from 1, and an id outside the table falls back to the first venue. The list
    // below follows the same rule, so scale and list match.
    const { scale, line } = houses[fans_id - 1] ?? houses[0];
    const lists = [view.list_zw1, view.list_zw2, view.list_zw3];
    this.list = lists[fans_id - 1] ?? lists[0];
    for (const list of lists) list.visible = list === this.list;
    this.list.itemRender = SaleFanSlotCell;
    this.list.renderHandler = Handler.create(
      this,
      (cell: SaleFanSlotCell) => cell.scaleBoth(scale),
      null,
      false,
    );
    this.list.array = this.seats;
    view.image_line.skin = `${FOLDER}${line}.png`;
    view.image_build.skin = `${AssetPath.ui}luzhi_tongyong/tu_jz${fans_id}.png`;
    view.image_title.skin = `${FOLDER}tu_wt${fans_id}.png`;
    view.image_fansType.skin = StringUtil.substitute(FANS_LEVEL, 1);
    // Added last, so the flying money and notes lie above the rest of the view.
    view.addChild(this.money, this.notes);
  }

  protected override onOpen(): void {
    const { view, recording, scope, audience } = this;
    if (!recording) {
      this.close();
      return;
    }
    this.card = new RecordScoreSprite(view.view_info, RecordScoreSprite.TYPE_2);
    this.card.setData(recording.id, recording.name);
    this.card.setScore(recording.show_score);
    const limits = TemplateStore.getLz_configTempById(1)?.public_fans_num_persent ?? [];
    // The limits are running totals, but the bar wants the need of each level: [10, 30, 60]
    // becomes 10, 20 and 30 for levels 1 to 3.
    const needs = Object.fromEntries(limits.map((limit, i) => [i + 1, limit - (limits[i - 1] ?? 0)]));
    this.bar = new ExpLevelBar(view.progress_fans, 1, 0, needs, null, (level) => this.showLevel(level));
    scope.add(() => this.bar.clear());
    scope.tap(view.btn_skip, this.endSale);
    // Without core seats the first wave is left out, so no empty banner appears for it.
    if (audience.coreSeats > 0) this.announce(CORE);
    else this.announce(NORMAL);
  }

  /** A banner tells how many fans of a kind have come. Then they take their seats. */
  private announce(kind: number): void {
    const { normalFans, coreFans } = this.audience;
    this.banknotes = [];
    this.isCheered = false;
    app.uiRoot.general.open(
      PageId.MUSIC_FANS_TJ,
      (page) => page.setData(kind, kind === CORE ? coreFans : normalFans),
      () => {
        // The player may have skipped while the banner was up, and then no seat may be filled any
        // more.
        if (!this.isEnded && this.isOpened) this.fillSeats(kind);
      },
    );
  }

  private fillSeats(kind: number): void {
    const { LIGHT_MIN, LIGHT_MAX } = MusicNewSaleDetailPage;
    const { order, coreSeats } = this.audience;
    // The core seats come first in order. With 50 seats of which 20 are core, the waves take 20
    // and 30.
    const count = kind === CORE ? coreSeats : order.length - coreSeats;
    const look = kind === CORE ? SaleFanSlotCell.TYPE_HEXIN : SaleFanSlotCell.TYPE_PUTONG;
    let time = 100;
    const steps: Step<this>[] = [];
    for (let i = 0; i < count; i++) {
      // nextSeat moves on when the step runs, not when it is planned, so the second wave starts
      // where the first one stopped.
      steps.push([time, () => this.fillSeat(order[this.nextSeat++], look)]);
      time += MathUtil.randomRange(LIGHT_MIN, LIGHT_MAX);
    }
    // 10 seats would give 80 ms and are held to 40, while 40 seats fly 20 ms apart. A count of 0
    // gives Infinity, which becomes 40, and neither loop runs.
    const apart = Math.min(STREAM / count, MOST_APART);
    for (let i = 0; i < count; i++)
      steps.push([time + i * apart, () => this.cash(this.banknotes[i], i === 0)]);
    // The last banknote leaves less than 800 ms after the first and flies for 500, so all the
    // money has landed before the next wave or the end.
    steps.push([time + 2000, () => (kind === CORE ? this.announce(NORMAL) : this.endSale())]);
    this.steps = this.scope.play(steps);
  }

  private fillSeat(seat: number, look: number): void {
    const { seats, list, money } = this;
    seats[seat] = look;
    const cell = list.getCell(seat);
    // A seat without a cell drops no banknote, so cash later finds fewer notes than seats and
    // skips the rest.
    if (!cell) return;
    cell.dataSource = look;
    // The cell's place is turned into the coordinates of the money layer, where the note will
    // live.
    const { x, y } = money.toLocal({ x: cell.x, y: cell.y + 30 }, cell.parent);
    this.banknotes.push(money.dropNode(x, y));
  }

  /** The money of a seat flies to the sales, and the joy about it to the fans. */
  private cash(banknote: MoneyFlyNode | undefined, isFirst: boolean): void {
    const { money, notes, audience, view } = this;
    if (!banknote) return;
    const { x, y } = banknote;
    const pay = () => {
      money.freeNode(banknote);
      this.paidSeats++;
      // Rounds the whole sum instead of adding rounded steps, so errors don't pile up: three seats
      // at 33.4 make 100, not 99.
      this.card.setSale(Math.round(this.paidSeats * audience.saleStep));
    };
    // Stops any tween still moving the note, which would pull against the flight to the sales.
    tween.clearAll(banknote);
    tween.to(banknote, { x: SALES.x, y: view.view_info.y + SALES.y }, 500, 'sineIn', pay);
    // Only the first note of a wave leaves the sound to showNode, and the others pass null.
    const sound = isFirst ? undefined : null;
    notes.showNode(10, 100, x, y, FANS_BAR.x, FANS_BAR.y, -1, this.cheer, sound);
  }

  /** The first note that arrives counts for the whole wave. */
  private readonly cheer = (): void => {
    if (this.isCheered) return;
    this.isCheered = true;
    // A wave of 30 banknotes with a barStep of 2 adds 60 in one go. An arrow field keeps this
    // bound when cheer is passed as a callback.
    this.bar.addExp(this.banknotes.length * this.audience.barStep);
  };

  private showLevel(level: number): void {
    const { image_fansType } = this.view;
    // A repeated level must not start the pop of the label again.
    if (level === this.shownLevel) return;
    this.shownLevel = level;
    image_fansType.skin = StringUtil.substitute(FANS_LEVEL, level);
    image_fansType.scaleBoth(2);
    tween.to(image_fansType, { scaleX: 1, scaleY: 1 }, 200, 'backOut');
  }

  /** All has been shown, or the player has seen enough. */
  private endSale(): void {
    const { recording, view, audience } = this;
    // Both the skip button and the last step lead here, and the next page may be opened only once.
    if (this.isEnded || !recording) return;
    this.isEnded = true;
    // There are no steps yet if the player skips during the first banner.
    this.steps?.cancel();
    this.money.clear();
    this.notes.clear();
    this.bar.clear();
    view.image_fansType.skin = StringUtil.substitute(FANS_LEVEL, audience.fansLevel);
    // Replaces the counted sum, which is too low after a skip. A total of 5000 with a first sale
    // of 1200 ends at 3800.
    this.card.setSale(recording.total_sale - recording.first_sale);

    const { add_fans, fans_id, posInfo, totalFans, build_sale } = recording;
    const result = resultOf(recording);
    // This page closes only when the result page is there to take its place.
    const showResult = () =>
      app.uiRoot.general.open(PageId.MUSIC_RESULT, (page) => {
        page.setData(result);
        this.close();
      });
    const fans: MusicFansData = {
      add_fans,
      fans_id,
      posInfo,
      totalFans,
      fans_lv: audience.fansLevel,
      build_sale,
    };
    // The odd places hold the added fans. [900, 0, 700, 5] has a gain at index 3 and shows the
    // fans page first, whereas [900, 0, 700, 0] goes straight to the result.
    if (!add_fans.some((added, i) => i % 2 === 1 && added > 0)) showResult();
    else app.uiRoot.general.open(PageId.MUSIC_FANS, (page) => page.setData(0, fans), showResult);
  }
}
