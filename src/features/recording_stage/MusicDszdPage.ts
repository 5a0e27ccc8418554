/*
 * Slides in a title with the portrait of the strongest artist of the recording, slides it out
 * again and closes by itself. The recording page waits for that before it opens the tutors' game.
 */
import { app } from '../../core/app';
import { tween } from '../../engine';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';

const TIME = 200;

/** The tutors' part begins. */
export class MusicDszdPage extends PageBase {
  override readonly viewName = 'LuZhi2_LZ3UI';
  protected override _asset = [`${AssetPath.atlas_ui}luzhi1.atlas`];
  protected override _isTweenOpen = false;

  protected override onOpen(): void {
    const { image_bg, image_title, image_avacom } = this.view;
    // Without a recording, a signed artist or an icon this is undefined, and the portrait stays
    // empty.
    const icon = strongest(app.musicMgr.getMusicRecordData()?.posInfo ?? [])?.starTemp?.icon;
    image_avacom.skin = icon ? `${AssetPath.icon}${icon}.png` : '';
    // Both start where the last two tweens take them back to; change these places together.
    image_bg.position.set(720, 283);
    image_title.position.set(720, 439);
    // The last tween ends at 2150 + 200 = 2350 ms, so closing at 2450 cuts nothing off.
    this.scope.play([
      [200, () => tween.to(image_bg, { x: 0, y: 361 }, TIME, 'backOut')],
      [350, () => tween.to(image_title, { x: 344, y: 476 }, TIME, 'backOut')],
      [2000, () => tween.to(image_title, { x: 720, y: 439 }, TIME, 'backIn')],
      [2150, () => tween.to(image_bg, { x: 720, y: 283 }, TIME, 'backIn')],
      [2450, this.close],
    ]);
  }
}

/** The first of equals; those who are not signed do not count. */
const strongest = (artists: readonly number[]) =>
  artists
    .flatMap((artist) => app.starMgr.getStarById(artist) ?? [])
    .reduce<ReturnType<typeof app.starMgr.getStarById>>(
      (best, star) => (star.starForce > (best?.starForce ?? -1) ? star : best),
      null,
    );
