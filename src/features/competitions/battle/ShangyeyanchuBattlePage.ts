/*
 * Plays back a fight whose outcome is already in the record; nothing here decides who wins.
 * `setData` has to come before the page opens, since `onOpen` builds both sides and the first bars
 * from it and then lets an opening animation lead to `begin`. There the record becomes rounds, and
 * the rounds become a timed list of moments, whose names are the methods of this class that they
 * call. Each `hurt` moves `standing` on, and the bars follow it. The last moment and the skip
 * button both lead to `endFight`, which runs once.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { MathUtil } from '../../../core/math/MathUtil';
import { EngineEvent, tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { FlyingNotes } from '../../../ui/effects/FlyingNotes';
import { PageBase } from '../../../ui/page/PageBase';
import type { Sequence } from '../../../ui/page/Sequence';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import {
  type BattleRecord,
  bothSides,
  Counter,
  isBattleRecord,
  MINE,
  RIVAL,
} from '../../guild/battle/battleRecord';
import { ConcertMood } from '../../recording_stage/ConcertMood';
import { BattleSideView } from './BattleSideView';
import { momentsOf, type Round, roundsOf, type Standing, standingAtFirst } from './battleRounds';
import { type BattleType, battleTypes } from './battleTypes';

/** The colours of what a round costs, by how the genres meet. */
const hurtColors = [UIColor.COLOR_GREEN, UIColor.COLOR_RED, '#c8c8d8'];
/**
 * As long as the time from `hurt` to `part` in the list of moments, so the bars come to rest when
 * the losers start to leave.
 */
const BARS = 300;
/** The notes that both sides throw at each other before they meet, and where they stand. */
const VOLLEY = { notes: 9, delay: 28, ms: 300 };
const stages = [
  { x: 570, y: 800 },
  { x: 150, y: 420 },
] as const;
/**
 * Looked up by the player's own `kezhi_type`. A type without an entry gets no effect, and the
 * names have to match the images and animations of the view.
 */
const counters = {
  [Counter.STRONG]: { name: 'up', ani: 'ys1', effect: 'PVE_TISHENG', x: -40, angle: -6 },
  [Counter.WEAK]: { name: 'down', ani: 'ls1', effect: 'PVE_XIAJIANG', x: 0, angle: 0 },
} as const;
const EFFECT_Y = 438;
/**
 * Shorter than the 1800 ms that a round with a counter waits between `face` and `strike`, so the
 * effect is gone before the notes fly.
 */
const EFFECT_TIME = 1300;

/** Shows a fight that the server has decided, round by round, and then its result. */
export class ShangyeyanchuBattlePage extends PageBase {
  override readonly viewName = 'ShangYeYanChu_ZDUI';
  protected override _asset = [`${AssetPath.atlas_ui}zhandou.atlas`];
  protected override _isTweenOpen = false;

  private record: BattleRecord | undefined;
  private type: BattleType = {};
  private standing: Standing = { force: [0, 0], shield: 0 };
  private sides: readonly BattleSideView[] = [];
  private playback: Sequence | undefined;
  private mood: ConcertMood | undefined;
  private notes: FlyingNotes | undefined;
  private arrows: EffectSprite[] = [];
  private isOver = false;

  /** `type` is a number out of `battleTypes`. The last argument has no effect. */
  setData(record: unknown, type: number, _isHot = false): void {
    // A record that does not pass the check is dropped, and `onOpen` then closes the page. The
    // later methods rely on this when they use `record!`.
    this.record = isBattleRecord(record) ? record : undefined;
    // An unknown number gives an empty type: no title, no logos, no condition for skipping and no
    // result page.
    this.type = battleTypes[type] ?? {};
  }

  protected override onOpen(): void {
    const { view, record, type, scope } = this;
    if (!record) {
      this.close();
      return;
    }
    const { my_info, target_info } = record.fightData;
    this.standing = standingAtFirst(record);
    this.sides = [new BattleSideView(view, MINE, my_info), new BattleSideView(view, RIVAL, target_info)];
    if (type.hasLogos) for (const side of this.sides) side.showLogo();
    this.showBars(this.standing);
    if (type.title) view.image_title.skin = `${AssetPath.ui}zhandou/${type.title}.png`;
    for (const part of [view.btn_skip, view.box_round, view.box_up, view.box_down]) part.visible = false;
    this.mood = new ConcertMood(view);
    this.notes = new FlyingNotes(view.box_notes);
    scope.tap(view.btn_skip, this.skip);
    // The rounds wait for the opening animation, and the skip button stays hidden until then.
    scope.playOnce(view.cx, this.begin);
  }

  /**
   * The page may close before `onOpen` has built anything, so the mood and the notes can be
   * missing and the lists can be empty.
   */
  protected override onClose(): void {
    this.mood?.stop();
    this.notes?.destroy();
    for (const side of this.sides) side.end();
    for (const effect of this.arrows) effect.destroy();
  }

  private begin(): void {
    // Without `mostWins` in the type there is no limit to victories in a row.
    const rounds = roundsOf(this.record!, this.type.mostWins);
    this.view.btn_skip.visible = !this.isOver;
    // The last entry has neither a moment nor a round and so ends the fight. Renaming one of the
    // methods from `announce` to `part` means renaming its `Moment` as well.
    this.playback = this.scope.play(
      momentsOf(rounds).map(({ ms, moment, round }) => [
        ms,
        () => (moment && round ? this[moment](round) : this.endFight()),
      ]),
    );
  }

  // A round.

  /** Its number is shown. */
  announce({ number }: Round): void {
    const { box_round, clip_round, label_hurt0, label_hurt1, ju } = this.view;
    // The costs of the last round would otherwise still be there when the next one is announced.
    label_hurt0.visible = label_hurt1.visible = false;
    box_round.visible = true;
    clip_round.value = `${number}`;
    ju.play(0, false);
    app.soundMgr.playSound(SoundMgr.SOUND_43);
  }

  /** Whoever is next comes on. */
  call({ enters, called }: Round): void {
    // A winner who stays has no flight of his card; `enters` is true for both sides in the first
    // round.
    for (const side of bothSides) if (enters[side]) this.sides[side].call(called[side]);
  }

  /** Both stand opposite each other. A genre that beats the other is told of. */
  face({ members }: Round): void {
    for (const side of bothSides) this.sides[side].face(members[side], !!this.type.hasOwners);
    // Seen from the player's side: his type chooses the effect, and his artist's icon appears in
    // it. The list of moments reads the same field to make room for it.
    const { id, kezhi_type = Counter.NONE } = members[MINE];
    const counter = counters[kezhi_type as keyof typeof counters];
    if (!counter) return;
    const { name, ani, effect, x, angle } = counter;
    const { view } = this;
    view.box_round.visible = false;
    view[`image_${name}`].skin = app.starMgr.getStarIcon(id);
    view[ani].play(0, false);
    const sprite = view.addChild(new EffectSprite(EffectTable[effect]));
    sprite.position.set(x, EFFECT_Y);
    sprite.angle = angle;
    sprite.blendMode = 'add';
    sprite.play(true);
    this.arrows.push(sprite);
    // Runs beside the main playback, so the rounds do not wait for it.
    this.scope.play([[EFFECT_TIME, this.endArrows]]);
    app.soundMgr.playSound(SoundMgr.SOUND_24);
  }

  private endArrows(): void {
    for (const effect of this.arrows) effect.destroy();
    this.arrows = [];
  }

  /** They sing against each other, and run together. */
  strike(): void {
    const { view } = this;
    view.box_up.visible = view.box_down.visible = view.box_round.visible = false;
    view.dz.play(0, false);
    for (const side of bothSides) {
      this.sides[side].act(ArtistFigure.POSE);
      // The last of nine notes starts after 8 * 28 = 224 ms and lands at 524 ms, just after `hurt`
      // begins at 500 ms.
      for (let i = 0; i < VOLLEY.notes; i++) this.throwNote(side, i * VOLLEY.delay);
    }
    app.soundMgr.playSound(SoundMgr.SOUND_44);
  }

  private throwNote(side: 0 | 1, delay: number): void {
    const { notes } = this;
    const [from, to] = [stages[side], stages[side === MINE ? RIVAL : MINE]];
    // Start and end are scattered at random, so that the notes do not fly in a single line.
    const note = notes!.take({ x: from.x + MathUtil.randomRange(-60, 60), y: from.y }, 0.01);
    const end = { x: to.x + MathUtil.randomRange(-70, 70), y: to.y + MathUtil.randomRange(-60, 60) };
    const size = MathUtil.randomRange(8, 15) / 10;
    tween.to(note, { scaleX: size, scaleY: size }, 90, 'sineOut', undefined, delay);
    // Both tweens share the delay, so a note grows while it is already on its way. On arrival it
    // goes back to `notes`, to be taken again.
    tween.to(note, end, VOLLEY.ms, 'sineIn', () => notes!.release(note), delay);
  }

  /** What the round has cost both. */
  hurt({ members, after }: Round): void {
    const { view } = this;
    for (const side of bothSides) {
      const member = members[side];
      // A missing type counts as 0, and a number beyond the list falls back on green.
      this.sides[side].hurt(member, hurtColors[member.kezhi_type ?? 0] ?? UIColor.COLOR_GREEN);
    }
    // Kept because `endFight` hands the shield on to the result.
    this.standing = after;
    // When a fighter and not the shield has been hit, the rival's bar shows his force even if some
    // shield is left.
    this.showBars(after, BARS, members[RIVAL].id === 0);
    view.pz1.play(0, false);
    view.pz2.play(0, false);
    this.burst();
    this.mood?.applaud();
  }

  /** Sparks where they have met. */
  private burst(): void {
    const { box_notes } = this.view;
    const spark = box_notes.addChild(new EffectSprite(EffectTable.EFFECT_DIANLIANG1, true));
    spark.position.set(360, 617);
    spark.setScale(1.7);
    spark.blendMode = 'add';
    // The spark is not kept in a field, so it removes itself when its animation is complete.
    spark.listen(EngineEvent.COMPLETE, spark, spark.destroy);
    spark.play();
  }

  /** Whoever has lost leaves the stage. */
  part({ leaves, called }: Round): void {
    for (const side of bothSides) if (leaves[side]) this.sides[side].leave(called[side]);
    this.view.box_round.visible = false;
  }

  /** A venue is defended by its shield as long as there is one. */
  private showBars({ force, shield }: Standing, ms = 0, keepsShield = true): void {
    const { my_info, target_info } = this.record!.fightData;
    this.sides[MINE].showBar('总能力：', force[MINE], my_info.max_hp, ms);
    // Without `max_shield` the current shield is its own total, which shows a full bar. When the
    // shield is down to 0, the bar changes to the force.
    if (shield > 0 && keepsShield)
      this.sides[RIVAL].showBar('护盾：', shield, target_info.max_shield ?? shield, ms);
    else this.sides[RIVAL].showBar('总能力：', force[RIVAL], target_info.max_hp, ms);
  }

  // The end.

  private skip(): void {
    const { skip } = this.type;
    // A type without `skip` can be skipped by anyone; otherwise `canSkip` has to agree.
    if (!skip || this.canSkip(skip)) this.endFight();
  }

  /** Tells the player what it takes, if he cannot. */
  private canSkip(feature: 'syyc' | 'qmxx'): boolean {
    const player = app.player;
    // The name of the column is put together from the feature, for example `quickly_syyc`.
    const [level, column] = [player.GetVip(), `quickly_${feature}`] as const;
    const allows = (row: object | null | undefined) => !!(row as Record<string, number> | null)?.[column];
    const needed: number = TemplateStore.getOpen_configTempById(1)?.[`open_${feature}`] ?? 0;
    // Either way is enough: the player's VIP row allows it, or he has reached the needed number. A
    // needed number of 0 means that the second way does not exist, not that it is open to all.
    if (allows(TemplateStore.getVipTempById(level)) || (needed > 0 && needed <= player.GetJieQu()))
      return true;
    // The first row from index `level` on that allows it; 0 if there is none.
    const vip = TemplateStore.data.tb_vip.slice(level).find(allows)?.id ?? 0;
    app.uiRoot.alertOpen(vip, needed);
    return false;
  }

  private endFight(): void {
    // Skipping and the last moment can both get here, but the result must be shown and the page
    // closed once.
    if (this.isOver) return;
    this.isOver = true;
    // After a skip the remaining moments must not go on playing behind the result.
    this.playback?.cancel();
    this.view.btn_skip.visible = false;
    this.type.end?.(this.record!, this.standing.shield);
    // Looked up after `end` has run, so that a page opened by it can be found. If there is one,
    // this page stays beneath it and closes with it; otherwise it closes now.
    const above = this.type.staysUnder && app.uiRoot.general.getPage(this.type.staysUnder);
    if (above) above.listenOnce(EngineEvent.CLOSE, this, this.close);
    else this.close();
  }
}
