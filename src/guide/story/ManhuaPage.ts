/*
 * Shows a comic one panel per tap and closes on the tap after the last. setData has to come before
 * the page opens, because onOpen already shows the first panel; without it the defaults in the
 * fields stand. The count of panels shown so far picks the next picture and tells a tap when to
 * close, while the mode decides which image is used and how it moves in.
 */
import { clock, EngineEvent, type Image, tween } from '../../engine';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';

/** How panels come: four beside each other from the sides, or one at a time. */
const Mode = { SLIDE: 0, FADE: 1, ZOOM: 2 } as const;
/** Two taps that follow faster are one. */
const TAP_GAP = 200;
const ONE = { x: 37, y: 482, width: 645, height: 280 };
const LARGE = { x: -125, y: 344, width: 970, height: 528 };
const FADED_Y = 452;

/** A comic, panel by panel. */
export class ManhuaPage extends PageBase {
  override readonly viewName = 'ManHuaUI';
  protected override _isTweenOpen = false;

  private pictures: readonly string[] = ['yjch2_1'];
  private mode: number = Mode.ZOOM;
  private shown = 0;
  private lastTap = 0;

  setData(pictures: readonly string[], mode: number = Mode.SLIDE): void {
    this.pictures = pictures;
    this.mode = mode;
  }

  protected override onOpen(): void {
    const { txt_close, btn_click } = this.view;
    txt_close.text = '点击空白处继续';
    btn_click.listen(EngineEvent.CLICK, this, this.onTap);
    this.empty();
    this.showPanel();
  }

  protected override onClose(): void {
    for (const image of this.images) tween.clearAll(image);
  }

  private get images(): Image[] {
    const { img_0, img_1, img_2, img_3 } = this.view;
    return [img_0, img_1, img_2, img_3];
  }

  private empty(): void {
    for (const image of this.images) {
      image.visible = false;
      image.skin = '';
    }
  }

  private onTap(): void {
    if (clock.now - this.lastTap < TAP_GAP) return;
    this.lastTap = clock.now;
    if (this.shown < this.pictures.length) this.showPanel();
    else this.close();
  }

  private showPanel(): void {
    const panel = this.shown++;
    const { images, mode } = this;
    // Panel 4 begins a new set, as 4 % 4 is 0, so the four images before it are hidden first.
    if (panel % images.length === 0) this.empty();
    const image = images[mode === Mode.SLIDE ? panel % images.length : 0];
    image.skin = `${AssetPath.ui}manhua/${this.pictures[panel]}.jpg`;
    image.visible = true;
    // Fading and zooming reuse img_0 and take 500 ms, so a tap after 200 ms can find the last
    // tween still running.
    tween.clearAll(image);
    if (mode === Mode.SLIDE) {
      // The resting place is read from the image itself. That works because an image comes round
      // again after four taps, at least 600 ms later, when its slide of 300 ms is over.
      const { x } = image;
      image.x = panel % 2 ? 720 : -660;
      tween.to(image, { x }, 300, 'sineOut');
    } else if (mode === Mode.FADE) {
      image.position.set(ONE.x, FADED_Y);
      image.alpha = 0;
      tween.to(image, { alpha: 1 }, 500, 'sineOut');
    } else {
      Object.assign(image, LARGE);
      tween.to(image, ONE, 500, 'sineOut');
    }
  }
}
