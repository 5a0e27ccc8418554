/*
 * Makes two speech bubbles pop up now and then with random phrases. Each bubble has its own
 * countdown, which runs only while the owner keeps calling update with the milliseconds passed.
 * When it ends, update sets the next wait and show restarts the bubble from its resting place,
 * which is remembered because shaking moves the box.
 */
import { MathUtil } from '../../core/math/MathUtil';
import { type Box, type Image, type Label, timer, tween } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';

/** The row of `tb_phb_good` with what people shout. */
const WORDS = 31;
/** This one is shouted so loudly that its bubble shakes. */
const LOUD = 1;
const SHOWN = 2000;
const SHAKE_BY = 6;
const MARGIN = 50;

interface Bubble {
  box: Box;
  image: Image;
  label: Label;
  x: number;
  y: number;
  due: number;
}

type Controls = Record<`box_Tips${1 | 2}`, Box> &
  Record<`image_Tips${1 | 2}`, Image> &
  Record<`label_Tips${1 | 2}`, Label>;

/** What people in the audience shout. */
export class AudienceTipBox {
  private readonly words = (TemplateStore.getPhb_goodTempById(WORDS)?.word ?? '').split('|');
  private readonly bubbles: Bubble[];

  constructor(view: Controls) {
    this.bubbles = ([1, 2] as const).map((i) => {
      const box = view[`box_Tips${i}`];
      box.scaleBoth(0);
      const [image, label] = [view[`image_Tips${i}`], view[`label_Tips${i}`]];
      return { box, image, label, x: box.x, y: box.y, due: MathUtil.randomRange(0, 2000) };
    });
  }

  update(elapsed: number): void {
    for (const bubble of this.bubbles) {
      bubble.due -= elapsed;
      if (bubble.due > 0) continue;
      // A bubble is gone after 2000 + 250 = 2250 ms, so even the shortest wait lets it close
      // before it is shown again.
      bubble.due = MathUtil.randomRange(3000, 5000);
      this.show(bubble, MathUtil.randomRange(0, this.words.length - 1));
    }
  }

  private show({ box, image, label, x, y }: Bubble, word: number): void {
    label.text = this.words[word];
    image.width = label.textWidth + MARGIN;
    // Stops an earlier shake as well; otherwise it could move the box again after the reset below.
    tween.clearAll(box);
    box.position.set(x, y);
    tween.to(box, { scaleX: 1, scaleY: 1 }, 250, 'backOut');
    tween.to(box, { scaleX: 0, scaleY: 0 }, 250, 'sineIn', undefined, SHOWN);
    if (word !== LOUD) return;
    const by = () => (MathUtil.randomBoolen() ? SHAKE_BY : -SHAKE_BY);
    // The moment at which the shake tween ends: 250 ms of delay plus SHOWN. From then on a call
    // puts the box back in its place instead of moving it.
    const until = timer.elapsed + 250 + SHOWN;
    const shake = () => {
      if (timer.elapsed < until) box.position.set(x + by(), y + by());
      else box.position.set(x, y);
    };
    // Changes no property and serves only as a clock that calls `shake` while it runs and once
    // more at its end.
    tween.to(box, {}, SHOWN, 'linear', shake, 250, shake);
  }
}
