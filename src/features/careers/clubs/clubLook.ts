import { app } from '../../../core/app';
import { ratio } from '../../../core/math/rounding';
import type { Image, ProgressBar } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { type StarRow, showArtistStars } from '../../../ui/display/stars';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { fansNeeded } from '../../artists/clubs';
import type { StarData } from '../../artists/StarData';

const COLORS = 6;
const RULES = 16;

/** A picture in the colour that an artist's fans wear. */
export const inFansColor = (picture: string, artist: number): string =>
  `${AssetPath.ui}houyuanhui/${picture}${1 + (artist % COLORS)}.png`;

interface ClubView {
  readonly img_head: Image;
  readonly image_quality: Image;
  readonly view_star: StarRow;
}

/** Shows whose club it is. */
export function showArtist(view: ClubView, { starId, starTemp, starXing }: StarData): void {
  view.img_head.skin = app.starMgr.getStarIcon(starId);
  view.image_quality.skin = getArtistRateImg(starTemp?.quality ?? 0);
  showArtistStars(view.view_star, starXing);
}

/** Shows how far a club is on its way to the next level. Nothing changes without one. */
export function showProgress(bar: ProgressBar, star: StarData): void {
  const needed = fansNeeded(star);
  if (needed > 0) bar.value = ratio(star.coreFans, needed);
}

/** Tells how fan clubs work. */
export function showRules(): void {
  const rules = TemplateStore.getPhb_goodTempById(RULES)?.word;
  if (rules) app.open(PageId.TONGYONG_TIPS, rules);
}
