/*
 * Runs a game of tearing papers to win presents with an artist, and reports the result to the
 * server. start asks for a game, and the board comes back as a change of StarGongLueReward, from
 * which onBoard builds a StrategyGame and its pieces. Each tap goes through tear, where the game
 * decides and the view follows. When the game is over, reveal forms the report and endGame sends
 * it after a pause. Closing or going back to the start may come sooner, so they send a waiting
 * report too.
 */
import { app } from '../../../core/app';
import { type EffectData, EffectTable } from '../../../core/assets/EffectTable';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { ClientData } from '../../../core/platform/ClientData';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { EngineEvent, timer, tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistRateImg, getMusicLabelSkin } from '../../../ui/display/pictures';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { PageBase } from '../../../ui/page/PageBase';
import { BuyTimes } from '../../../ui/popups/purchase/buyTypes';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { showRules } from '../../../ui/root/showRules';
import { tellOutcome } from '../../competitions/battle/outcome';
import { CELLS, COLUMNS, gamesFor, layOut, multiplied, type Piece, readPrizes, StrategyGame } from './board';
import { StarStrateRewardRow } from './StarStrateRewardRow';
import { CELL, pieceView, type StrategyRewardPiece } from './StrategyRewardPiece';

const folder = `${AssetPath.ui}mingxinggonglue/`;
const RULES = 175;
const PRIVILEGE = 1;
/** What the server is asked for. */
const [START, END] = [1, 3];
const PREVIEW = 6;
const PLACES = 4;
const FIGURE = 0.62;
/** After the last paper everything is shown for a while. */
const PAUSE = 800;
/** A present rises to the middle of the screen, and flies to the others. */
const RISE = { ms: 300, size: 1.2, x: 360, y: 560 } as const;
const FLIGHT = { after: 800, ms: 700 } as const;

const cells = Array.from({ length: CELLS }, (_, i) => i);
type Cell = `gird_${0 | 1 | 2 | 3 | 4}_${0 | 1 | 2 | 3 | 4 | 5}`;
/**
 * Cells are counted row by row. With the six columns of these names, cell 8 is gird_1_2.
 */
const cellName = (i: number) => `gird_${Math.floor(i / COLUMNS)}_${i % COLUMNS}` as Cell;

/** Courts an artist by a game: his presents lie under papers, of which so many can be torn. */
export class PveStarStratePage extends PageBase {
  override readonly viewName = 'MingXingGongLueUI';
  protected override _asset = [`${AssetPath.atlas_ui}mingxinggonglue.atlas`];
  protected override _isTweenOpen = false;

  /**
   * Undefined until the first board arrives. A finished game stays here until the next one, so
   * that its presents remain on show.
   */
  private game: StrategyGame | undefined;
  private pieces: StrategyRewardPiece[] = [];
  /** What the server has to hear about the last game. */
  private report: string | undefined;
  private readonly portrait = new ArtistFigure();
  /**
   * The artist for whom texts and figure were last drawn; -1 matches no artist, so the first one
   * gets drawn.
   */
  private shownArtist = -1;
  private readonly multiplierEffect = new EffectSprite(EffectTable.STAR_STRATE_EFF_MUL, true);
  /**
   * Covers the time between the request in start and the board that onBoard receives.
   */
  private readonly starting = this.scope.asking();

  private get target(): number {
    return app.player.GetStarGongLueID();
  }
  private get isInGame(): boolean {
    return !!this.game && !this.game.isOver;
  }
  /**
   * With 3 rounds from the table, 2 bought and 1 played, this gives 4 left of 5.
   */
  private get rounds(): [left: number, all: number] {
    const all = app.player.GetStarGongLueBuyCount() + (config()?.mxgl_time ?? 0);
    return [all - app.player.GetStarGongLueCount(), all];
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    this.initMoneyView();
    this.initGridView('view_item{0}', 0, PREVIEW);
    view.image_ava.addChild(this.portrait);
    view.list_reward.itemRender = StarStrateRewardRow;
    view.list_reward.selectEnable = false;
    view.box_multi.addChildAt(this.multiplierEffect, 0);
    this.multiplierEffect.position.set(view.box_multi.width / 2, view.box_multi.height / 2);
    for (const i of cells) scope.listen(view[cellName(i)], EngineEvent.CLICK, () => this.tear(i));
    scope.tap(view.btn_again, this.start);
    scope.tap(view.btn_back, this.showStart);
    scope.tap(view.btn_chose_star, this.chooseArtist);
    scope.tap(view.image_add, this.chooseArtist);
    scope.tap(view.image_tip, showRules, [RULES]);
    scope.tap(view.image_tq, () => app.uiRoot.general.open(PageId.GIFTS_PRIVILEGE_PAGE, null, null, view));
    scope.watch(app.player, 'StarGongLueReward', this.onBoard);
    scope.watch(app.player, 'StarGongLueID', this.showTarget);
    scope.watch(
      app.player,
      ['StarGongLueBuyCount', 'StarGongLueCount', 'StarGongLueDoubleCount'],
      this.showCounters,
    );
    scope.watch(app.player, 'PrivilegeGiftTime', this.showPrivilege);
    this.showTarget();
    this.showStart();
    this.showCounters();
    this.showPrivilege();
  }

  protected override onClose(): void {
    // The page can be closed during the pause after the last paper, before endGame has run. If the
    // report is already out, this does nothing.
    this.sendReport();
    this.portrait.clear();
    this.multiplierEffect.clear();
  }

  protected override onCloseTap(): void {
    // Leaving a running game sends no report, because only reveal forms one. The board then stays
    // in the player's data until a later showStart ends it with an empty report.
    if (!this.isInGame) this.close();
    else app.uiRoot.alert('现在退出将无法获得奖励，是否确定退出？', () => this.close());
  }

  // Before a game.

  private showStart(): void {
    const { view } = this;
    // Has to come before the check below: it sets isReporting, which keeps the same board from
    // being ended a second time with an empty report while the server has not answered.
    this.sendReport();
    // A game that was left is over.
    if (app.player.GetStarGongLueReward() && !this.isReporting) app.network.call_star_gonglue(END, '');
    view.btn_again.label = '开 始';
    view.box_start.visible = view.btn_chose_star.visible = view.box_count.visible = true;
    view.box_game.visible = view.box_reward.visible = view.btn_back.visible = false;
  }

  private showTarget(): void {
    // A change of artist during a game is not drawn at once; reveal calls this again when the game
    // is over.
    if (this.isInGame) return;
    const { view, target } = this;
    const artist = TemplateStore.getArtistTempById(target);
    const rewards = previewFor(artist?.quality ?? 0);
    // Each item is followed by a 0, so items 5 and 6 become 5, 0, 6, 0.
    this.updateGridView(rewards.slice(0, PREVIEW).flatMap((item) => [item, 0]));
    view.box_none.visible = !artist;
    view.box_star.visible = !!artist;
    view.box_double.visible = !!artist && gamesFor(target) >= 2;
    // What stands above is refreshed on every call, but the figure is loaded only for another
    // artist.
    if (!artist || target === this.shownArtist) return;
    this.shownArtist = target;
    view.txt_name.innerHTML = artist.name;
    view.txt_introduce.innerHTML = artist.introduce;
    view.image_head.skin = `${AssetPath.icon}${artist.icon}.png`;
    view.image_quality.skin = getArtistRateImg(artist.quality);
    // An artist with one best genre shows the first label alone; the second is hidden and gets the
    // skin for 0.
    for (const i of [0, 1] as const) {
      view[`image_label${i}`].visible = i < artist.best.length;
      view[`image_label${i}`].skin = getMusicLabelSkin(artist.best[i] ?? 0);
    }
    this.portrait.clear();
    this.portrait.loadSkeleton(target, 0, 0, false, ArtistFigure.STAND, false, '', FIGURE);
  }

  private showCounters(): void {
    const { view, multiplierEffect, rounds } = this;
    const times = app.player.GetStarGongLueDoubleCount();
    view.font_multi.value = `${times}`;
    // Below 2 the box is hidden, 2 shows the bare number, and from 3 on the effect plays too. An
    // effect that is already playing is not started again when another counter changes.
    view.box_multi.visible = times >= 2;
    if (times < 3) multiplierEffect.clear();
    else if (!multiplierEffect.isPlaying) multiplierEffect.play(true);
    const color = rounds[0] > 0 ? UIColor.COLOR_GREEN : UIColor.COLOR_RED;
    const count = HtmlUtil.addHtmlColor(StringUtil.substitute('{0}/{1}', ...rounds), color);
    view.txt_count.innerHTML = `今日还可进行${count}轮`;
    // The presents are shown with their multiplied counts, so they depend on these counters as
    // well.
    this.showWon();
  }

  private showPrivilege(): void {
    const { image_tq } = this.view;
    const isActive = app.player.isActivePrivilege(PRIVILEGE);
    image_tq.skin = `${folder}tu_tqyjh${isActive ? '' : '2'}.png`;
    image_tq.mouseEnabled = !isActive;
  }

  private chooseArtist(): void {
    app.uiRoot.general.open(PageId.PVE_STAR_STRATE_LIST);
  }

  private start(): void {
    const { target, rounds } = this;
    if (!target) {
      app.showTip('请选择想要攻略的艺人');
      return;
    }
    const place = app.pveMgr.starStrateList.indexOf(target);
    // The artist's own limit is checked before the rounds. A target for which gamesFor gives 2
    // needs two rounds left; with one left, the purchase page opens instead.
    if (app.player.GetStarGongLueUseCount(place) >= (config()?.mxgl_yiren_time ?? 0))
      app.showTip('该艺人今日次数已用完');
    else if (rounds[0] <= 0 || gamesFor(target) > rounds[0])
      app.open(PageId.TONGYONG_BUY_TIMES, BuyTimes.TYPE_STAR_STRATE);
    else {
      // The finished game is reported before a new one is asked for, since the new board will
      // replace it.
      this.sendReport();
      this.starting.ask(true, () => app.network.call_star_gonglue(START, '1'));
    }
  }

  // The game.

  /** The server has drawn the presents, or has heard which of them were found. */
  private onBoard(): void {
    const prizes = readPrizes(app.player.GetStarGongLueReward());
    // The watcher also runs when the board is emptied. The last game then stays in view, and a
    // pending start is not taken as answered.
    if (prizes.length === 0) return;
    this.starting.answered();
    const { view } = this;
    // A missing row and a time_click of 0 both become 1, which is why this is not a ?? like the
    // others.
    const thickness = TemplateStore.getMxglTempById(app.player.GetStarGongLueRewardId())?.time_click || 1;
    this.game = new StrategyGame(layOut(prizes), thickness, config()?.mxgl_step ?? 0);
    // Also removes the pieces that collect has moved to box_eff, since this list holds them
    // wherever they hang.
    for (const piece of this.pieces) piece.destroy();
    this.pieces = this.game.pieces.map(pieceView);
    for (const piece of this.pieces) view.box_piece.addChild(piece);
    for (const i of cells) {
      const { image_paper } = view[cellName(i)];
      image_paper.visible = true;
      // File names count from 1, so cell 8 gets tu_gz2_3.jpg. Setting the skin anew also replaces
      // the torn look that onClickGrass may have left.
      image_paper.skin = `${folder}tu_gz${Math.floor(i / COLUMNS) + 1}_${(i % COLUMNS) + 1}.jpg`;
    }
    view.box_start.visible = view.box_end.visible = false;
    view.box_game.visible = view.box_reward.visible = true;
    this.showLeft();
    this.showWon();
    const first = this.game.pieces.find(({ isSmall }) => !isSmall);
    // The hand points to the first present that is not small. It comes back with each new board
    // until clickCheck has noted a first cleared paper.
    if (first && !isTaught()) this.addGuideEffect(cellName(first.anchor));
  }

  private showLeft(): void {
    const left = this.game?.left ?? 0;
    this.view.txt_step.innerHTML = `还可撕掉${left}/${config()?.mxgl_step ?? 0}张`;
  }

  private tear(cell: number): void {
    const { game } = this;
    const torn = game?.tear(cell);
    // Without a game, or when the game returns nothing for this cell, the view stays as it is.
    if (!game || !torn) return;
    this.showLeft();
    if (torn.isClear) this.clickCheck(cell);
    else this.onClickGrass(cell);
    if (torn.won) this.collect(torn.won);
    if (game.isOver) this.reveal(game);
  }

  /** Some paper is left. */
  onClickGrass(cell: number): void {
    this.view[cellName(cell)].image_paper.skin = `${folder}tu_gzz.png`;
    this.burst(EffectTable.STAR_STRATE_EFF_1, cell);
  }

  /** None is left. */
  clickCheck(cell: number): void {
    this.view[cellName(cell)].image_paper.visible = false;
    this.burst(EffectTable.STAR_STRATE_EFF_2, cell);
    app.soundMgr.playSound(SoundMgr.SOUND_1);
    if (isTaught()) return;
    this.clearGuideEffect();
    app.clientDataRemoteMgr.setCommonBit(ClientData.GUID_YRGL, true);
  }

  private burst(effect: EffectData, cell: number): void {
    const { box_eff } = this.view;
    // The effect layer has its own coordinates, so the middle of the cell is converted into them.
    const { x, y } = box_eff.toLocal({ x: CELL / 2, y: CELL / 2 }, this.view[cellName(cell)]);
    const sprite = box_eff.addChild(new EffectSprite(effect, true));
    sprite.position.set(x, y);
    sprite.listenOnce(EngineEvent.COMPLETE, sprite, () => sprite.destroy());
    sprite.play();
  }

  private collect(won: Piece): void {
    const { box_eff, list_reward } = this.view;
    const piece = this.pieces.find((one) => one.getRewardIdx() === won.index);
    if (!piece) return;
    // Worked out while the piece still has its old parent. After addChild the same numbers would
    // be measured from box_eff, and the piece would jump.
    const { x, y } = box_eff.toLocal(piece.position, piece.parent!);
    box_eff.addChild(piece);
    piece.position.set(x, y);
    tween.to(piece, { x: RISE.x, y: RISE.y, scaleX: RISE.size, scaleY: RISE.size }, RISE.ms, 'sineOut');
    // With two presents won the place is 1.5, so the piece flies to 3/8 of the width, the middle
    // of the second place. From the fourth present on it stays at 3.5, the middle of the last.
    const place = Math.min(this.game!.won.length, PLACES) - 0.5;
    const end = box_eff.toLocal(
      { x: (list_reward.width * place) / PLACES, y: list_reward.height / 2 },
      list_reward,
    );
    // The rise takes 300 ms, so the present rests for 500 ms before it flies. It lands after 1500
    // ms in all, and the list is refreshed then.
    timer.once(
      FLIGHT.after,
      this,
      () =>
        tween.to(piece, { x: end.x, y: end.y, scaleX: 0, scaleY: 0 }, FLIGHT.ms, 'sineOut', () =>
          this.showWon(),
        ),
      undefined,
      false,
    );
  }

  /** What has been found, with free places up to four. */
  private showWon(): void {
    // A multiplier of 0 counts as 1, so that presents are shown with their plain count.
    const times = Math.max(app.player.GetStarGongLueDoubleCount(), 1);
    const won = (this.game?.won ?? []).map((piece) => ({ id: piece.item, count: multiplied(piece, times) }));
    while (won.length < PLACES) won.push({ id: 0, count: 0 });
    this.view.list_reward.array = won;
  }

  /** No paper can be torn any more: what has not been found is shown. */
  private reveal(game: StrategyGame): void {
    const { view } = this;
    // Only stored here; endGame sends it after the pause, unless closing the page does so first.
    this.report = game.report;
    this.clearGuideEffect();
    for (const i of cells) view[cellName(i)].image_paper.visible = false;
    view.btn_again.label = '再来一局';
    timer.once(PAUSE, this, this.endGame);
    this.showTarget();
  }

  private endGame(): void {
    const { view } = this;
    this.sendReport();
    view.box_end.visible = view.btn_back.visible = true;
    view.btn_chose_star.visible = view.box_count.visible = false;
  }

  /** The server has not taken the last report yet. */
  private isReporting = false;

  private sendReport(): void {
    const { report } = this;
    if (report === undefined) return;
    // Cleared before sending, so that the several callers together send a report once.
    this.report = undefined;
    this.isReporting = true;
    // The board as it was before the report. The server counts as having heard once the player's
    // data hold a different one, and until then isReporting stays true.
    const board = app.player.GetStarGongLueReward();
    tellOutcome(
      () => app.network.call_star_gonglue(END, report),
      () => {
        const isHeard = app.player.GetStarGongLueReward() !== board;
        if (isHeard) this.isReporting = false;
        return isHeard;
      },
    );
  }
}

const config = () => TemplateStore.getSczl_configTempById(1);
const isTaught = (): boolean => app.clientDataRemoteMgr.getCommonBit(ClientData.GUID_YRGL);

/** What there is to win with an artist of a quality, 0 for none. */
function previewFor(quality: number): readonly number[] {
  const row = config() as Record<string, unknown> | null;
  // Quality 6 reads mxgl_show_3 and quality 4 reads mxgl_show_1; 3 and below, also no artist,
  // share mxgl_show_0. A missing row or a value that is no list gives an empty preview.
  const items = row?.[`mxgl_show_${Math.max(quality - 3, 0)}`];
  return Array.isArray(items) ? items : [];
}
