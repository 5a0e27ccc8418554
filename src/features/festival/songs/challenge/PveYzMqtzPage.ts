/*
 * Lets the player choose one of the offered songs, sing it for a note or an attempt, and see what
 * comes of it. Songs, attempts and boxes are redrawn by watches on the player, while the score is
 * redrawn after a result. A click sets selected, sing sends that offer and remembers it as sung,
 * and the reply arrives in onWin or onLoss. After a win the windows follow one another: the
 * result, the reward, the boxes won, and last the flight of those boxes.
 */
import { app } from '../../../../core/app';
import { ratio } from '../../../../core/math/rounding';
import { TextHelper } from '../../../../core/text/TextHelper';
import { EngineEvent, Handler, Image, tween } from '../../../../engine';
import { type OperationResult, readPairs } from '../../../../net/protocol/OperationResult';
import { ItemData } from '../../../../objects/player/ItemData';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { PageBase } from '../../../../ui/page/PageBase';
import { rewardThen } from '../../../../ui/page/services/rewardThen';
import { slideInCells } from '../../../../ui/page/services/slideInCells';
import { ProfitTipMode } from '../../../../ui/popups/notices/ProfitTipsPage';
import { Preview } from '../../../../ui/popups/preview/stageRewards';
import { BuyTimes } from '../../../../ui/popups/purchase/buyTypes';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { UIColor } from '../../../../ui/registry/UIColor';
import { showRules } from '../../../../ui/root/showRules';
import { attemptsOf, isLocked, offersOf, type SongOffer } from '../challenges';
import { boxPicture, heldBoxes, PLACES } from '../musicBoxes';
import { FamousSongRow } from './FamousSongRow';

const CHALLENGE = 2;
const RULES = 181;
/** The item that pays for a challenge. */
const NOTE = 142;
/**
 * How far a row travels: it leaves to x 720 and comes back in from x -720.
 */
const WIDTH = 720;
/** Between two songs; the list takes the room that tall screens have more. */
const GAP = { least: 8, most: 60 };
/**
 * The height of the list is worked out for this many rows, whatever the number of offers.
 */
const ROWS = 4;
/** A row leaves with its song; the list has the next one, and then the row comes back. In milliseconds. */
const Change = { LEAVE: 80, LIST: 1000, BACK: 2000, SLIDE: 300 } as const;
/** A music box flies from the middle of the screen to the others. */
const FLIGHT = { from: [360, 640], to: [650, 1100], next: 10, size: 80, time: 1000 };

/** The company sings songs that the whole world knows. */
export class PveYzMqtzPage extends PageBase {
  override readonly viewName = 'HuanQiuXHS_MQTZUI';
  protected override _asset = [`${AssetPath.atlas_ui}huanqiuxunhuisai_mq.atlas`];
  protected override _isTweenOpen = false;

  /**
   * Joins a request to its reply: sing asks through it, and both result handlers must call
   * answered, whatever else they do.
   */
  private readonly challenge = this.scope.asking<SongOffer>();
  private offers: readonly SongOffer[] = [];
  /** The slot of the song that is chosen. */
  private selected = 0;
  /** What was sung last: by the time of the result the slot has another song. */
  private sung: SongOffer | undefined;

  protected override onOpen(): void {
    const { view, scope } = this;
    this.initMoneyView();
    view.list.itemRender = FamousSongRow;
    view.list.selectEnable = false;
    view.list.mouseHandler = Handler.create(this, this.onRow, undefined, false);
    // Both ways to pay stay hidden while the rows slide in. showButtons, played further down, then
    // shows the one that applies.
    view.box_bx.visible = view.btn_receive.visible = view.box_tool.visible = false;
    scope.tap(view.btn_receive, this.useAttempt);
    scope.tap(view.btn_tool, this.useNote);
    scope.tap(view.btn_reward_yl, this.showPreview);
    scope.tap(view.view_reward, this.toggleStage);
    scope.tap(view.view_bx, this.openBoxes);
    scope.tap(view.image_tip, showRules, [RULES]);
    scope.tap(view.btn_tips, this.showBonus);
    scope.result('OPRATE_HQXH_MINGQU_SUCCESS', this.onWin);
    scope.result('OPRATE_HQXH_MINGQU_FAIL', this.onLoss);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.showButtons);
    scope.watch(app.player, ['MingQuCount', 'MingQuBuyCount'], this.showAttempts);
    // A new song or a new level in the slots starts the change of rows instead of a plain redraw.
    scope.watch(app.player, ['YuePuId', 'YuePuLv'], this.changeSong);
    scope.watch(app.player, 'Vip', this.showSongs);
    scope.watch(app.player, ['MingQuBoxPosId', 'MingQuBoxCount', 'MingQuBoxPosTime'], this.showBoxes);
    view.lab_force.text = TextHelper.sampleNum(app.player.GetForce());
    for (const box of [view.view_reward, view.view_bx])
      box.image_icon.skin = `${AssetPath.ui}huanqiuxunhuisai_bx/tu_wbx.png`;
    this.showAttempts();
    this.showSongs();
    this.updateBXInfo();
    this.showBoxes();
    scope.add(slideInCells(view.list, 150, 80));
    scope.play([[800, this.showButtons]]);
    // A music box can open meanwhile.
    scope.everySecond(this.showDot);
  }

  /**
   * The list is fitted with gaps between 8 and 60 and then centred. With cells of 160 in a box of
   * 900, the free gap would be (900 - 640) / 3, about 86; it is cut to 60, the list becomes 820
   * high and starts at y 40.
   */
  override layout(): void {
    super.layout();
    const { view } = this;
    if (!view) return;
    const { list, box_list } = view;
    const cell = list.cells[0]?.height;
    // Without a first cell there is nothing to measure. showSongs calls layout again once it has
    // filled the list.
    if (!cell) return;
    const free = (box_list.height - ROWS * cell) / (ROWS - 1);
    list.spaceY = Math.floor(Math.min(Math.max(free, GAP.least), GAP.most));
    list.height = ROWS * cell + (ROWS - 1) * list.spaceY;
    list.y = (box_list.height - list.height) / 2;
  }

  // What is shown.

  private showSongs(): void {
    this.offers = offersOf(app.player, app.pveMgr.pveId);
    const isFree = (song: SongOffer) => !isLocked(app.player, song);
    const chosen = this.offers.find(({ index }) => index === this.selected);
    // A choice that has vanished or is locked falls back to the first free song. If none is free,
    // selected becomes -1, no row is marked, and sing finds nothing to send.
    if (!chosen || !isFree(chosen)) this.selected = this.offers.find(isFree)?.index ?? -1;
    this.view.list.array = this.offers.map((song) => ({ ...song, select: song.index === this.selected }));
    this.layout();
  }

  private showAttempts(): void {
    const { left, all } = attemptsOf(app.player);
    const { lab_times: label } = this.view;
    label.text = `还可挑战${left}/${all}次`;
    label.color = left > 0 ? UIColor.COLOR_WHITE : UIColor.COLOR_RED;
  }

  /**
   * Counted anew at each use, so the buttons and the tap go by what the bag holds at that moment.
   */
  private get notes(): number {
    return app.itemMgr.getItemCount(ItemData.BAG_TYPE_CAILIAO, NOTE);
  }

  /** Notes are used before the attempts of the day. */
  private showButtons(): void {
    const { notes, view } = this;
    // One of the two ways to pay is shown, never both: with 3 notes the label reads 1/3, and with
    // none the button for the attempts appears.
    view.box_tool.visible = notes > 0;
    view.btn_receive.visible = notes === 0;
    view.lab_tool.text = `1/${notes}`;
  }

  /**
   * No watch leads here, so each result has to call it. Without an entry for the current stage the
   * bar and its texts stay as they were.
   */
  private updateBXInfo(): void {
    const { view } = this;
    const row = TemplateStore.getMusci_rateTempById(app.player.GetMingQuJinDuId());
    if (!row) return;
    const score = app.player.GetMingQuExp();
    view.pro.value = ratio(score, row.rate);
    view.lab_exp.text = `挑战分数:${score}/${row.rate}`;
    view.lab_des.text = row.describe;
  }

  /**
   * The total takes in boxes in store and boxes standing in a place. Stored counts of 3 and 2 with
   * two places taken give 7.
   */
  private showBoxes(): void {
    const held = heldBoxes(app.player).reduce((sum, { count }) => sum + count, 0);
    const placed = PLACES.filter((place) => app.player.GetMingQuBoxPosId(place) > 0).length;
    this.view.lab_box_num.text = TextHelper.sampleNum(held + placed);
    this.showDot();
  }

  private showDot(): void {
    this.view.image_box_red.visible = app.pveMgr.checkMqtzBoxRed();
  }

  /** The row of the song that was sung leaves, and returns with another one. */
  private changeSong(): void {
    const { list } = this.view;
    // The slot is held fast for the whole change, because showSongs may move the selection to
    // another song halfway through.
    const slot = this.selected;
    // The row is looked up again at each step, since the rows may have a new order after the list
    // is refilled.
    const rowOf = () => list.getCell(list.array.findIndex(({ index }) => index === slot));
    this.scope.play([
      [Change.LEAVE, () => rowOf() && tween.to(rowOf(), { x: WIDTH, alpha: 0 }, Change.SLIDE, 'sineOut')],
      [
        Change.LIST,
        () => {
          // A tween still running would go on moving its cell after the positions are set below,
          // so all of them are stopped first.
          for (const row of list.cells) tween.clearAll(row);
          this.showSongs();
          // The next song may stand in another place.
          for (const row of list.cells) row.x = row === rowOf() ? -WIDTH : 0;
        },
      ],
      [
        Change.BACK,
        () => {
          const row = rowOf();
          if (row) tween.to(row, { x: 0 }, Change.SLIDE, 'sineOut', undefined, Change.LEAVE);
        },
      ],
    ]);
  }

  // What the player does.

  private onRow({ type }: { readonly type: string }, i: number): void {
    const song = this.offers[i];
    // The handler is also given other mouse events of the list; a click alone chooses a song.
    if (type !== EngineEvent.CLICK || !song) return;
    if (isLocked(app.player, song)) {
      app.showTip('还没解锁哟~');
      return;
    }
    // A second click on the chosen song does nothing, which spares a rebuild of the list.
    if (song.index !== this.selected) {
      this.selected = song.index;
      this.showSongs();
    }
  }

  private useAttempt(): void {
    if (attemptsOf(app.player).left > 0) this.sing();
    else this.buyAttempts();
  }

  private useNote(): void {
    // The count is checked again at the tap; if the last note is gone, the offer to buy attempts
    // comes up instead.
    if (this.notes > 0) this.sing();
    else this.buyAttempts();
  }

  private buyAttempts(): void {
    app.open(PageId.TONGYONG_BUY_TIMES, BuyTimes.TYPE_XUNHUI);
  }

  /**
   * The request names just the slot, not whether a note or an attempt pays for it. sung changes
   * only if ask accepts the request, so a refused tap does not replace the song whose result is
   * awaited.
   */
  private sing(): void {
    const song = this.offers.find(({ index }) => index === this.selected);
    if (song && this.challenge.ask(song, () => app.network.call_mingqu_challenge(CHALLENGE, song.index)))
      this.sung = song;
  }

  private showPreview(): void {
    app.open(PageId.COMMON_REWARDSHOW, Preview.MQTZ);
  }

  private toggleStage(): void {
    const { box_bx } = this.view;
    box_bx.visible = !box_bx.visible;
  }

  private openBoxes(): void {
    app.uiRoot.general.open(PageId.PVEMQ_MUSICBX);
  }

  private showBonus(): void {
    app.open(PageId.PROFIT_TIPS_PAGE, ProfitTipMode.MQTZ);
  }

  // How a challenge has ended.

  private onWin({ text, object }: OperationResult): void {
    this.challenge.answered();
    // The challenge is already marked as answered here, so a reply without text ends it without
    // opening a window.
    if (!text) return;
    const award = readPairs(object.award);
    const boxes: unknown[] = Array.isArray(object.box_id) ? object.box_id : [];
    // The steps are nested so that each window waits for the one before. The score is redrawn as
    // soon as the result is closed and does not wait for the reward.
    this.showResult(award, () => {
      rewardThen(award, () => this.showWonBoxes(boxes.map(Number)));
      this.updateBXInfo();
    });
  }

  private onLoss(): void {
    this.challenge.answered();
    this.showResult(null);
    this.updateBXInfo();
  }

  /**
   * A null award stands for a loss, and next runs after the result window has closed. The numbers
   * come from sung, not from the offers, which may have been replaced by now.
   */
  private showResult(award: readonly number[] | null, next?: () => void): void {
    const { sung } = this;
    if (!sung) {
      // He sang before he opened the window anew: what he has won is told all the same.
      next?.();
      return;
    }
    const { YuePu, passrate, index } = sung;
    app.uiRoot.general.open(
      PageId.PVE_YZ_TZ_SUCCESS,
      (page) => page.setData(YuePu, award, passrate, index, 0),
      // Whoever leaves the window with the result needs nothing more of it.
      () => this.isOpened && next?.(),
    );
  }

  /**
   * The page may have been closed while the reward was shown; then the list of boxes is not opened
   * either.
   */
  private showWonBoxes(boxes: readonly number[]): void {
    if (boxes.length === 0 || !this.isOpened) return;
    app.uiRoot.general.open(
      PageId.PVEMQ_HDBX,
      (page) => page.setData(boxes),
      () => this.isOpened && boxes.forEach(this.flyBox, this),
    );
  }

  /**
   * The boxes start together from one point and end staggered: the third, with i = 2, goes to x
   * 670 and y 1120 plus the offset of the screen. Each picture is a child of the page's view and
   * destroys itself on arrival.
   */
  private flyBox(box: number, i: number): void {
    const picture = new Image();
    const { from, to, next, size, time } = FLIGHT;
    if (box) picture.skin = boxPicture(TemplateStore.getMusci_boxTempById(box));
    picture.setSize(size, size);
    picture.anchorX = picture.anchorY = 0.5;
    picture.position.set(from[0], from[1]);
    this.view.addChild(picture);
    // On tall screens the music boxes stand lower.
    const goal = { x: to[0] + next * i, y: to[1] + next * i + app.bottom_offsetY };
    tween.to(picture, goal, time, 'sineOut', () => picture.destroy());
  }
}
