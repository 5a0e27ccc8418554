/*
 * Lets the player spend decks on one or ten plays and runs the timed show between the server's
 * answer and the prizes. A tap goes through start to the network, onOptHandler keeps the prizes,
 * and warmUp, playDj and stopDj follow each other on the scope's timeline. `playing` blocks a
 * second request while one is out, and `isShowing` blocks one during the show. Prizes wait in
 * `rewards` until giveRewards empties it, at the end of the show or when the tab closes.
 */
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { readList } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import { timer, tween, type ViewOf } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { EventType } from '../../../objects/global/timedEvents';
import { TemplateStore } from '../../../templates/TemplateStore';
import { InsertedPanel } from '../../../ui/page/InsertedPanel';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { DjNightRewardStrip } from './DjNightRewardStrip';
import { DJ_DECK, playCost, promisedItems } from './djNight';
import { RareWins } from './RareWins';
import { StageShow } from './StageShow';

const TEN = 10;
/** How long the booth warms up, and when the music is over. */
const [WARM, OVER] = [2000, 5000];
const STANDBY = 5000;
const PATIENCE = 5000;
const SLIDE = 400;
/** How far below its place the lower bar goes. */
const BELOW = 130;
const STRIP = { x: 116, y: 81 };

/** The booth: whoever plays there wins things, and the stage shows it. */
export class DjNightDrawPanel extends InsertedPanel<'activity.DJZhiYeUI'> {
  private readonly playing = this.scope.asking(undefined, PATIENCE);
  private isShowing = false;
  /**
   * Prizes that the server has granted and the player has not been shown yet.
   */
  private rewards: number[] = [];
  private stage!: StageShow;
  private wins!: RareWins;

  constructor(view: ViewOf<'activity.DJZhiYeUI'>) {
    super(view, view.box_tab, view.view_dj);
  }

  private get booth(): ViewOf<'activity.DJZhiYe_1UI'> {
    return this.view.view_dj;
  }

  protected override onOpen(): void {
    super.onOpen();
    const { booth, scope } = this;
    const player = app.player;
    // The boxes around these two take the taps, so the check box changes in toggleTen and nowhere
    // else here.
    for (const node of [booth.checkBox, booth.btn_start]) node.mouseEnabled = false;
    this.stage = new StageShow(booth);
    this.wins = new RareWins(booth.box_laba, booth.label_notice);
    const strip = booth.box_item.addChild(new DjNightRewardStrip());
    strip.position.copyFrom(STRIP);
    strip.setData(promisedItems(player.GetActiveQiShu(EventType.DJZY)).map((item) => [item, 0]));
    scope.add(() => strip.destroy());
    scope.result('OPRATE_HUODONG', this.onOptHandler);
    scope.watch(player, 'ActiveDjzy35', this.updateCost);
    scope.watch(app.globalMgr.globalObj, 'DjZhiYePaoMaDeng', this.updateLog, 0);
    scope.tap(booth.box_checkBox, this.toggleTen);
    scope.tap(booth.box_start, this.start);
    app.soundMgr.stopMusic();
    // The panel object outlives a single visit to its tab, so the state of the show is set afresh
    // on opening.
    this.isShowing = false;
    this.showControls(true);
    this.updateCost();
    this.updateLog();
    this.playStand();
  }

  protected override onClose(): void {
    // The bars belong to the whole window, so a show that is cut short must bring them back for
    // the other tabs.
    if (this.isShowing) this.moveBars(false);
    this.isShowing = false;
    this.wins.end();
    this.stage.destroy();
    app.soundMgr.stopAll();
    app.soundMgr.playMusic(SoundMgr.MUSIC_BACKGROUND);
    this.giveRewards();
    super.onClose();
  }

  private updateLog(): void {
    this.wins.update();
  }

  // What a play costs.

  private get times(): number {
    return this.booth.checkBox.selected ? TEN : 1;
  }
  private get need(): number {
    // The second entry of the cost is the amount for one play: with 1 deck a play, ten plays need
    // 10. A missing amount counts as 0.
    return (playCost()[1] ?? 0) * this.times;
  }
  private get held(): number {
    return app.player.GetActiveDjzy35();
  }

  private toggleTen(): void {
    const { checkBox } = this.booth;
    checkBox.selected = !checkBox.selected;
    this.updateCost();
  }

  private updateCost(): void {
    const { img_cost, lab_cost } = this.booth;
    img_cost.skin = `${AssetPath.icon}${TemplateStore.getItemTempById(DJ_DECK)?.icon}.png`;
    lab_cost.text = TextHelper.sampleNum(this.need);
    lab_cost.color = this.held >= this.need ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
  }

  private start(): void {
    if (this.isShowing || this.playing.isWaiting) return;
    const { need, held, times } = this;
    // Nothing is deducted here; the price is recoloured when the watched number of decks changes.
    if (held >= need) {
      this.playing.ask(true, () => app.network.call_acs_djzy(times));
      return;
    }
    // The tip names ten pieces, so it is left out for a single play; the page with the sources
    // opens in both cases.
    if (times === TEN) {
      const name = TemplateStore.getItemTempById(playCost()[0])?.name ?? '';
      app.showTip(`需要10个${name}`);
    }
    app.uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) =>
      page.setData(DJ_DECK, undefined, undefined, need),
    );
  }

  // The show.

  /** Any other end of the request leaves the booth as it is. */
  private onOptHandler(result: OperationResult): void {
    // Comes before the result is checked, so that a refusal also frees the booth for the next tap.
    this.playing.answered();
    if (!result.is('OPRATE_HUODONG_DJ_SUCCESS') || !result.text) return;
    // Prizes still waiting from an earlier answer are shown now, because the next line replaces
    // the list.
    this.giveRewards();
    this.rewards = readList<number>(result.text);
    // An answer during a show starts no second one; its prizes stay in the list for the stopDj
    // that is already due.
    if (this.isShowing || this.rewards.length === 0) return;
    this.isShowing = true;
    // The times count from the start of the show, not from the step before: music at 2000 ms, the
    // end at 5000 ms.
    this.scope.play([
      [0, this.warmUp],
      [WARM, this.playDj],
      [OVER, this.stopDj],
    ]);
  }

  private warmUp(): void {
    this.stopStand();
    this.showControls(false);
    this.moveBars(true);
    this.stage.load();
    app.soundMgr.playSound(SoundMgr.SOUND_78);
  }

  private playDj(): void {
    this.stage.play();
    app.soundMgr.playSound(SoundMgr.SOUND_79);
  }

  private stopDj(): void {
    // Cleared before the prizes are shown, because the callback below reads it. The quiet sounds
    // resume after the reward window, unless the tab has closed or another show has begun by then.
    this.isShowing = false;
    this.showControls(true);
    this.moveBars(false);
    this.stage.stop();
    this.giveRewards(() => {
      if (this.isTabOpen && !this.isShowing) this.playStand();
    });
  }

  /** Also when the player leaves in the middle of the show. */
  private giveRewards(then?: () => void): void {
    // Taking the entries out makes a second call harmless: prizes shown on leaving do not appear
    // again.
    const rewards = this.rewards.splice(0);
    if (rewards.length > 0) app.uiRoot.topUnder.showReward(rewards, null, true, then);
  }

  private showControls(isVisible: boolean): void {
    const { box_checkBox, box_item, box_start } = this.booth;
    for (const box of [box_checkBox, box_item, box_start]) box.visible = isVisible;
    this.wins.isHidden = !isVisible;
  }

  // The bars of the window go out of sight meanwhile.

  private moveBars(isHidden: boolean): void {
    // BOTTOM is declared below the class, which works because it is read when the method runs,
    // after the module has loaded. With no offset the lower bar slides between 1150 and 1280.
    const { box_top, box_bottom } = this.view;
    const [top, bottom] = [-app.top_offsetY, BOTTOM + app.bottom_offsetY];
    // A slide that is still under way would pull the bar against the new one.
    for (const bar of [box_top, box_bottom]) tween.clearAll(bar);
    tween.to(box_top, { y: isHidden ? top - box_top.height : top }, SLIDE, 'sineOut');
    tween.to(box_bottom, { y: isHidden ? bottom + BELOW : bottom }, SLIDE, 'sineOut');
  }

  // While nobody plays, two quiet sounds take turns.

  private playStand(isSecond = false): void {
    app.soundMgr.playSound(isSecond ? SoundMgr.SOUND_77 : SoundMgr.SOUND_76);
    // The flag flips with each call, so the two sounds alternate at intervals of 5000 ms until
    // stopStand clears the timer.
    timer.once(STANDBY, this, this.playStand, [!isSecond]);
  }

  private stopStand(): void {
    timer.clear(this, this.playStand);
    for (const quiet of [SoundMgr.SOUND_76, SoundMgr.SOUND_77]) app.soundMgr.stopSound(quiet);
  }
}

/** Where the lower bar of the window stands on the shortest screen. */
const BOTTOM = 1150;
