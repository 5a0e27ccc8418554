/*
 * Animates the start of the shooting game: its boxes slide up from below, and two background
 * pictures are painted for dusk or night and slide sideways when the type changes. The type shown
 * last is kept to know from which side.
 */
import { tween, type ViewOf } from '../../../engine';
import { AssetPath } from '../../../ui/registry/AssetPath';

type Backgrounds = readonly [low: string, high: string];
const dusk: Backgrounds = ['tu_di3', 'tu_di4'];
const night: Backgrounds = ['tu_di1', 'tu_di2'];
const [SLIDE, WIDTH] = [400, 720];
const [PREVIEW_AFTER, BUTTONS_AFTER] = [700, 800];
const BELOW = 400;

/** Where the player sees what he can win and begins a game. */
export class StartScreen {
  private type = 0;

  constructor(private readonly view: ViewOf<'YouXiZhongXinUI'>) {}

  /** What can be won, and how the game begins, come in from below. */
  show(): void {
    const { box_AwardYL, box_Btn, box_quick, box_Start } = this.view;
    for (const box of [box_AwardYL, box_Btn, box_quick]) {
      // Taken from the layout and not from the present y, so a second call during the slide still
      // ends at the same place.
      const y = box_Start.height - box.height - box.bottom;
      tween.clearAll(box);
      box.y = y + BELOW;
      const delay = box === box_AwardYL ? PREVIEW_AFTER : BUTTONS_AFTER;
      tween.to(box, { y }, SLIDE, 'sineOut', undefined, delay);
    }
  }

  showDusk(type: number): void {
    this.paint(dusk);
    this.showBG(type);
  }
  showNight(type: number): void {
    this.paint(night);
    this.showBG(type);
  }

  private paint(pictures: Backgrounds): void {
    this.backgrounds.forEach((image, i) => {
      image.skin = `${AssetPath.ui}youxizhongxin/${pictures[i]}.jpg`;
    });
  }

  /** Another type of game comes in from its side. */
  private showBG(type: number): void {
    const before = this.type;
    const image = this.backgrounds[type - 1];
    this.type = type;
    if (before === type) return;
    // From type 1 to 2 the new picture slides from 720 to 0 and the old one to -720; back again
    // the signs turn. The first type has 0 before it and stands at 0 without a slide.
    const side = type > before ? WIDTH : -WIDTH;
    image.x = before ? side : 0;
    if (!before) return;
    tween.to(image, { x: 0 }, SLIDE);
    tween.to(this.backgrounds[before - 1], { x: -side }, SLIDE);
  }

  private get backgrounds() {
    return [this.view.image_BG1, this.view.image_BG2];
  }
}
