/*
 * Runs one tab of the window as a state machine: phase goes from start through waiting, entering,
 * live, ended and leaving back to start. Opening builds the parts, watches the player's fields and
 * picks a game type. A positive begin time on app.player, not the tap itself, is what starts a
 * game. While it is live, the frame loop moves and collides the gallery's objects, touches go to
 * the server, and its answers decide what each prize does. At the end the server is asked to close
 * the game, and its rewards are shown before the start screen returns.
 */
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { readObject } from '../../../core/readJson';
import { clock, EngineEvent, timer, tween, type ViewOf } from '../../../engine';
import { type OperationResult, readPairs } from '../../../net/protocol/OperationResult';
import { Protocol } from '../../../net/protocol/Protocol';
import { TemplateStore } from '../../../templates/TemplateStore';
import { InsertedPanel } from '../../../ui/page/InsertedPanel';
import { rewardThen } from '../../../ui/page/services/rewardThen';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { mayStart, parkGames, showPlays } from '../park/games';
import { prepareStart } from '../park/prepareStart';
import type { QuickChallenge } from '../park/QuickChallenge';
import { BuffRow } from './BuffRow';
import { BulletFigure } from './BulletFigure';
import { Cannon } from './Cannon';
import { Gallery } from './Gallery';
import { GameClock } from './GameClock';
import { GameTime } from './GameTime';
import { HitEffects } from './HitEffects';
import { PlayHud } from './PlayHud';
import { PrizeFigure } from './PrizeFigure';
import { PROP_FREEZE, PROP_SHOTGUN, PropButton, props } from './PropButton';
import { ScoreTargets } from './ScoreTargets';
import { ShootingObject } from './ShootingObject';
import { Shots } from './Shots';
import { StartScreen } from './StartScreen';
import { stockOf } from './stock';
import { Winnings } from './Winnings';

/** Where the game stands. Only a live one takes shots and can end. */
type Phase = 'start' | 'waiting' | 'entering' | 'live' | 'ended' | 'leaving';

/**
 * Milliseconds without a shot in a live game before the hand appears.
 */
const HAND_TIME = 5000;
const JOIN_DELAY = 500;
/**
 * Serves twice: as the wait for a game to begin after joining, and as the pause before the request
 * to leave is sent again.
 */
const PATIENCE = 5000;
/** Slow frames are played in steps, so that no bullet jumps over a prize. */
const [STEP, LONGEST] = [50, 1000];

/** They must be heard in the moment of a shot. The cannon has two. */
const { SOUND_68, SOUND_70, SOUND_71 } = SoundMgr;
const sounds = [
  ...[1, 2].map((i) => `${AssetPath.sound}sfx_Game_Cannon_Launch_0${i}.wav`),
  ...[SOUND_68, SOUND_70, SOUND_71].map(({ url }) => url),
];

/**
 * Row 1 must exist. The assertion checks nothing at run time, so a missing row would only show
 * when VIP_level is read.
 */
const config = () => TemplateStore.getGame_configTempById(1)!;
const now = () => app.now;

/** The shooting gallery: the server decides what is won, this shows it and keeps the time. */
export class ShootingGamePanel extends InsertedPanel<'YouXiZhongXinUI'> {
  static readonly TYPE_PT = 1;
  /**
   * The type whose start button depends on the VIP level.
   */
  static readonly TYPE_GJ = 2;

  private type = -1;
  /**
   * Delayed callbacks and server answers test this first, so one that comes too late does nothing.
   */
  private phase: Phase = 'start';
  private readonly gameTime = new GameTime();
  /**
   * While set, no new prizes are spawned and the shown time stands still. Change it through
   * freeze(), which keeps the picture and the gallery in step.
   */
  private isFrozen = false;
  private isShotgun = false;
  /**
   * Milliseconds since the last shot. It grows in every phase; a shot and clearGame set it back.
   */
  private idle = 0;
  private isHandShown = false;

  private gallery!: Gallery;
  /**
   * Each figure the gallery has asked for, kept so that onClose can destroy them.
   */
  private figures: (PrizeFigure | BulletFigure)[] = [];
  private effects!: HitEffects;
  private cannon!: Cannon;
  private targets!: ScoreTargets;
  private buffs!: BuffRow;
  private buttons: readonly PropButton[] = [];
  private quick!: QuickChallenge;
  private time!: GameClock;
  private hud!: PlayHud;
  private winnings!: Winnings;
  private startScreen!: StartScreen;

  constructor(
    view: ViewOf<'YouXiZhongXinUI'>,
    /** Closes the window. */
    private readonly leave: () => void,
  ) {
    super(view, view, view.box_Play);
  }

  /**
   * The hud is first made in onOpen, so a layout before that must stop here. ACTIVE_BOTTOM is
   * static: it sets the lower edge for all bullets at once.
   */
  override layout(): void {
    if (!this.isTabOpen) return;
    this.hud.layout();
    ShootingObject.ACTIVE_BOTTOM = this.view.box_Scene.height;
  }

  /**
   * The parts must be made before anything is bound or followed, since the handlers use them;
   * setType comes last because it may enter a running game at once.
   */
  protected override onOpen(): void {
    this.make();
    super.onOpen();
    this.bind();
    this.follow();
    app.soundMgr.prepare(sounds);
    timer.frameLoop(1, this, this.update);
    this.setType(ShootingGamePanel.TYPE_PT);
  }

  /** Closing the window does not end a running game. */
  protected override onClose(): void {
    // Clearing a ShootingObject calls its figure, so the gallery is emptied before the figures are
    // destroyed.
    this.gallery.clear();
    for (const part of [...this.figures, this.effects, this.buffs, this.cannon, this.hud]) part.destroy();
    this.figures = [];
    this.type = -1;
    this.phase = 'start';
    super.onClose();
  }

  private make(): void {
    const { view, scope } = this;
    const { box_Objects, box_Effects, box_Buff, box_Play } = view;
    const keep = <T extends PrizeFigure | BulletFigure>(figure: T): T => {
      this.figures.push(figure);
      return figure;
    };
    this.hud = new PlayHud(view);
    this.startScreen = new StartScreen(view);
    // The point is worked out on each call, from a place inside box_Score to the coordinates of
    // box_Effects.
    this.effects = new HitEffects(box_Effects, () => box_Effects.toLocal({ x: 80, y: 24 }, view.box_Score));
    this.gallery = new Gallery({
      showPrize: () => keep(new PrizeFigure(box_Objects)),
      showBullet: () => keep(new BulletFigure(box_Objects, this.effects)),
      missed: () => app.network.call_shooting_fire_at(0, 0, ''),
      // The oid travels as text, and the answer's oid lets onGetFireResult find the same prize
      // again.
      touched: ({ configID, oid }, rate) => app.network.call_shooting_fire_at(configID, rate, `${oid}`),
    });
    this.cannon = new Cannon(view, scope);
    this.targets = new ScoreTargets(view, scope);
    this.time = new GameClock(view);
    this.buffs = new BuffRow(box_Buff, box_Play);
    const { label_HFTips: plays, btn_tip: help } = view;
    this.quick = prepareStart(scope, view, parkGames.shooting, { plays, help });
    this.winnings = new Winnings(view);
    scope.add(() => this.winnings.clear());
    const isLive = () => this.phase === 'live';
    // Cannon, gallery and effects are handed over as they are now and must exist by this line. The
    // phase and the shotgun change later, so they are passed as functions.
    new Shots(view, scope, {
      cannon: this.cannon,
      gallery: this.gallery,
      effects: this.effects,
      isLive,
      isShotgun: () => this.isShotgun,
      shot: () => {
        this.idle = 0;
      },
    });
    // The position in this array becomes the button's kind, so the order of the entries matters.
    this.buttons = [
      { box: view.box_Prop1, icon: view.image_Icon1, money: view.image_Money1, count: view.label_Count1 },
      { box: view.box_Prop2, icon: view.image_Icon2, money: view.image_Money2, count: view.label_Count2 },
    ].map((controls, kind) => new PropButton(scope, kind, controls, isLive));
  }

  private bind(): void {
    const { view, scope } = this;
    view.btn_Open.label = '开始';
    view.btn_Open.disabled = false;
    scope.tap(view.btn_Open, this.onStart);
    scope.tap(view.btn_CloseGame, this.onLeave);
  }

  /**
   * Game state reaches the panel mostly through fields of app.player. Only the result of a shot
   * and the end of a game come as messages of their own.
   */
  private follow(): void {
    const { scope } = this;
    scope.watch(app.player, ['YxzxBeginTm', 'YxzxPause'], () => this.gameTime.update());
    // The same first target is no change of the text, but the beginning is one.
    scope.watch(app.player, ['YxzxBeginTm', 'YxzxJiFenReward'], this.onBegun);
    scope.watch(app.player, 'YxzxPauseEndTm', this.updateFreezeEndTime);
    scope.watch(app.player, 'YxzxShotgunEndTm', this.updateShotGunEndTime);
    scope.watch(app.player, ['YxzxScore', 'YxzxBullet'], this.updateGameInfo);
    scope.watch(app.player, 'YxzxScoreID', this.updateGameData);
    scope.watch(app.player, 'Diamond', this.updateItemCount);
    scope.watch(app.player, 'Vip', this.updateVipLevel);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.updateItemCount);
    scope.receive(Protocol.MSG_SHOOTING_FIRE_AT, this.onGetFireResult);
    scope.result('OPRATE_YXZX_OUT_SUCCESS', this.onOut);
  }

  /**
   * Stock and targets must fit the type before either branch runs, as both go on to show the game
   * or its start screen.
   */
  setType(type: number): void {
    this.type = type;
    this.gallery.setStock(type, stockOf(type));
    this.targets.setType(type);
    this.gameTime.update();
    // One whose time has run out meanwhile is entered too, and ends at once.
    if (app.player.GetYxzxBeginTm() > 0) {
      this.gameStartEff();
      return;
    }
    this.changeTypeEff();
  }

  /** After a lost line nobody tells what has changed. */
  refresh(): void {
    // Everything is read again from app.player. onBegun comes before the test of the phase because
    // it may turn 'start' into 'entering'; if it does not, the play hud is hidden and needs no
    // update.
    this.gameTime.update();
    this.updateItemCount();
    showPlays(this.view.label_HFTips, parkGames.shooting);
    this.onBegun();
    if (this.phase === 'start') return;
    this.updateGameInfo();
    this.updateGameData();
    this.winnings.show();
  }

  // Before a game.

  private changeTypeEff(): void {
    // Shows the start screen, both for a newly set type and after a game has ended.
    const { view, hud, gallery, startScreen, type } = this;
    this.phase = 'start';
    this.clearGame();
    view.box_PlayHud.visible = false;
    view.box_Start.visible = view.box_Title.visible = true;
    view.btn_Open.disabled = false;
    startScreen.showDusk(type);
    startScreen.show();
    hud.showLines(type, 400, () => gallery.startLines());
    this.updateVipLevel();
    this.updateItemCount();
  }

  private onStart(): void {
    const { view, quick, scope, type } = this;
    if (this.phase !== 'start' || !mayStart(parkGames.shooting)) return;
    if (quick.isChosen) {
      app.uiRoot.general.open(PageId.GAME_CENTER_FASTSET_PAGE);
      return;
    }
    // Set before the delayed request, so a second tap is refused by the test above. Joining is
    // asked for at 500 ms and given up at 5500 ms.
    this.phase = 'waiting';
    view.btn_Open.disabled = true;
    scope.play([
      [JOIN_DELAY, () => app.network.call_shooting_join_game(type)],
      [JOIN_DELAY + PATIENCE, this.stopWaiting],
    ]);
  }

  private stopWaiting(): void {
    // If the game has begun meanwhile, the phase has moved on and this late call must not pull it
    // back.
    if (this.phase !== 'waiting') return;
    this.phase = 'start';
    this.view.btn_Open.disabled = false;
  }

  /** The answer may come when the player has stopped waiting for it. */
  private onBegun(): void {
    // The watched fields can change during a game too; the test of the phase keeps that from
    // starting the entry again.
    const { phase } = this;
    if ((phase !== 'waiting' && phase !== 'start') || app.player.GetYxzxBeginTm() <= 0) return;
    this.gameTime.reset();
    this.gameStartEff();
  }

  /**
   * Reached from onBegun, or straight from setType when a game is already running. The phase is
   * set first, so further news of the beginning is ignored.
   */
  private gameStartEff(): void {
    const { view, hud, cannon, startScreen, type } = this;
    const { box_bottom: bar } = view;
    this.phase = 'entering';
    this.clearGame();
    startScreen.showNight(type);
    view.box_Start.visible = view.box_Title.visible = false;
    view.box_PlayHud.visible = true;
    hud.prepare();
    hud.hideLines();
    cannon.reset();
    cannon.hide();
    if (!bar.visible) {
      this.showPlayHud();
      return;
    }
    // The bar slides out below, is hidden, and gets its old y back, because gameOverEff takes
    // bar.y as the resting place. With y 1000 and height 100 it moves to 1140 and is then reset to
    // 1000.
    const { y } = bar;
    tween.to(bar, { y: y + bar.height + 40 }, 400, 'sineIn', () => {
      bar.visible = false;
      bar.y = y;
      this.showPlayHud();
    });
  }

  /**
   * clearGame has switched freeze and shotgun off, so both are read again from their end times; a
   * game entered midway thus gets its running effects back.
   */
  private showPlayHud(): void {
    const { hud, cannon, gallery, type } = this;
    this.winnings.show();
    this.updateGameInfo();
    this.updateGameData();
    this.updateFreezeEndTime();
    this.updateShotGunEndTime();
    this.updateItemCount();
    hud.slideIn();
    hud.showLines(type, 150, () => gallery.startLines());
    this.targets.showTargetTips();
    // Only the raised cannon makes the game live. Until then nothing collides and the game cannot
    // end.
    cannon.raise(() => {
      this.phase = 'live';
    }, 550);
  }

  // A frame.

  private update(): void {
    // A frame of 3000 ms counts as 1000, which limits the steps below to 20.
    const dt = Math.min(clock.delta, LONGEST);
    const { gallery, cannon, gameTime, time, buffs, buttons } = this;
    const isLive = this.phase === 'live';
    gameTime.wait(app.uiRoot.general.isOpened(PageId.GAME_CENTER_BUY_BOOM));
    if (isLive && gameTime.isOver(() => gallery.isBusy)) this.gameOver();
    // No field changes when an effect merely runs out, so the end times are compared with the
    // clock in each frame.
    if (this.isFrozen && app.player.GetYxzxPauseEndTm() <= now()) this.freeze(false);
    if (this.isShotgun && app.player.GetYxzxShotgunEndTm() <= now()) this.isShotgun = false;
    // A frame of 120 ms is played as 50, 50 and 20. At 1000 pixels a second a bullet moves at most
    // 50 pixels between two checks, less than a prize's radius of 60.
    for (let left = dt; left > 0; left -= STEP) {
      const step = Math.min(left, STEP);
      gallery.move(step);
      if (isLive) gallery.checkCollide(step);
    }
    if (!this.isFrozen) gallery.spawn(dt);
    if (isLive && !this.isFrozen && !gameTime.isPaused) time.show(gameTime.left);
    buffs.update(dt);
    cannon.update(dt);
    this.checkShowHand(dt);
    for (let i = 0; i < buttons.length; i++) buttons[i].update(dt);
  }

  private checkShowHand(dt: number): void {
    const { image_Hand: hand } = this.view;
    this.idle += dt;
    const isShown = this.phase === 'live' && this.idle >= HAND_TIME;
    // The animation is started or stopped only when the state changes, not in each frame.
    if (isShown === this.isHandShown) return;
    this.isHandShown = hand.visible = isShown;
    if (isShown) hand.ani1.play();
    else hand.ani1.stop();
  }

  // What is won.

  private onGetFireResult(_: number, { data }: { data: string }): void {
    // Outside a live game the answer is dropped. So is one whose prize is no longer found: each
    // use of an object gets a new oid, so an old answer cannot match a later use.
    const result = this.phase === 'live' && readObject(data);
    const prize = result && this.gallery.find(result.oid);
    if (!prize) return;
    // Missing points count as 0 and a missing crit as 1, which is shown as a normal hit; a crit of
    // 2 is shown as critical.
    const { isHit, hit_rewards, jifen = 0, crit = 1 } = result;
    const won = readPairs(hit_rewards);
    prize.isWaitResult = false;
    this.effects.showScore(prize, jifen, crit > 1);
    // A hit without rewards is treated like a miss of the prize: it is only shaken.
    if (isHit && won.length > 0) this.winnings.add(prize, won);
    else prize.hit();
  }

  // What the server tells.

  private updateGameInfo(): void {
    const data = app.player;
    this.targets.showScore(data.GetYxzxScore());
    this.view.label_Bullet.text = `${data.GetYxzxBullet()}`;
  }

  private updateGameData(): void {
    // At the end the server forgets the target.
    if (app.player.GetYxzxBeginTm() > 0) this.targets.update(app.player.GetYxzxScoreID());
  }

  private updateItemCount(): void {
    for (const button of this.buttons) button.updatePropView();
  }

  private updateVipLevel(): void {
    // If VIP_level is 3, a player of level 2 does not see the button for TYPE_GJ and one of level
    // 3 does. Other types ignore the level.
    const isAllowed = this.type !== ShootingGamePanel.TYPE_GJ || app.player.GetVip() >= config().VIP_level;
    this.view.btn_Open.visible = isAllowed;
  }

  private updateFreezeEndTime(): void {
    // This only switches the freeze on; update() ends it when the time has passed.
    if (app.player.GetYxzxPauseEndTm() <= now()) return;
    this.freeze(true);
    this.showBuffEff(PROP_FREEZE);
  }

  private updateShotGunEndTime(): void {
    this.isShotgun = app.player.GetYxzxShotgunEndTm() > now();
    if (this.isShotgun) this.showBuffEff(PROP_SHOTGUN);
  }

  private showBuffEff(kind: number): void {
    this.buffs.show(kind, props[kind].end(), props[kind].duration());
  }

  private freeze(isFrozen: boolean): void {
    this.isFrozen = this.view.image_Freeze.visible = isFrozen;
    this.gallery.setFreeze(isFrozen);
  }

  // The end.

  private onLeave(): void {
    // Outside a live game the window closes without a question. gameOver tests the phase again,
    // since the question may be answered after the game has ended.
    if (this.phase === 'live')
      app.uiRoot.alert('离开后再进来就需要扣除游戏次数了哦~', () => this.gameOver(), '执意离开');
    else this.leave();
  }

  private gameOver(): void {
    if (this.phase !== 'live') return;
    this.phase = 'ended';
    this.clearGame();
    this.gameTime.reset();
    app.uiRoot.general.close(PageId.ONEBUTTONEALERT);
    // Sent at once and repeated after 5000 ms if no result has come. onOut changes the phase,
    // which silences the repeat.
    const ask = () => {
      if (this.phase === 'ended') app.network.call_shooting_out_game();
    };
    ask();
    this.scope.play([[PATIENCE, ask]]);
  }

  /** A game that the server has played by itself ends in the same way, but is none of ours. */
  private onOut({ rewards }: OperationResult): void {
    if (this.phase !== 'ended') return;
    // Set before the rewards are shown, so a second result, as after a repeated request, is
    // ignored.
    this.phase = 'leaving';
    rewardThen(rewards, () => {
      // The tab may have been closed while the rewards were shown.
      if (this.isTabOpen) this.gameOverEff();
    });
  }

  private gameOverEff(): void {
    const { view, hud, cannon, scope } = this;
    const { box_bottom: bar } = view;
    cannon.lower();
    // Reverses the entry: the bar is placed below its resting y, slides up to it, and the start
    // screen is set up meanwhile.
    const back = () => {
      const { y } = bar;
      bar.visible = true;
      bar.y = y + bar.height + 40;
      tween.to(bar, { y }, 450, 'sineOut');
      this.changeTypeEff();
    };
    scope.play([[200, () => hud.slideOut(back)]]);
  }

  /**
   * Runs before the start screen, on entering and at the end of a game, so it must bear being
   * called when there is nothing to clear.
   */
  private clearGame(): void {
    const { gallery, effects, buffs, time, buttons, targets } = this;
    gallery.clear();
    effects.clear();
    buffs.clear();
    time.hide();
    targets.reset();
    for (const button of buttons) button.stopCD();
    this.freeze(false);
    this.isShotgun = false;
    this.idle = 0;
  }
}
