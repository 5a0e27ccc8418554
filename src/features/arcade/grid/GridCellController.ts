import { app } from '../../../core/app';
import { type EffectData, EffectTable } from '../../../core/assets/EffectTable';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { EngineEvent, type PointerInput, timer, type ViewOf } from '../../../engine';
import { EffectSprite, effectAtlas } from '../../../ui/effects/EffectSprite';
import { GridNote } from './notes';
import { isLit, judge, MISS } from './score';

const { SHOW_TIME, STAY_TIME } = GridNote;
const FRAME = 1000 / 24;
/** How long a cell shows that it was tapped, and that nobody has tapped it. */
const [BURST, FADE] = [11 * FRAME, 1000];
const WORDS = 0.7;
const { EFFECT_JZ_SHOW, EFFECT_JZ_WAIT, EFFECT_JZ_DIS, EFFECT_JZ_CLICK } = EffectTable;
/** By result. */
const words = [EffectTable.EFFECT_JZ_MISS, EffectTable.EFFECT_JZ_GOOD, EffectTable.EFFECT_JZ_PERFECT];
/** The first note needs them in its moment. */
export const cellAssets = [EFFECT_JZ_SHOW, EFFECT_JZ_WAIT, EFFECT_JZ_DIS, EFFECT_JZ_CLICK, ...words].map(
  (effect) => effectAtlas(effect),
);

type CellView = ViewOf<'JieZouDaShi_YXUI'>['grid_1'];

/** A cell of the grid: it lights up, waits for a tap, and tells how well that met its moment. */
export class GridCellController {
  private note: GridNote | undefined;
  private readonly show: EffectSprite;
  private readonly wait: EffectSprite;
  private readonly fade: EffectSprite;
  private readonly burst: EffectSprite;
  /** By result. */
  private readonly words: readonly EffectSprite[];

  constructor(
    private readonly view: CellView,
    private readonly onResult: (result: number) => void,
    /** The time of the game at a moment of the clock. */
    private readonly timeAt: (moment: number) => number,
  ) {
    this.show = this.effect(EFFECT_JZ_SHOW, (1000 * 9) / STAY_TIME);
    this.wait = this.effect(EFFECT_JZ_WAIT, (1000 * 43) / SHOW_TIME);
    this.fade = this.effect(EFFECT_JZ_DIS);
    this.burst = this.effect(EFFECT_JZ_CLICK);
    this.words = words.map((effect) => this.effect(effect));
    for (const word of this.words) word.scaleBoth(WORDS);
    view.listen(EngineEvent.MOUSE_DOWN, this, this.tap);
    this.reset();
  }

  /** Lights the cell for a note. */
  setData(note: GridNote): void {
    this.reset();
    this.note = note;
    this.view.box_show.visible = true;
    this.show.play();
    timer.once(STAY_TIME, this, () => this.wait.play());
  }

  /** Nobody has tapped the note until now. */
  update(time: number): void {
    if (!this.note || time < this.note.time + STAY_TIME) return;
    this.end(MISS);
    this.fade.play();
    timer.once(FADE, this, this.reset);
  }

  clear(): void {
    timer.clearAll(this);
    const { show, wait, fade, burst, words } = this;
    for (const effect of [show, wait, fade, burst, ...words]) effect.destroy();
  }

  private tap(input: PointerInput): void {
    const { note } = this;
    if (!note) return;
    app.soundMgr.playSound(SoundMgr.SOUND_72);
    const time = this.timeAt(input.time);
    this.end(isLit(note, time) ? judge(time - note.time) : MISS);
    this.burst.play();
    timer.once(BURST, this, this.reset);
  }

  private end(result: number): void {
    this.note = undefined;
    this.onResult(result);
    timer.clearAll(this);
    this.show.clear();
    this.wait.clear();
    this.view.box_show.visible = false;
    this.words[result].play();
  }

  private reset(): void {
    timer.clearAll(this);
    this.note = undefined;
    for (const effect of [this.show, this.wait, this.fade]) effect.clear();
    this.view.box_show.visible = false;
  }

  private effect(data: EffectData, fps?: number): EffectSprite {
    const { view } = this;
    const effect = view.addChild(new EffectSprite(data, true));
    effect.position.set(view.width / 2, view.height / 2);
    if (fps) effect.interval = fps;
    return effect;
  }
}
