/*
 * Plays the negotiation as a ladder of hands whose position the server keeps in JtCaiQuanId. A tap
 * on a hand sends a request, the answer opens the result page, and when that closes the ladder is
 * drawn again, with a claim or an offer of luck if the hand calls for it. The step is the hand to
 * be played, so the hands won are one fewer. Two pending questions, one for a hand and one for the
 * claim, keep server updates from overtaking what the player is being shown.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { TextHelper } from '../../../core/text/TextHelper';
import { tween, type View } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { TemplateStore } from '../../../templates/TemplateStore';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { followGuild } from '../followGuild';
import {
  canStart,
  HANDS,
  houseHand,
  isDayOver,
  isRunning,
  type Ladder,
  outcomes,
  playedHand,
} from './negotiation';

/** What is asked of the server. */
const [START, PLAY, CHANGE_LUCK] = [0, 1, 2];

const REWARDS = 3;
/** The rewards stand in the middle of their strip. */
const strip = { x: 95, width: 422, each: 140 };
/** From this step on no hand can be shown any more. */
const NO_HANDS = 6;
const BUTTONS = 1006;
const POP = 500;
const hands = Array.from({ length: HANDS }, (_, i) => i);
/** Where the reward sparkles when it rises. */
const sparks = [
  { x: 250, y: 690 },
  { x: 470, y: 690 },
];

/** Rock, scissors, paper against another company: with every hand won the reward rises. */
export class GroupTalkPage extends PageBase {
  override readonly viewName = 'JiTuanShangYeTanPanUI';
  protected override _isTweenOpen = false;
  protected override _asset = [`${AssetPath.atlas_ui}jituan_tp.atlas`];
  /** The number of the hand that comes next. */
  private next = 1;
  /**
   * Set once the playing view has been shown; at step 1 it tells a negotiation under way from one
   * still waiting for the start button.
   */
  private isBegun = false;
  /**
   * While this waits, further hands are ignored and a new step is not drawn.
   */
  private readonly playing = this.scope.asking(this.showPlaying);
  private readonly claiming = this.scope.asking(this.letGo);
  private glows: readonly EffectSprite[] = [];
  private sparkles: readonly EffectSprite[] = [];

  protected override onOpen(): void {
    const { view, scope } = this;
    followGuild(this, scope);
    this.initMoneyView();
    this.glows = hands.map((hand) => {
      const place: View = view[`view_hand_${hand}`];
      scope.tap(place, this.play, [hand]);
      const glow = place.addChild(new EffectSprite(EffectTable.EFFECT_GROUPTALK, true));
      glow.position.set(place.width / 2, place.height / 2);
      glow.alpha = 0.6;
      return shining(glow);
    });
    this.sparkles = sparks.map(({ x, y }) => {
      const spark = view.addChild(new EffectSprite(EffectTable.EFFECT_REFRESH, true));
      spark.position.set(x, y);
      return shining(spark);
    });
    scope.tap(view.btn_go, this.start);
    scope.tap(view.btn_end, this.askToEnd);
    scope.watch(app.player, 'JtCaiQuanId', this.onStep);
    scope.result('OPRATE_JITUAN_ACT_CQ_SUCCESS', this.onResult);
    scope.result('OPRATE_JITUAN_ACT_CQ_FAILURE', () => this.playing.answered());
    // The idle view comes first because it resets `next` and hides the end button, which the lines
    // below then set from the real step. At step 1 the page stays idle; beyond the last step it
    // does too, but with the end button, so the reward can still be claimed.
    this.showIdle();
    const { step, length } = this.ladder;
    this.next = Math.max(step, 1);
    view.btn_end.visible = step > 1;
    if (step > 1 && step <= length) this.showPlaying();
  }

  override layout(): void {
    super.layout();
    // The layout can be asked for while there is no view yet.
    if (this.view) this.view.box_btn.y = BUTTONS + app.bottom_offsetY / 2;
  }

  /**
   * Read afresh at every use, so it follows the player's fields. A ladder that is not running
   * counts as step 0, while its count and limit are kept for the checks of the day.
   */
  private get ladder(): Ladder {
    const player = app.player;
    const ladder = {
      step: player.GetJtCaiQuanId(),
      count: player.GetJtCaiQuanCount(),
      limit: TemplateStore.getJt_configTempById(1)?.negotiation ?? 0,
      length: TemplateStore.data.tb_jt_negotiation?.length ?? 0,
    };
    return isRunning(ladder) ? ladder : { ...ladder, step: 0 };
  }

  // What is shown.

  /** The server has moved the player on, or has ended the negotiation. */
  private onStep(): void {
    // A changed step is the sole answer that a claim gets.
    this.claiming.answered();
    // How a hand has ended is shown first.
    if (!this.playing.isWaiting) this.showPlaying();
  }

  private showIdle(): void {
    const { view, ladder } = this;
    this.next = 1;
    this.isBegun = false;
    view.btn_go.visible = canStart(ladder);
    view.img_finish.visible = isDayOver(ladder);
    view.btn_end.visible = view.img_rate.visible = view.box_tips.visible = view.box_des.visible = false;
    view.btn_close.visible = true;
    this.lockHands(true);
    this.showReward(1, false);
    for (const glow of this.glows) glow.clear();
  }

  /**
   * Draws the ladder from the current step: at step 3 two hands are won, so row 2 gives both
   * reward and rate. Step 0 means that nothing runs and leads back to the idle view.
   */
  private showPlaying(): void {
    const { view, ladder } = this;
    const { step } = ladder;
    if (step === 0) {
      this.showIdle();
      return;
    }
    const won = step - 1;
    this.isBegun = true;
    this.lockHands(step >= NO_HANDS);
    if (won > 0) this.showReward(won, true);
    view.lab_rate.text = won > 0 ? `${TemplateStore.getJt_negotiationTempById(won)?.show ?? 0}%` : '0';
    view.btn_end.visible = view.box_tips.visible = view.img_rate.visible = view.box_des.visible = true;
    view.btn_go.visible = view.img_finish.visible = false;
    // With something won the way out is the end button, which claims the reward; closing comes
    // back if the claim goes unanswered.
    view.btn_close.visible = won === 0;
    // A glow that is already playing is left alone, or it would start over after each hand.
    for (const glow of this.glows) if (!glow.isPlaying) glow.play(true);
  }

  private lockHands(isLocked: boolean): void {
    for (const hand of hands) this.view[`view_hand_${hand}`].img_no.visible = isLocked;
  }

  /** What so many hands have brought; before the first one only what there can be. */
  private showReward(won: number, isCounted: boolean): void {
    const award = TemplateStore.getJt_negotiationTempById(won)?.award ?? [];
    // The award is a flat list of item and amount in turn, so four entries make two rewards; an
    // odd last entry is dropped, and more than three rewards are cut.
    const count = Math.min(Math.floor(award.length / 2), REWARDS);
    for (let i = 0; i < REWARDS; i++) {
      const place = this.view[`view_reward_${i}`];
      place.visible = i < count;
      place.img_di.visible = place.label_count.visible = isCounted;
      if (i >= count) continue;
      const icon = TemplateStore.getItemTempById(award[2 * i])?.icon;
      place.image_icon.skin = icon ? `${AssetPath.icon}${icon}.png` : '';
      place.label_count.text = TextHelper.sampleNum(award[2 * i + 1]);
    }
    // Two rewards take 280 of the 422, so the box starts at 95 + 71 = 166.
    this.view.box_type.x = strip.x + (strip.width - strip.each * count) / 2;
  }

  // What the player does.

  private start(): void {
    // At step 1 the server has already begun, so no request is sent and the view alone moves on.
    // At step 0 the next line shows the idle view until the new step arrives.
    if (this.ladder.step === 0) app.network.call_jituan_atc_cq(START, 0);
    this.showPlaying();
  }

  private play(hand: number): void {
    if (this.playing.isWaiting) return;
    const { ladder } = this;
    const { step, count, limit, length } = ladder;
    // A ladder that can be started needs the start button first, unless it stands at step 1 and
    // the playing view has been shown.
    if (canStart(ladder) && !(this.isBegun && step === 1)) app.showTip('选择开始谈判~');
    else if (step > length || (step === 0 && count >= limit)) app.showTip('谈判次数已用完~');
    else this.playing.ask(true, () => app.network.call_jituan_atc_cq(PLAY, hand));
  }

  /**
   * Nothing won leads back to the idle view, and a ladder played to its end is claimed without
   * asking. In between the player must confirm, as he gives up the hands that are left.
   */
  private askToEnd(): void {
    const { step, length } = this.ladder;
    if (step <= 1) this.showIdle();
    else if (step > length) this.claim();
    else
      app.uiRoot.alert(
        '确定要结束谈判,直接领取当前的累计奖励吗?',
        () => {
          this.claim();
          for (const glow of this.glows) glow.clear();
        },
        '执意离开',
      );
  }

  private claim(): void {
    this.claiming.ask(true, () => app.network.call_jituan_atc_cq_reward());
  }

  /** The server keeps silent: at least the player can leave. */
  private letGo(): void {
    this.view.btn_close.visible = true;
  }

  // What comes of it.

  private onResult({ object }: OperationResult): void {
    this.playing.answered();
    const { id, state, hand_state: hand } = object;
    // The answer and the hand expected here together give the number of the hand just played and
    // of the one to come.
    const [played, next] = playedHand(Number(id), this.next);
    const { length } = this.ladder;
    this.next = next;
    app.uiRoot.general.open(
      PageId.GROUP_TALK_RESULT,
      (page) => page.setData(played, state, hand, houseHand(hand, state), length),
      () => this.afterHand(played, state, length),
    );
  }

  private afterHand(played: number, state: number, length: number): void {
    // The page may have been closed while the result was on show.
    if (!this.isOpened) return;
    this.showPlaying();
    if (state === outcomes.lost) this.offerLuck(played);
    if (state !== outcomes.won) return;
    // The last hand won claims the reward by itself.
    if (played === length) this.claim();
    for (const sparkle of this.sparkles) sparkle.play();
    const { lab_rate } = this.view;
    tween.clearAll(lab_rate);
    // The rate pops from nothing to double size and back to normal. The second tween is delayed by
    // 550, just when the first, delayed by 50 and 500 long, has ended.
    lab_rate.scale.set(0);
    tween.to(lab_rate, { scaleX: 2, scaleY: 2 }, POP, 'backOut', undefined, 50);
    tween.to(lab_rate, { scaleX: 1, scaleY: 1 }, POP, 'backOut', undefined, POP + 50);
  }

  private offerLuck(played: number): void {
    app.uiRoot.general.open(
      PageId.GROUP_TALK_TIP,
      (page) => page.setData(true, played),
      ({ choice }) => {
        if (!this.isOpened) return;
        // A choice that is neither of these sends nothing.
        if (choice === 'luck') app.network.call_jituan_atc_cq(CHANGE_LUCK, 0);
        else if (choice === 'end') this.claim();
      },
    );
  }
}

/**
 * Changes the given effect and hands the same one back, so it can close a `map` callback.
 */
function shining(effect: EffectSprite): EffectSprite {
  effect.blendMode = 'add';
  return effect;
}
