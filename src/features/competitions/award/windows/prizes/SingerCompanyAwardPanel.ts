/*
 * Runs the tab on which company prizes are announced, drawn and presented, following the state
 * that app.singerMgr reports. updateState wipes the view, stores the new state and, when a prize
 * is waiting or being given, asks the server for its nominees. The answer fills the cards; during
 * the giving it also starts the draw, which ends in the winner's entrance, unless the prize was
 * already watched. A tick each second renews the countdown and calls updateState when the time has
 * run out. The stored state, event and index decide which answers count and which prize is marked.
 */
import { app } from '../../../../../core/app';
import { timer, tween, type ViewOf } from '../../../../../engine';
import type { MessageRecord } from '../../../../../net/protocol/codec';
import { Protocol } from '../../../../../net/protocol/Protocol';
import { Sync } from '../../../../../net/Sync';
import { setPlayerAva } from '../../../../../ui/display/composites';
import { ArtistFigure } from '../../../../../ui/effects/ArtistFigure';
import type { Sequence } from '../../../../../ui/page/Sequence';
import { TabPanelBase } from '../../../../../ui/page/TabPanelBase';
import { AssetPath } from '../../../../../ui/registry/AssetPath';
import { PageId } from '../../../../../ui/registry/PageId';
import { AwardState } from '../../awardDay';
import { type AwardNominee, readNominees, stopsAt } from './nominees';
import { SingerNomineeCard } from './SingerNomineeCard';

const DRAW_STEP = 80;
/** The light rests on the winner before he steps on the stage. */
const SHOW_AFTER = 1500;
const BEAM = 19;
/** So large the artist stands below the name of the prize. */
const FIGURE = 0.7;

const folder = `${AssetPath.ui}pingjiang1/`;
const themePicture = (theme: number) => `${folder}tu_jx2_${theme}.png`;
const eventPicture = (event: number) => `${folder}tu_jx1_${event}.png`;

/**
 * The panel needs just this from the page around it: the bottom bar is hidden during a draw and
 * comes back with the winner, or when the draw ends without one.
 */
interface Window {
  setBottomVisible(isVisible: boolean): void;
}

/** The prizes that companies are given in a day: what comes next, who is nominated, and who wins. */
export class SingerCompanyAwardPanel extends TabPanelBase<'PingJiang_YYDJSUI'> {
  private state = -1;
  /**
   * Read in two ways: a time in seconds on the scale of app.now while a prize is under way, but a
   * clock time such as 930 once the state is OVER.
   */
  private endTime = 0;
  private event = 0;
  private index = 0;
  private cards: SingerNomineeCard[] = [];
  private winnerCard!: SingerNomineeCard;
  /**
   * Created for the first winner, reused for later ones and destroyed on closing.
   */
  private figure: ArtistFigure | undefined;
  private step = 0;
  private entrance: Sequence | undefined;

  constructor(
    view: ViewOf<'PingJiang_YYDJSUI'>,
    private readonly window: Window,
  ) {
    super(view);
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    view.tab_xj.visible = view.btn_recycle.visible = true;
    const { view_1, view_2, view_3, view_4, view_5, view_win } = view;
    this.cards = [view_1, view_2, view_3, view_4, view_5].map((card) => new SingerNomineeCard(card));
    this.winnerCard = new SingerNomineeCard(view_win);
    view.label_rwTime.text = view.label_time.text = '';
    scope.tap(view.btn_sure, this.congratulate);
    scope.tap(view.btn_recycle, this.openTimeline);
    scope.receive(Protocol.MSG_PINGJIANG_TIMING, this.onNominees);
    scope.watch(app.player, 'PjLikeFlag', this.updateLike);
    // Has to follow the lines above: it begins with clear(), which walks the cards and winnerCard,
    // and it may send a request whose answer needs the receiver.
    this.updateState();
    scope.everySecond(this.tick);
  }

  protected override onClose(): void {
    this.clear();
    this.figure?.destroy();
    this.figure = undefined;
    this.view.tab_xj.visible = this.view.btn_recycle.visible = false;
  }

  /** Whatever was shown of the last prize goes. */
  private clear(): void {
    const { view } = this;
    // Both timers have to go, or a draw begun for the last prize would go on over the cards of the
    // next one.
    timer.clear(this, this.drawOn);
    timer.clear(this, this.showResult);
    this.entrance?.cancel();
    for (const card of [...this.cards, this.winnerCard]) card.clear();
    for (const node of [view.image_avacom, view.image_lightL, view.image_lightR]) tween.clearAll(node);
    view.image_title1.visible = view.box_ks.visible = view.box_rw.visible = view.box_bj.visible = false;
    // A draw that is broken off has hidden the bar, and nothing else would bring it back.
    this.window.setBottomVisible(true);
  }

  private updateState(): void {
    const { view } = this;
    const [state, endTime, theme = 0, event = 0, index = 0] = app.singerMgr.getSingerAwardState();
    this.clear();
    // Stored before anything below runs, because announce, updateLike and the later answer read
    // these fields and not the local values.
    Object.assign(this, { state, endTime, event, index });
    view.label_time.visible = view.label_rwTime.visible = true;
    if (state === AwardState.NOMINATING || state === AwardState.OVER) {
      this.announce(theme, event);
      return;
    }
    view.image_title.skin = view.image_title2.skin = themePicture(theme);
    view.image_awardName.skin = view.image_awardName2.skin = eventPicture(event);
    view.box_rw.visible = state === AwardState.WAITING;
    if (state === AwardState.GIVING) view.label_rwTime.text = '正在颁奖中...';
    this.updateLike();
    // The cards stay hidden until the answer comes; onNominees compares its id with the event
    // asked for here.
    app.network.call_pingjiang_timing(event, '');
  }

  /** The next prize, or that today's have all been given. */
  private announce(theme: number, event: number): void {
    const { view, state, endTime } = this;
    const isOver = state === AwardState.OVER;
    view.box_ks.visible = true;
    view.image_title1.visible = !isOver;
    view.image_title1.skin = isOver ? '' : `${folder}tu_dlm${theme}.png`;
    view.image_awardName1.skin = isOver ? `${folder}tu_jx0.png` : eventPicture(event);
    // Splits a clock time: 905 gives hour 9 and minute 5, padded to "9:05". The result is used
    // only when the day is over; before that, tick writes the label.
    const [hour, minute] = [Math.floor(endTime / 100), `${endTime % 100}`.padStart(2, '0')];
    if (isOver) view.label_time.text = `明日${hour}:${minute}开始颁奖`;
  }

  private tick(): void {
    const { view, state, endTime } = this;
    // A clock time cannot be counted down against app.now, so the end of this state is found by
    // asking for the state again each second.
    if (state === AwardState.OVER) {
      // The next day begins with its first prize.
      if (app.singerMgr.getSingerAwardState()[0] !== state) this.updateState();
      return;
    }
    const left = endTime - app.now;
    // As long as the reported end time has passed, each tick renews everything; once a later one
    // is reported, the countdown resumes from it.
    if (left <= 0) this.updateState();
    else if (state === AwardState.NOMINATING)
      view.label_time.text = `距离开始：${Sync.getTimeShortStr5(left)}`;
    else if (state === AwardState.WAITING)
      view.label_rwTime.text = `${Sync.getTimeShortStr5(left)}后进行颁奖`;
  }

  /** The timeline asks in the same way, for the player's own nominations. */
  private onNominees(_opcode: number, { id, str }: MessageRecord<'pingjiang_timing'>): void {
    const { view, state, index } = this;
    const isGiving = state === AwardState.GIVING;
    // Drops empty answers, answers for another event, and answers that arrive in a state without
    // nominees on show. With event 3 current, an answer with id 0 changes nothing.
    if (!str || id !== this.event || (!isGiving && state !== AwardState.WAITING)) return;
    const nominees = readNominees(str);
    if (nominees.length === 0) {
      view.box_rw.visible = true;
      // Without nominees there is nothing to draw, so the prize counts as watched and the bottom
      // bar stays.
      app.singerMgr.setWatchedPJ(index, true);
      return;
    }
    const winner = nominees.find((one) => one?.isWinner);
    // A missing nominee leaves its card as clear() left it, hidden.
    for (const [i, card] of this.cards.entries()) card.setData(nominees[i]);
    this.winnerCard.setData(winner);
    view.box_rw.visible = true;
    if (!isGiving) return;
    if (winner) this.showFigure(winner);
    // A prize is drawn once. On a later visit the winner appears at once, without the entrance,
    // and if there is no winner the nominees stay on view.
    if (app.singerMgr.getWatchedPJ(index)) {
      if (winner) this.present();
      return;
    }
    this.window.setBottomVisible(false);
    this.step = 0;
    timer.loop(DRAW_STEP, this, this.drawOn);
  }

  /** The nominated artist, or the boss of the company. */
  private showFigure({ starID, body }: AwardNominee): void {
    const { image_avacom: place } = this.view;
    const [x, y] = [place.width / 2, place.height];
    place.skin = '';
    this.figure ??= new ArtistFigure();
    // The figure may still show the previous winner, so it is taken from its parent and emptied
    // before it is loaded anew.
    this.figure.removeSelf();
    this.figure.clear();
    if (starID === 0) {
      setPlayerAva(place, this.figure, body, x, y);
      return;
    }
    place.addChild(this.figure);
    this.figure.loadSkeleton(starID, x, y, false, ArtistFigure.STAND, true, '', FIGURE);
  }

  // The draw.

  private drawOn(): void {
    // The step is raised before stopsAt is asked. With five cards the light may stop from step 35
    // on, and steps 35 to 39 touch each card once, so a winner among them is always met: the third
    // card is reached at step 38. Without a winner the light stops at step 39, on the fourth card.
    const { cards } = this;
    const card = cards[this.step % cards.length];
    for (const one of cards) one.isSelect = one === card;
    this.step++;
    if (!stopsAt(this.step, cards.length, card.isWinner)) return;
    timer.clear(this, this.drawOn);
    if (card.isWinner) {
      timer.once(SHOW_AFTER, this, this.showResult);
      return;
    }
    // Nobody has won: the nominees stay.
    card.isSelect = false;
    this.window.setBottomVisible(true);
    app.singerMgr.setWatchedPJ(this.index, true);
  }

  private present(): void {
    const { view } = this;
    view.box_rw.visible = false;
    view.box_bj.visible = true;
    // Marked as soon as the result appears, so closing during the entrance does not bring the draw
    // back, whereas closing during the draw does.
    app.singerMgr.setWatchedPJ(this.index, true);
  }

  private showResult(): void {
    const { view } = this;
    const { image_avacom, image_lightL, image_lightR, image_lightM, image_lightB, image_lightC } = view;
    this.present();
    // These are the starting values of the entrance. They are set before play, or the artist, the
    // lights and the winner's card would be seen in their final look first.
    image_avacom.alpha = 0;
    image_lightM.visible = image_lightB.visible = image_lightC.visible = false;
    image_lightL.angle = BEAM;
    image_lightR.angle = -BEAM;
    view.view_win.box_root.scaleBoth(0);
    this.entrance = this.scope.play([
      [500, this.swing],
      [900, this.enter],
      [1000, () => this.winnerCard.show(0)],
    ]);
  }

  private swing(): void {
    const { image_lightL, image_lightR, image_lightC } = this.view;
    // The two beams start at 19 and -19 degrees and swap angles, so they sweep across each other.
    tween.to(image_lightL, { angle: -BEAM }, 300, 'sineOut');
    tween.to(image_lightR, { angle: BEAM }, 300, 'sineOut');
    image_lightC.visible = true;
  }

  private enter(): void {
    const { image_lightM, image_lightB, image_avacom } = this.view;
    image_lightM.visible = image_lightB.visible = true;
    this.window.setBottomVisible(true);
    tween.to(image_avacom, { alpha: 1 }, 500);
  }

  // Congratulations.

  private get isCongratulated(): boolean {
    return app.player.GetPjLikeFlag(this.index);
  }

  private updateLike(): void {
    const { btn_sure } = this.view;
    // Runs on every new prize and whenever the player's flags change, since the flag belongs to
    // the index of the current prize.
    btn_sure.disabled = this.isCongratulated;
    btn_sure.label = this.isCongratulated ? '已祝贺' : '祝 贺';
  }

  private congratulate(): void {
    // Only sends the request. The button changes when PjLikeFlag does, through the watcher set in
    // onOpen.
    if (this.isCongratulated) app.showTip('已经祝贺过啦！~');
    else app.network.call_pingjiang_dianzan(this.index);
  }

  private openTimeline(): void {
    app.uiRoot.general.open(PageId.SINGER_PROCESS);
  }
}
