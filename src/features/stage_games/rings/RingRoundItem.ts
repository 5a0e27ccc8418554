/*
 * Shows one round as a badge: first the artist's head, then a blank note, and at last the verdict
 * with its words, effect and sound. The page calls show in its intro and setResult when the ring
 * is judged, and the two may overlap, since the change to the note runs on timers. The picture of
 * image_music tells them apart: once it has one, the change leaves it alone. Timers and effects
 * belong to the item, so clear has to be called when the page goes.
 */
import { app } from '../../../core/app';
import { type EffectName, EffectTable } from '../../../core/assets/EffectTable';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import type { SoundName } from '../../../core/assets/sounds';
import { MathUtil } from '../../../core/math/MathUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { type Box, type Image, timer, tween, type View } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { EffectSprite, effectAtlas } from '../../../ui/effects/EffectSprite';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { type Judgement, MISS } from './RingGame';

type RoundView = View & { image_Icon: Box; img_head: Image; image_music: Image; image_score: Image };

/**
 * One row of the table below, which is indexed by the judgement itself: MISS is 0, GOOD 1, PERFECT
 * 2. The order of the rows must follow those values.
 */
interface Verdict {
  words: number;
  badge: number;
  effect: EffectName;
  /** Of the effect: x, y, scale. */
  at: readonly [number, number, number];
  /**
   * Left out for a miss, whose words stay where the view has them.
   */
  wordsX?: number;
  sound: SoundName;
}

/** How a round looks that was missed, good, perfect. */
const verdicts: readonly Verdict[] = [
  { words: 3, badge: 4, effect: 'EFFECT_MISS', at: [-2, 20, 1], sound: 'SOUND_14' },
  { words: 2, badge: 2, effect: 'EFFECT_GOOD', at: [-72.5, -73, 2], wordsX: 50.5, sound: 'SOUND_12' },
  { words: 1, badge: 3, effect: 'EFFECT_PERFECT', at: [-219, -147, 2], wordsX: 64, sound: 'SOUND_13' },
];
/** Seen and heard in the moment of a hit. */
export const verdictAssets = verdicts.map(({ effect }) => effectAtlas(EffectTable[effect]));
/**
 * The page prepares these before the first hit, together with the effects.
 */
export const verdictSounds = verdicts.map(({ sound }) => SoundMgr[sound].url);
const WORDS_Y = 151;

/**
 * The number takes the place of {0}: 1 is the note before any verdict, and a perfect hit, with
 * badge 3, gives tu_jieji2_3.png.
 */
const BADGE = `${AssetPath.ui}luzhi2/tu_jieji2_{0}.png`;
const WORDS = `${AssetPath.ui}luzhi2/tu_perfect2_{0}.png`;
/** The artist turns into a note in the middle of the effect. */
const CHANGE = 5000 / 12;
/**
 * Where the badge rests. Every shake ends by setting it back exactly here.
 */
const HOME = { x: 91, y: 80 };
const SHAKE = 750;
const SHAKE_BY = 6;

/** One round of the ring game: at first the artist, then how well the ring was hit. */
export class RingRoundItem {
  private readonly change = new EffectSprite(EffectTable.EFFECT_CHANGE);
  /**
   * Made only when a result comes, as the effect depends on the judgement.
   */
  private verdict: EffectSprite | undefined;
  /**
   * Moment on the engine's timer at which the shaking ends.
   */
  private shakenUntil = 0;

  constructor(private readonly view: RoundView) {
    const { image_Icon, image_music, image_score } = view;
    view.addChild(this.change);
    this.change.position.set(-2.5, -21.5);
    this.change.blendMode = 'add';
    // No picture yet, which the change in show takes as the sign that no verdict has come.
    image_music.skin = '';
    image_score.skin = '';
    image_Icon.visible = false;
  }

  setData(artist: number): void {
    const icon = TemplateStore.getArtistTempById(artist)?.icon_1;
    this.view.img_head.skin = icon ? `${AssetPath.icon}${icon}.png` : '';
  }

  /**
   * Lets the head spring up after the delay, plays the change 200 milliseconds later, and swaps
   * head for note in the middle of that effect. For a delay of 100 the effect starts at 300 and
   * the swap comes at about 717.
   */
  show(delay: number): void {
    const { image_Icon, image_music } = this.view;
    image_Icon.visible = true;
    image_Icon.scaleBoth(0);
    tween.to(image_Icon, { scaleX: 1.5, scaleY: 1.5 }, 300, 'backOut', undefined, delay);
    timer.once(delay + 200, this, () => this.change.play(), undefined, false);
    const change = () => {
      image_Icon.visible = false;
      // Who taps early has the verdict already.
      if (!image_music.skin) image_music.skin = StringUtil.substitute(BADGE, 1);
    };
    // With one ring the page starts the game at 1180, but this swap comes at about 880 + 617 =
    // 1497. A tap in between is judged first.
    timer.once(delay + 200 + CHANGE, this, change, undefined, false);
  }

  hide(delay: number): void {
    tween.to(this.view.image_music, { scaleX: 0, scaleY: 0 }, 300, 'backIn', undefined, delay);
    tween.to(this.view.image_score, { alpha: 0 }, 300, 'linear', undefined, delay);
  }

  setResult(judgement: Judgement): void {
    const { view } = this;
    const { words, badge, effect, at, wordsX, sound } = verdicts[judgement];
    // The head may still be there after an early tap, so it is hidden here as well.
    view.image_Icon.visible = false;
    view.image_score.skin = StringUtil.substitute(WORDS, words);
    // Only GOOD and PERFECT move their words, to fit the wider effect.
    if (wordsX) view.image_score.position.set(wordsX, WORDS_Y);
    view.image_music.skin = StringUtil.substitute(BADGE, badge);
    this.verdict ??= view.addChild(new EffectSprite(EffectTable[effect])) as EffectSprite;
    this.verdict.position.set(at[0], at[1]);
    this.verdict.scaleBoth(at[2]);
    this.verdict.play();
    app.soundMgr.playSound(SoundMgr[sound]);
    if (judgement === MISS) this.shake();
  }

  /**
   * Pending timers go first, as one of them would play the effect that is destroyed next.
   */
  clear(): void {
    timer.clearAll(this);
    this.change.destroy();
    this.verdict?.destroy();
  }

  private shake(): void {
    this.shakenUntil = timer.elapsed + SHAKE;
    timer.frameLoop(1, this, this.jump);
  }

  /**
   * Throws the badge 6 pixels to either side, for x and y separately and always from HOME, so the
   * steps never add up. The last call moves it by 0 and ends the loop.
   */
  private jump(): void {
    const isOver = timer.elapsed >= this.shakenUntil;
    const by = () => (isOver ? 0 : MathUtil.randomBoolen() ? SHAKE_BY : -SHAKE_BY);
    this.view.image_music.position.set(HOME.x + by(), HOME.y + by());
    if (isOver) timer.clear(this, this.jump);
  }
}
